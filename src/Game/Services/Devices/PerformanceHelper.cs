using System.Text.RegularExpressions;

namespace CoreGame;

/// <summary>Tells how powerful this computer is, and which advertisements it can show.</summary>
public static partial class PerformanceHelper
{
    private const long Plenty = 1_048_576_000;

    private static readonly (long Below, string Band)[] bands =
    [
        (600, "-0.5"), (1100, "0.5-1"), (1600, "1-1.5"), (2100, "1.5-2"), (3200, "2-3"), (4300, "3-4"), (5400, "4-5"), (6400, "5-6"),
        (8500, "6-8"), (long.MaxValue, "8+"),
    ];

    /// <summary>The free memory in megabytes.</summary>
    public static long getFreeMemory() => Machine.FreeMemory;

    /// <summary>The free megabytes on the disk where the games are saved. A disk that does not tell counts as large enough.</summary>
    public static long getFreeStorage()
    {
        try
        {
            return Machine.FreeStorage(App.Files.Folder);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return Plenty;
        }
    }

    /// <summary>Frames a second, from the last frame. A fifth is added, since one slow frame does not make a slow computer.</summary>
    public static float getFPS() => MathF.Ceiling(1.2f / App.Time.Delta);

    public static float calculateRiskProbability() => Risk(Devices.Table, Machine.Processor, Machine.Graphics, Machine.Memory);

    public static adProfileEnum getAdProfile() => ProfileOf(Devices.Table, calculateRiskProbability());

    /// <summary>The score of this computer: the sum for its memory, processor and graphics chip. For a chip that the table does not
    /// know, the score of the memory is added again.</summary>
    internal static float Risk(DeviceTable table, string processor, string graphics, long megabytes)
    {
        var memory = table["ram"].GetValueOrDefault(Array.Find(bands, band => megabytes < band.Below).Band);
        return memory + Score("soc", processor, ChipName) + Score("gpu", graphics, GraphicsName);

        float Score(string kind, string device, Func<string, string> plain) =>
            plain(device) is { Length: > 0 } name && table[kind].FirstOrDefault(row => plain(row.Key) == name) is { Value: not 0 } found
                ? found.Value
                : memory;
    }

    internal static adProfileEnum ProfileOf(DeviceTable table, float risk) =>
        risk >= table["treshold"]["offline"] ? adProfileEnum.offlineOnly
        : risk > table["treshold"]["limited"] ? adProfileEnum.limited
        : adProfileEnum.allAds;

    private static string ChipName(string text) => Chip().Match(text).Value.ToLowerInvariant();
    private static string GraphicsName(string text) => Trimmings().Replace(text.ToLowerInvariant(), "").Replace("technologies", "tech");

    [GeneratedRegex("[A-Za-z]+[0-9]+[A-Za-z0-9/]*|Exynos [0-9]+")]
    private static partial Regex Chip();

    [GeneratedRegex(@" |\(tm\)|-|rogue")]
    private static partial Regex Trimmings();
}
