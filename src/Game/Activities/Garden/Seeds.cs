namespace CoreGame;

/// What can be sown, and how much room it needs.
public static class Seeds
{
    public const int Small = 0, Big = 1, Tree = 2;

    /// In the order in which they are offered.
    public static ItemEnum[] seedList => [ItemEnum.biji_random, .. plantLibrary.instance.Seeds];

    /// The smallest size of pot that will do. Mixed seeds fit all.
    public static int SizeOf(ItemEnum seed) =>
        plantLibrary.instance.ReferencePlantList[plantLibrary.GetPlantIndex((int)seed)].potRequirement;
}
