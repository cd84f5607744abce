namespace CoreGame;

/// <summary>What the player brings to those who asked for it.</summary>
public static partial class QuestManager
{
    /// <summary>Gives an item to a resident, or without `npcdata` to the player's child. True when a quest wanted it; only then
    /// `removeItem` says whether the item has to leave the player's bag.</summary>
    public static bool CheckQuestItem(int itemID, NPCData? npcdata, out bool removeItem)
    {
        removeItem = true;
        if (npcdata is not { alias: var owner }) return GiveToChild(itemID);
        return Count(takenFurnitureQuest, QuestManagerType.FurnitureQuest, owner, itemID)
            || Count(takenNgidamQuest, QuestManagerType.NgidamQuest, owner, itemID)
            || Count(takenDailyQuest, QuestManagerType.DailyQuest, owner, itemID)
            || owner == GameData.Wife && GiveForChild(itemID)
            || Count(takenAbilityToyQuest, QuestManagerType.childAbilityQuest, owner, itemID)
            || GiveForSecondDate(owner, (ItemEnum)itemID) || GiveForGuidance(npcdata, (ItemEnum)itemID)
            || GiveForStory(owner, (ItemEnum)itemID, ref removeItem);
    }

    /// <summary>Called for every hour that the player has worked. A resident who has asked for work in this job hears of it at the next
    /// talk.</summary>
    public static void CheckQuestJob(int jobIndex)
    {
        foreach (var requirement in takenDailyQuest.SelectMany(quest => quest.requirement).Where(wish => wish.job.jobID == jobIndex))
            requirement.job.hasWorked = true;
    }

    /// <summary>Gives the wife something for the child that she has sent the player for. False when she has not asked for it.</summary>
    private static bool GiveForChild(int itemID)
    {
        if (takenChildGrowthQuest.Find(quest => quest.questType switch
            {
                ChildGrowthQuestType.huntShoppingItem => quest.itemToShop,
                ChildGrowthQuestType.findRegularItem => quest.itemToGet,
                _ => -1,
            } == itemID) is not { } quest) return false;
        ChildNeeds.Finish(quest);
        return true;
    }

    private static bool GiveToChild(int itemID)
    {
        if (takenChildSchoolQuest.Find(quest => (int)SchoolWishes.WishOf(quest) == itemID) is not { } quest) return false;
        SchoolWishes.Finish(quest);
        return true;
    }

    /// <summary>Gives the item to the first quest that still needs it; false when there is none.</summary>
    private static bool Count(List<Quest> taken, QuestManagerType type, NPCAlias owner, int itemID)
    {
        foreach (var quest in taken.Where(quest => quest.owner == (int)owner))
        {
            if (quest.requirement.Find(wish => wish.item.itemID == itemID && wish.item.countActive < wish.item.countMax) is not { } wanted)
                continue;
            wanted.item.countActive++;
            DetectIfQuestIsCompleted(quest, type);
            return true;
        }
        return false;
    }
}
