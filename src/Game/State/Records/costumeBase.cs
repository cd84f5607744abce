namespace CoreGame;

/// <summary>Clothes of the player.</summary>
public sealed class costumeBase
{
    /// <summary>Its costume number.</summary>
    public int libraryIndex = -1;
    /// <summary>The look that the player's body puts on, and the picture in the shop.</summary>
    public string costumeGraphic = "";
    public string costumeIcon = "";
    public string[] CostumeName = [];
    public int price;
    public PropertyTranslate propertyTranslate = new();

    public void Translate() => TirovanTranslate.Translate(propertyTranslate, [CostumeName]);
}
