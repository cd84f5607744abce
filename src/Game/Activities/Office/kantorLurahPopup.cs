/*
 * Sells a change of name for the player and, when there is a child to rename, for the child. Both
 * offers run through OfferName and Confirm and differ only in portrait, texts and the form that
 * opens after payment.
 */
namespace CoreGame;

/// <summary>The village office changes names, for coupons.</summary>
[Popup(popupName.civilOffice)]
public sealed class kantorLurahPopup() : CounterMenu(
    TextDisplayHelper.DisplayUIText(UITextDisplay.CHANGENAME), TextLibrary.showText("tX_civilOfficeOptionText01"))
{
    private static readonly Price fee = Price.Coupons(100);

    protected override string Keeper => Shopkeepers.LookOf(nameof(sceneName.inside_kantorLurah));

    public override void Start()
    {
        base.Start();
        OfferName(NPCPortraitLibrary.LookOf("player"), "tX_changeName01", "tX_changeNameConfirmation", popupName.playerName);
        // True only in this office and for a child that is born and already named. The form for
        // the child tests the same condition when it starts.
        if (babyName.CanRename)
            OfferName(NPCPortraitLibrary.LookOf(nameof(portraitOption.PlayerChild)), "tX_changeChildName01",
                "tX_changeChildNameConfirmation", popupName.babyName);
    }

    private void OfferName(string look, string whose, string question, popupName form) =>
        Offer(PortraitArt.Icon(look), TextLibrary.showText(whose), () => Confirm(question, form)).Show(new PriceTag(fee));

    private void Confirm(string question, popupName form)
    {
        var panel = Add(new ConfirmationPanel(TextLibrary.showText(question, $"{fee.Amount}"), () =>
        {
            // The coupons are taken on the "yes", before the form opens, and the name of the form
            // goes along with the payment.
            fee.Pay($"{form}");
            _popupmanager.InstantiatePopup(form);
        }));
        // The panel opens even with too few coupons, and then shows why the change is refused.
        if (!fee.CanPay) panel.Refuse(TextLibrary.showText("tX_couponNotEnoughInfo"));
    }
}
