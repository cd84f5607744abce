namespace CoreGame;

public static partial class saveHelper
{
    /// <summary>Lists say it in the player's language.</summary>
    internal const string AutoSaveTitle = "AUTO SAVE";

    /// <summary>Called whenever the player wakes up.</summary>
    public static async Task AutoSaveGame()
    {
        if (GameData.isTesting) return;
        LostWeek.Remember();
        if (GameData.AutoSaveEnabled == 0) return;
        GameData.saveTitle = AutoSaveTitle;
        if (MakeRoom() is { } trouble) Tell(trouble);
        else if (!await savingData(AutoSaveSlot, toLocalSave: true)) Tell(AutoSaveHasFailed);
        if (OnlineSaves.IsAvailable && adTool.CheckForInternetConnection()) await savingData(AutoSaveSlot, toLocalSave: false);
    }

    /// <summary>The slot belongs to whoever plays. What another life, or a newer version, has nowhere else goes first to where the same was
    /// put before, or to a free slot. The answer is for the player when that is not possible.</summary>
    internal static string? MakeRoom()
    {
        var (state, values) = SlotFiles.Read(AutoSaveSlot);
        if (values.Count == 0) return null;
        var other = LifeMark.Of(values);
        if (state != SlotState.Newer && other.IsSameLife(LifeMark.Now)) return null;

        var (free, own) = (-1, -1);
        for (var slot = 0; slot < AutoSaveSlot; slot++)
        {
            var (here, game) = SlotFiles.Read(slot);
            if (here == SlotState.Empty && free < 0) free = slot;
            if (game.Count == 0) continue;
            var mark = LifeMark.Of(game);
            if (!mark.IsSameLife(other) || here == SlotState.Newer != (state == SlotState.Newer)) continue;
            if (mark.Day >= other.Day) return null;
            if (game.Contains(new("SAVE_TITLE", AutoSaveTitle))) own = slot;
        }
        var place = own >= 0 ? own : free;
        if (place < 0) return TextLibrary.showText("tX_autoSaveHasNoRoom");
        return SaveHere(place, values) == null ? null : AutoSaveHasFailed;
    }

    internal static List<saveObject> With(List<saveObject> values, string key, string now) =>
        values.ConvertAll(value => value.key == key ? value with { value = now } : value);

    private static string AutoSaveHasFailed => TextLibrary.showText("tX_autoSaveFailed", WhyNotSaved);

    /// <summary>The morning's queue may be through by now; what the player has opened since is not pushed aside.</summary>
    private static void Tell(string message) =>
        PopUpManager.Queue(popupName.generalNotice, new noticePacket(message),
            runImmediately: gameBase.instance?.PopUpObject is null or { IsQuickBelt: true });
}
