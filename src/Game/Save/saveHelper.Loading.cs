namespace CoreGame;

public static partial class saveHelper
{
    /// <summary>Everything that slots keep, from all classes that declare saved values.</summary>
    public static IReadOnlyList<SavedValue> Kept { get; } =
    [
        .. GameData.All.Where(value => value.Kind != SaveKind.Preference),
        .. SavedValue.In(typeof(SavedTown)), .. SavedValue.In(typeof(QuestManager)), .. SavedValue.In(typeof(UnreadQuests)),
    ];

    // Some slots also contain settings of the player; loading a game does not change his settings
    private static readonly HashSet<string> settings =
        [.. GameData.All.Where(value => value.Kind == SaveKind.Preference).Select(value => value.Name)];

    /// <summary>Loads a slot into the game's state, which must be that of a new game. False when the slot is empty.</summary>
    internal static bool Load(gameSavePacket slot)
    {
        if (slot.isOfflineSave) loadLocalSave();
        var number = SlotOf(slot.prefix);
        var week = LostWeek.Offered;
        if (week != null) local.Take(number, week);
        LostWeek.Offered = null;
        string? Find(string key) => getStringKey(SlotShelf.NameOf(key, number), slot.isOfflineSave);
        if (Find("PLAYER_NAME") == null) return false;
        if (LifeIn(number, slot.isOfflineSave).IsNewer) Tell(TextLibrary.showText("tX_savegame_newer"));

        // If the game was saved at the end of a day, the values of that day are not loaded
        var isDayOver = Find("CHANGINGDAY") != "False";
        foreach (var value in Kept)
        {
            if (value.Kind == SaveKind.Global || settings.Contains(value.Name) || isDayOver && value.Kind == SaveKind.Today) continue;
            if (Find(value.Key) is not { } text) value.FromNothing();
            else if (!value.FromText(text)) Log.Warn($"Slot {number}: {value.Key} cannot be read");
        }
        // When there was no room for the offered week, its slot still holds another game
        if (week != null) local.Take(number, LookHere(number) ?? []);
        if (GameData.isTesting && (GameData.userOverride + GameData.userFBOverride).Length > 0) DataLoader.customSaveModification();
        return true;
    }
}
