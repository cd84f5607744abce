namespace CoreGame;

public static partial class GameData
{
    /// <summary>What each step of guidance gives, as assets/quests has it.</summary>
    public static Dictionary<GuidanceQuestType, (ItemEnum[] Items, int[] Money, int[] Coupons)> guidanceItemRewards =>
        Enum.GetValues<GuidanceQuestType>().Where(step => step != GuidanceQuestType.None)
            .ToDictionary(step => step, step => QuestLibrary.instance.Find(step).Reward);
}
