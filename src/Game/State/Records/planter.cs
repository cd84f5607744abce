namespace CoreGame;

/// <summary>A pot for the garden.</summary>
public sealed class planter
{
    public int potID = -1;
    public string[] potName = [];
    public int potSize;
    public int potLife = -1;
    public bool infiniteUse;
    /// <summary>By condition: none for a broken pot, then from worn to new. The pieces are in the same order.</summary>
    public ItemEnum[] connectedInventoryItems = [];
    public string[] potSprites = [];
    public string[] dryPotSprites = [];
    public string[] weedSprites = [];

    /// <summary>As a thing for the bag, as worn as it is.</summary>
    public ItemEnum ItemAt(int condition) => connectedInventoryItems[Math.Clamp(condition, 0, connectedInventoryItems.Length - 1)];
}
