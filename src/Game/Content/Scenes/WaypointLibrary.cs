namespace CoreGame;

/// <summary>How the scenes are connected: the gates between areas, the buildings in an area, and the rooms in a building. All of it
/// follows from the exits in the scene files.</summary>
public static class WaypointLibrary
{
    public enum Type
    {
        Custom, Gate, Building, Room,
    }

    /// <summary>A gate leads from one area to the next, a door into a building or room; a custom one is a point with a name.</summary>
    public sealed record Item(
        Type type, sceneName From, sceneName To, string Name, string Direction, Vector2 PositionOutdoor, Vector2 PositionIndoor,
        Condition? When = null)
    {
        public sceneName Scene => To;
        public Vector2 Position => PositionOutdoor;
    }

    private static readonly Dictionary<string, sceneName> placeBuilding = [];
    private static readonly Dictionary<sceneName, SceneFile> files = Places.All.Values.Where(file => Enum.TryParse<sceneName>(file.Name, out _))
        .ToDictionary(file => Enum.Parse<sceneName>(file.Name));

    public static IReadOnlyList<sceneName> GetAreas { get; } =
        [.. files.Where(scene => IsOpenAir(scene.Value)).Select(scene => scene.Key).Order()];
    public static IReadOnlyDictionary<sceneName, Item[]> List { get; } = files.Keys
        .OrderBy(place => IsArea(place) ? 0 : 1).ThenBy(place => place).ToDictionary(place => place, ItemsOf);

    /// <summary>Reads everything now instead of when it is first asked for.</summary>
    public static void Initialize() => _ = List.Count;

    public static bool IsArea(sceneName scene) => GetAreas.Contains(scene);
    public static bool IsRoom(sceneName scene) => GetDataWithoutPlace(scene)?.type == Type.Room;

    /// <summary>The scene with the counter or board that opens this popup.</summary>
    public static sceneName PlaceOf(popupName popup) =>
        files.First(scene => Array.Exists(scene.Value.Objects, thing => thing.Popup == popup.ToString())).Key;

    /// <summary>The area or building that a building, a room or a named point lies in.</summary>
    public static sceneName? GetPlaceFrom(sceneName building) => GetPlaceFrom(building.ToString());
    public static sceneName? GetPlaceFrom(string key) => placeBuilding.TryGetValue(key, out var place) ? place : null;

    public static Item? GetDataWithoutPlace(sceneName building) => GetPlaceFrom(building) is { } place ? GetData(place, building) : null;
    public static Item? GetDataWithoutPlace(string key) => GetPlaceFrom(key) is { } place ? GetData(place, key) : null;
    public static Item? GetData(sceneName place, sceneName building) =>
        Find(place, item => item.Scene == building && item.type != Type.Custom);
    public static Item? GetData(sceneName place, string key) => Find(place, item => item.Name == key);
    public static Item? GetDataGate(sceneName from, sceneName to) => Find(from, item => item.type == Type.Gate && item.To == to);

    private static Item? Find(sceneName place, Predicate<Item> fits) =>
        List.TryGetValue(place, out var items) ? Array.Find(items, fits) : null;

    /// <summary>True for a scene in the open that no door leads to. Gardens and garages lie in the open too, but behind a door.</summary>
    private static bool IsOpenAir(SceneFile scene) => !scene.Indoor && scene.Kind is "town" or "village" or "public"
        && !files.Values.Any(other => other.Exits.Any(exit => exit.To == scene.Name && IsDoor(exit)));

    private static bool IsDoor(SceneExit exit) => exit.By is "door" or "home" || exit is { By: "popup", Dir: not null };

    private static Item[] ItemsOf(sceneName place)
    {
        var items = new List<Item>();
        foreach (var exit in files[place].Exits)
            if (Enum.TryParse<sceneName>(exit.To, out var to) && files.TryGetValue(to, out var other)
                && KindOf(place, to, exit) is { } kind)
                items.Add(new(kind, place, to, exit.To, exit.Dir ?? "", exit.At ?? default,
                    Array.Find(other.Exits, back => back.To == place.ToString())?.At ?? other.Start, exit.When));
        foreach (var (name, at) in files[place].Points) items.Add(new(Type.Custom, place, place, name, "", at, at));
        // A building or point that several places have belongs to the first of them
        foreach (var item in items.Where(item => item.type != Type.Gate)) placeBuilding.TryAdd(item.Name, place);
        return [.. items];
    }

    private static Type? KindOf(sceneName from, sceneName to, SceneExit exit) =>
        IsDoor(exit) ? IsArea(from) ? Type.Building : Type.Room
        : exit.By == "portal" && IsArea(from) && IsArea(to) ? Type.Gate
        : null;
}
