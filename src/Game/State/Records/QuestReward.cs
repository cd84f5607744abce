/*
 * Describes one reward by plain numbers, which JSON keeps, and by object references, which it
 * skips. After loading, the references are null and itemID is what still points to the item.
 */
using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>One line of a reward. Slots keep the numbers; the item itself stands in the catalogue.</summary>
public sealed class QuestReward
{
    public int money;
    public int itemID = -1;
    public int coupon;
    public int itemAmmount = -1;
    [JsonIgnore] public InventoryItemBase? item;
    [JsonIgnore] public costumeBase? costume;
    [JsonIgnore] public petData? pet;
    [JsonIgnore] public ability? ability;

    public QuestReward() { }

    /// <summary>
    /// Negative money or coupons become 0. An itemID of 5 gives an amount of 1, while -1 leaves
    /// both at -1.
    /// </summary>
    public QuestReward(int money, int itemID, int coupon)
    {
        this.money = Math.Max(money, 0);
        this.coupon = Math.Max(coupon, 0);
        if (itemID >= 0) (this.itemID, itemAmmount) = (itemID, 1);
    }

    public QuestReward(InventoryItemBase item, int amount) => (this.item, itemID, itemAmmount) = (item, item.libraryIndex, amount);
    public QuestReward(costumeBase costume) => this.costume = costume;
    public QuestReward(petData pet) => this.pet = pet;
    public QuestReward(ability ability) => this.ability = ability;
}
