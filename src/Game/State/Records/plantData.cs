namespace CoreGame;

public enum plantStage
{
    seed, sprout, growing0, growing1, final, flowering, fruit,
}

public enum plantHealth
{
    healthy, wilted, dead,
}

public sealed class plantData
{
    /// <summary>Its index in `plantLibrary.ReferencePlantList`, by which saved games know the plant.</summary>
    public int plantID = -1;
    public ItemEnum seed = ItemEnum.none;
    public string[] plantName = [];
    /// <summary>The item it bears, and how many at least and at most.</summary>
    public int yieldID = -1;
    public int yieldMin = 1;
    public int yieldMax = 2;
    public bool isTree;
    /// <summary>The size of pot it needs: 0 small, 1 big, 2 the open ground.</summary>
    public int potRequirement;
    /// <summary>Days until it is grown, and from one fruit to the next.</summary>
    public int maxGrowth;
    public int fruitingTime;
    public int maxCondition = 10;
    /// <summary>What the names of its pieces begin with, such as "garden/apple".</summary>
    public string pictures = "";

    // Every piece that a plant can need; a dead one neither flowers nor bears
    public string seedSprite => PictureOf(plantStage.seed, plantHealth.healthy);
    public string seedSpriteWilted => PictureOf(plantStage.seed, plantHealth.wilted);
    public string seedSpriteDead => PictureOf(plantStage.seed, plantHealth.dead);
    public string sproutSprite => PictureOf(plantStage.sprout, plantHealth.healthy);
    public string sproutSpriteWilted => PictureOf(plantStage.sprout, plantHealth.wilted);
    public string sproutSpriteDead => PictureOf(plantStage.sprout, plantHealth.dead);
    public string growing0Sprite => PictureOf(plantStage.growing0, plantHealth.healthy);
    public string growing0SpriteWilted => PictureOf(plantStage.growing0, plantHealth.wilted);
    public string growing0SpriteDead => PictureOf(plantStage.growing0, plantHealth.dead);
    public string growing1Sprite => PictureOf(plantStage.growing1, plantHealth.healthy);
    public string growing1SpriteWilted => PictureOf(plantStage.growing1, plantHealth.wilted);
    public string growing1SpriteDead => PictureOf(plantStage.growing1, plantHealth.dead);
    public string finalSprite => PictureOf(plantStage.final, plantHealth.healthy);
    public string finalSpriteWilted => PictureOf(plantStage.final, plantHealth.wilted);
    public string finalSpriteDead => PictureOf(plantStage.final, plantHealth.dead);
    public string floweringSprite => PictureOf(plantStage.flowering, plantHealth.healthy);
    public string floweringSpriteWilted => PictureOf(plantStage.flowering, plantHealth.wilted);
    public string fruitSprite => PictureOf(plantStage.fruit, plantHealth.healthy);
    public string fruitSpriteWilted => PictureOf(plantStage.fruit, plantHealth.wilted);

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
