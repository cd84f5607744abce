namespace CoreGame;

/// <summary>Asks the player who presses the close button whether he really wants to leave. Nobody moves meanwhile. When the button is
/// pressed again, the game goes on.</summary>
public sealed class ExitQuestion(Minigame game, Action agreed)
{
    /// <summary>The open question; null when there is none.</summary>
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
