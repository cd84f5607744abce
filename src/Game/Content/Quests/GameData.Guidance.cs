namespace CoreGame;

public static partial class GameData
{
    /// <summary>The rewards for each step of guidance, as assets/quests has them.</summary>
    public static Dictionary<GuidanceQuestType, (ItemEnum[] Items, int[] Money, int[] Coupons)> guidanceItemRewards =>
        Enum.GetValues<GuidanceQuestType>().Where(step => step != GuidanceQuestType.None)
            .ToDictionary(step => step, step => QuestLibrary.instance.Find(step).Reward);
}
