/*
 * Draws a ring of ten dots whose age alone decides whether it is seen: Show sets the age to 0, and
 * Frame lets it grow until it reaches Seconds and Bounds becomes empty.
 */
namespace CoreGame;

/// <summary>The small ring that shows for a moment where the player was sent.</summary>
public sealed class ClickMark : Visual
{
    private const float Seconds = 0.7f;
    /// <summary>
    /// Starts at its end, so nothing shows before the first Show.
    /// </summary>
    private float age = Seconds;

    public ClickMark() => Shines = true;

    public override Rect Bounds => age < Seconds ? Rect.Around(Position, new(1.2f, 0.7f)) : Rect.None;

    public void Show(Vector2 at) => (Position, age) = (at, 0);
    public void Hide() => age = Seconds;

    public override void Frame() => age += App.Time.Delta;

    public override void Draw(Painter painter)
    {
        if (age >= Seconds) return;
        var share = Ease.OutQuad(age / Seconds);
        var color = Palette.Get("sun1").Fade(1 - share);
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            painter.Circle(Position + new Vector2(cos * 0.5f, sin * 0.26f) * (0.4f + share * 0.6f), 0.045f, color);
        }
    }
}
