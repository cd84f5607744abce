/*
 * Answers "/time_server" with the request's time; the invariant culture keeps the slashes from
 * changing with the locale.
 */
using System.Globalization;

namespace CoreGame;

/// The far end's date.
internal sealed class DateRoute : IRoute
{
    public Service Service => Service.WebApi;

    public Reply? Answer(Request request, StandIn standIn) =>
        request.Path == "/time_server" ? Reply.Text(request.Now.ToString("d/M/yyyy/H/m/s", CultureInfo.InvariantCulture)) : null;
}
