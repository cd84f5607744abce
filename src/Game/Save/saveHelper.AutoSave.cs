namespace CoreGame;

public static partial class saveHelper
{
    /// <summary>Lists say it in the player's language.</summary>
    internal const string AutoSaveTitle = "AUTO SAVE";

    /// <summary>Called whenever the player wakes up. What the morning brings while a service is still being asked is not in it.</summary>
    public static async Task AutoSaveGame()
    {
        if (GameData.isTesting) return;
        LostWeek.Remember();
        if (GameData.AutoSaveEnabled == 0) return;
        GameData.saveTitle = AutoSaveTitle;
        var (life, last) = (LifeMark.Now, LifeIn(AutoSaveSlot, isLocal: true));
        var trouble = await MakeRoom(life, isLocal: true);
        if (trouble == null && last.IsSameLife(life) && last.Day > life.Day) GameData.LIFE_COURSE = $"{Guid.NewGuid()}";
        var values = Collect();
        if (trouble != null) Tell(trouble);
        else if (!await Save(values, AutoSaveSlot, toLocalSave: true)) Tell(AutoSaveHasFailed);
        if (!OnlineSaves.IsAvailable || !adTool.CheckForInternetConnection()) return;
        if (await MakeRoom(life, isLocal: false) is { } reason) Log.Warn($"Nothing is saved online: {reason}");
        // By then the player may have got what these values lack, so nobody is told that the game is saved
        else await SaveOnline(AutoSaveSlot, SlotRules.IsSocial(AutoSaveSlot), values);
    }

    /// <summary>The last slot belongs to whoever plays. A game that would be lost there goes first to where an older one of its life
    /// was put before, or to a free slot. The answer is for the player when that is not possible.</summary>
    internal static async Task<string?> MakeRoom(LifeMark life, bool isLocal)
    {
        var last = isLocal ? LookHere(AutoSaveSlot) : await LookOnline(AutoSaveSlot);
        if (last == null && !isLocal) return TextLibrary.showText("tX_slots_noAnswer");
        return last is not { Count: > 0 } || life.Covers(LifeMark.Of(last)) ? null : await PutAside(last, isLocal);
    }

    private static async Task<string?> PutAside(List<saveObject> last, bool isLocal)
    {
        var others = Enumerable.Range(0, AutoSaveSlot);
        var place = PlaceFor(LifeMark.Of(last), isLocal ? others.Select(LookHere) : await Task.WhenAll(others.Select(LookOnline)));
        if (place == null) return TextLibrary.showText("tX_autoSaveHasNoRoom");
        if (place == AutoSaveSlot) return null;
        var trouble = isLocal ? SaveHere(place.Value, last) : await SaveOnline(place.Value, SlotRules.IsSocial(place.Value), last);
        return isLocal && trouble != null ? AutoSaveHasFailed : trouble;
    }

    /// <summary>The last slot keeps a game that would be lost, and there is no other place for it.</summary>
    internal static bool HasNoRoom =>
        LookHere(AutoSaveSlot) is { Count: > 0 } last && !LifeMark.Now.Covers(LifeMark.Of(last))
        && PlaceFor(LifeMark.Of(last), Enumerable.Range(0, AutoSaveSlot).Select(LookHere)) == null;

    /// <summary>The id of whoever has played here last.</summary>
    internal static string LastPlayer => LookHere(AutoSaveSlot) is { } last ? LifeMark.Of(last).Player ?? "" : "";

    /// <summary>Where it already is when another slot makes it superfluous; nothing when all are taken.</summary>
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

    /// <summary>Nothing where nobody can say what the slot holds; an empty list where it is free.</summary>
    private static List<saveObject>? LookHere(int slot) =>
        SlotFiles.Read(slot) is var (state, values) && (values.Count > 0 || state == SlotState.Empty) ? values : null;

    internal static List<saveObject> With(List<saveObject> values, string key, string now) =>
        values.ConvertAll(value => value.key == key ? value with { value = now } : value);

    private static string AutoSaveHasFailed => TextLibrary.showText("tX_autoSaveFailed", WhyNotSaved);

    /// <summary>The morning's queue may be through by now; what the player has opened since is not pushed aside.</summary>
    private static void Tell(string message) =>
        PopUpManager.Queue(popupName.generalNotice, new noticePacket(message),
            runImmediately: gameBase.instance?.PopUpObject is null or { IsQuickBelt: true });
}
