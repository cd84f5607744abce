/*
 * Puts two offers on the counter, one opening the list of goods and the other the exchange of
 * coupons that pesugihanPopup carries out.
 */
namespace CoreGame;

/// <summary>The secret store's counter: goods, or money for coupons.</summary>
[Popup(popupName.secretStorePopup, Caption = "UIX_BUY")]
public sealed class secretStorePopup() : CounterMenu(
    TextDisplayHelper.DisplayUIText(UITextDisplay.SECRETSTORE), TextLibrary.showText("tX_secretStoreGreeting"))
{
    /// <summary>
    /// The same look as in pesugihanPopup, so the keeper stays the same when the exchange opens.
    /// </summary>
    protected override string Keeper => Shopkeepers.LookOf(nameof(sceneName.inside_secretStore));

    public override void Start()
    {
        base.Start();
        Offer(Picture.Load($"art/items/{ItemEnum.Jelangkung}.svg"), TextDisplayHelper.DisplayUIText(UITextDisplay.BUY),
            popupName.buyMenuSecretStore);
        Offer(Icons.Get("coupon"), TextDisplayHelper.DisplayUIText(UITextDisplay.PESUGIHAN), popupName.pesugihanPopup);
    }
}
