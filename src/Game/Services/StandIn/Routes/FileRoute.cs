namespace CoreGame;

/// <summary>Hands out a file that the stand-in's keeper has put into its folder, or says that there is nothing new.</summary>
internal sealed class FileRoute(Service service, string path, string file, string otherwise) : IRoute
{
    public Service Service => service;

    public Reply? Answer(Request request, StandIn standIn) =>
        request.Path == path ? Reply.Text(standIn.KeepersText(file) ?? otherwise) : null;
}
