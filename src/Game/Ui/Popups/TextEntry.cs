namespace CoreGame;

/// <summary>Asks for a few words or a number. It stays open below a refusal, so that the player can correct them.</summary>
public sealed class TextEntry : ConfirmationPanel
{
    private readonly TextField line;

    public TextEntry(string question, int longest, Action<TextEntry, string> entered)
    {
        var lines = frame.Things.Add(new Column(18));
        lines.Add(new Label(question, Style.Speech.Centered) { Size = new(840, 60) });
        line = lines.Add(new TextField(Style.Name with { Size = 46 }) { Name = "entry", Size = new(680, 96), MaxLength = longest });
        (yesButton.Text, noButton.Text) =
            (TextDisplayHelper.DisplayUIText(UITextDisplay.OK), TextDisplayHelper.DisplayUIText(UITextDisplay.CANCEL));
        yesButton.OnClick(() => entered(this, line.Text.Trim()));
        line.Submitted += _ => yesButton.Press();
        TakeFocus(line);
    }

    public bool DigitsOnly { init => line.Filter = value ? char.IsAsciiDigit : null; }
}
