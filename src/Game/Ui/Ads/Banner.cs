/*
 * Lays out a picture on the left with two lines of text beside it, and drives the hop and the
 * fade-in from the banner's age. It adds no click action itself; derived classes and callers
 * attach one through Clicked.
 */
namespace CoreGame;

/// <summary>A small sign: a picture that hops now and then, a name, and a line. It takes the pointer only if it leads somewhere.</summary>
public class Banner : Button
{
    public const float Width = 640, Height = 76;
    private const float HopEvery = 9, HopSeconds = 0.6f;
    private readonly Image thing;
    private readonly Color edge, face;
    private float age;

    public Banner(Picture picture, string title, string line, string family)
    {
        (Name, Size, Sink, LeavesKeys) = (GetType().Name, new(Width, Height), 3, true);
        (edge, face) = (Palette.Get(family, 3), Style.Paper.Mix(Palette.Get(family, 1), 0.3f));
        thing = Add(new Image(picture) { Size = new(68) });
        Words(title, Style.Name with { Size = 28, Color = Palette.Get(family, 4) }, 15);
        Words(line, Style.Note with { Size = 26, Color = Style.Ink }, -15);
    }

    private void Words(string text, TextStyle style, float y) =>
        Add(new Label(text, style with { MaxLines = 1, SmallestSize = 20, LineHeight = 1 }) { Size = new(530, 36), Position = new(36, y) });

    protected override void Update()
    {
        age += App.Time.Delta;
        // Runs from 0 to 1 in the first 0.6 of every 9 seconds, then stays at 1. At age 9.3 it is
        // 0.5.
        var hop = Math.Min(age % HopEvery / HopSeconds, 1);
        // The absolute sine gives two jumps, and the last factor shrinks them: about 9 high at a
        // quarter, 3 at three quarters, 0 at rest.
        thing.Position = new(48 - Width / 2, Math.Abs(MathF.Sin(hop * MathF.Tau)) * 12 * (1 - hop));
        // Written on every update, so an opacity set from outside does not last.
        Opacity = Math.Min(1, age * 4);
    }

    protected override void Paint(Painter painter)
    {
        painter.Fill(Box.Move(new(0, -5)), Style.Shadow.Fade(0.2f), 20);
        painter.Fill(Box, edge, 20);
        // Inset by 4, which leaves the edge colour visible as a rim.
        painter.Fill(Box.Grow(-4), IsHovered ? Style.White : face, 16);
    }
}
