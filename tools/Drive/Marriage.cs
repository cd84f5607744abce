using CoreGame;

namespace Tirovan.Tools;

/// <summary>Plays the marriage after the honeymoon: the baby's room, the cravings, the birth, the two late romances, and the wife's
/// business and clothes. The player gives himself money, things, skills and friendship points; every scene comes by itself.</summary>
public sealed class Marriage(Player player, Habits he)
{
    private const string House = nameof(sceneName.inside_rumah), Upstairs = nameof(sceneName.inside_rumah_secondFloor);
    private const int MostNights = 100;
    private readonly Visits visits = new(player, he);
    private readonly Favours favours = new(player, he);

    /// <summary>The steps up to the birth. A game can be saved between any two of them.</summary>
    public Action[] Steps => [WishForBaby, FurnishBabyRoom, MeetCravings, Birth];

    private static NPCAlias Wife => (NPCAlias)GameData.WIFE_ID;

    /// <summary>Plays all steps. The player ends in his house, beside the crib.</summary>
    public void UntilBirth()
    {
        foreach (var step in Steps) step();
    }

    public void WishForBaby() => NightByNight(() => GameData.WIFE_WANTTOHAVEBABY, "the wish for a baby");

    public void FurnishBabyRoom()
    {
        while (QuestManager.AvailableFurnitureQuest.Count + QuestManager.takenFurnitureQuest.Count > 0) DoFavour();
        NightByNight(() => Seen(cutsceneTitleEnum.pregnant), "good news");
    }

    /// <summary>Takes on one of the favours for the baby's room, or else finishes one.</summary>
    public void DoFavour()
    {
        if (QuestManager.AvailableFurnitureQuest is [var offer, ..])
        {
            favours.TakeOn(offer);
            return;
        }
        favours.Finish(QuestManager.takenFurnitureQuest.Last(taken => Favours.ThingsFor(taken).All(CanGet)));

        static bool CanGet(ItemEnum thing) =>
            !$"{thing}".EndsWith("questOnly", StringComparison.Ordinal) || itemLibrary.getTotalItemCount(thing) > 0;
    }

    public void MeetCravings() => NightByNight(() =>
    {
        if (QuestManager.takenNgidamQuest is [var craving])
        {
            FindHerAtHome();
            visits.Give(Favours.ThingsFor(craving)[0], $"{Wife}");
        }
        return GameData.WIFE_PREGNANTLEVEL >= GameData.wifeMaxPregnantLevel;
    }, "the last craving");

    public void Birth()
    {
        Shortcuts.Rest();
        he.Sleep();
        he.ReadOn(() => Habits.Popup is babyName);
        player.Wait(0.5f);
        player.Type("Ayu");
        he.ReadOn();
        he.Expect(GameData.WIFE_HASBABY, "a birth");
    }

    /// <summary>Plays the first romance. Before it, the player gives the town its day nursery.</summary>
    public void FirstRomance()
    {
        new Household(player, he).GiveTheTown(villageBuildings.daycare);
        Romance($"Romance01_{Wife}");
    }

    /// <summary>Plays the second romance, which begins when the child is big.</summary>
    public void SecondRomance()
    {
        BuyDress(WifeScenes.RomanceCostumes[Wife]);
        Romance($"Romance02_{Wife}");
    }

    /// <summary>Buys a dress in the boutique, after the wife has tried it on.</summary>
    public void BuyDress(int number)
    {
        var dress = WifeCostumeLibrary.instance.ReferenceWifeCostumeList[number];
        visits.Enter(nameof(sceneName.inside_buTik), _ => true);
        he.Visit(popupName.buyWifeClothing);
        TryOn(dress);
        he.ReadOn(() => Habits.Popup is buyWifeCostumeMenu);
        player.Wait(0.5f);
        he.Press("yes");
        he.ReadOn();
        he.Expect(dress is { IsOwned: true, IsWorn: true }, "a new dress");
    }

    /// <summary>Lets the wife put on another dress from her wardrobe at home.</summary>
    public void ChangeDress(int number)
    {
        var dress = WifeCostumeLibrary.instance.ReferenceWifeCostumeList[number];
        FindHerAtHome();
        he.AskFor(popupName.useWifeClothing, "lemariIstri");
        TryOn(dress);
        he.ReadOn();
        he.Expect(dress.IsWorn, "another dress");
    }

    /// <summary>Asks the wife to make something, and gets it the next day.</summary>
    public void AskHerToMake(string textKey)
    {
        FindHerAtHome();
        he.AskFor(popupName.husbandRequestPopup, $"{Wife}");
        he.Press(TextLibrary.showText(textKey));
        visits.Sleep();
        FindHerAtHome();
        he.Use($"{Wife}");
        he.ReadOn();
        he.Expect(GameData.HUSBAND_REQUEST == -1, "what she has made");
    }

    /// <summary>Builds the first room of the wife's business, or its next level. The furniture is fetched by car.</summary>
    public void BuildBusiness(wifeBusinessRoom kind)
    {
        var room = new WifeRoom(kind, GameData.WIFEROOM_LEVEL + 1);
        foreach (var skill in room.Skills) GameData.WIFE_SKILL[(int)skill] = Math.Max(GameData.WIFE_SKILL[(int)skill], room.Level);
        Shortcuts.Collect(room.Plan!.Materials);
        Shortcuts.OwnCar();
        visits.Enter(Upstairs, part => part == dayPart.morning);
        Shortcuts.Rest();
        if (room.Level == 1) he.AskFor(popupName.itemBuild, "wiferoomBuildingPoint");
        else he.AskFor(popupName.wifeBusinessRoom, "WifeRoomPoint");
        he.Press(room.Level == 1 ? $"{kind}" : "upgrade");
        he.Press("yes");
        he.ReadOn();
        he.Expect(WifeRoom.Built == room, "her business");
    }

    private void TryOn(wifeCostume dress) =>
        he.Press($"{TextDisplayHelper.DisplayUIText(UITextDisplay.TRY)} {TextLibrary.showText(dress.CostumeName)}");

    private void Romance(string title)
    {
        var romance = CutsceneLibrary.GetCustsceneFromList(title)!;
        visits.Befriend(Wife, romance.heartRequirement);
        FindHerAtHome(dayPart.night);
        favours.Choose(Wife, new runCutsceneAspect(romance.cutsceneFor));
        he.Expect(Seen(romance.cutsceneFor), title);
    }

    private void FindHerAtHome(dayPart? time = null)
    {
        he.ReadOn();
        for (var tries = 0; player.Scene.Name != House || player.Scene.Find($"/characters/{Wife}") == null
            || GameData.daypart != (time ?? GameData.daypart); tries++)
        {
            he.Expect(tries < 3, "an evening at home");
            if (tries > 0) visits.Sleep();
            visits.Enter(House, part => part == dayPart.night);
        }
    }

    private void NightByNight(Func<bool> isOver, string what)
    {
        for (var nights = 0; !isOver(); nights++)
        {
            he.Expect(nights < MostNights, what);
            visits.Sleep();
        }
    }

    private static bool Seen(cutsceneTitleEnum title) => GameData.EVENT_COMPLETED[(int)title] > 0;
}
