/*
 * Lays out four dance columns on a framed panel and keeps it at the right of the visible screen.
 * The frame is recorded once and redrawn as a picture, while the columns paint themselves and
 * report presses to the game.
 */
namespace CoreGame;

/// <summary>The board with the four columns of arrows, beside the stage.</summary>
public sealed class DanceBoard : Widget
{
    private const float Gap = 8, Margin = 26, Right = 36, Drop = 56;
    private readonly Picture frame;

    public DanceBoard(jogetDasterController game)
    {
        // Comes to 620 by 932: four columns of 136, three gaps of 8 and a margin of 26 on each
        // side.
        Size = new(4 * danceButton.Width + 3 * Gap + 2 * Margin, danceButton.Height + 2 * Margin);
        frame = Picture.Record(Box.Grow(4), PaintFrame);
        // The index is also the direction, so this order must match the game's keys. The centres
        // lie at -216, -72, 72 and 216.
        Columns = [.. Enumerable.Range(0, 4).Select(direction => Add(new danceButton(game, direction)
        {
            Position = new((direction - 1.5f) * (danceButton.Width + Gap), 0),
        }))];
    }

    public danceButton[] Columns { get; }

    protected override void Update() => Position = new(App.Screen.Visible.Right - Right - Size.X / 2, -Drop);

    protected override void Paint(Painter painter) => painter.Draw(frame, Vector2.Zero);

    private void PaintFrame(Painter painter)
    {
        painter.Fill(Box, Palette.Get("indigo4").Fade(0.9f), 40);
        painter.DottedOutline(Box.Grow(-12), Palette.Get("sun1"), 6, 17, 30);
        // Uses the same spacing as Columns, so a change there must be made here too.
        for (var i = 0; i < 4; i++)
            painter.Fill(Rect.Around(new((i - 1.5f) * (danceButton.Width + Gap), 0), new(danceButton.Width, danceButton.Height)),
                Style.White.Fade(0.07f), 24);
        painter.Dots(new(Box.Left + Margin, danceButton.RingY), new(Box.Right - Margin, danceButton.RingY), Palette.Get("sun1"), 7, 20);
    }
}
