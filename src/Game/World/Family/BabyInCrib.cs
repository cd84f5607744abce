namespace CoreGame;

/// <summary>The moving arms and feet of a baby that is awake. The baby moves faster and makes sounds when the player is near.</summary>
public sealed class BabyInCrib(bool isPale) : Visual
{
    /// <summary>The same skin colour as in the drawing of the crib.</summary>
    private const string Skin = "#E8A777";
    private const int Frames = 8;
    private const float CribScale = 1.08f, Near = 1.8f, CrowsEvery = 6;
    private readonly Picture[] frames = [.. Enumerable.Range(0, Frames).Select(frame => Limbs(frame * MathF.Tau / Frames, isPale))];
    private float turn;
    private double crowsAt;

    public override Rect Bounds => new Rect(-0.9f, 0.6f, 0.9f, 1.5f).Move(Position);

    public override void Frame()
    {
        var isWatched = gameBase.instance is { CanUseThings: true, playerObject: { } player }
            && Vector2.Distance(player.WorldPosition, Position) < Near;
        turn = (turn + App.Time.Delta * (isWatched ? 16 : 7)) % Frames;
        if (!isWatched || App.Time.Seconds < crowsAt) return;
        crowsAt = App.Time.Seconds + CrowsEvery;
        effectGenerator.generateEffectFromTarget(Entity, TextLibrary.showText("tX_babyCrows"));
    }

    public override void Draw(Painter painter) => painter.DrawInWorld(frames[(int)turn], Position, CribScale);

    /// <summary>Draws the arms and feet, in the units of the crib's drawing.</summary>
    private static Picture Limbs(float phase, bool isPale) => Picture.Record(new(-80, 60, 80, 130), painter =>
    {
        var (skin, sleeve) = (isPale ? Palette.Get("water1") : Color.Hex(Skin), Palette.Get("sun2"));
        Limb(new(-38, 79), -0.75f + 0.4f * MathF.Sin(phase), 22);
        Limb(new(12, 79), 0.7f + 0.45f * MathF.Cos(phase), 22);
        Limb(new(42, 78), 0.35f, 13 + 8 * MathF.Sin(phase));
        Limb(new(53, 78), 0.3f, 13 - 8 * MathF.Sin(phase));

        void Limb(Vector2 from, float angle, float length)
        {
            var way = new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * length;
            painter.Line(from, from + way * 0.6f, sleeve, 12);
            painter.Circle(from + way, 6.5f, skin);
        }
    });
}
