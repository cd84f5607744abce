/*
 * Shows a text chosen by the type of the stored data, and on closing may run a follow-up chosen
 * from that same data. A noticePacket marked with BedTime leads to the home scene, and a
 * RentalShopPacket may finish the rent quest. Other messages just close.
 */
namespace CoreGame;

/// <summary>A message. Some of them have a follow-up when the player has read them.</summary>
[Popup(popupName.generalNotice)]
public sealed class generalNoticePopup : menuBase
{
    private const string BedTime = "TUTORIAL_SLEEP";
    private readonly QuestionFrame frame;

    public generalNoticePopup() => frame = AddMessage();

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        frame.Text = storedData switch
        {
            noticePacket notice => notice.whatToSay,
            string text => text,
            MoneyLimitPacket => TextLibrary.showText("tX_MoneyHasGetLimit"),
            RentalShopPacket rental => TextLibrary.showText("tX_getMoneyRentalShop", $"{_gamebase.GetMoneyRentalShop(rental.shopName)}"),
            _ => "",
        };
    }

    public override void closeMenu()
    {
        // Stops a second call from running the follow-up twice.
        if (!IsAlive) return;
        base.closeMenu();
        if (storedData is noticePacket { passedData: BedTime }) GoToBed();
        else if (storedData is RentalShopPacket) FinishRoundOfShops();
    }

    private void GoToBed()
    {
        (GameData.TUTORIAL_SLEEP[0], GameData.TUTORIAL_SLEEP[1]) = (1, 0);
        _gamebase.GoToScene(GameData.HOME_SCENE_NAME[GameData.KOSAN].ToString());
    }

    /// <summary>The new leader's first task is done when every shop has paid once.</summary>
    private static void FinishRoundOfShops()
    {
        if (QuestManager.GetGuidanceQuest(GuidanceQuestType.CollectingShopRent) is not { } quest) return;
        // A single 0 keeps the quest open: statuses 1, 0, 1 return here, while 1, 1, 1 go on to
        // finish it.
        if (GameData.RENTAL_SHOP_QUEST_STATUS.Contains(0)) return;
        GameData.BRANDON_ARRESTED_EVENT[BrandonStep.RentCollected] = 1;
        QuestManager.finishGuidanceQuest(quest);
    }
}
