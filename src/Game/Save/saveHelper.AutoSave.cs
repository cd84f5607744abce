namespace CoreGame;

public static partial class saveHelper
{
    /// Called whenever the player wakes up.
    public static async Task AutoSaveGame()
    {
        if (GameData.isTesting) return;
        LostWeek.Remember();
        if (GameData.AutoSaveEnabled == 0) return;
        GameData.saveTitle = "AUTO SAVE";
        if (!MakeRoom()) Tell("tX_autoSaveHasNoRoom");
        else if (!await savingData(AutoSaveSlot, toLocalSave: true)) Tell("tX_autoSaveFailed", WhyNotSaved);
        if (OnlineSaves.IsAvailable && adTool.CheckForInternetConnection()) await savingData(AutoSaveSlot, toLocalSave: false);
    }

    /// The slot belongs to whoever plays. What another life, or a newer version, has nowhere else goes to a free one first;
    /// false when there is none.
    internal static bool MakeRoom()
    {
        var (state, values) = SlotFiles.Read(AutoSaveSlot);
        if (values.Count == 0) return true;
        var other = LifeMark.Of(values);
        if (state != SlotState.Newer && other.IsSameLife(LifeMark.Now)) return true;

        var slots = Enumerable.Range(0, AutoSaveSlot).Select(SlotFiles.Read).ToArray();
        if (slots.Any(slot => slot.Values.Count > 0 && LifeMark.Of(slot.Values) is var mark && mark.IsSameLife(other) && mark.Day >= other.Day))
            return true;
        var free = Array.FindIndex(slots, slot => slot.State == SlotState.Empty);
        return free >= 0 && SaveHere(free, With(values, "SAVE_TITLE", TextLibrary.showText("tX_slots_autoSave"))) == null;
    }

    internal static List<saveObject> With(List<saveObject> values, string key, string now) =>
        values.ConvertAll(value => value.key == key ? value with { value = now } : value);

    /// The morning's queue may be through by now; what the player has opened since is not pushed aside.
    private static void Tell(string key, string reason = "") =>
        PopUpManager.Queue(popupName.generalNotice, new noticePacket(TextLibrary.showText(key, reason)),
            runImmediately: gameBase.instance?.PopUpObject is null or { IsQuickBelt: true });
}
