/*
 * Forms the base of the reward popups. A subclass calls Grant, which pays at once and remembers
 * the items, and then Show, which fills the shared frame. When the popup closes, the remembered
 * items are passed to FlyingItem; they were paid long before.
 */
namespace CoreGame;

/// <summary>Tells the player what he has got. It is his before he reads it, so nothing is lost when the popup goes away early.</summary>
public abstract class RewardPopup : menuBase
{
    private const float BounceSeconds = 0.2f;
    protected readonly QuestionFrame frame;
    protected readonly PushButton OKButton;
    private readonly List<InventoryItemBase> granted = [];

    protected RewardPopup()
    {
        frame = Add(new QuestionFrame("") { PictureSize = new(280) });
        frame.PicturePlace.Add(new Sparkles());
        OKButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), null);
        Confirmed += () => OKButton.Press();
    }

    public override void closeMenu()
    {
        // A second call must stop here, or the items would fly again.
        if (!IsAlive) return;
        // Taken while the popup is still open, as the flight starts from here.
        var from = frame.PicturePlace.ToCanvas(Vector2.Zero);
        base.closeMenu();
        FlyingItem.ToBag(granted, from);
    }

    protected void Grant(RewardItem reward, int pieces)
    {
        // Enumerable.Repeat throws on a negative count, hence the floor of 0.
        if (reward.item != null) granted.AddRange(Enumerable.Repeat(reward.item, Math.Max(0, pieces)));
        RewardPayment.Pay(reward, pieces);
    }

    protected void Show(RewardItem reward, soundEnum sound = soundEnum.success) => ShowOn(frame, reward, sound);

    public static void ShowOn(QuestionFrame frame, RewardItem reward, soundEnum sound = soundEnum.success) =>
        ShowOn(frame, RewardPayment.PictureOf(reward), RewardPayment.Thanks(reward), sound);

    protected static void ShowOn(QuestionFrame frame, Picture? gift, string thanks, soundEnum sound = soundEnum.success)
    {
        (frame.Picture, frame.Text) = (gift != null ? Celebrate(gift) : null, thanks);
        soundLibrary.playSound(sound);
        // Ends a bounce still running from the previous reward, so that two do not set the scale
        // at once.
        App.Tweens.Cancel(frame);
        App.Tweens.Run(frame, 0.6f, 1, BounceSeconds, share => frame.Scale = share);
    }

    /// <summary>The gift on a sun with a ring of dots.</summary>
    public static Picture Celebrate(Picture gift)
    {
        // Half the diagonal plus 8 takes the disc past the corners: a gift of 60 by 80 gives 100 /
        // 2 + 8 = 58.
        var (middle, radius) = (gift.Inked.Center, gift.Inked.Size.Length() / 2 + 8);
        return Picture.Record(Rect.Around(middle, new(radius * 2 + 12)), painter =>
        {
            painter.Circle(middle, radius, Palette.Get("sun1"));
            painter.DottedOutline(Rect.Around(middle, new(radius * 2 - 9)), Palette.Get("sun2"), 4, 12, radius - 4.5f);
            painter.Draw(gift, Vector2.Zero);
        });
    }
}
