namespace CoreGame;

/// <summary>Clothes of a bride.</summary>
public sealed class wifeCostume
{
    public WifeAlias wifeName = WifeAlias.none;
    public int costumeIndex = -1;
    public string costumeSprite = "";
    /// <summary>The looks her body puts on by day and for the night.</summary>
    public string costumeAnimator = "";
    public string costumeSleepAnimator = "";
    public string[] CostumeName = [];
    public int price;

    public bool IsWorn => GameData.CURRENTWIVECOSTUME == costumeIndex;

    public bool IsOwned
    {
        get => GameData.WIFE_COSTUMES[(int)wifeName, costumeIndex] > 0;
        set => GameData.WIFE_COSTUMES[(int)wifeName, costumeIndex] = value ? 1 : 0;
    }
}
