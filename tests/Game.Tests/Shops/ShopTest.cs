using CoreGame;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Shops;

/// <summary>A player with money in front of a counter.</summary>
public abstract class ShopTest : PopupTest
{
    protected ShopTest()
    {
        Finish(itemLibrary.instance.getLibrary());
        Finish(CostumeLibrary.instance.getLibrary());
        (GameData.money, GameData.coupon) = (1000, 10);
    }

    protected static (int Money, int Coupons) Purse => (GameData.money, GameData.coupon);

    /// <summary>The rows from top to bottom.</summary>
    protected static string[] Goods => [.. Stage.PopUpObject!.Tree().OfType<ShopRow>().Select(row => row.Name)];

    protected static string NameOf(ItemEnum item) => itemLibrary.GetItemName(item);

    protected void Open(popupName shop, object? data = null)
    {
        Popups.InstantiatePopup(shop, data);
        Host.Run(0.8f);
    }

    /// <summary>Chooses an item, even in a row to which a player would have to scroll.</summary>
    protected void Choose(ItemEnum item)
    {
        Stage.PopUpObject!.Tree().OfType<ShopRow>().First(row => row.Name == NameOf(item)).Press();
        Host.Run(Glance);
    }

    protected void Buy(ItemEnum item)
    {
        Choose(item);
        Tap("yes");
    }
}
