namespace CoreGame;

/// <summary>One line of a reward popup: an item, money, coupons, a costume or a pet.</summary>
public sealed class RewardItem
{
    public int money = -1;
    public int coupon = -1;
    public InventoryItemBase? item;
    public costumeBase? costume;
    public petData? pet;
    public int itemAmmount;

    public RewardItem(int money) => this.money = money;
    /// <summary>The second parameter only tells this constructor from the one for money.</summary>
    public RewardItem(int coupon, string _) => this.coupon = coupon;
    public RewardItem(InventoryItemBase item) => this.item = item;
    public RewardItem(costumeBase costume) => this.costume = costume;
    public RewardItem(petData pet) => this.pet = pet;
}
