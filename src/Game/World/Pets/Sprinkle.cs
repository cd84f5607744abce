namespace CoreGame;

/// <summary>Small things that fly from an animal one after another: hearts when it is glad, earth when it digs.</summary>
public sealed class Sprinkle(Picture picture, int count, float seconds) : Visual
{
    private readonly double began = App.Time.Seconds;

    /// <summary>The seconds for which each piece is seen.</summary>
    private float Life { get; init; }
    private float Size { get; init; }
    private float Weight { get; init; }
    private Vector2 Throw { get; init; }
    /// <summary>How much the throws of the single pieces differ.</summary>
    private Vector2 Spread { get; init; }

    public override Rect Bounds => new Rect(-2.2f, -0.6f, 2.2f, 2.4f).Move(Position);

    public static void Hearts(PetFigure over, int count) =>
        over.Scene.Add("hearts", over.Position + new Vector2(0, over.Height)).Add(new Sprinkle(Icons.Get("heart"), count, count * 0.08f)
        {
            Life = 1.3f, Size = 0.5f, Throw = new(0, 1.5f), Spread = new(1.1f, 0.3f), Weight = 0.8f, Shines = true, Lift = 1000,
        });

    /// <summary>`way` is 1 to the right and -1 to the left.</summary>
    public static void Earth(Scene scene, Vector2 from, float way, float seconds) =>
        scene.Add("earth", from).Add(new Sprinkle(Picture.Load("art/life/clod.svg"), (int)(seconds * 20), seconds)
        {
            Life = 0.65f, Size = 0.17f, Throw = new(way * 2.1f, 3.6f), Spread = new(0.9f, 0.7f), Weight = 11, Lift = 0.3f,
        });

    public override void Frame()
    {
        if (App.Time.Seconds > began + seconds + Life) Entity.Destroy();
    }

    public override void Draw(Painter painter)
    {
        for (var i = 0; i < count; i++)
        {
            var age = (float)(App.Time.Seconds - began) - seconds * i / count;
            if (age < 0 || age > Life) continue;
            var speed = Throw + Spread * new Vector2(MathF.Sin(i * 2.4f), MathF.Cos(i * 1.7f));
            var at = Position + speed * age - new Vector2(0, Weight * age * age / 2);
            var size = Size * (1 - i % 3 * 0.2f);
            painter.DrawInWorld(picture, at + new Vector2(-size, size) / 2, size, opacity: Math.Min(1, (Life - age) * 5));
        }
    }
}
