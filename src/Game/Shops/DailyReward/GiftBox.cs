/*
 * Draws a box with a lid and animates its opening. Open sets the gift's picture and starts two
 * tweens of equal length: one moves `opened` from 0 to 1, which PaintOver reads for box and lid,
 * the other drives Rise. As long as the gift has no picture, the box counts as closed and shakes.
 */
namespace CoreGame;

/// <summary>A wrapped box that shakes now and then. When it is opened, the lid flies off and the present comes out.</summary>
public sealed class GiftBox : Widget
{
    private const float OpenSeconds = 0.55f, BoxHeight = -70, LidHeight = 32, GiftSize = 220, GiftHeight = 140;
    private static readonly Picture box = Icons.Get("present-box"), lid = Icons.Get("present-lid");
    private static readonly Color rim = Palette.Get("sun2");
    private static readonly Picture disc = Picture.Record(Rect.Around(Vector2.Zero, new(384)), static painter =>
    {
        painter.Circle(Vector2.Zero, 190, Palette.Get("teal1"));
        painter.DottedOutline(Rect.Around(Vector2.Zero, new(356)), Style.White, 7, 20, 178);
    });
    private readonly Image gift;
    private float opened;

    public GiftBox()
    {
        Size = new(440);
        gift = Add(new Image(null) { Name = "gift", Size = new(GiftSize) });
        Add(new Sparkles());
    }

    public Vector2 GiftOnCanvas => gift.ToCanvas(Vector2.Zero);

    public void Open(Picture content)
    {
        gift.Picture = content;
        App.Tweens.Run(this, 0, 1, OpenSeconds, share => opened = share, Ease.OutCubic);
        App.Tweens.Run(gift, 0, 1, OpenSeconds, Rise, Ease.OutBack);
        // Puts the gift at its start, height -70 and scale 0.4, without waiting for a tween step.
        Rise(0);
    }

    private void Rise(float share) => (gift.Position, gift.Scale) = (new(0, float.Lerp(BoxHeight, GiftHeight, share)), 0.4f + share * 0.6f);

    protected override void Paint(Painter painter)
    {
        Rays.Paint(painter, Vector2.Zero, 245 + opened * 49, rim, degreesASecond: 8);
        painter.Draw(disc, Vector2.Zero);
    }

    protected override void PaintOver(Painter painter)
    {
        // A short shake every two seconds
        var beat = (float)(App.Time.Seconds % 2);
        // The first sine swings about five times a second, so three times in 0.6 seconds; the
        // second is 0 at both ends, so the shake starts and stops at rest.
        var shake = gift.Picture == null && beat < 0.6f ? MathF.Sin(beat * 31.4f) * MathF.Sin(beat / 0.6f * MathF.PI) : 0;
        painter.Push(new(0, BoxHeight - opened * 20), animated: true);
        painter.Turn(shake * 4);
        painter.Draw(box, Vector2.Zero);
        painter.Pop();
        var arc = MathF.Sin(opened * MathF.PI) * 190;
        // The lid flies in a curve: its height is 32 at first, 147 when `opened` is 0.5, and -118
        // at the end.
        painter.Push(new(opened * 250, LidHeight + Math.Abs(shake) * 14 + arc - opened * 150), animated: true);
        painter.Turn(shake * -5 - opened * 24);
        painter.Draw(lid, Vector2.Zero);
        painter.Pop();
    }
}
