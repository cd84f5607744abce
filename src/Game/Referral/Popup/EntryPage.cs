namespace CoreGame;

/// <summary>Asks for a name or a code, and says what is wrong with it.</summary>
public sealed class EntryPage : Column
{
    private readonly TextField line;
    private readonly Label warning;
    private bool hasFocus;

    public EntryPage(string icon, string heading, string hint, int longest, Action<string> submitted) : base(22)
    {
        Add(new SlotImage(Icons.Get(icon), 168));
        Add(new Label(heading, Style.Name.Centered with { Size = 46 }) { Size = new(1000, 0) });
        line = Add(new TextField(Style.Name with { Size = 46 }) { Name = "entry", Size = new(620, 96), MaxLength = longest, Hint = hint });
        warning = Add(new Label("", Style.Text.Centered) { Name = "warning", Size = new(1000, 62), Color = Style.Loss });
        Buttons = Add(new Row(24));
        Button = Buttons.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), () => submitted(line.Text.Trim()))
        {
            Name = "submit", Size = new(320, 92),
        });
        line.Submitted += _ => Button.Press();
    }

    public Row Buttons { get; }
    public PushButton Button { get; }

    /// <summary>Gives the focus back to the text field in the next frame.</summary>
    public void TakeKeyboard() => hasFocus = false;

    public void Warn(string text)
    {
        warning.Text = text;
        TakeKeyboard();
        soundLibrary.playSound(soundEnum.zonk);
        App.Tweens.Run(warning, 0.8f, 1, 0.2f, share => warning.Scale = share, Ease.OutBack);
    }

    /// <summary>Gives the text field the focus when the page opens, and again after a mistake.</summary>
    protected override void Update()
    {
        base.Update();
        if (hasFocus || App.Scenes.Current is not { Interface: var all }) return;
        (all.Focus, hasFocus) = (line, true);
    }
}
