namespace CoreGame;

/// Clothes of the player.
public sealed class costumeBase
{
    /// Its costume number.
    public int libraryIndex = -1;
    /// The look that the player's body puts on, and the picture in the shop.
    public string costumeGraphic = "";
    public string costumeIcon = "";
    public string[] CostumeName = [];
    public int price;
    public PropertyTranslate propertyTranslate = new();

    public void Translate() => TirovanTranslate.Translate(propertyTranslate, [CostumeName]);
}
