namespace CoreGame;

/// <summary>Remembers what the residents have said, so that each says everything that fits once before he repeats himself.</summary>
public static class HeardTalks
{
    /// <summary>Talks about feasts are new again every year.</summary>
    public static string KeyOf(NPCAlias resident, DialogueBundle talk) =>
        $"{resident}/{talk.Name}{(talk.If?.IsFeast() == true ? $"/{RealDate.Now.Year}" : "")}";

    /// <summary>True when the resident needs no introduction any more. Hearts do not count, since presents and cutscenes bring them without
    /// a talk. The wife, a partner after a date and a resident who is only a voice never need one.</summary>
    public static bool HasTalked(NPCData resident) => StoryFacts.IsWife(resident.alias) || resident.firstDateCompleted
        || NPCDataLibrary.IsVoiceOnly(resident.alias)
        || GameData.HEARD_TALKS.Exists(key => key.StartsWith($"{resident.alias}/", StringComparison.Ordinal));

    /// <summary>Counts a resident as introduced, for games that begin among old acquaintances.</summary>
    public static void SkipIntroduction(NPCAlias resident) => Note($"{resident}/");

    /// <summary>Lower for what was said longer ago; -1 for what was never said.</summary>
    public static int Recency(string key) => GameData.HEARD_TALKS.IndexOf(key);

    /// <summary>True the first time in a game that this key is asked for.</summary>
    public static bool IsNew(string key)
    {
        if (Recency(key) >= 0) return false;
        Note(key);
        return true;
    }

    /// <summary>Notes that something has happened today.</summary>
    public static void NoteDay(string what) => Note($"{what}/{timeTool.getTotalDay()}");

    /// <summary>The day on which it last happened; null when that was more than a week ago.</summary>
    public static int? DayOf(string what) => Enumerable.Range(0, timeTool.DaysPerWeek).Select(ago => (int?)(timeTool.getTotalDay() - ago))
        .FirstOrDefault(day => Recency($"{what}/{day}") >= 0);

    public static void Note(string key)
    {
        GameData.HEARD_TALKS.Remove(key);
        GameData.HEARD_TALKS.Add(key);
    }
}
