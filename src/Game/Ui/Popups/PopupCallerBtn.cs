namespace CoreGame;

/// <summary>A round button that opens one popup. Tutorials point at it, and a mark tells that something new waits behind it.</summary>
public class PopupCallerBtn : IconButton
{
    private readonly TutorialArrow tutorialArrow;
    private readonly Badge noticeSign;

    public PopupCallerBtn(string icon, popupName popup, float width = 98) : base(icon, null, width)
    {
        (PopupToInstantiate, Name) = (popup, popup.ToString());
        noticeSign = Add(new Badge { Position = new(width * 0.36f), Visible = false });
        tutorialArrow = Add(new TutorialArrow());
        Clicked += clickIcon;
    }

    public popupName PopupToInstantiate { get; }

    public void enableTutorialArrow() => tutorialArrow.Visible = true;
    public void disableNoticeSign() => noticeSign.Visible = false;

    /// <summary>Shows the mark, with a number when things can be counted.</summary>
    public void enableNoticeSign(int number = 0)
    {
        if (gameBase.instance is { tutorialIsRunning: true }) return;
        (noticeSign.Visible, noticeSign.Number) = (true, number);
    }

    public void clickIcon()
    {
        if (gameBase.instance is not { } scene) return;
        scene.InstantiatePopup(PopupToInstantiate);
        if (PopupToInstantiate == popupName.hapeMain) soundLibrary.playSound(soundEnum.phoneOn);
        if (PopupToInstantiate != popupName.smsQuest) return;
        QuestManager.FixCerminQuest();
        QuestManager.checkCurrentGuidanceQuest();
    }
}
