namespace CoreGame;

/// <summary>Lies over a window while the game waits for an answer from the network. Meanwhile nothing can be pressed.</summary>
public sealed class WaitingPanel : Window
{
    private readonly Bubble bubble;

    private WaitingPanel()
    {
        (Name, Size, Blocks) = ("waiting", App.Screen.Visible.Size * 2, true);
        bubble = Add(new Bubble(new(460, 110), TextLibrary.showText("tX_loadLoading")));
        TakeFocus();
    }

    /// <summary>Returns the answer. If the window has been closed meanwhile, the task is cancelled, and so is all that follows.</summary>
    public static async Task<T> Over<T>(Window window, Task<T> asked)
    {
        var panel = window.Add(new WaitingPanel());
        try
        {
            var answer = await asked;
            window.Alive.ThrowIfCancellationRequested();
            return answer;
        }
        finally
        {
            panel.Remove();
        }
    }

    protected override void Update() => bubble.Position = new(0, 12 * MathF.Sin((float)App.Time.Seconds * 4));

    protected override void Paint(Painter painter) => painter.Fill(App.Screen.Visible, Style.Shadow.Fade(0.3f));
}
