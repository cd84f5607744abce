/*
 * Inspects one scene that has already been built and entered, and returns each fault as a line of
 * text. Faults joins five checks: music, reachable places, exits, usable objects, and the paths
 * named in the scene's script. Code is read as text from the source folder and searched with
 * LookUp, whose matches are turned into the same path form that PathsOf makes from a scene file.
 * Reachability is tried with the scene's groups as they are and then with each group shown alone,
 * so the checks switch groups for a while and put them back.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Finds in one scene what a player could not reach, use or come back from, and what code would look for in vain.</summary>
internal sealed partial class SceneCheck(SceneFile file, IReadOnlyDictionary<string, SceneFile> all, Scene scene)
{
    /// <summary>
    /// Found relative to the assets folder, so the source tree has to lie beside it when the checks
    /// run.
    /// </summary>
    private static readonly string source = Path.Combine(Assets.Folder, "..", "src", "Game");

    /// <summary>
    /// The spreads collect everything at once, so all checks have run, and the groups are restored,
    /// when the call returns.
    /// </summary>
    public IEnumerable<string> Faults() => [.. Silence(), .. Unreachable(), .. DeadEnds(), .. Unusable(), .. MissedByItsScript()];

    /// <summary>The paths that any code asks for, with the file that does.</summary>
    public static IEnumerable<(string File, string Path)> LookedUp() =>
        from code in Directory.EnumerateFiles(source, "*.cs", SearchOption.AllDirectories)
        from path in PathsIn(code)
        select (Path.GetFileName(code), path);

    /// <summary>
    /// The prefixes have to agree with those in PathsIn, or existing things would be reported as
    /// lost.
    /// </summary>
    public static IEnumerable<string> PathsOf(SceneFile file) =>
    [
        .. file.Objects.Select(thing => thing.Path), .. file.Rubbish.Keys.Select(name => "/objects/" + name),
        .. file.Mounds.Keys.Select(name => "/petTreasureSpots/" + name), .. file.Groups.Keys.Select(name => "/groups/" + name),
        .. file.Points.Keys.Select(name => "/points/" + name),
    ];

    /// <summary>
    /// Brings the three kinds of match to one form: Show("a", becomes /groups/a, Points["b"]
    /// becomes /points/b, and a quoted path stays as it is.
    /// </summary>
    private static IEnumerable<string> PathsIn(string code) =>
        from match in LookUp().Matches(File.ReadAllText(code))
        select match.Groups["group"].Success ? "/groups/" + match.Groups["group"]
            : match.Groups["point"].Success ? "/points/" + match.Groups["point"] : match.Groups["path"].Value;

    /// <summary>A fault when the scene names no music. Minigames and investigations choose their own.</summary>
    private IEnumerable<string> Silence()
    {
        // Only scenes for walking are asked, and a further look, with a plus in its name, is
        // passed over.
        if (file is { Walk: true, Music: null, Kind: not ("minigame" or "investigation" or "special") } && !file.Name.Contains('+'))
            yield return "no music, not even \"stop\"";
    }

    /// <summary>
    /// The script's source is found by its type name in the Locations folder. Paths known to the
    /// file or to its look are taken away, and Except also drops repeated ones.
    /// </summary>
    private IEnumerable<string> MissedByItsScript() => scene.First<localScriptBase>() is not { } script ? []
        : PathsIn(Path.Combine(source, "Locations", script.GetType().Name + ".cs"))
            .Except([.. PathsOf(file), .. PathsOf(file.Look())])
            .Select(path => $"its script looks for {path}");

    private IEnumerable<string> Unreachable() =>
        from place in Places()
        where !Sometimes(() => CanReach(place.At))
        select $"{place.Name} cannot be reached at {place.At}";

    private IEnumerable<(string Name, Vector2 At)> Places()
    {
        if (file.Walk) yield return ("the start", file.Start);
        foreach (var (name, at) in file.Points.Concat(file.Rubbish).Concat(file.Mounds)) yield return (name, at);
        foreach (var exit in file.Exits)
            if (exit.At is { } at) yield return ($"the way to {exit.To}", at);
        // The array fixes which objects are active now, before the caller switches groups while it
        // tests each place.
        foreach (var thing in scene.All<interactiveObject>().Where(thing => thing.Entity.ActiveInScene).ToArray())
            yield return (thing.Entity.Name, thing.GetEntryPoint());
        // Places where other scenes set the player down here. A zero arrival is skipped as not
        // given.
        foreach (var other in all.Values)
            foreach (var exit in other.Exits)
                if (Same(exit.To, file.Name) && exit.Arrive is { } at && at != Vector2.Zero)
                    yield return ($"the arrival from {other.Name}", at);
    }

    private IEnumerable<string> DeadEnds()
    {
        foreach (var exit in file.Exits.Where(exit => exit.To != "home"))
        {
            // An unknown target is reported first, since it has no exits to search. A way back is
            // asked only of portals, doors and homes that are not one-way, and an exit to "home"
            // counts as one.
            if (!all.TryGetValue(exit.To, out var target)) yield return $"exit to {exit.To}: there is no such scene";
            else if (exit.By is "portal" or "door" or "home" && !exit.OneWay
                && !target.Exits.Any(back => back.To == "home" || Same(back.To, file.Name)))
                yield return $"exit to {exit.To}: no way leads back";
            if (exit.Object is { } name && !file.Objects.Any(thing => thing.Name == name))
                yield return $"exit to {exit.To}: there is no object {name}";
        }
    }

    private IEnumerable<string> Unusable()
    {
        // The conditions form one chain, so each object gets at most one complaint, the first that
        // fits.
        foreach (var thing in scene.All<interactiveObject>())
            if (thing is enterBuilding or LivingSpace && thing.LeadsTo == "") yield return $"{thing.Entity.Name} leads nowhere";
            else if (thing.Caption == "") yield return $"{thing.Entity.Name} has no name to show";
            else if (thing is ObjectWithDescriptions described && TextLibrary.showText(described.TextKey) == "")
                yield return $"{thing.Entity.Name} has nothing to say";
    }

    private bool CanReach(Vector2 place)
    {
        var way = new List<Vector2>();
        scene.Paths!.FindPath(file.Start, place, way);
        // The path must end within half a unit of the place. An empty path does not match the
        // pattern and counts as unreachable.
        return way is [.., var end] && Vector2.Distance(end, place) < 0.5f;
    }

    /// <summary>True when something holds in the scene as it is, or after the story has built or cleared something there.</summary>
    private bool Sometimes(Func<bool> holds)
    {
        if (holds()) return true;
        var groups = scene.Find("/groups")?.Children ?? [];
        // Remembers which groups were showing, so that they can be restored after the trials.
        var usual = groups.Select(group => group.Active).ToArray();
        // Shows one group at a time with the others hidden: with A, B and C it tries three states
        // and no combinations. Any stops at the first success.
        var held = groups.Any(one =>
        {
            foreach (var group in groups) group.Active = group == one;
            return holds();
        });
        for (var i = 0; i < usual.Length; i++) groups[i].Active = usual[i];
        return held;
    }

    /// <summary>A further look of a scene has the scene's name before the plus.</summary>
    private static bool Same(string one, string other) => one.Split('+')[0].Equals(other.Split('+')[0], StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// Show counts only without a dot or word character before it, and with a comma after the name.
    /// So Show("showNormalObject", true) is found, but a call on some other object is not.
    /// </summary>
    [GeneratedRegex("""
        "(?<path>/(objects|groups|petTreasureSpots|tutorialObject|gardenSlots)/[\w/]+)"
        | (?<![.\w])Show\("(?<group>\w+)", | Points\["(?<point>\w+)"]
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex LookUp();
}
