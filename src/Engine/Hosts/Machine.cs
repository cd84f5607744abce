using System.Runtime.InteropServices;

namespace Tirovan.Engine;

/// <summary>Facts about the computer. Those that it does not tell are empty.</summary>
public static class Machine
{
    private const long Megabyte = 1 << 20;
    private const int MmapThreshold = -3, LargePiece = 128 << 10;

    /// <summary>Maker and name of the graphics chip, once a window draws with it.</summary>
    public static string Graphics { get; internal set; } = "";

    public static string Model => $"{Lines("/sys/class/dmi/id/sys_vendor").FirstOrDefault()} "
        + Lines("/sys/class/dmi/id/product_name").FirstOrDefault(Environment.OSVersion.VersionString);

    /// <summary>Boards name their chip as "Hardware", other computers as "model name".</summary>
    public static string Processor =>
        Fact("/proc/cpuinfo", "Hardware") ?? Fact("/proc/cpuinfo", "model name")
        ?? Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER") ?? "";

    /// <summary>In megabytes, like the next two.</summary>
    public static long Memory => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / Megabyte;
    public static long FreeMemory => Memory - GC.GetGCMemoryInfo().MemoryLoadBytes / Megabyte;
    public static long FreeStorage(string folder) => new DriveInfo(folder).AvailableFreeSpace / Megabyte;

    /// <summary>On Linux the C library keeps the memory of freed pictures. Here it is told to ask the system for each large piece by
    /// itself, so that it can give it back.</summary>
    internal static void GiveBackPictures()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = mallopt(MmapThreshold, LargePiece);
        }
        catch (EntryPointNotFoundException)
        {
            // Other C libraries do so anyway
        }
    }

    /// <summary>Returns to the system all that is free. Takes a few hundredths of a second, so it belongs into a pause.</summary>
    public static void GiveBackMemory()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = malloc_trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // There is nothing to return
        }
    }

    [DllImport("libc"), DefaultDllImportSearchPaths(DllImportSearchPath.SafeDirectories)]
    private static extern int mallopt(int option, int value);

    [DllImport("libc"), DefaultDllImportSearchPaths(DllImportSearchPath.SafeDirectories)]
    private static extern int malloc_trim(nint leave);

    private static string? Fact(string file, string name) =>
        Lines(file).FirstOrDefault(line => line.StartsWith(name, StringComparison.Ordinal))?.Split(':', 2)[^1].Trim();

    private static string[] Lines(string file)
    {
        try
        {
            return File.Exists(file) ? File.ReadAllLines(file) : [];
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return [];
        }
    }
}
