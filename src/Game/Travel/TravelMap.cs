namespace CoreGame;

/// <summary>The map of the country as the story has left it, with the player's car on it.</summary>
public sealed class TravelMap
{
    public TravelMap(Scene scene, SceneFile file, Car car, Destination from)
    {
        Roads = new(file);
        scene.Find("/groups/bridge")?.Active = GameData.BRIDGE_HAS_FIXED;
        scene.Find("/groups/brokenBridge")?.Active = !GameData.BRIDGE_HAS_FIXED;
        carObject = scene.Add("car", Roads.PlaceOf(from)).Add(new MapCar(car));
    }

    public RoadMap Roads { get; }
    public MapCar carObject { get; }
}
