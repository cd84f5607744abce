namespace CoreGame;

/// <summary>The saved games of one side, this computer's or the save service's, as one table. Keys of slots 1 to 9 end in "_1" to
/// "_9"; what all slots have in common stands there once.</summary>
internal sealed class SlotShelf
{
    private static readonly string[] summaryKeys =
        ["SAVE_TITLE", "PLAYER_NAME", "MONEY", "LUCK", "COMMUNICATION_SKILL", "BODY_PHYSIC", "INTELLIGENCE", "SaveTime"];
    private static readonly HashSet<string> commonKeys =
        [.. GameData.All.Where(value => value.Kind == SaveKind.Global).Select(value => value.Key)];

    /// <summary>Everything, as long as a menu needs it.</summary>
    public Dictionary<string, string> Values { get; } = [];
    /// <summary>What the lists of slots show; it is always there.</summary>
    public Dictionary<string, string> Summaries { get; } = [];

    /// <summary>The story was played to its end, in whatever slot.</summary>
    public bool IsEnded => Values.GetValueOrDefault("GAME_END") == "True";

    public void Take(int slot, IEnumerable<saveObject> values)
    {
        foreach (var (key, value) in values)
            Values[NameOf(key, slot)] = key switch
            {
                "GAME_END" => $"{IsEnded || value is "True" or "true" or "1"}",
                "CGDATA" when Values.TryGetValue(key, out var others) => Unite(others, value),
                _ => value,
            };
        Summarise(slot, key => Values.GetValueOrDefault(NameOf(key, slot)));
    }

    public void Summarise(int slot, List<saveObject> values) => Summarise(slot, key => values.Find(one => one.key == key).value);

    private void Summarise(int slot, Func<string, string?> find)
    {
        if (find("DeviceID") is { } device) Summaries["DeviceID"] = device;
        foreach (var key in summaryKeys)
            if (find(key) is { } value) Summaries[NameOf(key, slot)] = value;
    }

    public void Clear()
    {
        Values.Clear();
        Summaries.Clear();
    }

    internal static bool IsCommon(string key) => commonKeys.Contains(key);
    internal static string NameOf(string key, int slot) => IsCommon(key) ? key : key + saveHelper.getPrefixName(slot);

    private static string Unite(string one, string other)
    {
        var (longer, shorter) = one.Length >= other.Length ? (one.Split(','), other.Split(',')) : (other.Split(','), one.Split(','));
        return string.Join(',', longer.Select((seen, i) => i < shorter.Length && shorter[i] == "1" ? "1" : seen));
    }
}
