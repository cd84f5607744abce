namespace CoreGame;

/// <summary>The places of first meetings and of dates on Sundays.</summary>
public static partial class NPCPlacer
{
    private static readonly Dictionary<NPCAlias, string> firstMeetings = new()
    {
        [NPCAlias.Nabila] = "inside_indomarket", [NPCAlias.Isma] = "inside_indomarket",
        [NPCAlias.Sarah] = "inside_omegamart", [NPCAlias.Windy] = "inside_omegamart",
        [NPCAlias.Citra] = "inside_mekdi", [NPCAlias.Jessica] = "inside_mekdi",
        [NPCAlias.Tasya] = "inside_keefsi", [NPCAlias.Indah] = "inside_klinik",
        [NPCAlias.Nissa] = "inside_kelasSD", [NPCAlias.Milah] = "bojongLima_outdoorKiri",
    };

    /// <summary>The scene where the player first meets a girl who could become his wife; null for all other residents.</summary>
    public static string? FirstMeetingPlace(NPCAlias girl) => firstMeetings.GetValueOrDefault(girl);

    private static bool IsUnmetGirl(NPCData resident) =>
        DataLoader.isBachelorette(resident) && resident is not { firstMeetCutscenePlayed: true, friendshipStatus: > 0 };

    private static void BeginFirstMeeting(NPCData girl)
    {
        PopUpManager.queuePopup(new CGScenePacket(CGSceneType.FirstMeet, girl.alias.ToString()));
        (girl.firstMeetCutscenePlayed, girl.friendshipStatus) = (true, 1);
    }

    /// <summary>Where the girls wait for their first date: side by side in the park of area04.</summary>
    private static readonly Dictionary<NPCAlias, Vector2> datePlaces = new()
    {
        [NPCAlias.Nabila] = new(16.5f, -18.5f), [NPCAlias.Isma] = new(17.5f, -18.5f), [NPCAlias.Sarah] = new(18.5f, -18.5f),
        [NPCAlias.Windy] = new(19.5f, -18.5f), [NPCAlias.Citra] = new(10.5f, -18.5f), [NPCAlias.Jessica] = new(11.5f, -18.5f),
        [NPCAlias.Tasya] = new(12.5f, -18.5f), [NPCAlias.Indah] = new(21.5f, -17.5f), [NPCAlias.Nissa] = new(20.5f, -17.5f),
        [NPCAlias.Milah] = new(20.5f, -17.5f),
    };

    /// <summary>Where a resident waits for a date now; null without a date.
    /// The scene's name is empty when she cannot be found that day.</summary>
    private static (string Scene, Vector2 Place)? Date(NPCData resident) => (resident, GameData.daypart) switch
    {
        ({ alias: NPCAlias.Asih, scheduledForDating: true }, dayPart.afternoon) => ("inside_hotelRusak", new(-4.5f, 0.5f)),
        ({ alias: NPCAlias.Imas, scheduledForDating: true }, dayPart.morning) => ("area05", new(5.28f, -10.7f)),
        ({ scheduledForDating: true }, dayPart.morning) =>
            datePlaces.TryGetValue(resident.alias, out var place) ? ("area04", place) : ("", default),
        ({ alias: NPCAlias.Asih, scheduledForDating_SecondDate: true }, dayPart.night or dayPart.midnight)
            or ({ scheduledForDating_SecondDate: true }, dayPart.morning) => SecondDate(resident.alias),
        _ => null,
    };

    private static (string Scene, Vector2 Place) SecondDate(NPCAlias partner) =>
        SecondDateOf(partner) is { cutsceneList: [var first, ..] } date ? (date.scene.ToString(), first.SummonLocation) : ("", default);

    internal static CutScene? SecondDateOf(NPCAlias partner) => partner.ToWife() is var wife && wife != WifeAlias.none
        ? CutsceneLibrary.GetCustsceneFromList(GameData.secondDateEventOwner[(int)wife].ToString()) : null;
}
