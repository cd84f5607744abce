namespace CoreGame;

public static partial class saveHelper
{
    /// <summary>The stored title of automatic saves. Lists of slots show a translated one instead.</summary>
    internal const string AutoSaveTitle = "AUTO SAVE";

    /// <summary>Saves the game whenever the player gets up. It does not contain what the new morning changes, even if the online service
    /// answers later.</summary>
    public static async Task AutoSaveGame()
    {
        if (GameData.isTesting) return;
        LostWeek.Remember();
        if (GameData.AutoSaveEnabled == 0) return;
        GameData.saveTitle = AutoSaveTitle;
        var life = LifeMark.Now;
        var trouble = await MakeRoom(life, isLocal: true);
        MarkCourse();
        var values = Collect();
        if (trouble != null) Tell(trouble);
        else if (!await Save(values, AutoSaveSlot, toLocalSave: true)) Tell(AutoSaveHasFailed);
        if (!OnlineSaves.IsAvailable || !adTool.CheckForInternetConnection()) return;
        if (await MakeRoom(life, isLocal: false) is { } reason) Log.Warn($"Nothing is saved online: {reason}");
        // Don't tell the player that the online save has worked: by now he may have progress that these values lack
        else await SaveOnline(AutoSaveSlot, SlotRules.IsSocial(AutoSaveSlot), values);
    }

    /// <summary>Begins a new course when the player has gone back and one of his saves is already further on. When it is less than a week
    /// the stem stays, and such courses share a slot; otherwise they would soon fill the list.</summary>
    private static void MarkCourse()
    {
        var lead = local.Lives.Values.Concat(online.Lives.Values).Select(game => game.Lead).DefaultIfEmpty().Max();
        if (lead > 0) GameData.LIFE_COURSE = $"{(lead < timeTool.DaysPerWeek ? $"{LifeMark.Now.Stem}/" : "")}{Guid.NewGuid()}";
    }

    /// <summary>Makes the automatic slot free for the given life. A game that would be lost there is moved to the slot that holds an older
    /// save of its course, or to a free one. Returns null, or why that is not possible, in words for the player.</summary>
    internal static async Task<string?> MakeRoom(LifeMark life, bool isLocal)
    {
        var last = isLocal ? LookHere(AutoSaveSlot) : await LookOnline(AutoSaveSlot);
        if (last == null && !isLocal) return TextLibrary.showText("tX_slots_noAnswer");
        return last is not { Count: > 0 } || life.Covers(LifeMark.Of(last)) ? null : await PutAside(last, isLocal, life);
    }

    private static async Task<string?> PutAside(List<saveObject> last, bool isLocal, LifeMark? life = null)
    {
        var others = Enumerable.Range(0, AutoSaveSlot);
        var place = PlaceFor(LifeMark.Of(last), isLocal ? others.Select(LookHere) : await Task.WhenAll(others.Select(LookOnline)));
        if (place == null) return life?.Reaches(LifeMark.Of(last)) == true ? null : TextLibrary.showText("tX_autoSaveHasNoRoom");
        if (place == AutoSaveSlot) return null;
        var trouble = isLocal ? SaveHere(place.Value, last) : await SaveOnline(place.Value, SlotRules.IsSocial(place.Value), last);
        return isLocal && trouble != null ? AutoSaveHasFailed : trouble;
    }

    /// <summary>True when the automatic slot holds a game that would be lost, and there is no other slot for it.</summary>
    internal static bool HasNoRoom =>
        LookHere(AutoSaveSlot) is { Count: > 0 } last && !LifeMark.Now.Reaches(LifeMark.Of(last))
        && PlaceFor(LifeMark.Of(last), Enumerable.Range(0, AutoSaveSlot).Select(LookHere)) == null;

    /// <summary>The id of the player who played last on this computer.</summary>
    internal static string LastPlayer => LookHere(AutoSaveSlot) is { } last ? LifeMark.Of(last).Player ?? "" : "";

    /// <summary>The slot to which a game from the automatic slot is moved. `AutoSaveSlot` when it need not be moved, because another slot
    /// holds a save that is as new; null when all slots are taken.</summary>
    private static int? PlaceFor(LifeMark game, IEnumerable<List<saveObject>?> others)
    {
        int? free = null, own = null;
        foreach (var (slot, values) in others.Index())
        {
            if (values is { Count: 0 }) free ??= slot;
            if (values is not { Count: > 0 }) continue;
            var other = LifeMark.Of(values);
            if (other.Follows(game)) return AutoSaveSlot;
            if (other.HasSavedItself && game.Reaches(other)) own = slot;
        }
        return own ?? free;
    }

    /// <summary>The values of a slot on this computer: empty for a free slot, null when the slot cannot be read.</summary>
    private static List<saveObject>? LookHere(int slot) =>
        SlotFiles.Read(slot) is var (state, values) && (values.Count > 0 || state == SlotState.Empty) ? values : null;

    internal static List<saveObject> With(List<saveObject> values, string key, string now) =>
        values.ConvertAll(value => value.key == key ? value with { value = now } : value);

    private static string AutoSaveHasFailed => TextLibrary.showText("tX_autoSaveFailed", WhyNotSaved);

    /// <summary>Shows a message. It waits in the queue while another popup is open, so as not to push that aside.</summary>
    private static void Tell(string message) =>
        PopUpManager.Queue(popupName.generalNotice, new noticePacket(message),
            runImmediately: gameBase.instance?.PopUpObject is null or { IsQuickBelt: true });
}
