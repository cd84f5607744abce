namespace CoreGame;

/// <summary>Sometimes replaces what the player finds by an item that somebody has asked for.</summary>
public sealed partial class itemLibrary
{
    public static int ReplaceSecondDateQuestItem(int currentItem, NPCAlias _secondDateOwner, NPCAlias questOwner, float _prob)
    {
        var wife = _secondDateOwner.ToWife();
        if (wife == WifeAlias.none || GameData.SECOND_DATE_QUEST_STATUS[(int)wife] != 0) return currentItem;
        var quest = QuestManager.takenSecondDateQuest.Find(quest => quest.owner == (int)questOwner && Happens(_prob));
        return quest == null ? currentItem : Wanted(quest.ItemToGet, _ => 1) ?? currentItem;
    }

    public static int ReplaceByCommonQuestItem(int currentItem, CommonQuestType questType, float _prob)
    {
        var quest = QuestManager.takenCommonQuest.Find(quest => quest.questType == questType);
        if (quest == null || !Happens(_prob)) return currentItem;
        return Wanted(quest.ItemToGet, item => quest.reqItemsAmountTarget.GetValueOrDefault(item) + 1) ?? currentItem;
    }

    private static bool Happens(float percent) => App.Random.NextDouble() * 100 < percent;

    /// <summary>The number of one of these items, chosen at random; null when the player has enough of it.</summary>
    private static int? Wanted(List<ItemEnum> items, Func<ItemEnum, int> enough)
    {
        if (items.Count == 0) return null;
        var item = Any(items);
        return getTotalItemCount((int)item) < enough(item) ? (int)item : null;
    }
}
