namespace CoreGame;

/// <summary>An entry of a hint list, with buttons to pay with coupons or to watch a commercial.</summary>
public sealed class HintItemButton : HintRow
{
    public HintItemButton(float width, HintEntry entry, Action watched, Action paid)
        : base(width, entry.Name, entry.Note, entry.Picture, kept: 470)
    {
        Entry = entry;
        AdsButton = Add(new PushButton("", watched) { Name = $"watch {entry.Name}", Size = new(260, 80) });
        CouponButton = Add(new PushButton($"{HintTopic.Coupons}", paid)
        {
            Name = $"pay {entry.Name}", Icon = Icons.Get("coupon"), Size = new(160, 80), Position = new(width / 2 - 104, 2),
        });
        IsFree = entry.IsFree;
    }

    public HintEntry Entry { get; }
    public PushButton AdsButton { get; }
    public PushButton CouponButton { get; }
    public override Widget Choice => IsFree ? AdsButton : CouponButton;

    /// <summary>True when the entry costs nothing. It then has a single button, which works without a connection.</summary>
    public bool IsFree
    {
        get;
        set
        {
            (field, CouponButton.Visible) = (value, !value);
            (AdsButton.Kind, AdsButton.Position) = (value ? ButtonKind.Main : ButtonKind.Other, new(Size.X / 2 - (value ? 154 : 330), 2));
            AdsButton.Enabled = value || adTool.CheckForInternetConnection();
            AdsButton.Text = TextLibrary.showText(value ? "tX_free" : AdsButton.Enabled ? "tX_hintWatchAd" : "tX_noAds");
        }
    }
}
