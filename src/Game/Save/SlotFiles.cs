namespace CoreGame;

/// <summary>What a slot on this computer can be. Only an empty one is written over without a question.</summary>
public enum SlotState
{
    Empty, Good,
    /// <summary>Saved by a newer version of the game, which may know more than this one.</summary>
    Newer,
    /// <summary>The file was damaged, and the one before it has taken its place.</summary>
    FromBackup,
    Damaged,
    /// <summary>Something keeps the file from being opened now. What it holds may be all right.</summary>
    Closed,
}

/// <summary>A slot on disk: its file, and the file before that as a backup. At every moment one of the two is whole.</summary>
internal static class SlotFiles
{
    /// <summary>The number of the one file that early versions kept all their slots in.</summary>
    public const int Legacy = -1;
    /// <summary>Not for the lists: where early versions kept how the last week began, for all lives.</summary>
    public const int LegacyWeek = -2;

    /// <summary>How a week began in the life that is being played.</summary>
    public static int BeginningOf(int week) => LegacyWeek - 1 - week;

    public static string NameOf(int slot) => slot switch
    {
        Legacy => "save.sav",
        < LegacyWeek when Guid.TryParse(GameData.LIFE_ID, out var life) => $"week-{life:N}-{LegacyWeek - 1 - slot}.sav",
        <= LegacyWeek => "week.sav",
        _ => $"save0{slot}.sav",
    };
    private static string BackupOf(int slot) => Path.ChangeExtension(NameOf(slot), ".bak");
    private static string DamagedOf(int slot) => Path.ChangeExtension(NameOf(slot), ".damaged");

    public static bool Exists(int slot) => App.Files.Exists(NameOf(slot)) || HasBackup(slot);
    public static bool HasBackup(int slot) => App.Files.Exists(BackupOf(slot));

    /// <summary>A damaged file is put aside and does not become the backup, which may be the last good one.</summary>
    public static void Write(int slot, IReadOnlyList<saveObject> values, bool keepsBackup = false)
    {
        // One that cannot be opened fails here, and stays
        var isDamaged = App.Files.Read(NameOf(slot)) is { } old && SlotFormat.Decode(old) == null;
        App.Files.Write(NameOf(slot), SlotFormat.Encode(values), isDamaged ? DamagedOf(slot) : keepsBackup ? null : BackupOf(slot));
    }

    /// <summary>The backup stands in for a missing or damaged file. Whoever tells the player about that may also let it take the place;
    /// after that nobody can see what was wrong.</summary>
    public static (SlotState State, List<saveObject> Values) Read(int slot, bool restores = false)
    {
        var file = Open(NameOf(slot));
        if (file.State is not (SlotState.Empty or SlotState.Damaged)) return file;
        var backup = Open(BackupOf(slot));
        if (backup.State == SlotState.Empty) return file;
        if (backup.State is not (SlotState.Good or SlotState.Newer)) return backup;
        if (restores) Restore(slot);
        return file.State == SlotState.Empty ? backup : (SlotState.FromBackup, backup.Values);
    }

    public static void Delete(int slot)
    {
        App.Files.Delete(DamagedOf(slot));
        App.Files.Delete(BackupOf(slot));
        App.Files.Delete(NameOf(slot));
    }

    private static (SlotState State, List<saveObject> Values) Open(string name)
    {
        try
        {
            if (App.Files.Read(name) is not { } file) return (SlotState.Empty, []);
            if (SlotFormat.Decode(file) is not { } values) return (SlotState.Damaged, []);
            var version = values.Find(value => value.key == "GameVersion").value;
            return (GameManager.IsNewer(version ?? "", GameManager.Version) ? SlotState.Newer : SlotState.Good, values);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{name} cannot be opened: {e.Message}");
            return (SlotState.Closed, []);
        }
    }

    /// <summary>Where nothing can be moved, the backup goes on doing its duty where it is.</summary>
    private static void Restore(int slot)
    {
        try
        {
            if (App.Files.Exists(NameOf(slot))) App.Files.Move(NameOf(slot), DamagedOf(slot));
            App.Files.Move(BackupOf(slot), NameOf(slot));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{NameOf(slot)} cannot be restored: {e.Message}");
        }
    }
}
