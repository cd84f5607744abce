namespace CoreGame;

/// <summary>A shop that owes the player rent, by the name of its scene.</summary>
public sealed class RentalShopPacket(string shopName) : popupPacket
{
    public string shopName = shopName;

    public RentalShopPacket(sceneName shop) : this(shop.ToString()) { }
    public RentalShopPacket(popupName shop) : this(shop.ToString()) { }
}
