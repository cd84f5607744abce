/*
 * Holds the fixed table of places that can be reached by car, with rules drawn from the story's
 * progress for which are known, closed or renamed. The map takes its signs and questions from
 * here, and Trip turns DistanceTo into minutes and fuel. Distances has one entry for each place in
 * All, so the order of All and of the rows must change together.
 */
namespace CoreGame;

/// <summary>A place that is reached by car, and where the player gets out there.</summary>
public sealed record Destination(sceneName Scene, Vector2 Arrival, int[] Distances)
{
    /// <summary>
    /// These must stay above All, because static fields are set in the order they are written and
    /// All would otherwise collect nulls.
    /// </summary>
    public static readonly Destination
        HomeTown = new(sceneName.bojongLima_rumahOrangtua, new(3.52f, 6.07f), [0, 180, 120, 100, 180, 200]),
        Town = new(sceneName.garasi_rumah, new(-0.89f, 2.98f), [180, 0, 90, 100, 120, 140]),
        Campus = new(sceneName.outdoor_kampus, new(14.03f, -8.58f), [120, 90, 0, 20, 40, 60]),
        Downtown = new(sceneName.outdoor_downtown, new(-3.943927f, -2.656028f), [100, 100, 20, 0, 50, 70]),
        Jembatan = new(sceneName.Outdoor_Jembatan, new(11.74f, -6.35f), [180, 120, 40, 50, 0, 20]),
        RumahBrandon = new(sceneName.Outdoor_RumahBrandon, new(12.48f, -9.52f), [200, 140, 60, 70, 40, 0]);

    /// <summary>All places, in the order of the distances.</summary>
    public static readonly Destination[] All = [HomeTown, Town, Campus, Downtown, Jembatan, RumahBrandon];

    /// <summary>
    /// Compares with the exact enum name, case included. Null means that the scene is not one of
    /// these places.
    /// </summary>
    public static Destination? Of(string scene) => Array.Find(All, place => place.Scene.ToString() == scene);

    /// <summary>True when the player knows the place. The last two are only heard of in the story of Brandon.</summary>
    public bool IsKnown => this == Jembatan ? GameData.BRANDON_ARRESTED_EVENT[BrandonStep.BridgeMended] != 0
        : this != RumahBrandon || GameData.BRANDON_ARRESTED_EVENT[BrandonStep.Dressed] >= 1;

    /// <summary>
    /// Only RumahBrandon closes, at night and midnight, and it stays open once the bridge is mended
    /// and the cutscene about the birth parents has been seen.
    /// </summary>
    public bool IsClosedNow => this == RumahBrandon && GameData.daypart is dayPart.night or dayPart.midnight
        && (!GameData.BRIDGE_HAS_FIXED || !KnowsBirthParents);

    /// <summary>The name of the place on the map.</summary>
    public string Name => this == HomeTown ? TextLibrary.showText("tX_mapHomeTown")
        : this == Town ? TextLibrary.showText("tX_mapTirovan")
        : TextDisplayHelper.DisplaySceneName(Scene.ToString());

    /// <summary>
    /// The last case serves RumahBrandon, whose wording changes when Jembatan is known and the
    /// birth parents are, too.
    /// </summary>
    public string Question => Scene switch
    {
        sceneName.bojongLima_rumahOrangtua => TextLibrary.showText("tX_travelToHometown"),
        sceneName.garasi_rumah => TextLibrary.showText("tX_travelToTirovan"),
        sceneName.outdoor_kampus => TextLibrary.showText("tX_travelToCampus"),
        sceneName.outdoor_downtown => TextLibrary.showText("tX_travelToDowntown"),
        sceneName.Outdoor_Jembatan => DriveTo("tX_Jembatan"),
        _ => DriveTo(Jembatan.IsKnown && KnowsBirthParents ? "tX_RumahOrangTuaKandung" : "tX_RumahBrandon"),
    };

    private static bool KnowsBirthParents => GameData.HasSeen(cutsceneTitleEnum.BrandonArrested6);

    /// <summary>
    /// The position of the goal in All picks the entry: from Town to Campus it is index 2, thus 90.
    /// A place outside All gives index -1 and throws.
    /// </summary>
    public int DistanceTo(Destination other) => Distances[Array.IndexOf(All, other)];

    private static string DriveTo(string place) => TextLibrary.showText("tX_titleTravelTo", TextLibrary.showText(place));
}
