namespace CoreGame;

/// Something to furnish an apartment with.
public sealed class ApartmentInventoryBase
{
    public int libraryIndex = -1;
    public string icon = "";
    public apartmentItemType type;
    public int buyPrice;
    public int sellPrice;
    public int couponBuyPrice;
    /// What it adds to the rent.
    public int itemValue = 10;
    public bool onlyBuyOnce;
    /// Comes with the room.
    public bool defaultItem;
    public string[] itemName = [];
    public string[] descriptionArray = [];
    /// One drawing for each way it can face.
    public string[] itemReferencePrefab = [];
}
