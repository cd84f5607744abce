namespace CoreGame;

/// <summary>Corrects every game at its start, so that the same rules hold whichever version has saved it.</summary>
internal static class GameRepairs
{
    /// <summary>Each step relies on those before it.</summary>
    private static readonly Action[] repairs =
    [
        // The player, the residents, the family
        StampVersion, KeepInBounds, scavengingManager.FillSearchPlaces, KeepSkills, HeartRepairs.CheckFriendships, ThingRepairs.PurgeUnusableThings,
        ChooseVehicle, FamilyRepairs.CheckWishForBaby, FamilyRepairs.CheckBaby, FamilyRepairs.EndStory, FamilyRepairs.CheckMarriage,
        PassIntroduction, ReadTatangsLessons, FamilyRepairs.CheckChild, Proposal.TakeCourtingThings, Dates.CallOff,
        ThingRepairs.checkSecondDateQuestItem, FamilyRepairs.KeepWifeSkills, FamilyRepairs.CheckWifeBusiness, CheckApartment,
        // Quests and their things
        QuestRepairs.CheckHandPuppet, QuestRepairs.CheckToyChest, HeartRepairs.friendshipTokenCheck, StoryRepairs.CheckEidFitr,
        DataLoader.initializeDailyFunction, QuestRepairs.fixAlexQuest, QuestRepairs.fixGuidanceQuestDatingAnyGirls,
        AnimalRepairs.fixGoatOverrideDeer, HeartRepairs.MeetImas, StoryRepairs.CheckLandlord,
        QuestRepairs.FixHoneyMoonItemQuestData, QuestRepairs.FixCommonQuest, QuestRepairs.GiveHoneymoonTokens,
        ThingRepairs.MakananBasiAdjustment, ThingRepairs.FixPisangKeyItemQuantity, CutsceneManager.checkKakekSenGhostSpawn,
        StoryRepairs.CheckJokosLegacy, ThingRepairs.EmptyFullFridges, StoryRepairs.CheckAccusation, QuestRepairs.DropFeedingQuests,
        QuestRepairs.CheckMilahsErrand, AnimalRepairs.CheckReindeer,
        // The long stories and the lessons
        StoryRepairs.CheckJulia, ThingRepairs.KeepPuzzlesSingle, AnimalRepairs.CheckHorse,
        StoryRepairs.CheckJokoAndAsih, PassSleepLesson, QuestRepairs.CheckCitizenLetters, BaskorosArrest.NormalizeBaskoroEvent,
        NPCDataLibrary.normalizeNPCSecondDateAnswer, BrandonsArrest.NormalizeBrandonEvent, LostThings.GiveBackPapers, PassBicycleLesson,
        // The holidays
        LunarNewYear.NormalizeLunarNewYearEvent, OrphansFeast.NormalizeIdulAdha2025Event, AnimalRepairs.CheckGoats,
    ];

    public static void Run()
    {
        SYSTEM.Tell(system => system.GameStarted());
        foreach (var repair in repairs) Log.Try(repair);
    }

    private static void StampVersion() => (GameData.GameVersion, GameData.EngineVersion) = (GameManager.Version, $"{Environment.Version}");

    /// <summary>The bounds of most values are declared with them. Here are the lists whose entries have different bounds.</summary>
    private static void KeepInBounds()
    {
        foreach (var value in saveHelper.Kept) value.KeepInBounds();
        KeepBelow(GameData.petHouses, GameData.petHousesMaxLvl);
        KeepBelow(GameData.BABY_ROOMREQLEVEL, GameData.babyRoomReqMaxLevel);
        if (GameData.lastDayBegun == 0) GameData.lastDayBegun = timeTool.getTotalDay();
        GameData.OWNED_COSTUME[(int)costume.normal] = 1;
    }

    private static void KeepBelow(int[] table, int[] most)
    {
        for (var i = 0; i < table.Length; i++) table[i] = Math.Min(table[i], most[i]);
    }

    private static void KeepSkills()
    {
        KeepSkill(ref GameData.BODY_PHYSIC, ref GameData.BODY_PHYSIC_XP);
        KeepSkill(ref GameData.INTELLIGENCE, ref GameData.INTELLIGENCE_XP);
        KeepSkill(ref GameData.COMMUNICATION_SKILL, ref GameData.COMMUNICATION_SKILL_XP);
        KeepSkill(ref GameData.LUCK, ref GameData.LUCK_XP);
    }

    private static void KeepSkill(ref int level, ref int xp)
    {
        var most = GameData.xpRequired[GameData.MAX_STAT_LEVEL - 1] + 1;
        if (xp >= most || level > GameData.MAX_STAT_LEVEL) (level, xp) = (GameData.MAX_STAT_LEVEL, most);
        else if (level > 0) xp = Math.Max(xp, GameData.xpRequired[level - 1]);
    }

    /// <summary>Keeps the vehicle that the player rode last. If he does not own it, takes the best one he owns.</summary>
    private static void ChooseVehicle()
    {
        if (!GameData.ability_vehicle.Contains(GameData.currentVehicle) || !GameData.Owns((AbilityId)GameData.currentVehicle))
        {
            GameData.usingVehicle = false;
            GameData.currentVehicle = Array.FindLast(GameData.ability_vehicle[..^1], vehicle => GameData.Owns((AbilityId)vehicle));
        }
        // A borrowed bicycle stays borrowed in a loaded game
        GameData.BIKE_TRIAL_VALID = GameData.BIKE_TRIAL_STATUS && GameData.BIKE_HAS_OWNED == 0 && GameData.Owns(AbilityId.bicycle);
    }

    /// <summary>The first floor and wallpaper cannot be lost; furniture that the room has no place for goes back into store.</summary>
    private static void CheckApartment()
    {
        (GameData.APARTMENT_INVENTORY[0], GameData.APARTMENT_INVENTORY[6]) = (1, 1);
        RoomValue.StoreSurplus();
    }

    /// <summary>Marks the opening as seen, so that a game that begins in a chosen scene does not play it.</summary>
    public static void SkipOpening()
    {
        GameData.Seen(cutsceneTitleEnum.intro01) = GameData.Seen(cutsceneTitleEnum.intro02) = 1;
        GameData.Seen(cutsceneTitleEnum.CobaFiturKosan) = GameData.Seen(cutsceneTitleEnum.intro05) = 1;
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1, 0, (int)tutorialEnum.draggingObject);
    }

    /// <summary>Marks the opening as seen after the first night, so that a loaded game does not play it again.</summary>
    private static void PassIntroduction()
    {
        if (GameData.DAY == 0 && GameData.CURRENT_WEEK == 1) return;
        if (GameData.MOVEBACK_CUTSCENE_AFTER_SAVE == nameof(cutsceneTitleEnum.intro05)) GameData.MOVEBACK_CUTSCENE_AFTER_SAVE = "";
        GameData.Seen(cutsceneTitleEnum.intro01) = GameData.Seen(cutsceneTitleEnum.intro02) = 1;
        GameData.Seen(cutsceneTitleEnum.CobaFiturKosan) = GameData.Seen(cutsceneTitleEnum.intro05) = 1;
    }

    /// <summary>The player has the glove and the fishing rod only after Pak Tatang has taught him scavenging and fishing.</summary>
    private static void ReadTatangsLessons()
    {
        GameData.ABILITIES_DATA[(int)AbilityId.scavengingGlove] = GameData.Seen(cutsceneTitleEnum.PakTatangHeartEvent1) == 1 ? 1 : 0;
        GameData.ABILITIES_DATA[(int)AbilityId.fishingRod] = GameData.Seen(cutsceneTitleEnum.PakTatangHeartEvent2) == 1 ? 1 : 0;
    }

    private static void PassSleepLesson()
    {
        if (GameData.CURRENT_WEEK > 1) GameData.TUTORIAL_SLEEP = [1, 1];
    }

    /// <summary>A player who had a bicycle before the lesson existed owns it, so the end of the loan does not take it away.</summary>
    private static void PassBicycleLesson()
    {
        ref var isPassed = ref GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.sepedaTutorial];
        if (!GameData.Owns(AbilityId.bicycle) || isPassed > 0) return;
        isPassed = GameData.BIKE_HAS_OWNED = 1;
        (GameData.BIKE_TRIAL_STATUS, GameData.BIKE_TRIAL_VALID) = (true, false);
        GameData.LAST_TIME_BIKE_RENTED = [GameData.DAY, GameData.CURRENT_WEEK];
    }
}
