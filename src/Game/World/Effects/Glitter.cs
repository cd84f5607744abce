namespace CoreGame;

/// <summary>Stars that twinkle over something worth a look, also in the dark.</summary>
public sealed class Glitter : Visual
{
    private static readonly Vector2[] stars = [new(-0.38f, 0.3f), new(0.2f, 0.72f), new(0.42f, 0.22f), new(-0.16f, 0.86f), new(0, 0.38f)];

    /// <summary>How high above the ground the stars begin.</summary>
    public float Height { get; set; }

    public override Rect Bounds => new Rect(-0.7f, -0.1f, 0.7f, 1.3f).Move(Position + new Vector2(0, Height));

    public override void Created() => (Shines, Lift) = (true, 0.1f);

    public override void Draw(Painter painter)
    {
        for (var i = 0; i < stars.Length; i++)
        {
            var age = (float)((App.Time.Seconds * 0.8 + i * 0.41 + Math.Abs(Position.X)) % 1);
            Sparkles.Star(painter, Position + stars[i] + new Vector2(0, Height + age * 0.14f), 0.26f, age);
        }
    }
}
