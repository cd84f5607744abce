namespace CoreGame;

/// A message. Some of them have a follow-up when the player has read them.
[Popup(popupName.generalNotice)]
public sealed class generalNoticePopup : menuBase
{
    private const string BedTime = "TUTORIAL_SLEEP";
    private readonly QuestionFrame frame;

    public generalNoticePopup()
    {
        frame = Add(new QuestionFrame(""));
        closeButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), null);
        Confirmed += () => closeButton.Press();
    }

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        frame.Text = storedData switch
        {
            noticePacket notice => notice.whatToSay,
            string text => text,
            RentalShopPacket rental => TextLibrary.showText("tX_getMoneyRentalShop", $"{_gamebase.GetMoneyRentalShop(rental.shopName)}"),
            _ => "",
        };
    }

    public override void closeMenu()
    {
        if (!IsAlive) return;
        base.closeMenu();
        if (storedData is noticePacket { passedData: BedTime })
        {
            (GameData.TUTORIAL_SLEEP[0], GameData.TUTORIAL_SLEEP[1]) = (1, 0);
            _gamebase.GoToScene(GameData.HOME_SCENE_NAME[GameData.KOSAN].ToString(), Vector2.Zero, Direction.front);
        }
    }
}
