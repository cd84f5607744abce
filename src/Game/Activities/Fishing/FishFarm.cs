using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace CoreGame;

/// <summary>The nets of the village's pond. Ten fish of one kind fill a net, and then this kind can always be caught there.</summary>
public static class FishFarm
{
    public const int FishPerNet = 10;
    private static readonly ProbItem empty = new((int)ItemEnum.none, 0);

    private static readonly fishingLocation[] waters =
    [
        fishingLocation.river, fishingLocation.lake, fishingLocation.hole, fishingLocation.pond, fishingLocation.sewer,
        fishingLocation.bojonglima,
    ];

    public static int Level => GameData.unlockedVillageBuildings[(int)villageBuildings.fishery];
    public static int UsableNets => Level switch { < 1 => 0, 1 => 3, 2 => 5, _ => Nets.Length };
    public static ProbItem[] Nets => GameData.fishProbTambak;
    public static IEnumerable<ProbItem> Stocked => Nets.Where(net => net.objValue != empty.objValue);
    public static bool HasRoom => FreeNet >= 0;
    private static int FreeNet => Array.FindIndex(Nets, 0, UsableNets, net => net.objValue == empty.objValue);

    /// <summary>The fish that can be put into the nets, each with its weight in the table of its own water. Rare fish need a higher
    /// level of the farm.</summary>
    public static IEnumerable<ProbItem> fishList => waters.SelectMany(itemData.FishIn)
        .Where(fish => fish.probScore > Level switch { < 1 => float.MaxValue, 1 => 25, 2 => 15, _ => 0 });

    public static void ensureEmptyLockedSlots() => Array.Fill(Nets, empty, UsableNets, Nets.Length - UsableNets);

    /// <summary>Puts fish into a free net and returns the number of the net. When that is not possible it returns -1 and takes
    /// nothing.</summary>
    public static int Stock(ProbItem fish)
    {
        var net = FreeNet;
        if (net < 0 || !itemLibrary.TakeItems((ItemEnum)fish.objValue, FishPerNet)) return -1;
        Nets[net] = fish;
        return net;
    }

    public static void removeFishFromFishery(int fishIndex) => Nets[fishIndex] = empty;
}
