namespace CoreGame;

/// <summary>Lines that take turns: what comes next was never said, or else longest ago. A loaded game remembers the latest.</summary>
public static class Turns
{
    /// <summary>The next of these lines and of all their other versions.</summary>
    public static Dialogue Next(params IEnumerable<Dialogue> lines) =>
        Next(Fitting(lines.SelectMany(line => line.Versions), Suits), NameOf);

    public static extraNPCDialogue Next(params IEnumerable<extraNPCDialogue> talks) =>
        Next(talks, talk => string.Join('\n', talk.dialogueScript.Select(NameOf)));

    /// <summary>Before sunset in Ramadan nobody speaks of food.</summary>
    public static bool Suits(Dialogue line) => !(line.IsAboutFood && timeTool.IsFastingHour);

    /// <summary>What suits the hour, unless there is nothing else to say.</summary>
    public static IReadOnlyList<T> Fitting<T>(IEnumerable<T> all, Func<T, bool> suits)
    {
        T[] said = [.. all];
        return Array.FindAll(said, one => suits(one)) is { Length: > 0 } fitting ? fitting : said;
    }

    /// <summary>The key to show of texts that have further versions, KEY_2, KEY_3 and so on.</summary>
    public static string Next(params IEnumerable<string> keys) => Next(keys.SelectMany(VersionsOf), version => version);

    /// <summary>There must be at least one; each is remembered by its name.</summary>
    public static T Next<T>(IEnumerable<T> lines, Func<T, string> nameOf)
    {
        T[] all = [.. lines];
        // A loaded game does not begin with the same line every time
        var first = GameData.FIRST_TURN % all.Length;
        var next = all[first..].Concat(all[..first]).OrderBy(line => GameData.LINES_SAID.IndexOf(nameOf(line))).First();
        GameData.LINES_SAID.Remove(nameOf(next));
        GameData.LINES_SAID.Add(nameOf(next));
        return next;
    }

    /// <summary>True when it was not said before, or so long ago that it is news again.</summary>
    public static bool IsNew(string key)
    {
        if (GameData.LINES_SAID.Contains(key)) return false;
        GameData.LINES_SAID.Add(key);
        return true;
    }

    private static string NameOf(Dialogue line) => line.TextByLanguage.FirstOrDefault("");

    private static IEnumerable<string> VersionsOf(string key) =>
        Enumerable.Range(2, int.MaxValue - 2).Select(number => $"{key}_{number}")
            .TakeWhile(version => TextLibrary.showText(version).Length > 0).Prepend(key);
}
