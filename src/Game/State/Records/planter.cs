namespace CoreGame;

/// A pot for the garden.
public sealed class planter
{
    public int potID = -1;
    public string[] potName = [];
    public int potSize;
    public int potLife = -1;
    public bool infiniteUse;
    /// By condition: none for a broken pot, then from worn to new. The pieces are in the same order.
    public ItemEnum[] connectedInventoryItems = [];
    public string[] potSprites = [];
    public string[] dryPotSprites = [];
    public string[] weedSprites = [];

    /// As a thing for the bag, as worn as it is.
    public ItemEnum ItemAt(int condition) => connectedInventoryItems[Math.Clamp(condition, 0, connectedInventoryItems.Length - 1)];
}
