/*
 * Lays out a picture, a name and two buttons in one row, with positions counted from the row's
 * centre.
 */
namespace CoreGame;

/// Something to find out about, and the two ways to pay for it.
public sealed class HintRow : CardButton
{
    public HintRow(float width, string name, Picture? picture, string watch, Action watched, int coupons, Action paid)
        : base(new(width, 116))
    {
        Name = name;
        var start = picture == null ? 34 : 126;
        if (picture != null) Add(new SlotImage(picture) { Position = new(58 - width / 2, 2) });
        // The 500 keeps the right side free for the buttons. At a width of 1000 without a picture,
        // the name runs from 34 to 500, the watch button from 530 to 800 and the coupon button
        // from 816 to 976.
        var room = width - start - 500;
        Add(new Label(name, Style.Name with { LineHeight = 1.1f })
        {
            Size = new(room, 96), Position = new(start + room / 2 - width / 2, 2),
        });
        WatchButton = Add(new PushButton(watch, watched, ButtonKind.Other)
        {
            Name = $"watch {name}", Size = new(270, 80), Position = new(width / 2 - 335, 2),
        });
        CouponButton = Add(new PushButton($"{coupons}", paid)
        {
            Name = $"pay {name}", Icon = Icons.Get("coupon"), Size = new(160, 80), Position = new(width / 2 - 104, 2),
        });
    }

    public PushButton WatchButton { get; }
    public PushButton CouponButton { get; }
}
