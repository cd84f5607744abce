namespace CoreGame;

/// <summary>A place in the garden and what grows there.</summary>
public sealed class plantSlot
{
    public bool isLandPatch;
    public int potType = -1;
    public int potCondition;
    public int plantID = -1;
    public int plantAge;
    /// <summary>True for a plant from mixed seeds, while its kind is not known yet.</summary>
    public bool isSurprise;
    public int plantCondition;
    public int fertilizerType = -1;
    public bool isWatered;
    public int weedCondition;
}
