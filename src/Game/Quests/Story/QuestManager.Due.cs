/*
 * Hands out guidance steps as soon as their conditions hold, and brings steps from a saved game
 * into line with their plans. checkAddGuidanceQuest is the way in: it renews the held steps, tests
 * the others with IsDue, gives the due ones and finally counts the rings. The taken steps sit in
 * takenGuidanceQuest, which the other parts of the class share. hasBroughtBread is saved with the
 * game; Remove sets it when a finished MeetWithGirls leaves the list, and IsDue only reads it.
 */
namespace CoreGame;

/// When each step of the guidance begins.
public static partial class QuestManager
{
    /// Whoever has met none of the girls by then would else be sent for bread again and again.
    [Saved("QUEST_BREAD_BROUGHT")] public static bool hasBroughtBread;

    /// <summary>
    /// Order counts, because the steps are tested and given one by one from the top. Each entry
    /// needs its own arm in IsDue to come due at all.
    /// </summary>
    private static readonly GuidanceQuestType[] laterSteps =
    [
        GuidanceQuestType.LevelUpTatangHeart, GuidanceQuestType.DatingAnyGirls, GuidanceQuestType.BuyingHouse,
        GuidanceQuestType.MarriedAnyGirls, GuidanceQuestType.GuidanceTempatTidurBayi, GuidanceQuestType.GuidanceRakBajuBayi,
        GuidanceQuestType.GuidancePetiMainanBayi_SurpriseEgg, GuidanceQuestType.GuidancePetiMainanBayi,
        GuidanceQuestType.GuidanceMainanAnakHartaKarun, GuidanceQuestType.GuidanceMainanAnakPancing,
        GuidanceQuestType.GuidanceMainanAnakGardening, GuidanceQuestType.GuidanceBuildMainanAnakHartaKarun,
        GuidanceQuestType.GuidanceBuildMainanAnakPancing, GuidanceQuestType.GuidanceBuildMainanAnakGardening,
    ];

    /// Gives every step whose time has come. Of the great ones somebody tells the player; the others only reach his phone.
    public static void checkAddGuidanceQuest()
    {
        // Comes first so that old steps are complete before new ones join them; Give prepares the
        // new ones by itself.
        normalizeGuidanceQuestOwner();
        if (IsDue(GuidanceQuestType.PayingOffDebt)) Give(GuidanceQuestType.PayingOffDebt);
        // Takes effect on the lines below: while this step is held, HasSettledIn is false, which
        // holds back the letters, Tio's advice and the Lunar New Year.
        if (IsDue(GuidanceQuestType.MeetWithGirls)) Give(GuidanceQuestType.MeetWithGirls);
        if (IsDue(GuidanceQuestType.CitizenLetters01)) StartCitizenLettersQuest(isShowReminder: false);
        // The filter runs while the loop does, so giving one step can already change the answer
        // for the next. The second argument is true for three steps only, and that makes Give
        // queue a reminder.
        foreach (var step in laterSteps.Where(IsDue))
            Give(step, step is GuidanceQuestType.LevelUpTatangHeart or GuidanceQuestType.DatingAnyGirls or GuidanceQuestType.BuyingHouse);
        if (HasSettledIn) LunarNewYear.Begin();
        // Has to follow the loop, or a proposal given just now would show no rings until the next
        // call.
        CountRings();
    }

    /// Steps from a file get their owner and their wishes anew; what was handed over stays.
    public static void normalizeGuidanceQuestOwner()
    {
        // Changes the quests but not the list itself, which a foreach would not allow.
        foreach (var quest in takenGuidanceQuest)
        {
            // Where the plan names nobody, the saved owner is kept.
            if (quest.Plan.Owner != NPCAlias.none) quest.owner = (int)quest.Plan.Owner;
            foreach (var (item, amount) in quest.Plan.Wants)
            {
                // Running this again changes nothing, since each item is added only if it is
                // absent. With 1 handed over out of 2, both numbers stay; a wish that the save
                // lacks enters as 0 out of the plan's amount.
                if (!quest.ItemToGet.Contains(item)) quest.ItemToGet.Add(item);
                quest.reqItemsAmount.TryAdd(item, 0);
                quest.reqItemsAmountTarget.TryAdd(item, amount);
            }
            // Overwritten rather than added to, so the mark follows the present state of the
            // dates.
            if (quest.questType == GuidanceQuestType.DatingAnyGirls) quest.isOtherConditionDone = NPCDataLibrary.isAnyBacheloreNPCHasDate();
        }
    }

    /// <summary>
    /// Answers for one step from the present state of the game, without changing anything. Types
    /// without an arm are not due.
    /// </summary>
    private static bool IsDue(GuidanceQuestType type)
    {
        // Keeps a step from being given twice, and spares the checks below.
        if (isAnyGuidanceQuestTaken(type)) return false;
        var (room, wantsBaby, isSingle) = (GameData.BABY_ROOMREQLEVEL, GameData.WIFE_WANTTOHAVEBABY, GameData.MARRIED <= 0);
        var hasMovedIn = HasSeen(cutsceneTitleEnum.CobaFiturKosan);
        // On Sunday one week is taken off: with five debts, week 5 is due on Saturday but not on
        // Sunday. Someone who has met only Isma can finish MeetWithGirls, as firstGirls includes
        // her, yet the list here does not; hasBroughtBread then stops the step from returning. The
        // letters need an array of exactly two zeros. BuyingHouse and MarriedAnyGirls ask opposite
        // things of KOSAN, so they cannot both be due at once.
        return type switch
        {
            GuidanceQuestType.PayingOffDebt => hasMovedIn
                && GameData.CURRENT_WEEK <= GameData.weeklyDebt.Length - (GameData.DAY == (int)dayEnum.Sunday ? 1 : 0),
            GuidanceQuestType.MeetWithGirls => hasMovedIn && !hasBroughtBread
                && !NPCDataLibrary.isAnyBacheloreNPCHasMeet([NPCAlias.Nabila, NPCAlias.Windy, NPCAlias.Sarah]),
            GuidanceQuestType.CitizenLetters01 => HasSettledIn && !isAnyGuidanceQuestTaken(GuidanceQuestType.CitizenLetters02)
                && NPCDataLibrary.isAnyBacheloreNPCHasMeet(firstGirls) && !NPCDataLibrary.hasMetAllCitizen()
                && GameData.CITIZEN_LETTERS_QUEST is [0, 0],
            // One thing after the other: Tio's advice waits until the letters are on their way
            GuidanceQuestType.LevelUpTatangHeart => GameData.DAY >= (int)dayEnum.Tuesday && HasSettledIn
                && !TutorialManagerGlobal.isRunning && GameData.CITIZEN_LETTERS_QUEST[0] == 1
                && NPCDataLibrary.getCharacter(NPCAlias.PakTatang) is { relationshipLevel: <= 1 },
            GuidanceQuestType.DatingAnyGirls =>
                isSingle && NPCDataLibrary.hasMetAllCitizen() && !NPCDataLibrary.IsAnyBacheloreNPCHasSecondDate(),
            GuidanceQuestType.BuyingHouse => isSingle && GameData.KOSAN != 3 && NPCDataLibrary.IsAnyBacheloreNPCHasSecondDate(),
            GuidanceQuestType.MarriedAnyGirls => isSingle && GameData.KOSAN == 3 && NPCDataLibrary.IsAnyBacheloreNPCHasSecondDate()
                && GameData.SCHEDULED_FOR_MARRIED <= 0 && GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK <= 0
                && !isAnyGuidanceQuestTaken(GuidanceQuestType.BuyingHouse),
            GuidanceQuestType.GuidanceTempatTidurBayi => wantsBaby && room[0] == 0 && !IsReached(type),
            GuidanceQuestType.GuidanceRakBajuBayi or GuidanceQuestType.GuidancePetiMainanBayi_SurpriseEgg => wantsBaby && !IsReached(type),
            GuidanceQuestType.GuidancePetiMainanBayi => wantsBaby && room[2] == 2 && !IsTaken("BabyEquipmentBaby_PetiMainan"),
            >= GuidanceQuestType.GuidanceMainanAnakHartaKarun and <= GuidanceQuestType.GuidanceMainanAnakGardening =>
                GameData.CHILD_GROWTHLEVEL >= GameData.ChildbigLevel && !IsReached(type),
            >= GuidanceQuestType.GuidanceBuildMainanAnakHartaKarun and <= GuidanceQuestType.GuidanceBuildMainanAnakGardening =>
                GameData.CHILD_ABILITY[type - GuidanceQuestType.GuidanceBuildMainanAnakHartaKarun] == 1,
            _ => false,
        };
    }

    /// The first work and the first errand are behind the player, and no scene of the story is about to go on from there.
    private static bool HasSettledIn => HasSeen(cutsceneTitleEnum.intro05) && !isAnyGuidanceQuestTaken(GuidanceQuestType.MeetWithGirls)
        && gameBase.instance?.cutSceneIsRunning != true && !PopUpManager.isPopupQueueExist(popupName.cutsceneInstantiator);

    /// <summary>
    /// The enum's number is the index into EVENT_COMPLETED, so its values must match the order of
    /// that array.
    /// </summary>
    private static bool HasSeen(cutsceneTitleEnum title) => GameData.EVENT_COMPLETED[(int)title] >= 1;

    /// The ring may have been bought long before.
    private static void CountRings()
    {
        // Leaves early when no proposal is held, as there is no quest to write the count to.
        if (GetGuidanceQuest(GuidanceQuestType.MarriedAnyGirls) is not { } proposal) return;
        // Counts what the player owns now. Two rings give 2 and true; if he has none left, the
        // next call sets 0 and false.
        var rings = itemLibrary.getTotalItemCount(ItemEnum.CincinNikah);
        (proposal.reqItemsAmount[ItemEnum.CincinNikah], proposal.isOtherConditionDone) = (rings, rings > 0);
    }
}
