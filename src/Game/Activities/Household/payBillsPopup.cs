/*
 * Shows the open utility bill and settles it in full when the player agrees. payBills either turns
 * the same frame into a message that the money is short, or pays, clears the bill in GameData,
 * fills in the shop income of the wife for today and closes the menu.
 */
namespace CoreGame;

/// <summary>Bu Noer takes the money for power and water, all of it at once.</summary>
[Popup(popupName.payUtilityBills)]
public sealed class payBillsPopup : menuBase
{
    private const float ThanksAfter = 0.7f;
    private readonly QuestionFrame frame;

    public payBillsPopup()
    {
        frame = AddQuestion(TextLibrary.showText("tX_DoyouwantPayBillsTitle"), payBills);
        (frame.Picture, frame.PictureSize) = (Icons.Get("bills"), new(190));
        frame.Heading = TextLibrary.showText("tX_DoyouwantPayBillsAmount", $"{GameData.UtilitybillToBePaid}");
        frame.Text = TextLibrary.showText("tX_DoyouwantPayBills");
    }

    private void payBills()
    {
        if (!IsAlive) return;
        if (GameData.money < GameData.UtilitybillToBePaid)
        {
            showMoneyInfo();
            return;
        }
        // Spending comes before the bill is set to 0, because both use the same field; the other
        // way round nothing would be charged.
        GameData.Spend(GameData.UtilitybillToBePaid);
        (GameData.UtilitybillToBePaid, GameData.utilityBillIsPaid) = (0, true);
        checkWifeBussiness();
        closeMenu();
        effectGenerator.generateEffectFromPlayer(TextLibrary.showText("tX_billsPaid"), ThanksAfter);
        soundLibrary.playSound(soundEnum.money);
    }

    private void showMoneyInfo()
    {
        soundLibrary.playSound(soundEnum.zonk);
        frame.Text = TextLibrary.showText("tX_Nomoney");
        // The old answers have to go first, or "yes" would remain beside the OK button.
        frame.ClearAnswers();
        closeButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), closeMenu);
        TakeFocus(closeButton);
    }

    /// <summary>The wife has power again, so her shop earns money for what is left of the working day.</summary>
    private static void checkWifeBussiness()
    {
        // This is a reference into the array, so the assignment below changes the entry of the day
        // itself.
        ref var today = ref GameData.WIFE_BUSINESS_INCOME[GameData.DAY];
        // An entry other than 0 is kept. The last case halves the income and rounds up in integer
        // division: 25 gives (25 + 1) / 2 = 13.
        if (today == 0)
            today = GameData.daypart switch
            {
                dayPart.morning or dayPart.day => WifeShop.IncomeNow,
                dayPart.night or dayPart.midnight => 0,
                _ => (WifeShop.IncomeNow + 1) / 2,
            };
    }
}
