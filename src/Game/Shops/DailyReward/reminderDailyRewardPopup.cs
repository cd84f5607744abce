/*
 * Shows the text from a noticePacket, or a standard one when the stored data is something else or
 * has no text. Closing it marks the daily reward's tutorial as done and queues the phone.
 */
namespace CoreGame;

/// <summary>A message about the daily reward. The phone opens after it.</summary>
[Popup(popupName.reminderDailyReward)]
public sealed class reminderDailyRewardPopup : menuBase
{
    private readonly QuestionFrame frame;

    public reminderDailyRewardPopup()
    {
        frame = AddMessage();
        frame.Picture = Icons.Get("gift");
    }

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        frame.Text = (storedData as noticePacket)?.whatToSay ?? TextLibrary.showText("tX_dailyClaimInfoText");
    }

    public override void closeMenu()
    {
        // Keeps a second call from queueing the phone twice.
        if (!IsAlive) return;
        base.closeMenu();
        GameData.TUTORIAL_DAILY_REWARD = true;
        PopUpManager.Queue(popupName.hapeMain);
    }
}
