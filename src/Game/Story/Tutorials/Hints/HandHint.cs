namespace CoreGame;

/// <summary>What the hints with a hand have in common: the hand, the ring of light, and the key that does the same.</summary>
public abstract class HandHint : Widget
{
    protected const float Radius = 50;
    private const float HandSize = 1.12f, TapSeconds = 1.2f, Down = 0.3f;
    private static readonly Picture hand = Icons.Get("hand");
    private static readonly Vector2 fingertip = new(40, -5);
    private static readonly TextStyle keyStyle = Style.Button with { Size = 30, Color = Style.White };

    /// <summary>The point on the canvas where the player has to act; null while the hint is hidden.</summary>
    public Vector2? Aim { get; protected set; }

    /// <summary>How many seconds the hint has been visible.</summary>
    protected float Age { get; private set; }

    protected override void Update() => (Age, Opacity) = Aim == null ? (0, 0) : (Age + App.Time.Delta, Math.Min(1, Age * 5 + 0.1f));

    /// <summary>The hand comes down quickly, sends out a wave, and lifts slowly.</summary>
    protected void PaintTap(Painter painter)
    {
        var turn = Age / TapSeconds % 1;
        PaintRing(painter, Vector2.Zero, Radius, Ease.OutQuad((turn + 1 - Down) % 1));
        // Near an edge of the screen, the hand comes from the other side
        var (room, aim) = (App.Screen.Visible.Grow(-150), Aim ?? default);
        painter.Push(Matrix3x2.CreateScale(aim.X > room.Right ? -1 : 1, aim.Y < room.Bottom ? -1 : 1));
        PaintHand(painter, new(4, -6), turn < Down ? Ease.InQuad(turn / Down) : 1 - Ease.InOutSine((turn - Down) / (1 - Down)));
        painter.Pop();
    }

    /// <summary>`pressed` goes from 0, hovering, to 1.</summary>
    protected static void PaintHand(Painter painter, Vector2 at, float pressed, float opacity = 1)
    {
        painter.Push(at + new Vector2(20, -24) * (1 - pressed), 1.06f - pressed * 0.1f, opacity, animated: true);
        painter.Turn(24);
        painter.Draw(hand, -fingertip * HandSize, HandSize);
        painter.Pop();
    }

    /// <summary>A wave runs outwards while `wave` goes from 0 to 1.</summary>
    public static void PaintRing(Painter painter, Vector2 at, float radius, float wave)
    {
        painter.Circle(at, radius, Palette.Get("sun", 1).Fade(0.12f));
        painter.Ring(at, radius, Palette.Get("sun", 4).Fade(0.45f), 13);
        painter.Ring(at, radius, Palette.Get("sun", 1), 7);
        painter.Ring(at, radius + wave * 44, Style.White.Fade((1 - wave) * 0.9f), 7 - wave * 5);
        for (var i = 0; i < 12; i++)
        {
            var (y, x) = MathF.SinCos((i + (float)(App.Time.Seconds % 1)) * MathF.Tau / 12);
            painter.Circle(at + new Vector2(x, y) * (radius + 17), 4.5f, Palette.Get("sun", 1));
        }
    }

    public static void PaintKey(Painter painter, Vector2 at, string key)
    {
        var cap = Rect.Around(at, new(key.Length > 1 ? 100 : 44, 44));
        painter.Fill(cap.Grow(3), Style.White, 14);
        painter.Fill(cap, Palette.Get("indigo", 3), 11);
        painter.Text(key, at, keyStyle);
    }
}
