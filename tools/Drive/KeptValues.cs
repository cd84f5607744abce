using CoreGame;

namespace Tirovan.Tools;

/// <summary>What a saved game would hold at one moment. Saving and loading must not change it.</summary>
public sealed class KeptValues
{
    /// <summary>Values that may change: those about the saving itself, the minute that may pass meanwhile, and advice and the banner's
    /// next line, which come up when a scene begins.</summary>
    private static readonly string[] mayChange =
    [
        "SAVE_TITLE", "SaveTime", "PLAYER_LOGS_LIST", "DeviceID", "CHANGINGDAY", "CURRENTTIME", "QUEST_GUIDANCE", "QUEST_UNREAD",
        "LINES_SAID",
    ];
    private readonly Dictionary<string, string> before = Read();

    /// <summary>One line for each value that is no longer the same.</summary>
    public string Changes() =>
        string.Join('\n', Read().Where(now => now.Value != before[now.Key] && !IsNewlyChosen(now.Key)).Select(now => Tell(now.Key, before[now.Key], now.Value)));

    /// <summary>True when loading has only given the player his best vehicle, because he has walked since a feast.</summary>
    private bool IsNewlyChosen(string key) => key == "CURRENT_VEHICLE" && before[key] == "0";

    private static string Tell(string key, string before, string after)
    {
        var same = before.AsSpan().CommonPrefixLength(after);
        string Around(string text) => string.Concat(text.Skip(same - 30).Take(60));
        return $"{key} after {before.AsSpan(0, same).Count(',')} commas: {Around(before)} to {Around(after)}";
    }

    private static Dictionary<string, string> Read() =>
        saveHelper.Kept.Where(value => !mayChange.Contains(value.Key)).ToDictionary(value => value.Key, value => value.ToText());
}
