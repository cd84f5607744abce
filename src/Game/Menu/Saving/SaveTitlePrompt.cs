/*
 * Asks for a title and gives it to the chosen callback; the cross and Back remove the window
 * without calling it. Written supplies both the length check and the result, so what was checked
 * is what the caller receives. The caller adds the window first and then calls Ask.
 */
namespace CoreGame;

/// <summary>Asks for the name that a saved game gets in the lists. Without one it is called after the date in the game.</summary>
public sealed class SaveTitlePrompt : Window
{
    /// <summary>
    /// Both limits are inclusive and count the trimmed title: " ab " has 2 signs and keeps OK
    /// disabled, "abc" enables it.
    /// </summary>
    private const int Shortest = 3, Longest = 20;
    private readonly TextField saveGameNameInput;
    private readonly PushButton saveGameNameOk;

    public SaveTitlePrompt(string title, Action<string> chosen)
    {
        (Name, Size, Blocks) = ("title", App.Screen.Visible.Size * 2, true);
        var frame = Add(new PanelFrame("", new(900, 480)));
        frame.CloseButton.Visible = true;
        frame.CloseButton.OnClick(Remove);
        var prompt = TextLibrary.showText("tX_saveGameNamePrompt");
        frame.Add(new Label(prompt, Style.Speech.Centered) { Size = new(760, 100), Position = new(0, 136) });
        saveGameNameInput = frame.Add(new TextField(Style.Name)
        {
            Name = "saveName", Size = new(680, 92), Position = new(0, 36), MaxLength = Longest, Text = title,
            Filter = sign => sign is not ('<' or '>'), Hint = LifeMark.Now.Date,
        });
        var rule = TextLibrary.showText("tX_slots_titleRule");
        frame.Add(new Label(rule, Style.Note.Centered) { Size = new(680, 44), Position = new(0, -40) });
        saveGameNameOk = frame.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.OK))
        {
            Name = "ok", Size = new(300, 88), Position = new(0, -140),
        });
        // The window goes before the callback runs, so it is not left open over whatever the
        // caller shows next. The text is still read from the field afterwards.
        saveGameNameOk.Clicked += () =>
        {
            Remove();
            chosen(Written);
        };
        saveGameNameInput.Changed += _ => CheckLength();
        saveGameNameInput.Submitted += _ => saveGameNameOk.Press();
        Back += Remove;
        // Sets the button for the title that was passed in, before the player types anything.
        CheckLength();
    }

    public void Ask() => TakeFocus(saveGameNameInput);

    /// <summary>
    /// Spaces alone count as no title: they trim to length 0, and the hint, which is the date in
    /// the game, is used instead.
    /// </summary>
    private string Written => saveGameNameInput.Text.Trim() is { Length: > 0 } title ? title : saveGameNameInput.Hint;

    private void CheckLength() => saveGameNameOk.Enabled = Written.Length is >= Shortest and <= Longest;

    protected override void Paint(Painter painter) => Shapes.Darken(painter);
}
