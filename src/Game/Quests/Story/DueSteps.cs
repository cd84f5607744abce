/*
 * Decides which guidance steps the player gets now and which of them he has reached. GiveAll
 * refreshes the steps he holds, asks IsDue about the rest, hands the due ones to
 * QuestManager.Give, then counts rings and passes on the news. IsReached serves the other end:
 * QuestManager.checkCurrentGuidanceQuest asks it which held steps can end, and IsDue asks it so
 * that some baby and toy steps are not given when already reached. Progress lives in GameData and
 * in the lists of taken quests, not in this class.
 */
using static CoreGame.Chain;
using static CoreGame.FurnitureStep;
using static CoreGame.GuidanceQuestType;
using static CoreGame.presetBabyRoomQuestEnum;

namespace CoreGame;

/// <summary>When each step of the guidance begins, and when it is reached.</summary>
public static class DueSteps
{
    /// <summary>
    /// The loop in GiveAll gives only what is listed here. A new step also needs an arm in IsDue,
    /// or it falls to the default there and does not come due.
    /// </summary>
    private static readonly GuidanceQuestType[] laterSteps =
    [
        LevelUpTatangHeart, DatingAnyGirls, BuyingHouse, MarriedAnyGirls, GuidanceTempatTidurBayi, GuidanceRakBajuBayi,
        GuidancePetiMainanBayi_SurpriseEgg, GuidancePetiMainanBayi, GuidanceMainanAnakHartaKarun, GuidanceMainanAnakPancing,
        GuidanceMainanAnakGardening, GuidanceBuildMainanAnakHartaKarun, GuidanceBuildMainanAnakPancing, GuidanceBuildMainanAnakGardening,
    ];

    /// <summary>Gives every step that is due. The player is told of the important ones; the others only appear on his phone.</summary>
    public static void GiveAll()
    {
        // Touches only steps already held; those given further down get their owner and wishes
        // from Give itself.
        RenewPlans();
        if (IsDue(PayingOffDebt)) QuestManager.Give(PayingOffDebt);
        // Must come before the letters and everything else that asks HasSettledIn: once this step
        // is taken, HasSettledIn is false, so bread and letters cannot start in the same pass.
        if (IsDue(MeetWithGirls)) QuestManager.Give(MeetWithGirls);
        if (IsDue(CitizenLetters01)) CitizenLetters.Begin(isShowReminder: false);
        // Where is lazy, so IsDue tests each step only after the earlier ones have been given and
        // sees them as taken.
        foreach (var step in laterSteps.Where(IsDue))
            QuestManager.Give(step, showReminder: step is LevelUpTatangHeart or DatingAnyGirls or BuyingHouse);
        if (HasSettledIn) LunarNewYear.Begin();
        // Runs after the loop so that a proposal given in this very pass, which starts with a
        // count of 0, shows the rings at once.
        CountRings();
        UnreadQuests.AddNews();
    }

    /// <summary>Gives steps from a saved game their owner and their wishes again. What the player has handed over stays.</summary>
    public static void RenewPlans()
    {
        foreach (var quest in QuestManager.takenGuidanceQuest)
        {
            // A plan without an owner leaves the one from the saved game in place.
            if (quest.Plan.Owner != NPCAlias.none) quest.owner = (int)quest.Plan.Owner;
            foreach (var (item, amount) in quest.Plan.Wants)
            {
                // TryAdd and Contains add only what is missing. If the plan wants 3 and the save
                // says 2 handed over, the 2 stays; an item new to the plan starts at 0 of 3. A
                // target already saved also stays, even when the plan now names another amount.
                if (!quest.ItemToGet.Contains(item)) quest.ItemToGet.Add(item);
                quest.reqItemsAmount.TryAdd(item, 0);
                quest.reqItemsAmountTarget.TryAdd(item, amount);
            }
            // Set afresh on each pass, so it can go back to false, whereas
            // checkCurrentGuidanceQuest only ever turns it on.
            if (quest.questType == DatingAnyGirls) quest.isOtherConditionDone = NPCDataLibrary.isAnyBacheloreNPCHasDate();
        }
    }

    /// <summary>
    /// Tells whether a step may be given now. A step already held is refused first, which also
    /// keeps CitizenLetters.Begin from being called again while the first letters step is open.
    /// </summary>
    private static bool IsDue(GuidanceQuestType type)
    {
        if (Taken(type)) return false;
        var (room, wantsBaby, isSingle) = (GameData.BABY_ROOMREQLEVEL, GameData.WIFE_WANTTOHAVEBABY, GameData.MARRIED <= 0);
        var hasMovedIn = Seen(cutsceneTitleEnum.CobaFiturKosan);
        // With four weekly debts, week 4 still passes from Monday to Saturday, but on Sunday the
        // limit drops to 3 and the step is refused. The toy arms subtract the first type of their
        // range to get an index, so the enum must keep each range together and in the order of
        // CHILD_ABILITY.
        return type switch
        {
            PayingOffDebt => hasMovedIn
                && GameData.CURRENT_WEEK <= GameData.weeklyDebt.Length - (GameData.DAY == (int)dayEnum.Sunday ? 1 : 0),
            MeetWithGirls => hasMovedIn && !QuestManager.hasBroughtBread
                && !NPCDataLibrary.isAnyBacheloreNPCHasMeet([NPCAlias.Nabila, NPCAlias.Windy, NPCAlias.Sarah]),
            CitizenLetters01 => HasSettledIn && !Taken(CitizenLetters02)
                && NPCDataLibrary.isAnyBacheloreNPCHasMeet(QuestManager.firstGirls) && !NPCDataLibrary.hasMetAllCitizen()
                && GameData.CITIZEN_LETTERS_QUEST is [0, 0],
            // One thing after the other: Tio's advice waits until the letters are on their way
            LevelUpTatangHeart => GameData.DAY >= (int)dayEnum.Tuesday && HasSettledIn
                && !TutorialManagerGlobal.isRunning && GameData.CITIZEN_LETTERS_QUEST[0] == 1
                && NPCDataLibrary.getCharacter(NPCAlias.PakTatang) is { relationshipLevel: <= 1 },
            DatingAnyGirls => isSingle && NPCDataLibrary.hasMetAllCitizen() && !NPCDataLibrary.IsAnyBacheloreNPCHasSecondDate()
                && !Enum.GetValues<NPCAlias>().Any(CheatingFoundOut.HurtsStill),
            BuyingHouse => isSingle && !GameData.OwnsHouse && NPCDataLibrary.IsAnyBacheloreNPCHasSecondDate(),
            MarriedAnyGirls => isSingle && GameData.OwnsHouse && NPCDataLibrary.IsAnyBacheloreNPCHasSecondDate()
                && GameData.SCHEDULED_FOR_MARRIED <= 0 && GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK <= 0
                && !Taken(BuyingHouse),
            GuidanceTempatTidurBayi => wantsBaby && room[Crib] == 0 && !IsReached(type),
            GuidanceRakBajuBayi or GuidancePetiMainanBayi_SurpriseEgg => wantsBaby && !IsReached(type),
            GuidancePetiMainanBayi => wantsBaby && room[ToyBox] == 2 && !IsTaken("BabyEquipmentBaby_PetiMainan"),
            >= GuidanceMainanAnakHartaKarun and <= GuidanceMainanAnakGardening =>
                GameData.CHILD_GROWTHLEVEL >= GameData.ChildbigLevel && !IsReached(type),
            >= GuidanceBuildMainanAnakHartaKarun and <= GuidanceBuildMainanAnakGardening =>
                GameData.CHILD_ABILITY[type - GuidanceBuildMainanAnakHartaKarun] == 1,
            _ => false,
        };
    }

    /// <summary>True when the player has done his first work and his first errand, and no cutscene runs or waits.</summary>
    private static bool HasSettledIn => Seen(cutsceneTitleEnum.intro05) && !Taken(MeetWithGirls)
        && gameBase.instance?.cutSceneIsRunning != true && !PopUpManager.isPopupQueueExist(popupName.cutsceneInstantiator);

    /// <summary>Counts the player's wedding rings, since he may have bought one long before this step.</summary>
    private static void CountRings()
    {
        // Without a proposal under way there is nothing to note.
        if (QuestManager.GetGuidanceQuest(MarriedAnyGirls) is not { } proposal) return;
        var rings = itemLibrary.getTotalItemCount(ItemEnum.CincinNikah);
        (proposal.reqItemsAmount[ItemEnum.CincinNikah], proposal.isOtherConditionDone) = (rings, rings > 0);
    }

    /// <summary>
    /// Tells from the state of the game whether a step's goal is met; steps without an arm give
    /// false and must be ended elsewhere. For a toy, CHILD_ABILITY of 0 leaves the finding step
    /// open, 1 reaches it and makes the building step due, and 2 reaches that one too. The toy box
    /// likewise makes its step due at 2 and reaches it at 3.
    /// </summary>
    public static bool IsReached(GuidanceQuestType type)
    {
        var (room, toys, lunar) = (GameData.BABY_ROOMREQLEVEL, GameData.CHILD_ABILITY, GameData.LUNAR_EVENT);
        return type switch
        {
            DatingAnyGirls => NPCDataLibrary.IsAnyBacheloreNPCHasSecondDate(),
            GuidanceTempatTidurBayi => room[Crib] >= 2 || BabyRoom.IsTaken(BabyEquipmentBaby_TempatTidur),
            GuidanceRakBajuBayi => room[Shelf] >= 4 || BabyRoom.IsTaken(BabyEquipmentBaby_RakBajuBayi),
            GuidancePetiMainanBayi_SurpriseEgg => room[ToyBox] >= 1 || BabyRoom.IsTaken(BabyEquipmentBaby_SurpriseEgg),
            GuidancePetiMainanBayi => room[ToyBox] >= 3,
            >= GuidanceMainanAnakHartaKarun and <= GuidanceMainanAnakGardening =>
                type - GuidanceMainanAnakHartaKarun is var toy && (toys[toy] >= 1 || IsTaken(ToyPlans.All[toy].Id)),
            >= GuidanceBuildMainanAnakHartaKarun and <= GuidanceBuildMainanAnakGardening =>
                toys[type - GuidanceBuildMainanAnakHartaKarun] >= 2,
            BuyingHouse => GameData.OwnsHouse,
            Lunar2025NewYear01 => lunar[LunarStep.Promised] == 1 && Taken(Lunar2025NewYear02),
            Lunar2025NewYear02 => lunar[LunarStep.Inspected] == 1,
            Lunar2025NewYear03 => lunar[LunarStep.LionMet] == 1,
            Lunar2025NewYear04 => lunar[LunarStep.Dressed] == 1 || Taken(CommonQuestType.LunarQuest05),
            _ => false,
        };
    }

    /// <summary>
    /// Looks by id among the ability and toy quests, a list apart from the guidance steps.
    /// </summary>
    private static bool IsTaken(string id) => QuestManager.takenAbilityToyQuest.Exists(quest => quest.id == id);
}
