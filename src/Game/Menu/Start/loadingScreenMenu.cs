/*
 * Covers the screen with a batik pattern, a progress bar and a walking figure while something else
 * does the loading. The window measures no progress itself: its owner sets pBar and loadText, as
 * dataCheck does in each fixed step, and Paint derives the bar and the figure's place from pBar. A
 * key or click only sets WasTouched, which stays set and is left for the owner to read.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>The loading screen. The player walks home, and his way shows the progress.</summary>
public sealed class loadingScreenMenu : Window
{
    private const float Width = 900, Foot = -210, StepsPerSecond = 10;
    private static readonly TextStyle style = Style.Text.Centered with { Color = Style.White };
    private readonly Clip steps = FigureArt.Clip("player", "walk", Direction.right);
    private readonly Picture home = PieceLibrary.Picture("buildings/house-kampung");
    private readonly Label text;

    public loadingScreenMenu()
    {
        (Name, Size, Blocks) = ("loading", App.Screen.Visible.Size * 2, true);
        Add(new MenuLogo());
        text = Add(new Label("", style) { Size = new(1300, 200), Position = new(0, Foot - 130) });
        OnClick(() => WasTouched = true);
    }

    public string loadText { get => text.Text; set => text.Text = value; }
    /// <summary>From 0 to 1.</summary>
    public float pBar { get; set => field = Math.Clamp(value, 0, 1); }
    /// <summary>True when the player has pressed a key because he does not want to wait.</summary>
    public bool WasTouched { get; private set; }

    protected override bool TakesFocus => false;

    protected override bool Key(Key key) => WasTouched = true;

    protected override void Paint(Painter painter)
    {
        Cloth(painter);
        var way = new Rect(-Width / 2, Foot - 16, Width / 2, Foot);
        painter.Fill(way, Palette.Get("dirt", 3), 8);
        // The filled part is never narrower than 16, twice the corner radius, so its round ends
        // keep their shape at 0. At 0.5 it is 16 + 884 * 0.5 = 458 wide, at 1 the full 900.
        painter.Fill(way with { Right = way.Left + 16 + (Width - 16) * pBar }, Palette.Get("sun", 2), 8);
        painter.Draw(home, new(Width / 2 + 20, Foot - 4), 0.42f);
        // The steps follow the clock and not the progress, so the figure keeps walking when pBar
        // stands still.
        var frame = steps[(int)(App.Time.Seconds * StepsPerSecond) % steps.Length];
        painter.Draw(frame, new(way.Left + (Width - 90) * pBar, Foot - 4), 0.95f);
    }

    /// <summary>Rows of dots, as on batik.</summary>
    private static void Cloth(Painter painter)
    {
        const float gap = 64;
        var (view, dots) = (App.Screen.Visible, Palette.Get("indigo", 3));
        painter.Fill(view, Palette.Get("indigo", 4));
        // Odd rows start half a gap further right, at 1 * 64 / 2 = 32, and have larger dots.
        for (var row = 0; row * gap < view.Height + gap; row++)
        for (var x = row % 2 * gap / 2; x < view.Width + gap; x += gap)
            painter.Circle(new(view.Left + x, view.Top - row * gap), row % 2 == 0 ? 7 : 4, dots);
    }
}
