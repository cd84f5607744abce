using static CoreGame.DueCutscene;

namespace CoreGame;

/// <summary>Scenes that are due after a night: those of the family, and Kakek Sen's death with all that follows from it.</summary>
internal static class MorningScenes
{
    private static bool IsInHouse => App.Scenes.Current?.Name == nameof(sceneName.inside_rumah);

    /// <summary>Begins the pregnancy once the baby's room is ready.</summary>
    public static void BeginPregnancy()
    {
        var levels = GameData.BABY_ROOMREQLEVEL;
        for (var i = 0; i < levels.Length; i++) levels[i] = Math.Min(levels[i], GameData.babyRoomReqMaxLevel[i]);
        if (!levels.SequenceEqual(GameData.babyRoomReqMaxLevel)) return;
        GameData.Seen(cutsceneTitleEnum.pregnant) = 1;
        QueueForFamily("f_pregnant", "pregnant");
    }

    public static void WishForBaby()
    {
        if (!IsInHouse) return;
        GameData.WIFE_WANTTOHAVEBABYALERTTOPLAYERCOUNT = 0;
        QueueForFamily("f_want_to_have_baby", "babyFurniture");
    }

    public static void BeginBirth()
    {
        if (IsInHouse && GameData.MARRIED >= 1 && GameData.WIFE_ID >= 0 && GameData.WIFE_WANTTOHAVEBABY
            && GameData.WIFE_PREGNANTLEVEL >= GameData.wifeMaxPregnantLevel && IsNew(cutsceneTitleEnum.baby) && GreatDays.IsTodayFree)
            QueueForFamily("f_giving_birth", "baby");
    }

    /// <summary>Kakek Sen dies a week after the player has got a house and a car, but not before all quests of his household are
    /// over.</summary>
    public static void CheckKakekSen()
    {
        if (!IsNew(cutsceneTitleEnum.KakekSenDieEvent) || !GameData.PLAYER_HAS_VISIT_PENTHOUSE) return;
        if (GameData.COUNTDOWN_WEEK_KAKEKSEN[0] > 0)
        {
            if (timeTool.StoryToday < GameData.COUNTDOWN_WEEK_KAKEKSEN[1] || !IsInHouse || QuestManager.isAnyQuestKakekSenAndImas()) return;
            QuestManager.DropErrandsOf(NPCAlias.KakekSen, NPCAlias.TehImas);
            QueuePicture("kakekSenMeninggal");
        }
        else if (GameData.OwnsHouse && GameData.currentCarProfile != carProfileEnum.none)
            GameData.COUNTDOWN_WEEK_KAKEKSEN = [1, timeTool.StoryToday + 7];
    }

    /// <summary>Lets Joko appear to a married player, some time after Kakek Sen's death.</summary>
    public static void LetGhostWalk() =>
        GameData.SPAWN_KAKEKSEN_GHOST |= GameData.MARRIED > 0 && StoryFacts.DaysSinceDeath >= GameData.JOKOSENO_START_PERIOD;

    /// <summary>A stranger claims the town's land. A day later he accuses the player, and after that the anonymous letters come.</summary>
    public static void CheckLandlord()
    {
        if (GameData.MARRIED < 1 || !IsInHouse) return;
        var days = StoryFacts.DaysSinceDeath - GameData.LANDLORD_START_PERIOD;
        if (IsNew(cutsceneTitleEnum.LandLordEvent))
        {
            if (!(days > 0)) return;
            GameData.LAWYER_QUEST_COMPLETE = [0, 0];
            GameData.LANDLORD_EVENT_FIRSTDAY = GameData.LANDLORD_EVENT_SECONDDAY = true;
            QueuePicture("LandLordIntro");
        }
        else if (GameData.LANDLORD_EVENT_SECONDDAY && days > 1)
        {
            GameData.LAWYER_QUEST_COMPLETE = [0, 0];
            GameData.LANDLORD_EVENT_SECONDDAY = false;
            QueuePicture("LandLordEvent_PlayerAccused");
        }
        else if (days > 2 && !GameData.JULIA_UNKNOWN_LETTER_STATE)
            BeginIfItFits("Julia_UnknownLetters", runImmediately: false);
    }

    /// <summary>Queues a cutscene in the version of the player's wife.</summary>
    private static void QueueForFamily(string analytics, string cutscene)
    {
        var wife = NPCDataLibrary.GetWifeName();
        TirovanFirebase.SendCutsceneAnalytic(analytics, wife);
        PopUpManager.queuePopup(new cutsceneInstantiatePacket($"{cutscene}_{wife}"));
    }

    private static void QueuePicture(string name) => Chain.ShowPicture(name)();
}
