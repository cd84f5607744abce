using System.Text;

namespace CoreGame;

/// The real date, and the newest published version of the game.
public sealed class velkorServer : GameSystem
{
    private readonly string? address = Settings.Get("web_api");

    public static velkorServer instance => SYSTEM.Get<velkorServer>()!;

    public override int Order => 0;

    /// Whether the game has a server to ask.
    public bool HasServer { get; } = Settings.Get("web_api") != null || Settings.Get("date_server") != null;

    public bool IsTimeLoaded => RealDate.IsKnown;
    public DateTime currentDate => RealDate.Now;
    public (bool Obtained, DateTime Date) currentRealDate => (RealDate.IsKnown, RealDate.Now);

    /// The newest published version; empty while it is not known.
    public string OnlineVersionData { get; private set; } = "";
    public bool IsVersionLoaded => OnlineVersionData.Length > 0;

    public DateTime GetCurrentDateNow() => IsTimeLoaded ? currentDate : DateTime.MinValue;

    /// Why an online slot cannot be used.
    public string GetNoticeSaveGameNotOnline() =>
        TextLibrary.showText(SYSTEM.User.IsSignedIn ? "tX_slotgame_NeedInternet" : "tX_CloudNotSignInGPG");

    protected override async Task OnInitialize()
    {
        await RealDate.Fetch();
        if (address == null) return;
        var version = await GetOnlineAppVersion();
        if (version.IsFail) Log.Warn($"The newest version is not known: {version.Message}");
        OnlineVersionData = version.Result ?? "";
    }

    public async Task<AsyncResult<string>> GetOnlineAppVersion()
    {
        var channel = GameManager.Version[^1] is 'a' or 'b' ? "/version_androidBeta" : "/version_androidRelease";
        var reply = await Web.Get(address + channel);
        return reply.IsFail
            ? AsyncResult<string>.Fail(reply.Message, reply.ErrorCode)
            : AsyncResult<string>.Success(Encoding.UTF8.GetString(reply.Result!).Trim());
    }
}
