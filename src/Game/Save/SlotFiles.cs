namespace CoreGame;

public enum SlotState { Empty, Good, FromBackup, Damaged }

/// A slot on disk: its file, and the file before that as a backup. At every moment one of the two is whole.
internal static class SlotFiles
{
    /// The number of the one file that early versions kept all their slots in.
    public const int Legacy = -1;

    public static string NameOf(int slot) => slot == Legacy ? "save.sav" : $"save0{slot}.sav";
    private static string BackupOf(int slot) => Path.ChangeExtension(NameOf(slot), ".bak");

    public static bool Exists(int slot) => App.Files.Exists(NameOf(slot)) || HasBackup(slot);
    public static bool HasBackup(int slot) => App.Files.Exists(BackupOf(slot));

    /// A damaged file is replaced without becoming the backup, which may be the last good one.
    public static void Write(int slot, IReadOnlyList<saveObject> values)
    {
        var isGood = App.Files.Read(NameOf(slot)) is { } old && SlotFormat.Decode(old) != null;
        App.Files.Write(NameOf(slot), SlotFormat.Encode(values), isGood ? BackupOf(slot) : null);
    }

    /// The backup takes the place of a missing or damaged file, once it has been read. A file that cannot be opened counts
    /// as damaged, but nothing is changed.
    public static (SlotState State, List<saveObject> Values) Read(int slot)
    {
        try
        {
            var file = App.Files.Read(NameOf(slot));
            if (file != null && SlotFormat.Decode(file) is { } values) return (SlotState.Good, values);

            var backup = App.Files.Read(BackupOf(slot));
            if (backup != null && SlotFormat.Decode(backup) is { } earlier)
            {
                App.Files.Move(BackupOf(slot), NameOf(slot));
                return (file == null ? SlotState.Good : SlotState.FromBackup, earlier);
            }
            return (file == null && backup == null ? SlotState.Empty : SlotState.Damaged, []);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{NameOf(slot)} cannot be opened: {e.Message}");
            return (SlotState.Damaged, []);
        }
    }

    public static void Delete(int slot)
    {
        App.Files.Delete(BackupOf(slot));
        App.Files.Delete(NameOf(slot));
    }
}
