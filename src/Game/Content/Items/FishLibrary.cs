namespace CoreGame;

/// <summary>How a fish fights. `difficulty` goes from 1 to 10. A higher rotate speed makes the fish faster; higher values of the two
/// others make it keep its course for longer.</summary>
public sealed record fishDifficulty(
    ItemEnum fishName, int difficulty = 5, float maxFishMoveSpeed = 10, float maxFishRotateSpeed = 10, float maxFishResponse = 10);

/// <summary>How hard each fish fights.</summary>
public sealed class FishLibrary : ContentLibrary
{
    private FishLibrary() { }

    public static FishLibrary instance { get; } = new();

    public static fishDifficulty[] Difficulties { get; private set; } = [];

    /// <summary>The record of a fish. A fish without one gets middling values.</summary>
    public static fishDifficulty Of(InventoryItemBase fish)
    {
        var name = (ItemEnum)fish.libraryIndex;
        if (Array.Find(Difficulties, record => record.fishName == name) is { } found) return found;
        Log.Warn($"CAN'T FIND FISH DIFFICULTY DATA. USING DEFAULT VALUE ({name})");
        return new(name);
    }

    protected override void Load() => Difficulties = [.. ContentFile.Read("fishing/difficulty.json", Difficulty)];

    private static fishDifficulty Difficulty(ContentRecord record)
    {
        record.Needs("fishName", "difficulty");
        return new(record.One("fishName", ItemEnum.none), record.Number("difficulty"), record.Fraction("maxFishMoveSpeed", 10),
            record.Fraction("maxFishRotateSpeed", 10), record.Fraction("maxFishResponse", 10));
    }
}
