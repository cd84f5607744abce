namespace CoreGame;

/// <summary>Asks whoever presses the cross if he really wants to leave. Nobody walks on meanwhile.
/// Pressed again, the game goes on.</summary>
public sealed class ExitQuestion(Minigame game, Action agreed)
{
    /// <summary>None while nobody is asked.</summary>
    public ArcadePanel? Panel { get; private set; }

    public void Toggle()
    {
        if (Panel != null)
        {
            soundLibrary.playSound(soundEnum.close);
            Close();
            return;
        }
        soundLibrary.playSound(soundEnum.click01);
        Panel = game.Canvas.Add(new ArcadePanel("question", TextLibrary.showText(game.ExitText)));
        Panel.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), agreed, ButtonKind.Leave);
        Panel.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), Toggle);
        Panel.Back += Toggle;
        game.closeButton.BringToFront();
        game.Freeze(true);
    }

    public void Close()
    {
        if (Panel == null) return;
        Panel.Remove();
        Panel = null;
        game.Freeze(false);
    }
}
