/*
 * Builds a yes/no question in which yes calls App.Quit directly, while no has no action of its
 * own: PopupBase.Start hooks closeMenu to the button in closeButton.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>Asks before the program ends.</summary>
public sealed class ExitConfirmation : PopupBase
{
    public ExitConfirmation()
    {
        var frame = Add(new QuestionFrame(TextLibrary.showText("tX_quitGame")));
        NativeAdsPanel.AddTo(frame);
        frame.Answer(Written.Call(TextDisplayHelper.DisplayUIText(UITextDisplay.YES)), App.Quit).Name = "yes";
        closeButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), null, ButtonKind.Leave);
        closeButton.Name = "no";
    }
}
