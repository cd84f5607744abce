/*
 * Fills a shop's list from Goods and sells from it. Start builds the rows, a press leads to
 * inventorySelected, and a purchase runs the good's Deliver and builds the rows again. Derived
 * shops supply the goods and may extend the refill.
 */
namespace CoreGame;

/// <summary>A shop whose few goods stay in the list when they are bought.</summary>
public abstract class UpgradeShop(string title, sceneName place) : BuyMenu(title)
{
    protected override string Keeper => Shopkeepers.LookOf(place.ToString());
    protected abstract IEnumerable<Upgrade> Goods { get; }
    protected virtual string NoMoneyKey => "tX_Nomoney";

    public override void Start()
    {
        base.Start();
        activateStore();
    }

    protected virtual void activateStore() => frame.Refill(() =>
    {
        // One evaluation serves both the row count, which sets the height of the rows, and the
        // rows themselves.
        var goods = Goods.ToArray();
        foreach (var upgrade in goods)
        {
            var row = frame.Rows.Add(new UpgradeRow(frame.Rows, goods.Length, upgrade.Picture, upgrade.Name, upgrade.Description,
                upgrade.IsOwned ? null : () => inventorySelected(upgrade)));
            if (upgrade.IsOwned) row.Show(TextLibrary.showText("tX_owned"), Style.Gain);
            else row.Show(upgrade.Price);
            // Dimmed but still pressable, so that a press can tell the reason.
            if (upgrade is { IsOwned: false, Hindrance: not null }) row.Opacity = 0.6f;
        }
    });

    protected void inventorySelected(Upgrade upgrade)
    {
        soundLibrary.playSound(soundEnum.popUp);
        if (upgrade.Hindrance != null) Add(new ConfirmationPanel()).Refuse(upgrade.Hindrance);
        else
            Ask(upgrade.Name, upgrade.Description, upgrade.Picture, upgrade.Price, () =>
            {
                // Must come before the refill, which reads ownership afresh from Goods.
                upgrade.Deliver();
                activateStore();
            }, NoMoneyOrCoupons(upgrade.Price, NoMoneyKey));
    }
}
