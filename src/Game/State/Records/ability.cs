namespace CoreGame;

/// <summary>A tool with a number of uses.</summary>
public sealed class ability
{
    /// <summary>Its AbilityId, and which make of the tool it is.</summary>
    public int abilityIndex;
    public int alternativeIndex;
    public int price;
    public int chargePerBuy;
    public string iconSprite = "";
    public string[] names = [];
    public string[] deskripsi = [];
}
