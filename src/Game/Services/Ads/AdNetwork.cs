using System.Text.Json;

namespace CoreGame;

/// <summary>An advertisement from outside: words, and perhaps a picture and a link. It never brings code.</summary>
public sealed record NetworkAd(string headline, string body = "", string advertiser = "", string action = "", string link = "")
{
    public byte[]? image { get; init; }
    /// <summary>What showing it earns.</summary>
    public long value { get; init; }
    public string currency { get; init; } = "";
}

public enum AdOutcome { Failed, ClosedEarly, Watched }

/// <summary>The advertising network that the setting "ad_network" names. Without this setting no advertisements are loaded.</summary>
public static class AdNetwork
{
    private const long LeastMegabytes = 256;
    private const float LeastFrames = 10;

    /// <summary>Fills the screen with an advertisement; the second value is true when there is a reward for it. The start of the game
    /// sets this function.</summary>
    public static Func<NetworkAd, bool, Task<AdOutcome>> Show { get; set; } = (_, _) => Task.FromResult(AdOutcome.Failed);

    public static bool IsAllowed => GameData.currentAdProfile != adProfileEnum.offlineOnly && Service.Ads.IsOutside;

    /// <summary>True when this computer has a network, and enough memory, storage and speed to load advertisements.</summary>
    public static bool MayLoad => IsAllowed && adTool.CheckForInternetConnection()
        && PerformanceHelper.getFreeMemory() >= LeastMegabytes && PerformanceHelper.getFreeStorage() >= LeastMegabytes
        && PerformanceHelper.getFPS() >= LeastFrames;

    public static bool IsQuick => InternetSpeedTest.downloadSpeed >= 1;

    public static async Task<AsyncResult<NetworkAd>> Load(string unit)
    {
        var reply = await Web.Get(Service.Ads.At($"/ad?unit={Uri.EscapeDataString(unit)}"));
        try
        {
            if (reply.IsFail) return Failed(reply.Message);
            return JsonSerializer.Deserialize<NetworkAd>(reply.Result!, Web.Strict) is { headline.Length: > 0 } ad
                ? AsyncResult<NetworkAd>.Success(ad)
                : Failed("The reply holds no advertisement");
        }
        catch (JsonException e)
        {
            return Failed(e.Message);
        }

        AsyncResult<NetworkAd> Failed(string reason)
        {
            Log.Warn($"The ad unit {unit} failed to load an ad with error : {reason}");
            return AsyncResult<NetworkAd>.Fail(reason);
        }
    }

    /// <summary>Tells the network of something that it counts, where the setting "ad_token_NAME" gives a token for it.</summary>
    public static void Track(params string[] names)
    {
        if (!IsAllowed) return;
        foreach (var name in names)
            if (Settings.Get($"ad_token_{name}") is { Length: > 0 } token)
                Wait.Run(() => Web.Post(Service.Ads.At("/track"), 5, [("token", token)]));
    }
}
