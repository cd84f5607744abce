namespace CoreGame;

public static partial class saveHelper
{
    /// Lists say it in the player's language.
    internal const string AutoSaveTitle = "AUTO SAVE";

    /// Called whenever the player wakes up.
    public static async Task AutoSaveGame()
    {
        if (GameData.isTesting) return;
        LostWeek.Remember();
        if (GameData.AutoSaveEnabled == 0) return;
        GameData.saveTitle = AutoSaveTitle;
        if (!MakeRoom()) Tell("tX_autoSaveHasNoRoom");
        else if (!await savingData(AutoSaveSlot, toLocalSave: true)) Tell("tX_autoSaveFailed", WhyNotSaved);
        if (OnlineSaves.IsAvailable && adTool.CheckForInternetConnection()) await savingData(AutoSaveSlot, toLocalSave: false);
    }

    /// The slot belongs to whoever plays. What another life, or a newer version, has nowhere else goes first to where the same was
    /// put before, or to a free slot; false when there is none.
    internal static bool MakeRoom()
    {
        var (state, values) = SlotFiles.Read(AutoSaveSlot);
        if (values.Count == 0) return true;
        var other = LifeMark.Of(values);
        if (state != SlotState.Newer && other.IsSameLife(LifeMark.Now)) return true;

        var slots = Enumerable.Range(0, AutoSaveSlot).Select(SlotFiles.Read).ToArray();
        var own = slots.Index().Where(slot => slot.Item.Values.Count > 0 && LifeMark.Of(slot.Item.Values).IsSameLife(other)).ToArray();
        if (own.Any(slot => LifeMark.Of(slot.Item.Values).Day >= other.Day)) return true;
        var places = own.Where(slot => slot.Item.Values.Contains(new("SAVE_TITLE", AutoSaveTitle)))
            .Concat(slots.Index().Where(slot => slot.Item.State == SlotState.Empty)).Select(slot => slot.Index);
        return places.Any() && SaveHere(places.First(), values) == null;
    }

    internal static List<saveObject> With(List<saveObject> values, string key, string now) =>
        values.ConvertAll(value => value.key == key ? value with { value = now } : value);

    /// The morning's queue may be through by now; what the player has opened since is not pushed aside.
    private static void Tell(string key, string reason = "") =>
        PopUpManager.Queue(popupName.generalNotice, new noticePacket(TextLibrary.showText(key, reason)),
            runImmediately: gameBase.instance?.PopUpObject is null or { IsQuickBelt: true });
}
