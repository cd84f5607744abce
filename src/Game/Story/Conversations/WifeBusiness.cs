namespace CoreGame;

/// <summary>The rewards from the wife's business that she has not handed over yet.</summary>
public static class WifeBusiness
{
    private const string Money = "WIFE_BUSINESS_MONEY", Items = "WIFE_BUSINESS_ITEMS";

    /// <summary>Yesterday's income and her goods, as far as the new day has announced them.</summary>
    public static multipleRewardPacket TakeRewards()
    {
        var announced = GameData.WIFE_BUSINESS_PASS_STRING.Split("|||");
        GameData.WIFE_BUSINESS_PASS_STRING = "";
        var (rewards, texts) = (new List<QuestReward>(), new List<string>());
        if (announced.Contains(Money) && GameData.DAY >= 1 && GameData.WIFE_BUSINESS_INCOME[GameData.DAY - 1] is > 0 and var income)
        {
            rewards.Add(new(income, -1, 0));
            texts.Add($"+ {income} RV ");
        }
        if (announced.Contains(Items))
        {
            foreach (var item in GameData.WIFE_BUSINESS_ITEMS_WILL_GET.Where(item => item != -1))
            {
                rewards.Add(new(0, item, 0));
                texts.Add($"{itemLibrary.GetItemName((ItemEnum)item)} + 1");
            }
            GameData.WIFE_BUSINESS_ITEMS_WILL_GET = [-1, -1, -1];
            (GameData.WIFE_BUSINESS_ITEMS_HAVE_REWARDS, GameData.WIFE_BUSINESS_ITEMS_REMAIND_DAY) = (false, 0);
        }
        return new(rewards, [.. texts]) { IsOneParcel = true };
    }
}
