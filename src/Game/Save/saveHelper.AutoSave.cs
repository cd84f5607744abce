namespace CoreGame;

public static partial class saveHelper
{
    /// <summary>The stored title of automatic saves. Lists of slots show a translated one instead.</summary>
    internal const string AutoSaveTitle = "AUTO SAVE";
    /// <summary>How many automatic saves a player who often goes back keeps of what he has left behind and got past by now.</summary>
    private const int TriesKept = 3;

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
        var asks = trouble != null && HasNoRoom;
        MarkCourse();
        var values = Collect();
        if (asks) Show(popupName.keptGame, values);
        else if (trouble != null) Tell(trouble);
        else if (!await Save(values, AutoSaveSlot, toLocalSave: true)) Tell(AutoSaveHasFailed);
        if (!OnlineSaves.IsAvailable || !adTool.CheckForInternetConnection()) return;
        if (await MakeRoom(life, isLocal: false) is { } reason) Log.Warn($"Nothing is saved online: {reason}");
        // Don't tell the player that the online save has worked: by now he may have progress that these values lack
        else await SaveOnline(AutoSaveSlot, SlotRules.IsSocial(AutoSaveSlot), values);
    }

    /// <summary>Begins a new course when the player has gone back and one of his saves is already further on.</summary>
    private static void MarkCourse()
    {
        if (local.Lives.Values.Concat(online.Lives.Values).Any(game => game.IsAhead)) GameData.LIFE_COURSE = $"{Guid.NewGuid()}";
    }

    /// <summary>Makes the automatic slot free for the given life. A game that would be lost there is moved to the slot that holds an older
    /// save of its course, or to a free one. Returns null, or why that is not possible, in words for the player; when all slots are taken
    /// he is asked instead.</summary>
    internal static async Task<string?> MakeRoom(LifeMark life, bool isLocal)
    {
        var last = isLocal ? LookHere(AutoSaveSlot) : await LookOnline(AutoSaveSlot);
        if (last == null && !isLocal) return TextLibrary.showText("tX_slots_noAnswer");
        return last is not { Count: > 0 } || life.Covers(LifeMark.Of(last)) ? null : await PutAside(last, isLocal, life);
    }

    private static async Task<string?> PutAside(List<saveObject> last, bool isLocal, LifeMark? life = null)
    {
        var others = Enumerable.Range(0, AutoSaveSlot);
        var place = PlaceFor(last, isLocal ? others.Select(LookHere) : await Task.WhenAll(others.Select(LookOnline)));
        // Online nobody is asked. What he has got past by now is also on the computer that has saved it, unless he has given it up there
        if (place == null) return !isLocal && life?.IsPast(LifeMark.Of(last)) == true ? null : "all slots are taken";
        if (place == AutoSaveSlot) return null;
        var trouble = isLocal ? SaveHere(place.Value, last) : await SaveOnline(place.Value, SlotRules.IsSocial(place.Value), last);
        return isLocal && trouble != null ? AutoSaveHasFailed : trouble;
    }

    /// <summary>True when the automatic slot holds a game that would be lost, and there is no other slot for it.</summary>
    internal static bool HasNoRoom =>
        LookHere(AutoSaveSlot) is { Count: > 0 } last && !LifeMark.Now.Covers(LifeMark.Of(last))
        && PlaceFor(last, Enumerable.Range(0, AutoSaveSlot).Select(LookHere)) == null;

    /// <summary>The id of the player who played last on this computer.</summary>
    internal static string LastPlayer => LookHere(AutoSaveSlot) is { } last ? LifeMark.Of(last).Player ?? "" : "";

    /// <summary>The slot to which a game from the automatic slot is moved. `AutoSaveSlot` when it need not be moved, because another slot
    /// holds a save that is as new; null when all slots are taken.</summary>
    private static int? PlaceFor(List<saveObject> last, IEnumerable<List<saveObject>?> others)
    {
        var game = LifeMark.Of(last);
        int? free = null, own = null;
        var past = new List<(int Day, int Slot)>();
        foreach (var (slot, values) in others.Index())
        {
            if (values is { Count: 0 }) free ??= slot;
            if (values is not { Count: > 0 }) continue;
            var other = LifeMark.Of(values);
            if (other.Follows(game) || IsSame(values, last)) return AutoSaveSlot;
            if (other.HasSavedItself && game.Covers(other)) own = slot;
            else if (other.HasSavedItself && LifeMark.Now.IsPast(other)) past.Add((other.Day, slot));
        }
        // They make way for each other, not for another life
        return own ?? (past.Count < TriesKept || !LifeMark.Now.IsSameLife(game) ? free : past.Min().Slot);
    }

    /// <summary>True for the player's save at bedtime and the automatic one of the morning after it: only what saving itself writes
    /// differs.</summary>
    private static bool IsSame(List<saveObject> one, List<saveObject> other)
    {
        return Played(one).SequenceEqual(Played(other));

        static IEnumerable<saveObject> Played(List<saveObject> values) =>
            values.Where(value => value.key is not ("SAVE_TITLE" or "SaveTime" or "PLAYER_LOGS_LIST"));
    }

    /// <summary>The values of a slot on this computer: empty for a free slot, null when the slot cannot be read.</summary>
    private static List<saveObject>? LookHere(int slot) =>
        SlotFiles.Read(slot) is var (state, values) && (values.Count > 0 || state == SlotState.Empty) ? values : null;

    internal static List<saveObject> With(List<saveObject> values, string key, string now) =>
        values.ConvertAll(value => value.key == key ? value with { value = now } : value);

    private static string AutoSaveHasFailed => TextLibrary.showText("tX_autoSaveFailed", WhyNotSaved);

    /// <summary>Saves this morning over the game that the automatic slot has kept until now.</summary>
    internal static void SaveOverKept(List<saveObject> morning)
    {
        if (SaveHere(AutoSaveSlot, morning) != null) Tell(AutoSaveHasFailed);
    }

    private static void Tell(string message) => Show(popupName.generalNotice, new noticePacket(message));

    /// <summary>The popup waits in the queue while another one is open, so as not to push that aside.</summary>
    private static void Show(popupName popup, object data) =>
        PopUpManager.Queue(popup, data, runImmediately: gameBase.instance?.PopUpObject is null or { IsQuickBelt: true });
}
