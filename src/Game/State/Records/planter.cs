namespace CoreGame;

/// <summary>A pot for the garden.</summary>
public sealed class planter
{
    public int potID = -1;
    public string[] potName = [];
    public int potSize;
    public int potLife = -1;
    public bool infiniteUse;
    /// <summary>The item for each condition of the pot: none for a broken one, then from worn to new. The pictures are in the same
    /// order.</summary>
    public ItemEnum[] connectedInventoryItems = [];
    public string[] potSprites = [];
    public string[] dryPotSprites = [];
    public string[] weedSprites = [];

    /// <summary>The item that a pot in this condition becomes in the bag.</summary>
    public ItemEnum ItemAt(int condition) => connectedInventoryItems[Math.Clamp(condition, 0, connectedInventoryItems.Length - 1)];
}
