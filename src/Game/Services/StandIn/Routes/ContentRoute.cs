namespace CoreGame;

/// <summary>Corrected texts. The keeper puts "content/KIND.json" and, with a number such as 1.0.3, "content/KIND.version" into the folder;
/// the developer tools write both from the game's own texts. Photos lie in "content/CGImages".</summary>
internal sealed class ContentRoute : IRoute
{
    public const string Folder = "content";

    public Service Service => Service.Content;

    public static string ListFile(ContentKind kind) => $"{Folder}/{kind.OnServer}.json";
    public static string VersionFile(ContentKind kind) => $"{Folder}/{kind.OnServer}.version";

    /// <summary>The names of the files come from the game's own list, never from the request.</summary>
    public Reply? Answer(Request request, StandIn standIn)
    {
        var files = new UserFiles(standIn.Folder);
        foreach (var kind in ContentKind.All)
        {
            if (request.Path == kind.VersionPath) return Reply.Text(standIn.KeepersText(VersionFile(kind)) ?? kind.BuiltInVersion);
            if (request.Path == kind.DownloadPath && files.Read(ListFile(kind)) is { } list) return new(200, list, "application/json");
        }
        return ContentPhoto.IsPath(request.Path) && files.Read(Folder + request.Path) is { } photo
            ? new(200, photo, "image/jpeg") : null;
    }
}
