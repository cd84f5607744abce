namespace CoreGame;

/// <summary>The state of a slot on this computer. Only an empty slot is overwritten without a question.</summary>
public enum SlotState
{
    Empty, Good,
    /// <summary>Saved by a newer version of the game, whose values this version may not know.</summary>
    Newer,
    /// <summary>The file was damaged, and its backup is used instead.</summary>
    FromBackup,
    Damaged,
    /// <summary>The file cannot be opened at the moment. Its content may be fine.</summary>
    Closed,
}

/// <summary>The files of the slots on disk. Each slot has a file and a backup, the game before; one of the two is always whole.</summary>
internal static class SlotFiles
{
    /// <summary>Number of the single file in which early versions kept all slots.</summary>
    public const int Legacy = -1;
    /// <summary>Number of the single file in which early versions kept the beginning of the last week, for all lives.</summary>
    public const int LegacyWeek = -2;

    /// <summary>Number of the file that holds the beginning of a week in the current life.</summary>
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

    /// <summary>Writes a slot. The old file becomes the backup, but a damaged one is put aside, as the backup may be the last good
    /// game.</summary>
    public static void Write(int slot, IReadOnlyList<saveObject> values, bool keepsBackup = false)
    {
        // If the old file cannot be opened, this line throws and the file stays
        var isDamaged = App.Files.Read(NameOf(slot)) is { } old && SlotFormat.Decode(old) == null;
        App.Files.Write(NameOf(slot), SlotFormat.Encode(values), isDamaged ? DamagedOf(slot) : keepsBackup ? null : BackupOf(slot));
    }

    /// <summary>Reads a slot, or its backup if the file is missing or damaged. `restores` also puts the backup in the place of the file;
    /// then a later call no longer reports the damage, so the caller has to tell the player.</summary>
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

    /// <summary>Puts the backup in the place of the damaged file. If that fails, the backup stays where it is and is still read.</summary>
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
