namespace CoreGame;

/// <summary>A break with a commercial, and what the player gets for it.</summary>
public sealed class rewardedAdPacket : ReturnPacket
{
    /// <summary>The values of `type`. For the last two, the code that has asked for the break gives the reward itself.</summary>
    public const int Coupons = 0, Energy = 1, Money = 2, Hint = 3, DailyReward = 4;

    public RewardAdType RewardAdType = RewardAdType.RewardAd_Hint;
    public int type;
    public int amount;
    /// <summary>Minutes of the game.</summary>
    public int timeNeeded = 15;
    public string loadingText = "LOADING";
    public List<RewardItem> Rewards = [];
    public bool isRewarded;
    /// <summary>The job whose pay is doubled.</summary>
    public int jobIndex = -1;
    /// <summary>The window in which the player was, and where he goes on afterwards.</summary>
    public popupName? backTo;
    /// <summary>The hint that is paid for.</summary>
    public string[] hapeIndex = ["", ""];

    public rewardedAdPacket(RewardAdType ad, string scene, Vector2 position, Direction direction, int type, int amount, int timeNeeded,
        string[]? announcements, string loadingText)
        : base(scene, position, direction) =>
        (RewardAdType, this.type, this.amount, this.timeNeeded, thingsToAnnounce, this.loadingText) =
        (ad, type, amount, timeNeeded, announcements, loadingText);

    public rewardedAdPacket(RewardAdType ad, string scene, Vector2 position, Direction direction, List<RewardItem> rewards)
        : base(scene, position, direction) => (RewardAdType, Rewards) = (ad, rewards);
}
