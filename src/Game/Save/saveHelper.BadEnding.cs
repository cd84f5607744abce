/*
 * Works on the local slot first, saving the current game instead when no values can be read from
 * it, and then on the online slot, where a missing copy ends the work. Both run the stored values
 * through WithShared.
 */
namespace CoreGame;

public static partial class saveHelper
{
    /// <summary>After a bad ending the slot keeps the last saved game; only the gallery and the end of the story, which all games share,
    /// are updated.</summary>
    public static async Task specialSaveEnding()
    {
        // If no slot is in use (-1), takes the first that has a file or a backup; when none has,
        // FindIndex gives -1, which Max turns into slot 0.
        var slot = GameData.offlineSaveToUse != -1 ? GameData.offlineSaveToUse
            : Math.Max(0, Array.FindIndex([.. Enumerable.Range(0, GameData.offlineSlotToCheck)], SlotFiles.Exists));
        var (_, values) = SlotFiles.Read(slot);
        if (values.Count > 0) SaveHere(slot, WithShared(values), keepsBackup: true);
        else
        {
            GameData.useNewDaychange = false;
            await savingData(slot, toLocalSave: true);
        }
        await LostWeek.BringBack();
        if (!OnlineSaves.IsAvailable || !SYSTEM.User.IsSignedIn || GameData.serverResponseCountSuccess == 0) return;

        var onlineSlot = Math.Max(0, GameData.onlineSaveToUse);
        var copy = await OnlineSaves.Download(onlineSlot);
        if (copy.Result is not { Count: > 0 } old)
        {
            Log.Warn($"Online slot {onlineSlot} has no copy of the game: {copy.Message}");
            return;
        }
        var bare = old.ConvertAll(value => value with { key = BareKey(value.key, onlineSlot) });
        await SaveOnline(onlineSlot, SlotRules.IsSocial(onlineSlot), WithShared(bare));
    }

    /// <summary>
    /// Replaces only keys that the list already has, so a list without GAME_END does not gain one.
    /// It compares bare keys, which is why online values lose their slot suffix first.
    /// </summary>
    internal static List<saveObject> WithShared(List<saveObject> values)
    {
        var shared = Kept.Where(value => value.Key is "CGDATA" or "GAME_END").ToDictionary(value => value.Key, value => value.ToText());
        return values.ConvertAll(value => shared.TryGetValue(value.key, out var now) ? value with { value = now } : value);
    }
}
