using static CoreGame.presetBabyRoomQuestEnum;

namespace CoreGame;

/// The steps that guide the player through the story.
public static partial class QuestManager
{
    private static readonly List<NPCAlias> firstGirls = [NPCAlias.Nabila, NPCAlias.Windy, NPCAlias.Sarah, NPCAlias.Isma];

    /// Ends the steps that the player has reached as soon as there is time, and notes what he has done for the others.
    public static void checkCurrentGuidanceQuest()
    {
        foreach (var quest in takenGuidanceQuest)
            if (IsReached(quest.questType))
            {
                Complete(quest);
                if (!GameData.popupQueue.OfType<ReachedStepPacket>().Any(reached => reached.Step == quest))
                    PopUpManager.queuePopup(new ReachedStepPacket(quest));
            }
            else
                switch (quest.questType)
                {
                    case GuidanceQuestType.MeetWithGirls:
                        quest.isOtherConditionDone |= NPCDataLibrary.isAnyBacheloreNPCHasMeet(firstGirls);
                        break;
                    case GuidanceQuestType.LevelUpTatangHeart
                            when NPCDataLibrary.getCharacter(NPCAlias.PakTatang) is { relationshipLevel: >= 2 }:
                        // Tio writes where the reward can be fetched
                        if (!quest.isDone) addQuestToNewNotice(quest);
                        Complete(quest);
                        break;
                    case GuidanceQuestType.DatingAnyGirls:
                        quest.isOtherConditionDone |= NPCDataLibrary.isAnyBacheloreNPCHasDate();
                        break;
                    case GuidanceQuestType.FindOlderSenDocument:
                        foreach (var item in quest.ItemToGet) quest.reqItemsAmount[item] = itemLibrary.getTotalItemCount(item);
                        quest.isOtherConditionDone = HasAll(quest);
                        break;
                }
    }

    /// Leads to the reward, mostly over some last words.
    public static void finishGuidanceQuest(GuidanceQuest quest)
    {
        // The check of all steps may have found it done already
        GameData.popupQueue.RemoveAll(packet => packet is ReachedStepPacket reached && reached.Step == quest);
        RemoveGuidanceQuest(quest);
        ShowSoon(EndOf(quest), quest);
    }

    /// For steps that end with a scene of their own and are handed in nowhere.
    public static void FinishIfTaken(GuidanceQuestType type)
    {
        if (GetGuidanceQuest(type) is not { } quest) return;
        Complete(quest);
        finishGuidanceQuest(quest);
    }

    internal static popupName EndOf(GuidanceQuest quest) =>
        quest.questType is >= GuidanceQuestType.GuidanceRakBajuBayi and <= GuidanceQuestType.GuidancePetiMainanBayi_SurpriseEgg
            ? popupName.questReward
            : popupName.endQuest;

    private static void Complete(StoryQuest quest) =>
        (quest.isDone, quest.isOtherConditionDone, quest.status) = (true, true, QuestStatus.Success);

    private static bool IsReached(GuidanceQuestType type)
    {
        var (room, toys, lunar) = (GameData.BABY_ROOMREQLEVEL, GameData.CHILD_ABILITY, GameData.LUNAR_EVENT);
        return type switch
        {
            GuidanceQuestType.DatingAnyGirls => NPCDataLibrary.IsAnyBacheloreNPCHasSecondDate(),
            GuidanceQuestType.GuidanceTempatTidurBayi => room[0] >= 2 || isFurnitureQuestFound(BabyEquipmentBaby_TempatTidur),
            GuidanceQuestType.GuidanceRakBajuBayi => room[1] >= 4 || isFurnitureQuestFound(BabyEquipmentBaby_RakBajuBayi),
            GuidanceQuestType.GuidancePetiMainanBayi_SurpriseEgg => room[2] >= 1 || isFurnitureQuestFound(BabyEquipmentBaby_SurpriseEgg),
            GuidanceQuestType.GuidancePetiMainanBayi => room[2] >= 3,
            >= GuidanceQuestType.GuidanceMainanAnakHartaKarun and <= GuidanceQuestType.GuidanceMainanAnakGardening =>
                type - GuidanceQuestType.GuidanceMainanAnakHartaKarun is var toy && (toys[toy] >= 1 || IsTaken(QuestManager.toys[toy].Id)),
            >= GuidanceQuestType.GuidanceBuildMainanAnakHartaKarun and <= GuidanceQuestType.GuidanceBuildMainanAnakGardening =>
                toys[type - GuidanceQuestType.GuidanceBuildMainanAnakHartaKarun] >= 2,
            GuidanceQuestType.BuyingHouse => GameData.KOSAN == 3,
            GuidanceQuestType.Lunar2025NewYear01 => lunar[0] == 1 && isAnyGuidanceQuestTaken(GuidanceQuestType.Lunar2025NewYear02),
            GuidanceQuestType.Lunar2025NewYear02 => lunar[5] == 1,
            GuidanceQuestType.Lunar2025NewYear03 => lunar[6] == 1,
            GuidanceQuestType.Lunar2025NewYear04 => lunar[7] == 1 || isAnyCommonQuestTaken(CommonQuestType.LunarQuest05),
            _ => false,
        };
    }

    private static bool IsTaken(string id) => takenAbilityToyQuest.Exists(quest => quest.id == id);
}
