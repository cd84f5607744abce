using static CoreGame.StoryThings;

namespace CoreGame;

/// <summary>Corrections of how far the long stories have come.</summary>
internal static class StoryRepairs
{
    /// <summary>State of a lawyer who has written his letter.</summary>
    private const int Written = 2;

    /// <summary>What the lawyers write, in the order of GameData.LAWYER_QUEST_COMPLETE.</summary>
    private static readonly ItemEnum[] lettersOfInnocence = [ItemEnum.unGuiltyLetter1_questOnly, ItemEnum.unGuiltyLetter2_questOnly];

    /// <summary>Derives the costume and the stall for candied fruits from the year in which the player last celebrated Eid
    /// al-Fitr.</summary>
    public static void CheckEidFitr()
    {
        var year = GameData.BIGEVENT[(int)BigEventTypeName.EidFitr];
        if (year is 0 or 2023 or 2024) GameData.OWNED_COSTUME[(int)costume.KokoUngu] = year == 0 ? 0 : 1;
        if (year == 2024) GameData.Seen(cutsceneTitleEnum.IdulFItri2024) = 1;
        var (isCertain, ownsStall) = (year is 0 or 2024 || GameData.Seen(cutsceneTitleEnum.IdulFItri2024) == 0, year == 2024);
        // If the player already has the stall, the record of today's fruits stays as it is
        if (isCertain && GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS != ownsStall)
            GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS = GameData.PLAYER_GET_CANDIED_FRUITS_DAILY = ownsStall;
    }

    /// <summary>The landlord comes only after Kakek Sen's death.</summary>
    public static void CheckLandlord()
    {
        if (QuestManager.isKakekSenDie()) return;
        (GameData.LANDLORD_EVENT_FIRSTDAY, GameData.LANDLORD_EVENT_SECONDDAY) = (false, false);
        GameData.Seen(cutsceneTitleEnum.LandLordEvent) = 0;
        // Early versions stored a week here, not a day; a number this small is a week
        if (GameData.COUNTDOWN_WEEK_KAKEKSEN is [> 0, <= 49]) GameData.COUNTDOWN_WEEK_KAKEKSEN[1] = timeTool.StoryToday + 7;
    }

    /// <summary>Joko leaves a piece of evidence and a strange seed, which is gone once it grows.</summary>
    public static void CheckJokosLegacy()
    {
        if (!GameData.HasSeen(cutsceneTitleEnum.JokoHeartEvent5)) TakeAll(ItemEnum.BarangBukti, ItemEnum.biji_Aneh);
        if (plantLibrary.getPlantCountFromGarden(plantLibrary.MoneyTree) > 0) TakeAll(ItemEnum.biji_Aneh);
        KeepSingle(ItemEnum.BarangBukti, ItemEnum.biji_Aneh);
    }

    /// <summary>The landlord accuses the player; the letters of two lawyers earn him the certificate that clears him.</summary>
    public static void CheckAccusation()
    {
        if (GameData.PLAYER_ACCUSED_CLEAN) TakeAll(ItemEnum.BarangBukti);
        else if (!GameData.HasSeen(cutsceneTitleEnum.LandLordEvent))
        {
            SetLawyers(0);
            TakeAll(ItemEnum.suratKelakuanBaik_questOnly);
        }
        else if (Chain.Holds(ItemEnum.suratKelakuanBaik_questOnly))
        {
            GameData.PLAYER_ACCUSED_CLEAN = true;
            QuestManager.RemoveCommonQuest(CommonQuestType.PlayerAccused);
            SetLawyers(Written);
            TakeAll(ItemEnum.BarangBukti);
        }
        else if (QuestManager.isAnyCommonQuestTaken(CommonQuestType.PlayerAccused)) CheckLetters();
        // The landlord accuses the player only on his second visit
        else if (!GameData.LANDLORD_EVENT_SECONDDAY)
        {
            QuestManager.PlayerAccusedCommonQuest(showReminder: false);
            SetLawyers(0);
        }

        static void SetLawyers(int state)
        {
            GameData.LAWYER_QUEST_COMPLETE = [state, state];
            TakeAll(lettersOfInnocence);
        }
    }

    /// <summary>A letter exists from its writing until it is handed in. The first lawyer keeps the evidence.</summary>
    private static void CheckLetters()
    {
        foreach (var (letter, lawyer) in lettersOfInnocence.Zip(GameData.LAWYER_QUEST_COMPLETE))
            if (lawyer != Written) TakeAll(letter);
        if (GameData.LAWYER_QUEST_COMPLETE[0] == Written) TakeAll(ItemEnum.BarangBukti);
    }

    /// <summary>A husband gets to know Julia only after the landlord's visit and her letter.</summary>
    public static void CheckJulia()
    {
        if (GameData.MARRIED < 1) return;
        if (GameData.HasSeen(cutsceneTitleEnum.LandLordEvent) && GameData.JULIA_UNKNOWN_LETTER_STATE)
        {
            if (GameData.JULIA_HEARTQUESTSTATUS.Contains(0)) JuliasStory.StartJuliaQuests(showReminder: false);
        }
        else if (GameData.Wife != NPCAlias.Julia) NPCDataLibrary.resetNPCData(NPCAlias.Julia);
        if (GameData.JULIA_UNKNOWN_LETTER_STATE && GameData.HasSeen(cutsceneTitleEnum.JuliaHeartEvent1))
            QuestManager.RemoveGuidanceQuest(GuidanceQuestType.JuliaFirstMeet);
    }

    /// <summary>The story of Joko and Asih begins when Julia's ends, and gives a hint to Joko's inheritance.</summary>
    public static void CheckJokoAndAsih()
    {
        KeepSingle(ItemEnum.HintWarisanJoko);
        if (GameData.STORY_JOKOASIH[^1] == 0 && GameData.JULIA_HEARTQUESTSTATUS[^1] == 1) JokoAndAsih.StartJokoAsihQuest(showReminder: false);
    }
}
