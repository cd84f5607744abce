/*
 * Moves money between `GameData.money` and `GameData.BANK_MONEY_SAVING`. `Start` offers one card
 * for each direction; a click opens an amount entry, `yesEntryCall` checks what was written and
 * asks for a confirmation, and only then does `Move` change the two sums. The flag `isSaving`
 * carries the direction along the whole path.
 */
namespace CoreGame;

/// <summary>The player's savings account: money goes from the purse into it, and back.</summary>
[Popup(popupName.transactionBank, Caption = "tX_bank_backAcountTitle")]
public sealed class transactionBankPopup() : CounterMenu(TextLibrary.showText("tX_bank_backAcountTitle"),
    TextLibrary.showText("tX_bank_backAcountDesc", $"{GameData.BANK_INTEREST}%"))
{
    private readonly Amount purse = new("coin"), balance = new("coin") { Name = "balance" };

    protected override string Keeper => Shopkeepers.LookOf(nameof(sceneName.inside_bank));

    public override void Start()
    {
        base.Start();
        OfferMove("art/indoor/civic/vault.svg", "tX_bank_savingMoney", isSaving: true).Show(Sum("tX_bank_account", balance));
        OfferMove("art/ui/coin.svg", "tX_bank_withdrawMoney", isSaving: false).Show(Sum("tX_bank_purse", purse));
    }

    protected override void Update()
    {
        // Both sums are read anew at each update, so `Move` changes only GameData and leaves these
        // widgets alone.
        base.Update();
        (purse.Value, balance.Value) = (GameData.money, GameData.BANK_MONEY_SAVING);
    }

    private static Column Sum(string where, Amount amount)
    {
        var sum = new Column(-4);
        sum.Add(new Label(TextLibrary.showText(where), Style.Note.Centered with { Size = 26 }));
        sum.Add(amount);
        return sum;
    }

    /// <summary>
    /// The upper amount is read when the card is clicked, so a second move starts from the sums
    /// that the first one left.
    /// </summary>
    private ChoiceCard OfferMove(string picture, string key, bool isSaving) =>
        Offer(Picture.Load(picture), TextLibrary.showText(key), () =>
            Add(new AmountEntry(TextLibrary.showText(key), isSaving ? GameData.money : GameData.BANK_MONEY_SAVING,
                (entry, written) => yesEntryCall(entry, written, isSaving))));

    /// <summary>Asks the player to confirm the amount. The entry stays open below a refusal, so that he can correct it.</summary>
    private void yesEntryCall(AmountEntry entry, string written, bool isSaving)
    {
        // Text that is no whole number, or is too large for an int, counts as 0 and is refused as
        // less than 1.
        var amount = int.TryParse(written, out var number) ? number : 0;
        // Judges the amount as written, before it is cut down below. Otherwise a wish for more
        // than the account holds could slip through as a smaller one.
        var refusal = Refusal(amount, isSaving);
        // What does not fit into the purse stays in the account
        if (!isSaving) amount = Math.Min(amount, GameData.MONEY_LIMIT - GameData.money);
        var question = TextLibrary.showText(isSaving ? "tX_bank_savingMoneyConfirm" : "tX_bank_withdrawMoneyConfirm", $"{amount}");
        var panel = Add(new ConfirmationPanel(question, () =>
        {
            entry.FadeAway();
            Move(isSaving ? amount : -amount);
        }));
        if (refusal != null) panel.Refuse(TextLibrary.showText(refusal));
    }

    /// <summary>
    /// The first reason that applies wins. The sum is made as a long, because two large ints could
    /// overflow and seem to lie below the limit.
    /// </summary>
    private static string? Refusal(int amount, bool isSaving) =>
        amount < 1 ? "tX_bank_entryAlert"
        : amount > (isSaving ? GameData.money : GameData.BANK_MONEY_SAVING) ? "tX_dontHaveMoney"
        : isSaving && (long)GameData.BANK_MONEY_SAVING + amount > GameData.MONEY_LIMIT ? "tX_moneyMoreThanLimit"
        : null;

    /// <summary>
    /// Above zero the money goes into the account, below zero into the purse: -50 takes 50 from the
    /// account and adds 50 to the purse, so the total stays the same.
    /// </summary>
    private void Move(int saved)
    {
        GameData.BANK_MONEY_SAVING += saved;
        GameData.money -= saved;
        soundLibrary.playSound(soundEnum.money);
        effectGenerator.generateEffectFromCanvas(purse.ToCanvas(new(0, 50)), $"{(saved > 0 ? '-' : '+')}Rv{Written.Number(Math.Abs(saved))}");
    }
}
