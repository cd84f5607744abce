namespace CoreGame;

/// <summary>A question over the open popup, for what costs something or cannot be undone. It goes away with its answer.</summary>
public class ConfirmationPanel : Window
{
    public readonly QuestionFrame frame;
    protected readonly PushButton yesButton, noButton;

    /// <summary>How dark the popup behind it becomes.</summary>
    public float Darkness { get; set; } = 0.42f;

    /// <summary>Raised when the player says no, or has read why he cannot have it.</summary>
    public event Action? Declined;

    public ConfirmationPanel(string question = "", Action? confirmed = null)
    {
        (Name, Size, Blocks) = ("question", App.Screen.Visible.Size * 2, true);
        frame = Add(new QuestionFrame(question));
        frame.CloseButton.Visible = true;
        frame.CloseButton.OnClick(closeConfirmationFunction);
        yesButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), () =>
        {
            FadeAway();
            confirmed?.Invoke();
        });
        noButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), closeConfirmationFunction, ButtonKind.Leave);
        (yesButton.Name, noButton.Name) = ("yes", "no");
        Back += closeConfirmationFunction;
        Confirmed += yesButton.Press;
        TakeFocus();
        frame.Rise();
    }

    /// <summary>Shows a message over a window, with OK as the only answer.</summary>
    public static ConfirmationPanel Tell(Window window, string text)
    {
        var panel = window.Add(new ConfirmationPanel());
        panel.Refuse(text);
        return panel;
    }

    /// <summary>For a question whose "Yes" throws something away: "No" becomes the yellow answer, and Enter means "No".</summary>
    public ConfirmationPanel NoFirst()
    {
        (yesButton.Kind, noButton.Kind) = (ButtonKind.Leave, ButtonKind.Main);
        Confirmed -= yesButton.Press;
        Confirmed += noButton.Press;
        TakeFocus();
        return this;
    }

    /// <summary>For a choice in which "no" leads on as well; only the cross goes back. An answer without an action is greyed out.</summary>
    public void SetAnswers((string Text, Action? Chosen) yes, (string Text, Action? Chosen) no)
    {
        noButton.Kind = ButtonKind.Other;
        foreach (var (button, (text, chosen)) in new[] { (yesButton, yes), (noButton, no) })
        {
            (button.Text, button.Enabled) = (text, chosen != null);
            button.OnClick(FadeAway + chosen);
        }
    }

    /// <summary>Shows why something is not possible, with OK as the only answer.</summary>
    public void Refuse(string reason)
    {
        (frame.Text, noButton.Visible, yesButton.Text) = (reason, false, TextDisplayHelper.DisplayUIText(UITextDisplay.OK));
        yesButton.OnClick(closeConfirmationFunction);
    }

    protected void closeConfirmationFunction()
    {
        soundLibrary.playSound(soundEnum.close);
        FadeAway();
        Declined?.Invoke();
    }

    protected override void Paint(Painter painter) => painter.Fill(App.Screen.Visible, Style.Shadow.Fade(Darkness));
}
