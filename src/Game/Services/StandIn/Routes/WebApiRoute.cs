using System.Globalization;

namespace CoreGame;

/// <summary>The date, the newest version and the addresses of help pages. The keeper writes the last two into files of the paths'
/// names, such as "version_androidRelease.txt"; without one the newest version is the stand-in's own.</summary>
internal sealed class WebApiRoute : IRoute
{
    public Service Service => Service.WebApi;

    public Reply? Answer(Request request, StandIn standIn) => request.Path switch
    {
        "/time_server" => Reply.Text(request.Now.ToString("d/M/yyyy/H/m/s", CultureInfo.InvariantCulture)),
        "/version_androidRelease" or "/version_androidBeta" or "/version_iOS" =>
            Reply.Text(standIn.KeepersText($"{request.Path[1..]}.txt") ?? GameManager.Version),
        "/craftingClue_en" or "/craftingClue_id" =>
            standIn.KeepersText($"{request.Path[1..]}.txt") is { } page ? Reply.Text(page) : Reply.NotFound,
        _ => null,
    };
}
