using System.Globalization;
using System.Text.RegularExpressions;

namespace CoreGame;

/// <summary>The real date, and the newest published version of the game.</summary>
public sealed partial class velkorServer : GameSystem
{
    private readonly bool hasWebApi = Service.WebApi.IsOutside;
    private readonly bool hasDateServer = timeTool.HasDateServer;

    public static velkorServer instance => SYSTEM.Get<velkorServer>()!;

    public override int Order => 0;

    /// <summary>True when the game has a server to ask on another computer.</summary>
    public bool HasServer { get; } = Web.IsRemote(Service.WebApi.At("")) || Web.IsRemote(MongoHelper.GETDATE_FUNCTION_URL);

    public bool IsTimeLoaded => RealDate.IsKnown;
    public DateTime currentDate => RealDate.Now;
    public (bool Obtained, DateTime Date) currentRealDate => (RealDate.IsKnown, RealDate.Now);

    /// <summary>The newest published version; empty while it is not known.</summary>
    public string OnlineVersionData { get; private set; } = "";
    public bool IsVersionLoaded => OnlineVersionData.Length > 0;

    public DateTime GetCurrentDateNow() => IsTimeLoaded ? currentDate : DateTime.MinValue;

    /// <summary>Why an online slot cannot be used.</summary>
    public string GetNoticeSaveGameNotOnline() =>
        TextLibrary.showText(SYSTEM.User.IsSignedIn ? "tX_slotgame_NeedInternet" : "tX_CloudNotSignInGPG");

    protected override async Task OnInitialize()
    {
        await FetchServerTime();
        await FetchAppVersion();
    }

    public override void Destroy() => RealDate.Take(isKnown: true, App.Clock.Now);

    /// <summary>Gets the real date. The game's own server is asked only when no date server has answered.</summary>
    private async Task FetchServerTime()
    {
        await timeTool.FetchRealDate();
        if (!hasWebApi || (hasDateServer && RealDate.IsKnown)) return;
        var quitting = App.Quitting;
        var time = await GetServerTime();
        quitting.ThrowIfCancellationRequested();
        if (time.IsFail) Log.Warn($"The date is not known: {time.Message}");
        RealDate.Take(time.IsSuccess, time.GetResultIfSuccessOrDefault(App.Clock.Now));
    }

    private async Task FetchAppVersion()
    {
        if (!hasWebApi) return;
        var version = await GetOnlineAppVersion();
        if (version.IsFail) Log.Warn($"The newest version is not known: {version.Message}");
        OnlineVersionData = version.Result ?? "";
    }

    /// <summary>The reply reads day/month/year/hour/minute/second; anything after that is ignored.</summary>
    public async Task<AsyncResult<DateTime>> GetServerTime()
    {
        var reply = await Ask("/time_server");
        if (reply.IsFail) return AsyncResult<DateTime>.Fail(reply.Message, reply.ErrorCode);
        var numbers = string.Join('/', reply.Result!.Split('/', StringSplitOptions.TrimEntries).Take(6));
        return DateTime.TryParseExact(numbers, "d/M/yyyy/H/m/s", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? AsyncResult<DateTime>.Success(date)
            : AsyncResult<DateTime>.Fail("fail process data");
    }

    /// <summary>The reply reads like 1.10.2, perhaps with a letter at its end.</summary>
    public async Task<AsyncResult<string>> GetOnlineAppVersion()
    {
        var reply = await Ask(GameManager.IsBeta ? "/version_androidBeta" : "/version_androidRelease");
        return reply.IsFail || VersionForm().IsMatch(reply.Result!) ? reply : AsyncResult<string>.Fail("fail process data");
    }

    [GeneratedRegex("^[0-9]+([.][0-9]+)*[a-z]?$")]
    private static partial Regex VersionForm();

    private async Task<AsyncResult<string>> Ask(string path) =>
        await SYSTEM.IsConnectToInternet() ? await Web.GetText(Service.WebApi.At(path)) : AsyncResult<string>.Fail(ErrorCode.NoInternet);
}
