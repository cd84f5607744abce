/*
 * Shows the text of a noticePacket above an OK button. The frame starts empty because the
 * constructor runs before Open hands over passedData; missing data leaves it empty.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>A message that the player has to know.</summary>
public sealed class generalNoticePopup : PopupBase
{
    private readonly QuestionFrame infoText;

    public generalNoticePopup()
    {
        infoText = Add(new QuestionFrame(""));
        closeButton = infoText.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), null);
        Confirmed += () => closeButton.Press();
    }

    public override void Start()
    {
        base.Start();
        infoText.Text = (passedData as noticePacket)?.whatToSay ?? "";
    }
}
