namespace CoreGame;

/// Hands out a file that the stand-in's keeper has put into its folder, or says that there is nothing new.
internal sealed class FileRoute(Service service, string path, string file, string otherwise) : IRoute
{
    public Service Service => service;

    public Reply? Answer(Request request, StandIn standIn)
    {
        if (request.Path != path) return null;
        var kept = Path.Combine(standIn.Folder, file);
        return Reply.Text(File.Exists(kept) ? File.ReadAllText(kept) : otherwise);
    }
}
