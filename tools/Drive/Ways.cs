using CoreGame;

namespace Tirovan.Tools;

/// <summary>The ways through the town, as its residents know them.</summary>
public static class Ways
{
    private static readonly Dictionary<string, SceneExit[]> exits = [];
    private static readonly Dictionary<popupName, (string, SceneThing)> counters = [];

    /// <summary>The door or gate by which the shortest way leaves a scene.</summary>
    public static SceneExit First(string from, string to) =>
        Search(from, to) ?? throw new CannotException($"no way leads from {from} to {to} on foot");

    /// <summary>True when the player can get there without a car.</summary>
    public static bool Lead(string from, string to) => from == to || Search(from, to) != null;

    private static SceneExit? Search(string from, string to)
    {
        var (seen, open) = (new HashSet<string> { from }, new Queue<(SceneExit First, string Scene)>());
        foreach (var exit in ExitsOf(from)) open.Enqueue((exit, Behind(exit)));
        while (open.TryDequeue(out var way))
        {
            if (way.Scene == to) return way.First;
            if (!seen.Add(way.Scene)) continue;
            foreach (var exit in ExitsOf(way.Scene)) open.Enqueue((way.First, Behind(exit)));
        }
        return null;
    }

    /// <summary>Where a popup has its counter or board.</summary>
    public static (string Scene, SceneThing Thing) To(popupName popup) =>
        counters.TryGetValue(popup, out var known) ? known
        : counters[popup] = Counters(popup).Cast<(string, SceneThing)?>().FirstOrDefault()
            ?? throw new CannotException($"nothing in the town opens {popup}");

    public static bool HasCounter(popupName popup) => Counters(popup).Any();

    private static IEnumerable<(string Scene, SceneThing Thing)> Counters(popupName popup) =>
        from scene in Enum.GetNames<sceneName>().Intersect(SceneFile.Names)
        from thing in SceneFile.Load(scene).Objects
        where thing.Popup == popup.ToString()
        select (scene, thing);

    private static SceneExit[] ExitsOf(string scene) => exits.TryGetValue(scene, out var known) ? known
        : exits[scene] = [.. SceneFile.Load(scene).Exits.Where(exit => exit.By is "portal" or "door" or "home" || IsLift(exit))];

    /// <summary>The scene behind an exit. Feasts lead home, wherever that is.</summary>
    private static string Behind(SceneExit exit) => exit.To == "home" ? gameBase.HomeScene : exit.To;

    /// <summary>True when the exit is a lift, which asks for the goal and has a button with the scene's name.</summary>
    public static bool IsLift(SceneExit exit) => exit is { By: "popup", Dir: not null, Arrive: not null };
}
