namespace CoreGame;

/// <summary>How the photos of the content server are found, there and in the folder of whoever keeps them.</summary>
public static class ContentPhoto
{
    private const string Folder = "/CGImages/", Ending = ".jpg";

    public static string PathOf(string name) => Folder + name + Ending;

    /// <summary>The name becomes part of a path and of an address.</summary>
    public static bool IsName(string name) => name != "" && name.All(sign => char.IsAsciiLetterOrDigit(sign) || sign is '_' or '-');

    /// <summary>Whether one of the photos is meant, and nothing beyond their folder.</summary>
    public static bool IsPath(string path) =>
        path.StartsWith(Folder, StringComparison.Ordinal) && path.EndsWith(Ending, StringComparison.Ordinal)
        && path.Length > Folder.Length + Ending.Length && IsName(path[Folder.Length..^Ending.Length]);
}
