namespace CoreGame;

/// <summary>Something to furnish an apartment with.</summary>
public sealed class ApartmentInventoryBase
{
    public int libraryIndex = -1;
    public string icon = "";
    public apartmentItemType type;
    public int buyPrice;
    public int sellPrice;
    public int couponBuyPrice;
    /// <summary>What it adds to the rent.</summary>
    public int itemValue = 10;
    public bool onlyBuyOnce;
    /// <summary>True for a piece that comes with the room.</summary>
    public bool defaultItem;
    public string[] itemName = [];
    public string[] descriptionArray = [];
    /// <summary>One drawing for each way it can face.</summary>
    public string[] itemReferencePrefab = [];
}
