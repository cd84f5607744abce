/*
 * Places itself on its first update, pushes older texts out of its way, then rises, fades and
 * removes itself. Its height is changed both by its own rise and by PushUp of later texts, so the
 * rise is added step by step and not set from a fixed starting point.
 */
namespace CoreGame;

/// <summary>A short text that rises and fades.</summary>
public sealed class CanvasTextEffect : Label
{
    private const float UnitsASecond = 50, FullSeconds = 1.2f, FadeSeconds = 0.2f, Rim = 3, AboveTalk = -130, LineHeight = 48;
    private readonly double start = App.Time.Seconds;
    private float risen;

    public CanvasTextEffect(string text, Color? color = null) : base(text, CoreGame.Style.Name.Centered) =>
        Color = color ?? Palette.Get("sun1");

    protected override void Update()
    {
        // Done here and not in the constructor, because it needs the final position, the measured
        // layout and the parent.
        if (risen == 0)
        {
            var (screen, half) = (App.Screen.Visible, Layout.Size.X / 2 + Rim);
            Position = Position with { X = Math.Max(screen.Left + half, Math.Min(screen.Right - half, Position.X)) };
            if (gameBase.instance?.PopUpObject is DialogueSystem) Position = Position with { Y = Math.Max(Position.Y, AboveTalk) };
            PushUp();
        }
        var age = (float)(App.Time.Seconds - start);
        // Adds only what is new since the last update, which keeps any push from a later text.
        // After 0.5 seconds the sum is 25 units.
        Position += new Vector2(0, age * UnitsASecond - risen);
        risen = age * UnitsASecond;
        // Stays at 1 up to 1.2 seconds, is 0.5 at 1.3 and reaches 0 at 1.4.
        Opacity = Math.Min(1, 1 - (age - FullSeconds) / FadeSeconds);
        if (Opacity <= 0) Remove();
    }

    /// <summary>Moves earlier texts up, so that all can be read.</summary>
    private void PushUp()
    {
        var line = Position.Y + LineHeight;
        // Goes from the newest earlier text to the oldest, so each pushed text can push the next.
        foreach (var earlier in Parent!.Children.OfType<CanvasTextEffect>().TakeWhile(text => text != this).Reverse())
        {
            if (Math.Abs(earlier.Position.X - Position.X) > (earlier.Layout.Size.X + Layout.Size.X) / 2) continue;
            // Only texts less than a line from the free place move. With the new text at 0, one at
            // 20 goes to 48; the next, at 60, then goes to 96.
            if (earlier.Position.Y <= line - 2 * LineHeight || earlier.Position.Y >= line) continue;
            earlier.Position = earlier.Position with { Y = line };
            line += LineHeight;
        }
    }

    /// <summary>With a dark rim it can be read on every ground.</summary>
    protected override void Paint(Painter painter)
    {
        painter.PushWhole(Rect.Around(Vector2.Zero, Layout.Size + new Vector2(4 * Rim)));
        // Eight dark copies in a circle, 45 degrees apart, form the rim; the text itself is
        // painted over them.
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            painter.Text(Layout, new Vector2(cos, sin) * Rim, Palette.Get("indigo4"));
        }
        base.Paint(painter);
        painter.Pop();
    }
}
