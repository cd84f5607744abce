namespace CoreGame;

/// <summary>What can be sown, and how much room it needs.</summary>
public static class Seeds
{
    public const int Small = 0, Big = 1, Tree = 2;

    /// <summary>In the order in which they are offered.</summary>
    public static ItemEnum[] seedList => [ItemEnum.biji_random, .. plantLibrary.instance.Seeds];

    /// <summary>The smallest size of pot that will do. Mixed seeds fit all.</summary>
    public static int SizeOf(ItemEnum seed) =>
        plantLibrary.instance.ReferencePlantList[plantLibrary.GetPlantIndex((int)seed)].potRequirement;
}
