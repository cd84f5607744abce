namespace CoreGame;

/// <summary>The journey that begins when the player talks to his wife on the Sunday morning for which it is booked.</summary>
internal static class Honeymoon
{
    /// <summary>Noted on a Sunday that finds the wife without a dress for the journey.</summary>
    internal const string NeedsDress = "honeymoonDress";
    private const int Dress = 6, Craving = 5;

    public static bool CanBook(NPCData wife) => StoryFacts.IsWife(wife.alias) && !gameBase.isWifeFinishedHoneyMoonEvent(wife.alias)
        && wife is { honeymoonCompleted: false, scheduledForHoneymoon: false, scheduledForHoneymoonNextWeek: false };

    public static bool HasDress(NPCData wife) => GameData.WIFE_COSTUMES[(int)wife.alias.ToWife(), Dress] > 0;

    /// <summary>False while the wife is missing, and after a Sunday that found her without a dress. The journey waits for her then.</summary>
    public static bool CouldBegin => gameBase.IsFamilyHere() && HeardTalks.DayOf(NeedsDress) == null;

    /// <summary>Tokens that the journey brings: one to pay for each stage of the house of the player's parents.</summary>
    public static int Tokens => GameData.PARENT_HOUSE_COMPLETE.Length;

    public static int MissingTokens => GameData.MARRIED > 0 && NPCDataLibrary.Wife is { honeymoonCompleted: true }
        ? Math.Max(GameData.PARENT_HOUSE_COMPLETE.Count(isBuilt => !isBuilt) - itemLibrary.getTotalItemCount(ItemEnum.loveToken), 0)
        : 0;

    /// <summary>True when the baby has only just been born.</summary>
    public static bool IsTooSoon => TownNews.IsFresh("birth");
    public static string NotYet => Turns.Next("tX_honeymoonLater");

    /// <summary>Books the journey when the player gives his wife the travel package. That is only possible at home.</summary>
    public static void Book(HandOver gift)
    {
        var (wife, isLater) = (gift.Resident, HandOver.IsForNextWeek);
        if (!gift.Stage.isInsideHome())
        {
            gift.Think("tX_honeymoonGiftOnlyHome");
            return;
        }
        if (IsTooSoon)
        {
            gift.Say(NotYet, expressionOption.Happy);
            return;
        }
        (wife.scheduledForHoneymoon, wife.scheduledForHoneymoonNextWeek) = (!isLater, isLater);
        gift.Accept();
        var plans = Plans(wife);
        gift.Stage.startConversation(isLater ? plans.With(TextLibrary.showText("tX_nextSunday")) : plans, "Anonim", null);
    }

    private static Talk Plans(NPCData wife)
    {
        const string player = nameof(portraitOption.Player), happy = nameof(expressionOption.Happy);
        var name = $"{wife.alias}";
        if (wife.alias == NPCAlias.Asih)
            return Talk.Of([])
                .With(TextLibrary.showText("tX_askingHoneymoon_Asih_1"), name, happy)
                .With(TextLibrary.showText("tX_askingHoneymoon_Asih_2"), player)
                .With(TextLibrary.showText("tX_askingHoneymoon_Asih_3"), name, happy)
                .With(TextLibrary.showText("tX_askingHoneymoon_Asih_4"), player);
        var dress = TextLibrary.showText(WifeCostumeLibrary.instance.ReferenceWifeCostumeList[Dress].CostumeName);
        return Talk.Of(wife.honeymoonYes, TextLibrary.showText("tX_askingHoneymoon"), name, expressionOption.Happy)
            .With(TextLibrary.showText("tX_askingHoneymoon2", dress, wife.GetName));
    }

    /// <summary>Begins the journey if it is due. True when it begins, or when the wife says that she has no dress for it.</summary>
    public static bool Start(NPCData wife, gameBase scene)
    {
        if (!wife.scheduledForHoneymoon || GameData.DAY != (int)dayEnum.Sunday || GameData.daypart != dayPart.morning
            || gameBase.isWifeFinishedHoneyMoonEvent(wife.alias) || scene.GetSceneName() != nameof(sceneName.inside_rumah)
            || !Enum.TryParse($"HoneyMoon_{wife.alias}", out cutsceneTitleEnum journey)
            || CutsceneLibrary.GetCustsceneFromList($"{journey}") == null) return false;
        if (!HasDress(wife))
        {
            scene.startConversation(TextLibrary.showText("tX_honeymoonCostumeNotMatch"), $"{wife.alias}", nameof(expressionOption.Sad));
            return true;
        }
        (GameData.Seen(journey), GameData.CURRENTWIVECOSTUME) = (1, Dress);
        (wife.honeymoonCompleted, wife.scheduledForHoneymoon, wife.scheduledForHoneymoonNextWeek) = (true, false, false);
        SettleFamilyQuests();
        TirovanFirebase.SendCutsceneAnalytic("f_honeymoon", $"{wife.alias}");
        scene.instantiateCutscene($"{journey}");
        return true;
    }

    /// <summary>Completes the open quests of the family, so that they do not fail during a week away.</summary>
    private static void SettleFamilyQuests()
    {
        foreach (var craving in QuestManager.takenNgidamQuest)
        {
            (craving.isDone, craving.status) = (true, QuestStatus.Success);
            QuestManager.deadQuests.Add(craving);
            QuestManager.removeQuestFromNewNotice(craving);
            GameData.QUEST_NGIDAM_QUESTCOMPLETEDCOUNT++;
            GameData.WIFE_PREGNANTLEVEL += Craving;
        }
        foreach (var need in QuestManager.takenChildGrowthQuest)
        {
            need.status = QuestStatus.Success;
            QuestManager.deadChildGrowthQuest.Add(need);
            QuestManager.removeQuestFromNewNotice(need);
            GameData.CHILD_GROWTHLEVEL =
                Math.Min(GameData.CHILD_GROWTHLEVEL + GameData.CHILD_GROWTHLEVEL_acquireAmount, GameData.MAXCHILD_GROWTHLEVEL);
            if (GameData.CHILD_GROWTHLEVEL == GameData.MAXCHILD_GROWTHLEVEL) QuestManager.checkChildAbilityToysQuests();
        }
        QuestManager.takenNgidamQuest.Clear();
        QuestManager.takenChildGrowthQuest.Clear();
    }
}
