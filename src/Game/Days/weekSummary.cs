/*
 * Shows the money of the week line by line and settles it in the same step. Start builds the lines
 * from GameData, then hands the debt and the part paid from savings to Settle, which books them
 * or, if they fall short, queues the bad ending. When the last instalment is paid, the quest for
 * it waits in paidOff until closeMenu finishes it.
 */
namespace CoreGame;

/// <summary>What the week has brought and cost. The instalment for the parents is taken as the player reads it.</summary>
[Popup(popupName.weeklySummary)]
public sealed class weekSummary : menuBase
{
    private const float Margin = 30;
    private static readonly Vector2 panel = new(980, 760), result = new(860, 92);
    private readonly PanelFrame frame;
    private readonly Column lines;
    /// <summary>
    /// Set by Settle in the last week of debt and read by closeMenu; null means that nothing is
    /// left to do on closing.
    /// </summary>
    private GuidanceQuest? paidOff;

    public weekSummary()
    {
        frame = Add(new PanelFrame(TextLibrary.showText("tX_WeekSummary"), panel));
        lines = frame.Add(new Column(10) { Position = new(0, 46) });
        closeButton = frame.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), null)
        {
            Size = new(280, 88), Position = new(0, 96 - panel.Y / 2),
        });
        Confirmed += () => closeButton.Press();
    }

    public override void Start()
    {
        base.Start();
        AddLine("tX_revenue", GameData.revenue, signed: true);
        if (Sources() is { Length: > 0 } sources)
            lines.Add(new Label(sources, Style.Note with { MaxLines = 2 }) { Size = new(result.X - 2 * Margin, 68), AtTop = true });
        AddLine("tX_expenditure", -GameData.expenditure, signed: true);
        AddLine("tX_subtotal", GameData.money);
        // Weeks count from 1 and the array from 0, so week 3 reads index 2. A week outside the
        // array owes 0.
        var debtAmount = GameData.weeklyDebt.ElementAtOrDefault(GameData.CURRENT_WEEK - 1);
        if (debtAmount > 0) AddLine("tX_parentDebt", -debtAmount, signed: true);
        var fromBank = GameData.SavingsFor(debtAmount);
        if (fromBank > 0) AddLine("tX_fromSavings", fromBank, signed: true);
        // The same sum that Settle leaves in GameData.money: 300 in hand, 200 from savings and a
        // debt of 500 give 0.
        AddLine("tX_total", GameData.money + fromBank - debtAmount, isResult: true);
        // Must follow the lines above, because it clears revenue and expenditure and changes the
        // money that they show.
        Settle(debtAmount, fromBank);
        if (GameData.localApartments.FirstOrDefault()?.IdlePieces() is > 0 and var pieces)
            closeButton!.OnClick(() => okCallToShowNotif(pieces));
    }

    public override void closeMenu()
    {
        // A second call stops here, so the quest is not finished twice.
        if (!IsAlive) return;
        base.closeMenu();
        if (paidOff == null) return;
        QuestManager.finishGuidanceQuest(paidOff);
        HouseholdMoney.RemindOfRent();
    }

    /// <summary>Settles everything at once, so that nothing is taken twice or forgotten when something else comes in between.</summary>
    private void Settle(int debtAmount, int fromBank)
    {
        (GameData.revenue, GameData.expenditure) = (0, 0);
        // Done before the queue gets its new entries, so no second summary of the week is left
        // waiting.
        GameData.popupQueue.RemoveAll(packet => packet._popupName == popupName.weeklySummary);
        // With 100 in hand and 50 from savings, a debt of 200 ends the game here, before money or
        // savings are touched. The new queue drops all other popups.
        if (GameData.money + fromBank < debtAmount)
        {
            soundLibrary.playSound(soundEnum.zonk);
            GameData.popupQueue = [new CGScenePacket(CGSceneType.BadEnding)];
            return;
        }
        if (debtAmount > 0) soundLibrary.playSound(soundEnum.money);
        GameData.BANK_MONEY_SAVING -= fromBank;
        GameData.money += fromBank - debtAmount;
        // With 4 instalments this holds from week 4 on. If no quest is found, paidOff stays null
        // and the week goes on as usual.
        if (GameData.CURRENT_WEEK >= GameData.weeklyDebt.Length) paidOff = QuestManager.GetGuidanceQuest(GuidanceQuestType.PayingOffDebt);
        // The family call and the rent reminder are skipped here; closeMenu gives the reminder
        // after it has finished the quest.
        if (paidOff != null)
        {
            (paidOff.isDone, paidOff.isOtherConditionDone, paidOff.status) = (true, true, QuestStatus.Success);
            return;
        }
        // On his wedding day his parents do not speak of money
        SundayCall.Await(debtAmount > 0 && !TownNews.IsFresh("wedding", days: 1)
            ? [$"Sunday{GameData.CURRENT_WEEK}"] : TownNews.OfThisWeek());
        HouseholdMoney.RemindOfRent();
    }

    private void okCallToShowNotif(int idlePieces)
    {
        var notice = Add(new ConfirmationPanel());
        notice.Refuse(TextLibrary.showText("tX_ApartmentItemReachLimit", $"{idlePieces}", $"{GameData.MAX_APARTMENT_REVENUE_ITEM}"));
        // Declining the notice closes the summary too, so the work in closeMenu is still done.
        notice.Declined += closeMenu;
    }

    private void AddLine(string key, int money, bool signed = false, bool isResult = false)
    {
        var card = Shapes.Card(result, chosen: true);
        var line = lines.Add(isResult ? new Image(card) { Size = card.Bounds.Size } : new Widget { Size = new(result.X, 58) });
        line.Add(new Label(TextLibrary.showText(key), (isResult ? Style.Name : Style.Text) with { MaxLines = 1 })
        {
            // Positions are centres: 30 + 250 - 430 = -150, so the label starts 30 inside the left
            // edge of the card.
            Size = new(500, 50), Position = new(Margin + 250 - result.X / 2, 2),
        });
        var amount = line.Add(new Amount("coin", money, signed));
        // A negative amount is coloured even when unsigned, a positive one only when signed; zero
        // keeps its usual colour.
        if (money < 0 || (signed && money > 0)) amount.Color = money > 0 ? Style.Gain : Style.Loss;
        // Comes before the size is read below, which sets the amount 30 inside the right edge
        // whatever its width.
        amount.Arrange();
        amount.Position = new((result.X - amount.Size.X) / 2 - Margin, 2);
    }

    /// <summary>The income for which the player did not work, with its sources.</summary>
    private static string Sources()
    {
        var sources = new List<string>();
        Add("tX_apartmentPopup_mainTitle", GameData.localApartments.FirstOrDefault()?.WeeklyIncome() ?? 0);
        Add("DSN_inside_bank", HouseholdMoney.BankInterest);
        if (GameData.WIFEROOM_COMPLETE && GameData.WIFEROOM_TYPE != -1) Add("tX_wifeBusiness", GameData.WIFE_BUSINESS_WEEK_INCOME);
        if (GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS) Add("tX_CandiedFruitBusiness", GameData.CANDIED_FRUIT_MONEY_REWARD);
        return string.Join(", ", sources);

        void Add(string key, int money)
        {
            // Sources that brought nothing are left out, so the text can be empty, and Start then
            // adds no label.
            if (money > 0) sources.Add($"{TextLibrary.showText(key)} +{Written.Number(money)}");
        }
    }
}
