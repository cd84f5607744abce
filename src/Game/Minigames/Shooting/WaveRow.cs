namespace CoreGame;

/// <summary>A painted wave on a rail, pulled to and fro before the ducks.</summary>
public sealed class WaveRow : Visual
{
    private static readonly Picture wave = Picture.Load("art/gallery/wave.svg");

    public override Rect Bounds => new Rect(-13, -2.4f, 13, 0.9f).Move(Position);

    public override void Draw(Painter painter)
    {
        var time = (float)(App.Time.Seconds % 3600);
        painter.DrawInWorld(wave, Position + new Vector2(MathF.Sin(time * 1.1f) * 0.45f, MathF.Sin(time * 2.2f) * 0.06f));
    }
}
