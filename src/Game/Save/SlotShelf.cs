namespace CoreGame;

/// <summary>The saved games of this computer, or those of the save service, as one table. Keys of slots 1 to 9 end in "_1" to "_9"; values
/// that all slots share are in it once.</summary>
internal sealed class SlotShelf
{
    private static readonly string[] summaryKeys =
        ["SAVE_TITLE", "PLAYER_NAME", "MONEY", "LUCK", "COMMUNICATION_SKILL", "BODY_PHYSIC", "INTELLIGENCE", "SaveTime", "DeviceID"];
    private static readonly HashSet<string> commonKeys =
        [.. GameData.All.Where(value => value.Kind == SaveKind.Global).Select(value => value.Key)];

    /// <summary>All values of all slots. Cleared when no menu needs them.</summary>
    public Dictionary<string, string> Values { get; } = [];
    /// <summary>The few values that the lists of slots show. They are never cleared.</summary>
    public Dictionary<string, string> Summaries { get; } = [];
    /// <summary>The life that each slot holds.</summary>
    public Dictionary<int, LifeMark> Lives { get; } = [];

    /// <summary>True when the player has reached the end of the story in any slot.</summary>
    public bool IsEnded => Values.GetValueOrDefault("GAME_END") == "True";

    /// <summary>Replaces the values of a slot.</summary>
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
