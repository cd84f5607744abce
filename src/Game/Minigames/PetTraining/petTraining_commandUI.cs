namespace CoreGame;

/// <summary>One box of the row that is to be remembered.</summary>
public sealed class petTraining_commandUI : Widget
{
    private readonly Image sign, verdict;
    private readonly Label insideText;
    private PetCommand? command;

    public petTraining_commandUI()
    {
        Size = new(170, 180);
        sign = Add(new Image(null) { Size = new(100), Position = new(0, 28) });
        insideText = Add(new Label("", Style.Button with { MaxLines = 1 }) { Size = new(154, 48), Position = new(0, -50) });
        verdict = Add(new Image(null) { Size = new(60), Position = Size / 2 - new Vector2(12) });
        registerCommand(null);
    }

    /// <summary>Shows a command; null leaves the box empty. With `correctCommand` it also shows whether the two agree.</summary>
    public void registerCommand(PetCommand? shown, PetCommand? correctCommand = null)
    {
        (command, insideText.Text, sign.Picture) = (shown, shown?.Text ?? "", shown?.Sign ?? Icons.Get("question"));
        verdict.Picture = correctCommand == null ? null : Icons.Get(shown == correctCommand ? "tick" : "wrong");
        App.Tweens.Run(this, 0.7f, 1, 0.25f, share => Scale = share, Ease.OutBack);
    }

    protected override void Paint(Painter painter)
    {
        painter.Fill(Box, Palette.Get(command?.Family ?? "paper", 3), 24);
        painter.Fill(Box with { Bottom = Box.Bottom + 7 }, command == null ? Palette.Get("paper2") : Palette.Get(command.Family, 1), 24);
    }
}
