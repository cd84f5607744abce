namespace Tirovan.Engine;

/// <summary>The files that come with the program.</summary>
public static class Assets
{
    public static string Folder { get; } = Find();

    public static string PathOf(string name) => Path.Combine(Folder, name);
    public static bool Exists(string name) => File.Exists(PathOf(name));
    public static string ReadText(string name) => File.ReadAllText(PathOf(name));
    public static byte[] Read(string name) => File.ReadAllBytes(PathOf(name));

    /// <summary>Names below the assets folder, with forward slashes, in a fixed order.</summary>
    public static IEnumerable<string> List(string folder, string pattern = "*") =>
        Directory.Exists(PathOf(folder))
            ? Directory.EnumerateFiles(PathOf(folder), pattern, SearchOption.AllDirectories)
                .Select(file => Path.GetRelativePath(Folder, file).Replace('\\', '/'))
                .Order(StringComparer.Ordinal)
            : [];

    /// <summary>Finds the assets folder: beside the program when it is installed, above it in a checkout.</summary>
    private static string Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var assets = Path.Combine(folder.FullName, "assets");
            if (Directory.Exists(assets)) return assets;
        }
        throw new DirectoryNotFoundException("The folder \"assets\" is missing beside the program");
    }
}
