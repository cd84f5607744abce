/*
 * Builds the fixed names of the spots to search and of the mounds to dig, and lists which fish
 * bite at which time of day. Spots numbers the names under a prefix, and Mounds goes through it
 * with its own ending. The saved flags beside the two name tables carry no names, only positions,
 * so adding or moving a name in the middle shifts the meaning of flags already saved.
 */
using static CoreGame.ItemEnum;
using static CoreGame.SaveKind;

namespace CoreGame;

/// <summary>What can be found and caught outside.</summary>
public static partial class GameData
{
    /// <summary>The names of all spots to search for things.</summary>
    public static readonly string[] garbagePlaces =
    [
        .. from area in Enumerable.Range(1, 6) from spot in Enumerable.Range(1, 10) select $"sampah_area{area:00}_{spot:00}",
        .. Spots("sampah_outdoorKampus_", 4), .. Spots("sampah_indoorKampus_", 2),
        .. Spots("sampah_bojongLimaKiri_", 4), .. Spots("sampah_bojongLimaAtas_", 5), .. Spots("sampah_bojongLimaKanan_", 3),
        .. Spots("sampah_outdoorDowntown_", 7),
    ];
    /// <summary>For each of these spots, whether it still holds something today.</summary>
    [Saved("ACTIVEGARBAGEPLACES", Today)] public static List<bool> activeGarbagePlaces = [];

    /// <summary>The names of all mounds that a pet may dig up.</summary>
    public static readonly string[] petTreasurePlaces =
    [
        .. Mounds("area1", 4), .. Mounds("area2", 4), .. Mounds("area3", 4), .. Mounds("area4", 6), .. Mounds("area5", 6),
        .. Mounds("area6", 4), .. Mounds("bojongLimaKiri", 3), .. Mounds("bojongLimaAtas", 3), .. Mounds("bojongLimaKanan", 2),
        .. Mounds("outsideKampus", 3), .. Mounds("outsideDowntown", 5), .. Mounds("buTik", 1), .. Mounds("cinemak", 2),
        .. Mounds("distro", 1), .. Mounds("gym", 2), .. Mounds("indomarket", 1), .. Mounds("joysteak", 2), .. Mounds("kantorLurah", 1),
        .. Mounds("keefsi", 2), .. Mounds("kelasSD", 1), .. Mounds("laundry", 1), .. Mounds("mekdi", 2), .. Mounds("omegamart", 1),
        .. Mounds("petshop", 1), .. Mounds("tokoBangunan", 1), .. Mounds("tokoBuku", 1), .. Mounds("tokoMebel", 1),
        .. Mounds("tokoSepeda", 1), .. Mounds("warnet", 2), .. Mounds("warung", 1), .. Mounds("warunggaknormal", 1),
        .. Mounds("insideKampus", 2), .. Mounds("insideBank", 1), .. Mounds("insideLobby", 1),
    ];
    /// <summary>
    /// Starts empty, not with one flag for each mound, so it has to be filled before a position
    /// from petTreasurePlaces can be looked up.
    /// </summary>
    [Saved("ACTIVEPETTREASUREPLACES", Today)] public static List<bool> activePetTreasurePlaces = [];

    // Fish that bite only at their time of day
    public static readonly int[] morningFish = Numbers(IkanTutut, Lobster, IkanPelangi, IkanLouhan, IkanBalabala, IkanZebra, ikanBullhead);
    public static readonly int[] dayFish = Numbers(IkanBelida, IkanAngelFish, IkanAyamAyam, ikanEkorPedang);
    public static readonly int[] afternoonFish = Numbers(IkanBelida, IkanPiranha, IkanPelangi, KeongMas, Kijing, IkanBalabala, ikanSpatula);
    public static readonly int[] nightFish = Numbers(IkanTutut, IkanPiranha, IkanMasKoki, Kijing, IkanDiscus, ikanSturgeon);
    /// <summary>
    /// The same as nightFish, but with IkanBlackghost and Ghostfish in place of ikanSturgeon; a
    /// change to the shared fish has to be made in both.
    /// </summary>
    public static readonly int[] midnightFish = Numbers(IkanTutut, IkanPiranha, IkanMasKoki, Kijing, IkanDiscus, IkanBlackghost, Ghostfish);
    /// <summary>
    /// Null until it is set, and not marked as saved.
    /// </summary>
    public static List<int>? fishBanList;

    private static int[] Numbers(params ItemEnum[] items) => [.. items.Select(item => (int)item)];
    /// <summary>
    /// Counts from 1 with at least two digits: "sampah_indoorKampus_" and 2 give
    /// sampah_indoorKampus_01 and sampah_indoorKampus_02.
    /// </summary>
    private static IEnumerable<string> Spots(string name, int count) => Enumerable.Range(1, count).Select(i => $"{name}{i:00}");
    /// <summary>
    /// No underscore before the number here: "gym" and 2 give gym_gundukan01 and gym_gundukan02.
    /// </summary>
    private static IEnumerable<string> Mounds(string place, int count) => Spots(place + "_gundukan", count);
}
