/*
 * Reads the game's distance and share climbed, and turns them into a number and a marker on a
 * drawn pole. Update keeps the panel at the left edge of the visible screen and rewrites the text
 * only when the rounded distance changes. PaintOver draws the pole and the marker from the current
 * share.
 */
namespace CoreGame;

/// <summary>How far it is to the prizes: a short pole at the edge of the screen, with the player on it.</summary>
public sealed class ClimbMeter : Widget
{
    private const float Left = 110, PoleHeight = 400;
    private readonly panjatPinangMainScript game;
    private readonly Label distance;
    /// <summary>
    /// No distance is negative, so -1 makes the first Update write the text.
    /// </summary>
    private int shown = -1;

    public ClimbMeter(panjatPinangMainScript game)
    {
        this.game = game;
        var frame = Add(new PanelFrame("", new(180, 620)) { Blocks = false });
        frame.Add(new Label(TextLibrary.showText("tX_Jarak"), Style.Note.Centered with { SmallestSize = 20 })
        {
            Size = new(130, 64), Position = new(0, 246),
        });
        distance = frame.Add(new Label("", Style.Name.Centered) { Size = new(130, 50), Position = new(0, -250) });
    }

    protected override void Update()
    {
        Position = new(App.Screen.Visible.Left + Left, -40);
        if (game.jarakTempuh != shown) distance.Text = $"{shown = game.jarakTempuh}m";
    }

    protected override void PaintOver(Painter painter)
    {
        var (bottom, top) = (new Vector2(0, -PoleHeight / 2), new Vector2(0, PoleHeight / 2));
        painter.Line(bottom, top, Palette.Get("wood2"), 16);
        painter.Line(bottom - new Vector2(3, 0), top - new Vector2(3, 0), Palette.Get("wood1"), 7);
        painter.Draw(Icons.Get("gift"), top + new Vector2(-32, 36), 0.64f);
        // Share 0 puts the marker at y -200, 0.5 at the middle and 1 at y 200.
        var player = Vector2.Lerp(bottom, top, game.ShareClimbed);
        painter.Circle(player, 22, Palette.Get("indigo3"));
        painter.Circle(player, 16, Palette.Get("sun2"));
    }
}
