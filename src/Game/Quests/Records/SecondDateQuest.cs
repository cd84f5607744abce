namespace CoreGame;

/// <summary>What a bachelorette asks for before the second date.</summary>
public sealed class SecondDateQuest : FamilyQuest
{
    public SecondDateQuestType questType = SecondDateQuestType.None;
    public int owner;
    public List<ItemEnum> ItemToGet = [];
    public Dictionary<ItemEnum, int> ItemsAmount = [];
    public Dictionary<ItemEnum, int> ItemsAmountTarget = [];
    public List<SecondDateQuestRewards> questReward = [];
    public string smsInfoDetail = "";
    /// <summary>The partner of the second date, also when the quest belongs to a helper.</summary>
    public string linkName = "";
}

public sealed class SecondDateQuestRewards
{
    public SecondDateQuestRewardType rewardType = SecondDateQuestRewardType.None;
    public ItemEnum rewardItem = ItemEnum.none;
    public int rewardMoney;
    public int rewardCoupon;
}
