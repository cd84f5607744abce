namespace CoreGame;

/// <summary>The saved games of one side, this computer's or the save service's, as one table. Keys of slots 1 to 9 end in "_1" to
/// "_9"; what all slots have in common stands there once.</summary>
internal sealed class SlotShelf
{
    private static readonly string[] summaryKeys =
        ["SAVE_TITLE", "PLAYER_NAME", "MONEY", "LUCK", "COMMUNICATION_SKILL", "BODY_PHYSIC", "INTELLIGENCE", "SaveTime", "DeviceID"];
    private static readonly HashSet<string> commonKeys =
        [.. GameData.All.Where(value => value.Kind == SaveKind.Global).Select(value => value.Key)];

    /// <summary>Everything, as long as a menu needs it.</summary>
    public Dictionary<string, string> Values { get; } = [];
    /// <summary>What the lists of slots show; it is always there.</summary>
    public Dictionary<string, string> Summaries { get; } = [];
    /// <summary>Whose game lies in which slot.</summary>
    public Dictionary<int, LifeMark> Lives { get; } = [];

    /// <summary>The story was played to its end, in whatever slot.</summary>
    public bool IsEnded => Values.GetValueOrDefault("GAME_END") == "True";

    /// <summary>In the place of what was known of this slot.</summary>
    public void Take(int slot, List<saveObject> values)
    {
        Remove(slot);
        if (values.Count == 0) return;
        foreach (var (key, value) in values)
            Values[NameOf(key, slot)] = key switch
            {
                "GAME_END" => $"{IsEnded || value is "True" or "true" or "1"}",
                "CGDATA" when Values.TryGetValue(key, out var others) => Unite(others, value),
                _ => value,
            };
        Summarise(slot, values);
    }

    public void Summarise(int slot, List<saveObject> values)
    {
        Lives[slot] = LifeMark.Of(values);
        foreach (var (key, value) in values)
            if (summaryKeys.Contains(key)) Summaries[NameOf(key, slot)] = value;
    }

    private void Remove(int slot)
    {
        if (!Lives.Remove(slot)) return;
        foreach (var table in (Dictionary<string, string>[])[Values, Summaries])
        foreach (var key in table.Keys.Where(key => !IsCommon(key) && SlotOf(key) == slot).ToArray())
            table.Remove(key);
    }

    public void Clear()
    {
        Values.Clear();
        Summaries.Clear();
        Lives.Clear();
    }

    internal static bool IsCommon(string key) => commonKeys.Contains(key);
    internal static string NameOf(string key, int slot) => IsCommon(key) ? key : key + saveHelper.getPrefixName(slot);
    private static int SlotOf(string name) => name is [.., '_', >= '1' and <= '9'] ? name[^1] - '0' : 0;

    private static string Unite(string one, string other)
    {
        var (longer, shorter) = one.Length >= other.Length ? (one.Split(','), other.Split(',')) : (other.Split(','), one.Split(','));
        return string.Join(',', longer.Select((seen, i) => i < shorter.Length && shorter[i] == "1" ? "1" : seen));
    }
}
