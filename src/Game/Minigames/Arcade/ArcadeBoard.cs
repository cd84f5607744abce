/*
 * Shows two captioned numbers in a frame at the top of the screen. ArcadeGame owns the values and
 * pushes them in through ShowTime and ShowScore; the board only remembers the last score, to tell
 * whether it has changed.
 */
namespace CoreGame;

/// <summary>Time and score, above the game. The last seconds are red and throb.</summary>
public sealed class ArcadeBoard : Widget
{
    private const int LastSeconds = 10;
    private readonly Label time, score;
    /// <summary>
    /// No score is below 0 in ArcadeGame, so -1 makes the first ShowScore(0) write its text.
    /// </summary>
    private int shown = -1;

    public ArcadeBoard()
    {
        var frame = Add(new PanelFrame("", new(620, 104)) { Blocks = false });
        time = AddNumber(frame, "tX_timeCaption", -150);
        score = AddNumber(frame, "tX_scoreCaption", 150);
    }

    public void ShowTime(int seconds)
    {
        time.Text = $"{seconds}";
        // From 10 down, each call colours the number and makes it throb, so one call a second
        // gives one beat a second.
        if (seconds > LastSeconds) return;
        time.Color = Style.Loss;
        Throb(time);
    }

    public void ShowScore(int points)
    {
        // ArcadeGame calls this in every fixed step; without this test the throb would start again
        // each time and never settle.
        if (points == shown) return;
        score.Text = $"{shown = points}";
        Throb(score);
    }

    protected override void Update() => Position = new(0, App.Screen.Visible.Top - 70);

    private static Label AddNumber(Widget frame, string caption, float x)
    {
        frame.Add(new Label(TextLibrary.showText(caption), Style.Note.Centered) { Size = new(150, 44), Position = new(x - 62, 0) });
        return frame.Add(new Label("", Style.Name.Centered with { Size = 54 }) { Size = new(130, 70), Position = new(x + 72, 0) });
    }

    private static void Throb(Label number) => App.Tweens.Run(number, 1.35f, 1, 0.25f, scale => number.Scale = scale);
}
