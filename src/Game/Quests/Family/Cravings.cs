namespace CoreGame;

/// <summary>While she is expecting, the wife longs for one thing after the other.</summary>
internal static class Cravings
{
    /// <summary>Nights until she asks, and then until it is too late.</summary>
    private const int CravingDays = 2;
    /// <summary>The smallest chance of a fish that the wife can ask for. A rarer one might not bite in time.</summary>
    private const int LeastChance = 10;

    private static readonly fishingLocation[] cravedWaters =
        [fishingLocation.river, fishingLocation.sewer, fishingLocation.hole, fishingLocation.pond, fishingLocation.lake];

    /// <summary>Adds the next craving, if she has any.</summary>
    public static void Begin()
    {
        if (GameData.Seen(cutsceneTitleEnum.pregnant) != 1 || GameData.WIFE_HASBABY
            || GameData.WIFE_PREGNANTLEVEL >= GameData.wifeMaxPregnantLevel || NPCDataLibrary.Wife is not { } wife) return;
        if (GameData.WIFE_PREGNANTQUESTSEED < 0) GameData.WIFE_PREGNANTQUESTSEED = App.Random.Next();
        var isFruit = WantsFruit();
        var table = isFruit ? itemData.vegetableProbNgidam
            : Array.FindAll(itemData.FishIn(cravedWaters[App.Random.Next(cravedWaters.Length)]), fish => fish.probScore >= LeastChance);
        var wish = itemLibrary.GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL, table, true, false);
        var ways = WordsOf(wife, isFruit).Question.Versions.ToArray();
        var quest = new Quest
        {
            managerType = QuestManagerType.NgidamQuest, id = DailyErrands.NewId(), chainLevel = Array.IndexOf(ways, Turns.Next(ways)),
            activeDuration = CravingDays, activeDurationCount = CravingDays,
            inactivityDuration = CravingDays, inactivityDurationCount = CravingDays,
        };
        quest.InitiateQuest(GameData.WIFE_ID, QuestType.TimedQuest, QuestCategory.GatherItem,
            [new(itemLibrary.instance.ReferenceItemList[wish], 1, false)], []);
        QuestManager.AvailableNgidamQuest.Add(quest);
        GameData.WIFE_PREGNANTQUESTSEED = itemLibrary.getNextRandomSeed(GameData.WIFE_PREGNANTQUESTSEED);
    }

    /// <summary>Runs every morning. While the wife is missing, her cravings are removed.</summary>
    public static void Review()
    {
        foreach (var quest in QuestManager.takenNgidamQuest.ToArray())
            if (gameBase.IsWifeKidnapped())
            {
                QuestManager.takenNgidamQuest.Remove(quest);
                UnreadQuests.Remove(quest);
            }
            else if (quest.activeDurationCount < 1) QuestManager.failTheQuest(quest, QuestManagerType.NgidamQuest);
        if (!gameBase.IsFamilyHere() || !StoryFacts.IsExpecting) return;
        if (Ready() is [var ready, ..]) PopUpManager.Queue(popupName.startQuest, new giveQuestAspect(ready, QuestManagerType.NgidamQuest));
        if (QuestManager.AvailableNgidamQuest.Count + QuestManager.takenNgidamQuest.Count > 0) return;
        if (GameData.WIFE_PREGNANTLEVEL < GameData.wifeMaxPregnantLevel) Begin();
        else CutsceneManager.startBabyCutscene();
    }

    /// <summary>The cravings that the wife tells the player about today.</summary>
    public static List<Quest> Ready() =>
        QuestManager.AvailableNgidamQuest.FindAll(quest => quest.owner == GameData.WIFE_ID && quest.inactivityDurationCount < 1);

    /// <summary>True when the wife wants fruit instead of fish. The seed decides, together with the stage of the pregnancy.</summary>
    private static bool WantsFruit()
    {
        var draws = Randomizer.FromSeed(GameData.WIFE_PREGNANTQUESTSEED);
        for (var stage = GameData.WIFE_PREGNANTLEVEL / GameData.wifePregnantEnergyAccuireAmount; stage > 0; stage--) draws.Next();
        return draws.Next(2) == 1;
    }

    private static (Dialogue Question, Dialogue Thanks) WordsOf(NPCData wife, bool isFruit) => isFruit
        ? (wife.ngidamVeggieDialogue01, wife.ngidamVeggieThanks) : (wife.ngidamFishDialogue01, wife.ngidamFishThanks);

    internal static QuestTexts TextsOf(Quest quest)
    {
        var wife = NPCDataLibrary.getCharacterFromIndex(quest.owner) ?? new();
        var wish = ErrandTexts.WishesOf(quest.requirement);
        var isFruit = quest.requirement.Exists(want => itemData.vegetableProbNgidam.Any(row => row.objValue == want.item.itemID));
        var kind = isFruit ? "veggieFruit" : "fish";
        var description = TextLibrary.showText($"tX_ngidamQuest_{kind}_SMSdescription", wish);
        var (question, thanks) = WordsOf(wife, isFruit);
        return new()
        {
            SMStitle = TextLibrary.showText($"tX_ngidamQuest_{kind}_SMStitle", wish),
            SMSdescription = description + Deadline(quest),
            QuestStartConversation = Said(question, quest.chainLevel),
            QuestMidConversation = isFruit ? description : TextLibrary.showText("tX_ngidamQuest_fish_MidConversation", wish),
            // All versions but the first speak of a fish that was caught today
            QuestEndConversation = Said(thanks, isFruit || GameData.hasFished ? quest.chainLevel : 0),
            QuestFailedConversation = TextLibrary.showText($"tX_ngidamQuest_{kind}_FailedConversation", wish),
        };

        // Always the same version, since the phone shows these words again
        string Said(Dialogue line, int way) => TextDisplayHelper.replacePlaceholderText(TextsByLanguage.Current(
            line.Versions.ElementAtOrDefault(way)?.TextByLanguage ?? line.TextByLanguage), ["$itemName"], [wish]);
    }

    /// <summary>The last day on which it is in time; she gives up the next morning.</summary>
    private static string Deadline(Quest quest)
    {
        var mornings = quest.activeDurationCount + (quest.isActive ? 0 : quest.inactivityDurationCount);
        var days = GameData.DAY + Math.Max(0, mornings - 1);
        return TextLibrary.showText("tX_ngidamQuest_veggieFruit_deadlineAdd", TextDisplayHelper.showDayName(days % 7, false),
            $"{GameData.CURRENT_WEEK + days / 7}");
    }
}
