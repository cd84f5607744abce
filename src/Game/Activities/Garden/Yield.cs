using static CoreGame.plantLibrary;

namespace CoreGame;

/// <summary>What a plant gives when it is harvested or pulled out.</summary>
public static class Yield
{
    private const int FullyGrown = 4;

    public static List<QuestReward> OfHarvest(plantData plant)
    {
        var crop = Enumerable.Range(0, App.Random.Next(plant.yieldMin, plant.yieldMax + 1)).Select(_ =>
            plant.plantID == MoneyTree ? new QuestReward(GameData.MONEY_TREE_INCOME, -1, 0) : new QuestReward(0, plant.yieldID, 0));
        var (least, most) = generateBranchandLogs(plant, plant.maxGrowth).Branches;
        // A harvested tree is only pruned, so it gives half as many branches
        var branches = plant.isTree ? (int)MathF.Round((least + App.Random.NextSingle() * (most - least)) / 2) : Draw((least, most));
        var leaves = plant.plantID switch { Banana => ItemEnum.daunPisang, SugarCane => ItemEnum.rumputKering, _ => ItemEnum.RantingDaun };
        List<QuestReward> rewards = [.. crop, .. Pieces(leaves, branches)];
        if (plant.plantID == Banana) rewards.AddRange([.. Pieces(ItemEnum.jantungPisang, 1), .. Pieces(ItemEnum.benih_Pisang, 1)]);
        return rewards;
    }

    /// <summary>What the player gets when he pulls a plant out. The pot comes back too, if there is one.</summary>
    public static List<QuestReward> OfPullingOut(plantData plant, int age, ItemEnum pot)
    {
        var (branches, logs) = generateBranchandLogs(plant, age);
        return
        [
            .. Pieces(plant.plantID == Banana ? ItemEnum.daunPisang : ItemEnum.RantingDaun, Draw(branches)),
            .. Pieces(ItemEnum.kayuGelondongan, Draw(logs)),
            .. Pieces(pot, pot == ItemEnum.none ? 0 : 1),
            .. Pieces(ItemEnum.biji_Aneh, plant.plantID == MoneyTree ? 1 : 0),
        ];
    }

    /// <summary>The numbers of branches and logs. The bigger the plant has grown, the more wood it gives.</summary>
    private static ((int, int) Branches, (int, int) Logs) generateBranchandLogs(plantData plant, int age)
    {
        var stage = age >= plant.maxGrowth ? FullyGrown : (int)MathF.Round((float)age / plant.maxGrowth * 3);
        return (plant.potRequirement, stage) switch
        {
            (Seeds.Small, 3) or (Seeds.Big, 2) => ((1, 2), (0, 0)),
            (Seeds.Small, 4) or (Seeds.Big, 3) => ((1, 3), (0, 0)),
            (Seeds.Big, 4) => ((2, 4), (0, 0)),
            (Seeds.Tree, 1) => ((1, 1), (0, 0)),
            (Seeds.Tree, 2) => ((2, 3), (0, 0)),
            (Seeds.Tree, 3) => ((2, 4), (1, 1)),
            (Seeds.Tree, 4) => ((3, 5), (2, 3)),
            _ => default,
        };
    }

    private static int Draw((int From, int Below) range) => App.Random.Next(range.From, range.Below);

    private static IEnumerable<QuestReward> Pieces(ItemEnum item, int count) =>
        Enumerable.Range(0, count).Select(_ => new QuestReward(0, (int)item, 0));
}
