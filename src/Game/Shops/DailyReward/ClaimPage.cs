/*
 * Lays out the page from GameData.loginRewardsDay as it stands at construction, so a later day
 * needs a new page. The buttons are made without an action; the owner of the page attaches the
 * behaviour through the exposed properties.
 */
namespace CoreGame;

/// <summary>Today's present, the three ways to take it, and its week below.</summary>
public sealed class ClaimPage : Widget
{
    private const float Right = 262, Width = 600;

    public ClaimPage(IReadOnlyList<LoginRewards> cycle)
    {
        // The day counts from zero and must lie within the cycle: with 14 rewards, 0 to 13 work,
        // while 14, when all are taken, would throw.
        var today = cycle[GameData.loginRewardsDay];
        GiftBox = Add(new GiftBox { Position = new(-320, 116) });
        Add(new SlotImage(today.Picture, 140) { Position = new(Right - 230, 286) });
        Add(new Label(TextLibrary.showText("tX_dailyClaimTitleText"), Style.Note with { Size = 32 })
        {
            Size = new(440, 50), Position = new(Right + 80, 326),
        });
        // Trim removes the space left over when the name or the count is empty.
        Add(new Label($"{today.Name} {today.Count}".Trim(), Style.Name with { Size = 46 })
        {
            Size = new(440, 84), Position = new(Right + 80, 260),
        });
        claimButton = Offer("claim", TextLibrary.showText("tX_dailyOpen"), "gift", ButtonKind.Main, 140, 108);
        claimAdsButton = Offer("twice", TextLibrary.showText("tX_dailyTwice"), "star", ButtonKind.Other, 28, 84);
        claimCouponButton = Offer("fivefold", TextLibrary.showText("tX_dailyFivefold", $"{GameData.DAILY_REWARD_COUPON_PRICE}"),
            "coupon", ButtonKind.Other, -70, 84);
        // Whole division picks the week: day 6 gives week 0, day 7 gives week 1.
        Add(DailyRewardIcon.Week(cycle, GameData.loginRewardsDay / 7, new(148, 140))).Position = new(0, -214);
        Add(new Label(TextLibrary.showText("tX_dailyClaimInfoText"), Style.Note) { Size = new(850, 70), Position = new(-135, -334) });
        dailyInfoDetailBtn = Add(new PushButton(TextLibrary.showText("tX_dailyAllDays"), null, ButtonKind.Other)
        {
            Name = "days", Size = new(256, 68), Position = new(432, -334),
        });
    }

    public GiftBox GiftBox { get; }
    public PushButton claimButton { get; }
    public PushButton claimAdsButton { get; }
    public PushButton claimCouponButton { get; }
    public PushButton dailyInfoDetailBtn { get; }

    /// <summary>
    /// The buttons share one column and width, so only their height and vertical place are passed
    /// in.
    /// </summary>
    private PushButton Offer(string name, string text, string icon, ButtonKind kind, float y, float height) =>
        Add(new PushButton(text, null, kind) { Name = name, Icon = Icons.Get(icon), Size = new(Width, height), Position = new(Right, y) });
}
