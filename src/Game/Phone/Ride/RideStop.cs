/*
 * Describes a place to ride to and gathers such places from the town's data. Home depends on
 * GameData.KOSAN, Of takes the start point of an area, and In goes through an area's doors and two
 * named points. Where a stop shows a house, HouseAt finds the building nearest to the point.
 */
namespace CoreGame;

/// <summary>Where a driver sets the player down. It is always in the street, since the door may be closed.</summary>
public sealed record RideStop(string NameKey, sceneName Area, Vector2 Position, Picture Picture)
{
    private const string BuildingSite = "buildings/building-site";
    /// <summary>
    /// Indexed by GameData.KOSAN, so the order matters: 2 is area04 and 3 is area03.
    /// </summary>
    private static readonly sceneName[] homeAreas = [sceneName.area01, sceneName.area02, sceneName.area04, sceneName.area03];

    public string Name => TextLibrary.showText(NameKey);

    public static RideStop Home
    {
        get
        {
            var area = homeAreas[GameData.KOSAN];
            // The point bears the same number, so KOSAN 2 needs rideHome2 in the file of area04.
            var place = TownPlan.FileOf(area).Points[$"rideHome{GameData.KOSAN}"];
            return new("tX_home", area, place, PictureOf(HouseAt(area, place)));
        }
    }

    public static RideStop Of(sceneName area) =>
        new($"DSN_{area}", area, TownPlan.FileOf(area).Start, PieceLibrary.Picture("street/signpost"));

    /// <summary>The places of an area that everybody knows.</summary>
    public static IEnumerable<RideStop> In(sceneName area)
    {
        var file = TownPlan.FileOf(area);
        // A door is left out if its condition is never or its nearest building is a building site.
        // The stop lies where the building's own exit sets one down, or at the door if no exit
        // leads back to this area.
        foreach (var door in file.Exits)
            if (door is { By: "door", At: { } at, To: not "inside_laundry", When: not Condition.never }
                && HouseAt(area, at) is { Piece: not BuildingSite } house)
                yield return new($"DSN_{TextDisplayHelper.KnownAs(door.To)}", area, Doorstep(door.To, area) ?? at, PictureOf(house));
        if (file.Points.TryGetValue("Pombensin", out var pump))
            yield return new("DSN_Pombensin", area, pump, PictureOf(HouseAt(area, pump)));
        if (file.Points.TryGetValue("UIX_RECYCLEMAN", out var cart))
            yield return new("UIX_RECYCLEMAN", area, cart, PieceLibrary.Picture("street/cart-recycling"));
    }

    /// <summary>Where one stands after leaving the building.</summary>
    private static Vector2? Doorstep(string building, sceneName area) =>
        Array.Find(SceneFile.Load(building).Exits, exit => exit.To == area.ToString())?.Arrive;

    /// <summary>
    /// Measures from the foot of each building; the area must have at least one.
    /// </summary>
    private static SceneLine HouseAt(sceneName area, Vector2 place) =>
        TownPlan.Buildings(area).MinBy(house => Vector2.Distance(TownPlan.FootOf(house), place))!;

    private static Picture PictureOf(SceneLine house) => PieceLibrary.Picture(house.Piece, house.Option("swap"));
}
