using System.Globalization;

namespace CoreGame;

/// <summary>Keeps the saved games: ten slots on this computer and, with a save service, ten more there. The last of each is for
/// saving by itself.</summary>
public static partial class saveHelper
{
    public const int AutoSaveSlot = GameData.offlineSlotToCheck - 1;

    private static readonly SlotShelf local = new(), online = new();
    private static readonly List<Func<string>> notices = [];
    private static readonly SlotState[] states = new SlotState[GameData.offlineSlotToCheck];

    /// <summary>The ending that the keys of a slot have.</summary>
    public static string getPrefixName(int id) => id is >= 1 and <= 10 ? $"_{id}" : "";

    internal static int SlotOf(string prefix) =>
        int.TryParse(prefix.AsSpan().Trim('_'), NumberStyles.None, CultureInfo.InvariantCulture, out var slot) ? slot : 0;

    /// <summary>The state of a slot on this computer when it was last read.</summary>
    internal static SlotState StateOf(int slot) => states[slot];

    /// <summary>Messages for the player about slots that were damaged or could not be opened when they were last read.</summary>
    public static IEnumerable<string> Troubles => notices.Select(notice => notice());

    /// <summary>Reads every slot on this computer and returns messages about damaged ones. `restores` replaces damaged slots by their
    /// backups; then the caller has to show the messages.</summary>
    public static List<string> loadLocalSave(bool restores = false)
    {
        local.Clear();
        notices.Clear();
        if (!Enumerable.Range(0, GameData.offlineSlotToCheck).Any(SlotFiles.Exists)) convertOldSave();
        foreach (var slot in Enumerable.Range(0, GameData.offlineSlotToCheck))
        {
            var (state, values) = SlotFiles.Read(slot, restores);
            states[slot] = state;
            if (Describe(state, slot) != null)
                notices.Add(() => $"{TextLibrary.showText("tX_savegame_slot", $"{slot + 1}")}\n{Describe(state, slot)}");
            if (values.Count == 0) continue;
            local.Take(slot, values);
            ShareGallery(local, slot);
            if (GameData.offlineSaveToUse == -1) GameData.offlineSaveToUse = slot;
        }
        return [.. Troubles];
    }

    public static bool isSavegameExist() => local.Values.Count > 0 || online.Values.Count > 0;
    public static bool isSafeslotDataExist(int slotNumber, bool isOffline) =>
        getBasicDataStringKey("PLAYER_NAME" + getPrefixName(slotNumber), isOffline) != null;

    /// <summary>Frees the memory of the saved values. The summaries, which the lists of slots show, stay.</summary>
    internal static void ForgetValues()
    {
        local.Values.Clear();
        online.Values.Clear();
    }

    /// <summary>Deletes a slot; the answer is for the player.</summary>
    public static Task<string> deleteSaveGame(gameSavePacket slot) =>
        slot.isOfflineSave ? Task.FromResult(DeleteHere(SlotOf(slot.prefix))) : DeleteOnline(SlotOf(slot.prefix), slot.isFbSlot);

    private static string DeleteHere(int slot)
    {
        if (!SlotFiles.Exists(slot)) return TextLibrary.showText("tX_deleteFail_notFound");
        try
        {
            SlotFiles.Delete(slot);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Slot {slot} cannot be deleted", e);
            return TextLibrary.showText("tX_deleteFail", SlotFiles.NameOf(slot));
        }
        loadLocalSave();
        return TextLibrary.showText("tX_deleteSuccess");
    }

    private static string? Describe(SlotState state, int slot) => state switch
    {
        SlotState.FromBackup => Lines("tX_savegame_saveMissingOrCorrupted", "tX_savegame_loadingFromBackup"),
        SlotState.Damaged when SlotFiles.HasBackup(slot) =>
            Lines("tX_savegame_saveMissingOrCorrupted", "tX_savegame_backupMissingOrCorrupted"),
        SlotState.Damaged => Lines("tX_savegame_saveMissingOrCorrupted"),
        SlotState.Closed => Lines("tX_savegame_closed"),
        _ => null,
    };

    private static string Lines(params string[] keys) => string.Join('\n', keys.Select(key => TextLibrary.showText(key)));
}
