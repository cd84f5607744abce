namespace CoreGame;

/// The ring that the player keeps on the fish. It is pushed through the water, which holds it back.
public sealed class Fishing_CrossHair : Visual
{
    private const float Mass = 0.16f, Drag = 9, _maxCrosshairSpeed = 20;
    private const int Beads = 20;
    private readonly float force = Rods.InHand == Rod.Light ? 12.5f : 10;
    private float turned;

    /// The light rod is swifter and forgives more.
    public float Radius { get; } = (Rods.InHand == Rod.Light ? 2.15f : 1.5f) / MathF.Sqrt(2);
    public Vector2 Velocity { get; private set; }
    /// Where the ring would come to rest if it were let go now.
    public Vector2 Coasts => Position + Velocity / Drag;
    public bool hasFish { get; set; }
    public bool hasGift { get; set; }

    public override Rect Bounds => Rect.Around(Position, new(Radius * 2.4f));

    public override void Created() => (Shines, NeverHidden, Lift) = (true, true, 30);

    public bool Covers(Vector2 place) => Vector2.Distance(place, Position) <= Radius;

    /// Each axis of `move` goes from -1 to 1.
    public void Push(Vector2 move, float seconds)
    {
        Velocity = Vector2.Lerp(move * force / Mass / Drag, Velocity, MathF.Exp(-Drag * seconds));
        if (Velocity.Length() > _maxCrosshairSpeed) Velocity = Vector2.Normalize(Velocity) * _maxCrosshairSpeed;
        Position = Fishing_Arena.Walls.Clamp(Position + Velocity * seconds);
        turned += seconds * (hasFish ? 2.4f : 0.4f);
    }

    public override void Draw(Painter painter)
    {
        var color = hasFish ? Palette.Get("leaf1") : hasGift ? Palette.Get("sun2") : Style.White;
        painter.Circle(Position, Radius, color.Fade(hasFish ? 0.26f : 0.1f));
        painter.Ring(Position, Radius, color, hasFish ? 0.09f : 0.055f);
        for (var i = 0; i < Beads; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Beads - turned);
            painter.Circle(Position + new Vector2(cos, sin) * (Radius + 0.15f), i % 5 == 0 ? 0.07f : 0.032f, color);
        }
    }
}
