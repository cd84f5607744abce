/*
 * Builds the pages of the developer panel on which the cheats are set and pressed. Each
 * page-making method gets an empty page from NewPage and fills it with controls whose lambdas read
 * and write the fields of DevCheats, or locals that live as long as the page. A choice therefore
 * has to be made before the button that uses it is pressed. The outcome that a cheat tells comes
 * back through the page's Status, which reads it at each update.
 */
namespace CoreGame;

/// <summary>The controls of the cheats.</summary>
internal static class CheatPages
{
    /// <summary>
    /// Read anew at each use, since DevTools.Begin puts a new instance in place after the start.
    /// Method groups such as Cheats.TriggerAddItem are bound to the instance that stood here when
    /// the page was built.
    /// </summary>
    private static DevCheats Cheats => DevCheats.Instance;

    public static DevPage World()
    {
        // The day and week are copied, so choosing here changes nothing in the game until the
        // button below calls SetDate with both.
        var (page, day, week) = (NewPage(), (DayOption)GameData.DAY, GameData.CURRENT_WEEK);
        page.Row().Choice("Item", () => Cheats.itemToAdd, item => Cheats.itemToAdd = item, 2);
        page.Buttons(("Add one", Cheats.TriggerAddItem), ("Remove one", Cheats.TriggerRemoveItem));
        page.Row().Buttons(("2 hours on", Cheats.TriggerForwardTime), ("2 hours back", Cheats.TriggerRewindTime),
            ("Real day on", Cheats.TriggerForwardRealDay), ("Real day back", Cheats.TriggerRewindRealDay));
        page.Row().Choice("Day", () => $"{day}", () => Enum.GetNames<DayOption>().Except([nameof(DayOption.Any)]),
            name => day = Enum.Parse<DayOption>(name));
        // Text that is no number, or too large for an int, gives week 1, and lower numbers are
        // raised to 1: "7" gives 7, "-3" and "x" give 1.
        page.Field("Week", $"{week}", text => week = int.TryParse(text, out var number) ? Math.Max(1, number) : 1);
        page.Buttons(("Set day and week", () => DevCheats.SetDate((int)day, week)));
        page.Row().Buttons(("Sleep", DevCheats.ToggleDayStartCheck), ("Save", DevCheats.TriggerPopupSavegame),
            ("Pray for fortune", () => DevCheats.Pray(Blessing.Fortune)),
            ("Pray for friends", () => DevCheats.Pray(Blessing.Relationship)));
        page.Row().Buttons(("Show a banner", Cheats.TriggerShowAdBanner), ("Rewarded commercial", Cheats.TriggerShowRewardAds),
            ("Commercial count 3", Cheats.TriggerAdsActionCount));
        // The new value is ignored because the cheat flips the flag itself, which comes to the
        // same.
        page.Flag("Santa's gift", () => DevCheats.receivedGiftFromSanta, _ => Cheats.TriggerSantaGift_ResetBool());
        return page;
    }

    public static DevPage People()
    {
        var (page, field, value) = (NewPage(), nameof(petData.trustLevel), "");
        page.Row().Choice("Resident",
            () => $"{Cheats.targetNPC}, level {Cheats.targetNPCRelationshipLevel}, friendship {Cheats.targetNPCFriendshipStatus}",
            Enum.GetNames<NPCAlias>, name => Cheats.targetNPC = Enum.Parse<NPCAlias>(name), 3);
        page.Flag("Imas is single", () => DevCheats.tehImasBachelor, isSingle =>
        {
            if (isSingle) Cheats.ImasBachelorTrue();
            else Cheats.ImasBachelorFalse();
        });
        page.Row().Buttons(("Level up", Cheats.AddNPCRelationshipLevel), ("Level down", Cheats.SubtractNPCRelationLevel),
            ("Friendship up", Cheats.AddNPCRelationship), ("Friendship down", Cheats.SubtractNPCRelationship));
        // The second Row leaves an empty row as a gap. Pet, field, value and the first button then
        // fill the four places, and the last button wraps into the next row.
        page.Row().Row().Choice("Pet", () => $"{Cheats._debugCurrentPetData?.alias}",
            () => NPCDataLibrary.petDataList.Select(pet => $"{pet.alias}"),
            name => Cheats._debugCurrentPetData = NPCDataLibrary.getPet(name));
        page.Choice("Field", () => field, () => PetReport.Fields, name => field = name);
        page.Field("Value as JSON", value, text => value = text);
        page.Buttons(("Write into the pet", () => Cheats.SetPetData(field, value)), ("Pets into the log", Cheats.GetPetDataInfo));
        return page;
    }

    public static DevPage Quests()
    {
        var page = NewPage();
        page.Row().Buttons(("Offer baby's room", Cheats.TriggerFurnitureQuest), ("Finish baby's room", Cheats.CompleteFurnitureQuest),
            ("Offer toys", Cheats.TriggerToyQuest), ("Finish toys", Cheats.CompleteToyQuest),
            ("Offer child's growth", Cheats.TriggerAddChildGrowthQuest));
        page.Row().Row().Choice("Guidance", () => Cheats.selectedGuidanceQuest, type => Cheats.selectedGuidanceQuest = type, 2);
        page.Row().Choice("Common", () => Cheats.selectedCommonQuest, type => Cheats.selectedCommonQuest = type, 2);
        page.Buttons(("Remove these quests", Cheats.ForceRemoveQuest));
        // Choosing an event also reads its stored state at once, so that the flag below shows that
        // event and not the one before.
        page.Row().Row().Choice("Event", () => Cheats.eventName, title =>
        {
            Cheats.eventName = title;
            Cheats.CheckEventComplete();
        }, 2);
        page.Flag("Seen", () => Cheats.eventcomplete > 0, isSeen =>
        {
            Cheats.eventcomplete = isSeen ? 1 : 0;
            Cheats.OverrideEventComplete();
        });
        return page;
    }

    public static DevPage State()
    {
        var page = NewPage();
        // Kept in a variable because AndShow has to put the text back into it after a cheat has
        // changed fieldValue.
        var value = page.Row().Field("Value as JSON", Cheats.fieldValue, text => Cheats.fieldValue = text, 4);
        page.Row().Choice("Field", () => Cheats.fieldName, () => StateJson.Fields.Select(field => field.Name).Order(), name =>
        {
            Cheats.fieldName = name;
            AndShow(Cheats.ShowGameData);
        }, 2);
        page.Buttons(("Read", () => AndShow(Cheats.ShowGameData)), ("Write", () => AndShow(Cheats.ReplaceGameData)));
        page.Row().Row().Buttons(("Forget birth date", Cheats.ClearDateOFBirthPlayerPref),
            ("Spoil birth date", Cheats.ChangeDateOFBirthPlayerPref), ("Forget gender", Cheats.ClearGenderPlayerPref),
            ("Spoil gender", Cheats.ChangeGenderPref), ("Draw 8 numbers", () => Cheats.Tell(debugHelper.displayArray(doWhatever.Draw()))));
        page.Row().Buttons(("Read drawings anew", editorClear.clearEditorCache));
        return page;

        void AndShow(Action work)
        {
            work();
            value.Text = Cheats.fieldValue;
        }
    }

    /// <summary>
    /// Clears the last outcome, or a newly opened page would show the result of a cheat from
    /// another page.
    /// </summary>
    private static DevPage NewPage()
    {
        Cheats.Outcome = "";
        return new() { Status = () => Cheats.Outcome };
    }

    private static void Buttons(this DevPage page, params (string Text, Action Pressed)[] buttons)
    {
        foreach (var (text, pressed) in buttons) page.Button(text, pressed);
    }
}
