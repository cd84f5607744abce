namespace CoreGame;

/// <summary>The steps that guide the player through the story.</summary>
public static partial class QuestManager
{
    internal static readonly List<NPCAlias> firstGirls = [NPCAlias.Nabila, NPCAlias.Windy, NPCAlias.Sarah, NPCAlias.Isma];

    /// <summary>Ends the steps that the player has reached as soon as there is time, and notes what he has done for the others.</summary>
    public static void checkCurrentGuidanceQuest()
    {
        foreach (var quest in takenGuidanceQuest)
            if (DueSteps.IsReached(quest.questType))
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
                        if (!quest.isDone) UnreadQuests.Add(quest);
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

    /// <summary>Ends a step: mostly with some last words, and then with the reward.</summary>
    public static void finishGuidanceQuest(GuidanceQuest quest)
    {
        // The check of all steps may have queued its end already
        GameData.popupQueue.RemoveAll(packet => packet is ReachedStepPacket reached && reached.Step == quest);
        RemoveGuidanceQuest(quest);
        if (quest.Plan.LeadsOn) BrandonsArrest.CheckBrandonArrestedQuest(quest);
        PopUpManager.Queue(EndOf(quest), quest, runImmediately: !quest.Plan.LeadsOn);
    }

    /// <summary>For steps that end with a scene of their own and are handed in nowhere.</summary>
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
}
