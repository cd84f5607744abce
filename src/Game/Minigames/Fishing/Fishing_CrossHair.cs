namespace CoreGame;

/// <summary>The ring that the player keeps on the fish. It is pushed through the water, which holds it back.</summary>
public sealed class Fishing_CrossHair : Visual
{
    private const float Mass = 0.16f, Drag = 9, _maxCrosshairSpeed = 20;
    private const int Beads = 20;
    private static readonly Color fishColor = Palette.Get("leaf1"), giftColor = Palette.Get("sun2");
    private readonly float force = Rods.InHand == Rod.Light ? 12.5f : 10;
    private Picture free = null!, onFish = null!, onGift = null!;
    private float turned;

    /// <summary>The radius of the ring in world units. The light rod has a larger ring, which also moves faster.</summary>
    public float Radius { get; } = (Rods.InHand == Rod.Light ? 2.15f : 1.5f) / MathF.Sqrt(2);
    public Vector2 Velocity { get; private set; }
    /// <summary>Where the ring would come to rest if it were let go now.</summary>
    public Vector2 Coasts => Position + Velocity / Drag;
    public bool hasFish { get; set; }
    public bool hasGift { get; set; }

    public override Rect Bounds => Rect.Around(Position, new(Radius * 2.4f));

    public override void Created()
    {
        (Shines, NeverHidden, Lift) = (true, true, 30);
        (free, onFish, onGift) = (Ring(Style.White, holds: false), Ring(fishColor, holds: true), Ring(giftColor, holds: false));
    }

    public bool Covers(Vector2 place) => Vector2.Distance(place, Position) <= Radius;

    /// <summary>Each axis of `move` goes from -1 to 1.</summary>
    public void Push(Vector2 move, float seconds)
    {
        Velocity = Vector2.Lerp(move * force / Mass / Drag, Velocity, MathF.Exp(-Drag * seconds));
        if (Velocity.Length() > _maxCrosshairSpeed) Velocity = Vector2.Normalize(Velocity) * _maxCrosshairSpeed;
        Position = Fishing_Arena.Walls.Clamp(Position + Velocity * seconds);
        turned += seconds * (hasFish ? 2.4f : 0.4f);
    }

    public override void Draw(Painter painter)
    {
        var (ring, color) = hasFish ? (onFish, fishColor) : hasGift ? (onGift, giftColor) : (free, Style.White);
        painter.Draw(ring, Position, 1 / Painter.DrawingUnits);
        for (var i = 0; i < Beads; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Beads - turned);
            painter.Circle(Position + new Vector2(cos, sin) * (Radius + 0.15f), i % 5 == 0 ? 0.07f : 0.032f, color);
        }
    }

    /// <summary>Records the ring once, because it is slow to paint such a large circle in every frame.</summary>
    private Picture Ring(Color color, bool holds)
    {
        var radius = Radius * Painter.DrawingUnits;
        return Picture.Record(Rect.Around(Vector2.Zero, new(radius * 2 + 12)), painter =>
        {
            painter.Circle(Vector2.Zero, radius, color.Fade(holds ? 0.26f : 0.1f));
            painter.Ring(Vector2.Zero, radius, color, holds ? 9 : 5.5f);
        });
    }
}
