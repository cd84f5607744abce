using System.Globalization;

namespace CoreGame;

/// <summary>A reward as the database names it: "money", "coupon", or "item_" and a number.</summary>
public record PublishedReward(string identifier, int amount)
{
    private const int MostItems = 99, MostMoney = 1_000_000;

    private bool IsMoney => identifier == "money";
    private bool IsCoupon => identifier == "coupon";

    public InventoryItemBase? Item =>
        identifier.Trim().Split('_') is ["item", var number] && int.TryParse(number, CultureInfo.InvariantCulture, out var index)
            ? itemLibrary.instance.ReferenceItemList.ElementAtOrDefault(index)
            : null;

    /// <summary>False for an item that this version of the game does not know, and for an amount that is too large.</summary>
    public bool CanBePaid => amount > 0 && amount <= (IsMoney || IsCoupon ? MostMoney : Item != null ? MostItems : 0);

    public Picture Picture => Item is { } item ? Icons.Item(item) : Icons.Get(IsMoney ? "coin" : IsCoupon ? "coupon" : "question");
    public string Name => Item is { } item ? TextLibrary.showText(item.itemName) : "";
    public string Count => IsMoney ? Written.Money(amount) : $"X {amount}";

    /// <summary>What the player says when he has it.</summary>
    public string Thanks => Item != null
        ? TextLibrary.showText("tX_iGotItem", Name)
        : RewardPayment.Thanks(IsMoney ? new(amount) : new(amount, "coupons"));

    public void Pay()
    {
        if (IsMoney) GameData.Earn(amount);
        else if (IsCoupon) GameData.coupon += amount;
        else if (Item is { } item)
            for (var i = 0; i < amount; i++) DataLoader.addItem(item);
    }
}
