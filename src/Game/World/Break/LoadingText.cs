/*
 * Keeps the dots in a label of their own, so that the words stand still while the dots change.
 */
using CoreGame;

namespace breakScene;

/// <summary>A line on a ribbon. Its dots show that time passes.</summary>
internal sealed class LoadingText : Widget
{
    private readonly Label label, dots;

    public LoadingText(string text)
    {
        Position = new(0, -Screen.CanvasHeight / 2 + 120);
        label = Add(new Label(text, Style.Speech.Centered));
        dots = Add(new Label("", Style.Speech));
        Visible = true;
    }

    public int Dots { set => dots.Text = "..."[..value]; }

    protected override void Update()
    {
        var text = label.Text.Length > 0 ? label.Layout.Size : Vector2.Zero;
        Size = new(MathF.Ceiling((text.X + 160) / 20) * 20, MathF.Max(84, text.Y + 36));
        label.Position = new(-12, 0);
        // A line is 40 * 1.35 = 54 high, so 27 above the lower edge is the middle of the last
        // line; a single line simply gets 0.
        dots.Position = new(text.X / 2 - 4, -text.Y / 2 + (text.Y > 60 ? 27 : text.Y / 2));
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Pill(Size), Vector2.Zero);
}
