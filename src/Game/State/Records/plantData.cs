namespace CoreGame;

public enum plantStage
{
    seed, sprout, growing0, growing1, final, flowering, fruit,
}

public enum plantHealth
{
    healthy, wilted, dead,
}

/// A plant of the garden.
public sealed class plantData
{
    public int plantID = -1;
    public string[] plantName = [];
    /// The item it bears, and how many at least and at most.
    public int yieldID = -1;
    public int yieldMin = 1;
    public int yieldMax = 2;
    public bool isTree;
    /// The size of pot it needs: 0 small, 1 big, 2 the open ground.
    public int potRequirement;
    /// Days until it is grown, and from one fruit to the next.
    public int maxGrowth;
    public int fruitingTime;
    public int maxCondition = 10;
    /// What the names of its pieces begin with, such as "garden/apple".
    public string pictures = "";

    public string PictureOf(plantStage stage, plantHealth health)
    {
        var name = stage switch
        {
            plantStage.growing0 => "growing-1",
            plantStage.growing1 => "growing-2",
            plantStage.final => "grown",
            plantStage.flowering => "flower",
            _ => stage.ToString(),
        };
        return health == plantHealth.healthy ? $"{pictures}-{name}" : $"{pictures}-{name}-{health}";
    }
}
