/*
 * Draws the first reward of a list on a square, dimmed while ahead and ticked once taken. An empty
 * list leaves the square without a picture or count.
 */
namespace CoreGame;

/// <summary>One reward on its square: still ahead, to be taken, or taken.</summary>
public sealed class RewardReferral : Button
{
    private const float Width = 100;
    private readonly bool isAhead;

    /// <summary>Without `take`, the button only shows the reward.</summary>
    public RewardReferral(List<RewardItem> reward, bool isAhead = false, bool isTaken = false, Action? take = null)
    {
        (Size, Sink, this.isAhead) = (new(Width), 4, isAhead);
        // All three must hold: a handler, earned, and not yet taken. Only then does the square
        // react with `take` and sparkle.
        var (first, canTake) = (reward.FirstOrDefault(), take != null && !isAhead && !isTaken);
        var picture = first == null ? null : RewardPayment.PictureOf(first);
        Add(new SlotImage(picture, Width) { Opacity = isTaken ? 0.45f : 1, Chosen = canTake });
        if (isTaken) Add(new Image(Icons.Get("tick")) { Name = "taken", Size = new(Width * 0.7f) });
        if (canTake)
        {
            Clicked += take;
            Add(new Sparkles { Scale = 0.8f });
        }
        if (first != null && !isTaken && CountOf(first) is { Length: > 0 } count)
            Add(new CountTag(count, new(Width / 2 - 4, 8 - Width / 2)));
    }

    /// <summary>
    /// The first that applies wins: money, then coupons, then an amount above 1. A single item
    /// gives an empty text, and the constructor then adds no tag.
    /// </summary>
    private static string CountOf(RewardItem reward) =>
        reward.money > 0 ? Written.Money(reward.money)
        : reward.coupon > 0 ? $"x{reward.coupon}"
        : reward.itemAmmount > 1 ? $"x{reward.itemAmmount}"
        : "";

    protected override void PaintOver(Painter painter)
    {
        if (isAhead) painter.Fill(Box.Grow(-2), Style.Shadow.Fade(0.35f), 18);
    }

    protected override void PaintFocus(Painter painter) => PaintFocus(painter, Box.Grow(6), 24);
}
