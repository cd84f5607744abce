/*
 * Draws a rounded-off share of something as a track, with its number to the right; Of works the
 * share out from two counts, while Full stands for a finished bar.
 */
namespace CoreGame;

/// <summary>A bar with its number at the right end.</summary>
public sealed class Meter : Widget
{
    private const float Height = 28;
    private readonly float share, numberWidth;

    public Meter(float share, string number, float width)
    {
        (Size, this.share, numberWidth) = (new(width, 44), share, number.Length > 0 ? 150 : 0);
        Add(new Label(number, Style.Text.Right with { Size = 30, MaxLines = 1, SmallestSize = 22 })
        {
            Size = new(142, Size.Y), Position = new(width / 2 - 71, 0), Color = share >= 1 ? Style.Gain : null,
        });
    }

    /// <summary>
    /// Without the cast, 3 of 4 would divide as integers and give 0 instead of 0.75.
    /// </summary>
    public static Meter Of(int reached, int needed, float width) => new(reached / (float)needed, $"{reached}/{needed}", width);

    public static Meter Full(float width) => new(1, TextLibrary.showText("tX_levelMax"), width);

    protected override void Paint(Painter painter) =>
        Shapes.Track(painter, new(Box.Left, -Height / 2, Box.Right - numberWidth, Height / 2), share, share >= 1 ? "leaf" : "teal");
}
