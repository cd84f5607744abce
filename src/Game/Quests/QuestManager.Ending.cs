namespace CoreGame;

/// <summary>Quests that come to an end: done, failed or given up.</summary>
public static partial class QuestManager
{
    /// <summary>Ends the quest when everything that it asks for is there. Otherwise its owner says that something is missing, and the
    /// result is false.</summary>
    public static bool DetectIfQuestIsCompleted(Quest quest, QuestManagerType managerType)
    {
        if (!quest.requirement.TrueForAll(wish => wish.OnValidate()))
        {
            var owner = (NPCAlias)quest.owner;
            Say(owner, quest.Texts.QuestGotItemConversation ?? QuestTexts.StillMissing(owner));
            return false;
        }
        // `None` means that the kind has to be found out
        if (managerType == QuestManagerType.None) managerType = KindOf(quest);
        TakenQuests(managerType)?.Remove(quest);
        Reward(managerType);
        Bury(quest, QuestStatus.Success);
        PopUpManager.Queue(popupName.endQuest, quest, runImmediately: true);
        BabyRoom.GoOnWhenDone(quest);
        if (managerType == QuestManagerType.childAbilityQuest) ToyPlans.GoOnWhenDone(quest);
        return true;
    }

    /// <summary>Ends a quest that has failed. The one who asked says so as soon as there is time.</summary>
    public static void failTheQuest(Quest quest, QuestManagerType type)
    {
        if (type is QuestManagerType.NgidamQuest or QuestManagerType.DailyQuest) TakenQuests(type)!.Remove(quest);
        Bury(quest, QuestStatus.Failed);
        Remark.Queue(Dialogue.Of(((NPCAlias)quest.owner).ToPortrait(), quest.Texts.QuestFailedConversation));
    }

    /// <summary>Removes a quest from the phone. Errands can be given up; what matters to the family cannot.</summary>
    public static void deleteQuest(Quest quest)
    {
        if (quest.isDone)
        {
            deadQuests.Remove(quest);
            return;
        }
        if (quest.managerType == QuestManagerType.DailyQuest) takenDailyQuest.Remove(quest);
        else Log.Warn($"The quest \"{quest.id}\" cannot be given up");
        UnreadQuests.Remove(quest);
    }

    private static List<Quest>? TakenQuests(QuestManagerType type) => type switch
    {
        QuestManagerType.DailyQuest => takenDailyQuest,
        QuestManagerType.FurnitureQuest => takenFurnitureQuest,
        QuestManagerType.NgidamQuest => takenNgidamQuest,
        QuestManagerType.childAbilityQuest => takenAbilityToyQuest,
        _ => null,
    };

    private static QuestManagerType KindOf(Quest quest) =>
        Enum.GetValues<QuestManagerType>().FirstOrDefault(type => TakenQuests(type)?.Contains(quest) == true, QuestManagerType.None);

    private static void Reward(QuestManagerType type)
    {
        switch (type)
        {
            case QuestManagerType.DailyQuest:
                GameData.QUEST_DAILY_QUESTCOMPLETEDCOUNT++;
                break;
            case QuestManagerType.FurnitureQuest:
                GameData.QUEST_BABYROOM_QUESTCOMPLETEDCOUNT++;
                break;
            case QuestManagerType.NgidamQuest:
                GameData.QUEST_NGIDAM_QUESTCOMPLETEDCOUNT++;
                GameData.WIFE_PREGNANTLEVEL += GameData.wifePregnantEnergyAccuireAmount;
                break;
        }
    }

    private static void Bury(Quest quest, QuestStatus status)
    {
        (quest.isDone, quest.status) = (true, status);
        deadQuests.Add(quest);
        UnreadQuests.Remove(quest);
    }
}
