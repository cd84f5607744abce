namespace CoreGame;

/// A wrapped box that can hardly keep still. Opened, it throws off its lid and what was in it jumps out.
public sealed class GiftBox : Widget
{
    private const float OpenSeconds = 0.55f, BoxHeight = -70, LidHeight = 32, GiftSize = 220, GiftHeight = 140;
    private static readonly Picture rays = Icons.Get("rays"), box = Icons.Get("present-box"), lid = Icons.Get("present-lid");
    private static readonly Color disc = Palette.Get("teal1"), rim = Palette.Get("sun2");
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
        Rise(0);
    }

    private void Rise(float share) => (gift.Position, gift.Scale) = (new(0, float.Lerp(BoxHeight, GiftHeight, share)), 0.4f + share * 0.6f);

    protected override void Paint(Painter painter)
    {
        painter.Push(Vector2.Zero, 1 + opened * 0.2f, animated: true);
        painter.Turn((float)(App.Time.Seconds * 8 % 360));
        painter.Draw(rays, Vector2.Zero, 0.5f, tint: rim);
        painter.Pop();
        painter.Circle(Vector2.Zero, 190, disc);
        painter.DottedOutline(Rect.Around(Vector2.Zero, new(356)), Style.White, 7, 20, 178);
    }

    protected override void PaintOver(Painter painter)
    {
        // A short shake every two seconds
        var beat = (float)(App.Time.Seconds % 2);
        var shake = gift.Picture == null && beat < 0.6f ? MathF.Sin(beat * 31.4f) * MathF.Sin(beat / 0.6f * MathF.PI) : 0;
        painter.Push(new(0, BoxHeight - opened * 20), animated: true);
        painter.Turn(shake * 4);
        painter.Draw(box, Vector2.Zero);
        painter.Pop();
        var arc = MathF.Sin(opened * MathF.PI) * 190;
        painter.Push(new(opened * 250, LidHeight + Math.Abs(shake) * 14 + arc - opened * 150), animated: true);
        painter.Turn(shake * -5 - opened * 24);
        painter.Draw(lid, Vector2.Zero);
        painter.Pop();
    }
}
