namespace CoreGame;

/// <summary>One subject that the stand-in knows about; `StandIn.routes` lists them. A route is asked on a thread of its own, one request
/// at a time, and also where no game runs (tools/Serve): it uses the request and the stand-in, never `App` or `GameData`.</summary>
public interface IRoute
{
    Service Service { get; }

    /// <summary>The reply; null when the path does not belong to this route. A `FormatException` or `JsonException` becomes the
    /// status 400.</summary>
    Reply? Answer(Request request, StandIn standIn);
}
