namespace CoreGame;

/// A pot for the garden.
public sealed class planter
{
    public int potID = -1;
    public string[] potName = [];
    public int potSize;
    public int potLife = -1;
    public bool infiniteUse;
    /// The items that are this pot, from whole to worn, with a drawing for each.
    public ItemEnum[] connectedInventoryItems = [];
    public string[] potSprites = [];
    public string[] dryPotSprites = [];
    public string[] weedSprites = [];
}
