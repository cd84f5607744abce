namespace CoreGame;

/// <summary>A server that the game talks to. The setting with this name holds its address; without an address the stand-in
/// answers.</summary>
public sealed record Service(string Setting)
{
    public static readonly Service WebApi = new("web_api");
    public static readonly Service Content = new("content_server");
    public static readonly Service Database = new("database");
    public static readonly Service Saves = new("save_service");
    /// <summary>These three are not asked at all unless the settings name them.</summary>
    public static readonly Service Ads = new("ad_network"), Analytics = new("analytics_service"), Social = new("social_service");

    /// <summary>True when requests to this server leave the game.</summary>
    public bool IsOutside => Settings.Get(Setting) is { Length: > 0 };

    /// <summary>The whole address of a path such as "/time_server".</summary>
    public string At(string path) =>
        (Settings.Get(Setting) is { Length: > 0 } address ? address.TrimEnd('/') : $"{StandIn.Scheme}://game/{Setting}") + path;
}
