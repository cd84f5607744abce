namespace CoreGame;

/// <summary>A place in the garden and what grows there.</summary>
public sealed class plantSlot
{
    public bool isLandPatch;
    public int potType = -1;
    public int potCondition;
    public int plantID = -1;
    public int plantAge;
    public int plantCondition;
    public int fertilizerType = -1;
    public bool isWatered;
    public int weedCondition;
}
