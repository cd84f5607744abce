using static CoreGame.StoryThings;

namespace CoreGame;

/// <summary>Corrections of quests: removes quests that no longer make sense, and restores those that were lost.</summary>
internal static class QuestRepairs
{
    // The quests that lead to the toy chest, the third piece of the baby's room
    private const string ToyChest = "BabyEquipmentBaby_PetiMainan", SurpriseEgg = "BabyEquipmentBaby_SurpriseEgg";
    private const string SewingPattern = "BabyEquipmentBaby_PolaJahitBoneka", HandPuppet = "BabyEquipmentBaby_BonekaTangan";

    /// <summary>Removes quests that no longer make sense. Runs every morning too, because the player may go on for weeks without loading a
    /// game.</summary>
    public static void DropWhatLifeHasOvertaken()
    {
        fixGuidanceQuestDatingAnyGirls();
        DropFeedingQuests();
        CheckCitizenLetters();
    }

    /// <summary>The hand puppet is of use only when it is sewn and the toy chest quest waits for it. Otherwise it becomes a doll.</summary>
    public static void CheckHandPuppet()
    {
        var isAwaited = QuestManager.takenFurnitureQuest.Exists(quest => quest.id == ToyChest);
        if (!isAwaited || IsOpen(HandPuppet) || IsOpen(SewingPattern)) SwapPuppetsForDolls();
    }

    /// <summary>Counts the toy chest as built when the quest that leads to its next step is lost.</summary>
    public static void CheckToyChest()
    {
        if (!GameData.WIFE_WANTTOHAVEBABY || GameData.WIFE_HASBABY) return;
        var level = GameData.BABY_ROOMREQLEVEL[FurnitureStep.ToyBox];
        if (level >= 2 && !IsOpen(ToyChest) || level is 3 or 4 && !IsOpen(SewingPattern) || level is 5 or 6 && !IsOpen(HandPuppet))
            fixPetiMainanQuest();
    }

    private static void fixPetiMainanQuest()
    {
        GameData.BABY_ROOMREQLEVEL[FurnitureStep.ToyBox] = GameData.babyRoomReqMaxLevel[FurnitureStep.ToyBox];
        foreach (var quests in (List<Quest>[])[QuestManager.AvailableFurnitureQuest, QuestManager.takenFurnitureQuest])
            quests.RemoveAll(quest => quest.id is ToyChest or SurpriseEgg or SewingPattern or HandPuppet);
        TakeAll(ItemEnum.PolaJahitBoneka_questOnly);
        SwapPuppetsForDolls();
    }

    private static void SwapPuppetsForDolls()
    {
        GameData.INVENTORY_ITEM[(int)ItemEnum.BonekaPerca] += itemLibrary.getTotalItemCount(ItemEnum.BonekaTangan_questOnly);
        TakeAll(ItemEnum.BonekaTangan_questOnly);
    }

    private static bool IsOpen(string id) =>
        QuestManager.AvailableFurnitureQuest.Concat(QuestManager.takenFurnitureQuest).Any(quest => quest.id == id);

    /// <summary>Leaves only one of Alex's errands: the last one the player has taken, or else the newest on offer.</summary>
    public static void fixAlexQuest()
    {
        static bool IsHis(Quest quest) => quest.owner == (int)NPCAlias.Alex;
        var kept = QuestManager.takenDailyQuest.FindLast(IsHis) ?? QuestManager.AvailableDailyQuest.FindLast(IsHis);
        QuestManager.takenDailyQuest.RemoveAll(quest => IsHis(quest) && quest != kept);
        QuestManager.AvailableDailyQuest.RemoveAll(quest => IsHis(quest) && quest != kept);
    }

    public static void fixGuidanceQuestDatingAnyGirls()
    {
        if (GameData.MARRIED > 0) QuestManager.takenGuidanceQuest.RemoveAll(quest => quest.questType == GuidanceQuestType.DatingAnyGirls);
    }

    /// <summary>Derives from the wife's honeymoon and the open quests how far the quest for the travel package has come.</summary>
    public static void FixHoneyMoonItemQuestData()
    {
        if (GameData.MARRIED == 0 || NPCDataLibrary.Wife is not { } wife) return;
        GameData.honeyMoonItemQuestState = wife.honeymoonCompleted || wife.scheduledForHoneymoon ? 2
            : QuestManager.isAnyCommonQuestTaken(CommonQuestType.QuestTravelPaket) ? 1
            : GameData.honeyMoonItemQuestState == 2 ? 2 : 0;
    }

    public static void FixCommonQuest()
    {
        if (GameData.MARRIED == 0 || GameData.honeyMoonItemQuestState != 1)
            QuestManager.takenCommonQuest.RemoveAll(quest => quest.questType == CommonQuestType.QuestTravelPaket);
    }

    /// <summary>Early versions gave one love token after the honeymoon, but two buildings cost one each.</summary>
    public static void GiveHoneymoonTokens()
    {
        for (var missing = Honeymoon.MissingTokens; missing > 0; missing--) Give(ItemEnum.loveToken);
    }

    /// <summary>A child that can walk eats by itself.</summary>
    public static void DropFeedingQuests()
    {
        if (GameData.CHILD_GROWTHLEVEL < GameData.ChildsmallLevel) return;
        QuestManager.takenChildGrowthQuest.RemoveAll(quest => quest.questType == ChildGrowthQuestType.giveFood);
        QuestManager.AvailableChildGrowthQuest.RemoveAll(quest => quest.questType == ChildGrowthQuestType.giveFood);
    }

    /// <summary>Milah wishes for a voucher that only Alex has, and he swaps it only for a sweater. Restores his quest if it is
    /// lost.</summary>
    public static void CheckMilahsErrand()
    {
        var taken = QuestManager.takenSecondDateQuest;
        if (!taken.Exists(quest => quest.owner == (int)NPCAlias.Milah) || Chain.Holds(ItemEnum.VoucherAYCEResto_questOnly)
            || taken.Concat(QuestManager.AvailableSecondDateQuest).Any(quest => quest.owner == (int)NPCAlias.Alex)) return;
        var errand = SecondDateWishes.OfHelper(NPCAlias.Milah)!;
        errand.isActive = true;
        taken.Add(errand);
        QuestManager.addQuestToNewNotice(errand);
    }

    /// <summary>Removes the letters when no quest needs them. After ten weeks or a wedding, the player counts as known to every
    /// resident.</summary>
    public static void CheckCitizenLetters()
    {
        var rounds = QuestManager.takenGuidanceQuest.FindAll(quest =>
            quest.questType is GuidanceQuestType.CitizenLetters01 or GuidanceQuestType.CitizenLetters02);
        ref var oldMan = ref GameData.CITIZEN_LETTERS_NPC[(int)NPCAlias.KakekSen];
        if (rounds.Count == 0) TakeAll(ItemEnum.SuratWarga);
        else if (QuestManager.isKakekSenDie() && oldMan == 0)
        {
            oldMan = -1;
            itemLibrary.removeFirstItems(ItemEnum.SuratWarga, 1);
        }

        if (GameData.CURRENT_WEEK > 10 || GameData.MARRIED > 0)
        {
            foreach (var round in rounds) round.Share = QuestProgress.ShareOfLetters;
            NPCDataLibrary.SetAllCitizenHasMeet();
        }
        if (!NPCDataLibrary.hasMetAllCitizen()) return;
        GameData.CITIZEN_LETTERS_QUEST = [1, 1];
        GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.CitizensLetter] = 1;
        TakeAll(ItemEnum.SuratWarga);
        rounds.ForEach(QuestManager.finishGuidanceQuest);
    }
}
