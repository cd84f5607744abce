using CoreGame;

namespace Mainmenu;

/// Asks before the program ends.
public sealed class ExitQuestion : PopupBase
{
    public ExitQuestion(ExitConfirmation question)
    {
        var frame = Add(new QuestionFrame(question.annoucementText));
        frame.Answer(question.YesText, question.clickQuitButton).Name = "yes";
        closeButton = frame.Answer(question.NoText, question.clickNoButton, ButtonKind.Leave);
        closeButton.Name = "no";
    }

    /// It does not belong to the queue.
    public override void closeMenu()
    {
        soundLibrary.playSound(soundEnum.close);
        Remove();
    }
}
