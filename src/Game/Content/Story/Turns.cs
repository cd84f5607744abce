namespace CoreGame;

/// <summary>Chooses between lines that take turns: next comes a line that was never said, or else the one said longest ago. The
/// latest lines are saved with the game.</summary>
public static class Turns
{
    /// <summary>The next of these lines and of all their other versions.</summary>
    public static Dialogue Next(params IEnumerable<Dialogue> lines) =>
        Next(Fitting(Fitting(lines.SelectMany(line => line.Versions), Suits), IsTactful), NameOf);

    public static extraNPCDialogue Next(params IEnumerable<extraNPCDialogue> talks) =>
        Next(talks, talk => string.Join('\n', talk.dialogueScript.Select(NameOf)));

    /// <summary>False for a line about food before sunset in Ramadan.</summary>
    public static bool Suits(Dialogue line) => !(line.IsAboutFood && timeTool.IsFastingHour);

    /// <summary>False for a cheerful line while the town mourns. It may still be said by whoever has no other.</summary>
    public static bool IsTactful(Dialogue line) =>
        !StoryFacts.IsMourning || line.expression is not (expressionOption.Happy or expressionOption.Shocked);

    /// <summary>All that suits the moment; everything when nothing does.</summary>
    public static IReadOnlyList<T> Fitting<T>(IEnumerable<T> all, Func<T, bool> suits)
    {
        T[] said = [.. all];
        return Array.FindAll(said, one => suits(one)) is { Length: > 0 } fitting ? fitting : said;
    }

    /// <summary>Chooses one of several texts by its key. A text can have further versions: KEY_2, KEY_3 and so on.</summary>
    public static string Next(params IEnumerable<string> keys) => Next(keys.SelectMany(VersionsOf), version => version);

    /// <summary>Chooses the next line and remembers it by its name. There must be at least one line.</summary>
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

    /// <summary>True when the line was not said before, or not for a long time. From now on it counts as said.</summary>
    public static bool IsNew(string key)
    {
        if (GameData.LINES_SAID.Contains(key)) return false;
        GameData.LINES_SAID.Add(key);
        return true;
    }

    private static string NameOf(Dialogue line) => line.TextByLanguage.FirstOrDefault("");

    /// <summary>The key and those of its other versions.</summary>
    public static IEnumerable<string> VersionsOf(string key) =>
        Enumerable.Range(2, int.MaxValue - 2).Select(number => $"{key}_{number}")
            .TakeWhile(version => TextLibrary.showText(version).Length > 0).Prepend(key);
}
