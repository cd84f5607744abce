namespace CoreGame;

/// <summary>The paths of the content server's photos, on the server and in the folder of its keeper.</summary>
public static class ContentPhoto
{
    private const string Folder = "/CGImages/", Ending = ".jpg";

    public static string PathOf(string name) => Folder + name + Ending;

    /// <summary>True when a photo may have this name, which becomes part of a path and of an address.</summary>
    public static bool IsName(string name) => name != "" && name.All(sign => char.IsAsciiLetterOrDigit(sign) || sign is '_' or '-');

    /// <summary>True for the path of one of the photos, and for nothing outside their folder.</summary>
    public static bool IsPath(string path) =>
        path.StartsWith(Folder, StringComparison.Ordinal) && path.EndsWith(Ending, StringComparison.Ordinal)
        && path.Length > Folder.Length + Ending.Length && IsName(path[Folder.Length..^Ending.Length]);
}
