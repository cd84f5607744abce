namespace CoreGame;

/// <summary>The drawings of a garden place's three layers: plant, pot and weeds. An empty name means that there is nothing to
/// draw.</summary>
public sealed partial class plantLibrary
{
    private const string emptyPlantSprite = "", emptyPlantslotSprite = "garden/place";
    private const int healthy = 5;

    public static string getPlantImage(plantSlot slot)
    {
        if (slot.potType < 0 || instance.ReferencePlantList.ElementAtOrDefault(slot.plantID) is not { } plant) return emptyPlantSprite;
        var health = slot.plantCondition < 1 ? plantHealth.dead : slot.plantCondition < healthy ? plantHealth.wilted : plantHealth.healthy;
        var stage = StageOf(plant, slot.plantAge);
        // A tree that dies in bloom looks like any dead tree
        return plant.PictureOf(health == plantHealth.dead && stage > plantStage.final ? plantStage.final : stage, health);
    }

    public static string getPotImage(plantSlot slot)
    {
        if (instance.planterList.ElementAtOrDefault(slot.potType) is not { } pot) return emptyPlantslotSprite;
        return At(slot.isWatered || slot.potCondition < 1 ? pot.potSprites : pot.dryPotSprites, slot.potCondition);
    }

    public static string getWeedImage(plantSlot slot) =>
        slot.weedCondition > 0 && instance.planterList.ElementAtOrDefault(slot.potType) is { } pot
            ? At(pot.weedSprites, slot.weedCondition)
            : emptyPlantSprite;

    /// <summary>The picture for one of these names; null for an empty one. Dry soil is the same drawing in another colour.</summary>
    public static Picture? GetSprite(string name) => name.Split(' ') switch
    {
        [""] => null,
        [var piece, var swap] => PieceLibrary.Picture(piece, swap),
        _ => PieceLibrary.Picture(name),
    };

    /// <summary>How far the plant has grown. A grown tree goes on to flower and bear fruit; any other grown plant is ripe.</summary>
    private static plantStage StageOf(plantData plant, int age)
    {
        if (age < plant.maxGrowth) return (plantStage)Share(age, plant.maxGrowth, 3);
        if (!plant.isTree) return plantStage.final;
        var days = age - plant.maxGrowth;
        return days >= plant.fruitingTime ? plantStage.fruit : plantStage.final + Share(days, plant.fruitingTime, 1);
    }

    private static int Share(int days, int time, int stages) => (int)MathF.Round((float)days / time * stages);

    private static string At(string[] pictures, int condition) =>
        pictures.Length == 0 ? emptyPlantSprite : pictures[Math.Clamp(condition, 0, pictures.Length - 1)];
}
