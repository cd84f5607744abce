using System.Text.Json;
using static CoreGame.JsonConvertionHelper;

namespace CoreGame;

/// <summary>Keeps the scores of computers: first the built-in ones, then newer ones from the data folder, then those of the server.
/// Later scores replace earlier ones.</summary>
public static class Devices
{
    internal const string jsonfilename = "DevicePerformance.txt", jsonfileversion = "DevicePerformanceVersion.txt";
    private static DeviceTable? table;

    public static DeviceTable Table => table ??= DeviceTable.BuiltIn();
    /// <summary>True when something went wrong the last time that the scores were loaded.</summary>
    public static bool hasError { get; private set; }

    /// <summary>Loads the scores. The start of the game does not wait for it.</summary>
    public static async Task loadJson()
    {
        (table, hasError) = (await Background.Run(DeviceTable.BuiltIn), false);
        var known = ParseVersion(GameData.jsonDevicePerformaceVersion);
        var kept = ParseVersion(GetLocalJsonVersion(jsonfileversion));
        if (kept < known) Try("write the device table", Keep);
        else if (kept > known && Try("read the device table", ReadKept)) known = kept;
        if (Service.WebApi.IsOutside) await checkOnlineJson(known);
    }

    private static void Keep()
    {
        App.Files.Write(jsonfilename, MorluDataFormat.Encode(Table.ToJson()));
        ReplaceLocalJsonVersion(GameData.jsonDevicePerformaceVersion, jsonfileversion);
    }

    private static void ReadKept() => Table.Merge(MorluDataFormat.Decode(App.Files.Read(jsonfilename)) ?? []);

    /// <summary>Takes over the server's scores, for this run only.</summary>
    private static async Task checkOnlineJson(Version known)
    {
        var version = await Web.GetText(Service.WebApi.At("/version_deviceJson"));
        if (version.Result is not { } text || !IsVersion(text))
        {
            Log.Warn($"Error ,device json version no Result! {version.Message}");
            // It is no error when the server does not answer, but it is one when the answer makes no sense
            hasError |= version.IsSuccess;
            return;
        }
        if (ParseVersion(text) <= known) return;
        var reply = await Web.Get(Service.WebApi.At("/download_deviceJson"));
        if (reply.Result is not { } body) Log.Warn($"Error ,device json no Result! {reply.Message}");
        else if (!"ERROR"u8.SequenceEqual(body)) Try("take the server's device table", () => Table.Merge(body));
    }

    private static bool Try(string what, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException or FormatException
            or InvalidDataException or System.Security.Cryptography.CryptographicException)
        {
            Log.Warn($"Cannot {what}: {e.Message}");
            hasError = true;
            return false;
        }
    }
}
