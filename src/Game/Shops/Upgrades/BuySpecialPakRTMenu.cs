/*
 * Lists the better makes of all tools and stocks the one that the player pays for with coupons.
 * `activateStore` builds the rows, and it runs again after each purchase so that the uses left are
 * up to date. Closing the shop may lead straight into a lesson about one of the tools.
 */
namespace CoreGame;

/// <summary>Pak Soleh hands out better makes of the player's tools, for coupons. Each lasts for a few uses.</summary>
[Popup(popupName.buySpecialPakRT)]
public sealed class BuySpecialPakRTMenu() : BuyMenu(TextLibrary.showText("tX_toolShop"))
{
    protected override string Keeper => NPCPortraitLibrary.LookOf(nameof(NPCAlias.PakSoleh));

    public override void Start()
    {
        base.Start();
        activateStore();
        frame.RollDown();
    }

    /// <summary>Starts the lesson about changing tools, for the first tool that has a better version and whose lesson is not
    /// done.</summary>
    public override void closeMenu()
    {
        // A repeated call stops here, so the lesson is not started twice.
        if (!IsAlive) return;
        base.closeMenu();
        var kind = Array.Find(ToolKind.All, one => one.IsOwned && one.HasBetterMake && GameData.TUTORIAL_COMPLETED[(int)one.Lesson] == 0);
        if (kind == null) return;
        // The tool is set back to make 0 before its lesson about changing begins. One lesson
        // starts per closing; with two tools waiting, the second gets its turn after a later
        // visit.
        kind.Current = 0;
        tutorialManager.startTutorial(kind.Lesson, 0);
    }

    private void activateStore() => frame.Refill(() =>
    {
        // False sorts before true, so owned tools come first, and each group keeps the order of
        // `ToolKind.All`. Tools that the player lacks stay visible but faded and disabled, with a
        // hint in place of the description.
        foreach (var kind in ToolKind.All.OrderBy(kind => !kind.IsOwned))
            foreach (var make in kind.BetterMakes)
            {
                var name = $"{TextLibrary.showText(make.names)} (x{make.chargePerBuy})";
                var row = frame.Rows.Add(new ShopRow(frame.Rows.RowWidth, Picture.Load(make.iconSprite), name,
                    kind.IsOwned ? TextLibrary.showText(make.deskripsi) : kind.Hint, () => inventorySelected(kind, make, name))
                {
                    Enabled = kind.IsOwned, Opacity = kind.IsOwned ? 1 : 0.6f,
                });
                if (kind.Makes.Contains(make)) row.Show(new Label(kind.UsesLeft(make.alternativeIndex), Style.Text) { Color = Style.Gain });
                row.Show(new PriceTag(Price.Coupons(make.price)) { ColumnWidth = 110 });
            }
    });

    private void inventorySelected(ToolKind kind, ability make, string name)
    {
        soundLibrary.playSound(soundEnum.click02);
        Ask(name, TextLibrary.showText(make.deskripsi), Picture.Load(make.iconSprite), Price.Coupons(make.price), () =>
        {
            kind.Stock(make);
            activateStore();
        }, "tX_noCouponAbility");
    }
}
