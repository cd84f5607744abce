namespace CoreGame;

/// A tool with a number of uses.
public sealed class ability
{
    /// Its AbilityId, and which make of the tool it is.
    public int abilityIndex;
    public int alternativeIndex;
    public int price;
    public int chargePerBuy;
    public string iconSprite = "";
    public string[] names = [];
    public string[] deskripsi = [];
}
