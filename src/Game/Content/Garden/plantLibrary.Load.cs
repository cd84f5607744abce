/*
 * Fills the library's lists from the plant and pot files, record by record, when ContentLibrary
 * calls Load in the background. The picture methods use a garden slot's plantID and potType as
 * positions in these lists, so the order set here decides what a slot shows.
 */
namespace CoreGame;

public sealed partial class plantLibrary
{
    private const string plantsFile = "garden/plants.json";

    protected override void Load()
    {
        var plants = ContentFile.Read(plantsFile, Plant);
        Seeds = [.. plants.Select(plant => plant.seed)];
        ReferencePlantList = [.. plants.OrderBy(plant => plant.plantID)];
        // A gap or duplicate is reported but loading goes on: with numbers 0, 1, 3 the complaint
        // comes at i = 2, and position 2 holds plant 3.
        for (var i = 0; i < ReferencePlantList.Length; i++)
            if (ReferencePlantList[i] is var plant && plant.plantID != i)
                ContentProblems.Add(plantsFile, $"{plant.seed}", "plantID", $"the numbers go on with {i}, not with {plant.plantID}");
        planterList = [.. ContentFile.Read("garden/pots.json", Pot)];
        // The place in the file becomes the number, so moving a pot there changes what a potType
        // means.
        for (var i = 0; i < planterList.Length; i++) planterList[i].potID = i;
    }

    private static plantData Plant(ContentRecord record)
    {
        record.Needs("seed", "plantID", "drawing", "maxGrowth");
        // The mere presence of fruitingTime makes a tree; with 0, StageOf shows it in fruit as
        // soon as it is grown.
        return new()
        {
            seed = record.One("seed", ItemEnum.none),
            plantID = record.Number("plantID"),
            pictures = "garden/" + record.Text("drawing"),
            plantName = record.Texts("plantName"),
            yieldID = record.Has("yieldID") ? (int)record.One<ItemEnum>("yieldID") : -1,
            yieldMin = record.Number("yieldMin", 1),
            yieldMax = record.Number("yieldMax", 2),
            isTree = record.Has("fruitingTime"),
            potRequirement = record.Number("potRequirement"),
            maxGrowth = record.Number("maxGrowth"),
            fruitingTime = record.Number("fruitingTime"),
        };
    }

    /// <summary>Reads a pot. The file lists its items and drawings from worn out to new. Condition 0 has no item.</summary>
    internal static planter Pot(ContentRecord record)
    {
        var pictures = record.Words("drawings");
        if (pictures.Length == 0) record.Complain("drawings", "a pot needs a drawing");
        // The extra first entry makes the index equal the condition: with two drawings, 0 is
        // unbuilt, 1 worn out and 2 new.
        pictures = [record.Text("unbuilt", pictures.FirstOrDefault("place")), .. pictures];
        return new()
        {
            potName = record.Texts("potName"),
            potSize = record.Number("potSize"),
            potLife = record.Number("potLife", -1),
            infiniteUse = record.Flag("infiniteUse"),
            connectedInventoryItems = [ItemEnum.none, .. record.Many<ItemEnum>("items")],
            potSprites = [.. pictures.Select(picture => "garden/" + picture)],
            dryPotSprites = [.. pictures.Select(picture => $"garden/{picture} wood>dirt")],
            weedSprites = [emptyPlantSprite, "garden/weeds-1", "garden/weeds-2", "garden/weeds-3"],
        };
    }
}
