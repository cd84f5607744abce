using System.Collections.Concurrent;

namespace CoreGame;

/// <summary>What did not fit in the content files. The game goes on with a default; developers and tests see the list.</summary>
public static class ContentProblems
{
    private static readonly ConcurrentDictionary<string, bool> told = new();

    public static IEnumerable<string> All => told.Keys.Order(StringComparer.Ordinal);

    /// <summary>Reports a problem with its file, record and field. The same problem is reported only once.</summary>
    public static void Add(string file, string record, string field, string problem)
    {
        var text = $"{file}, {record}, {field}: {problem}";
        if (told.TryAdd(text, true)) Log.Warn(text);
    }
}
