using System.Numerics;
using System.Text.RegularExpressions;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// Every scene file at once: what it names exists, and everything in it can be reached.
public class SceneFilesTests
{
    [Fact]
    public void Every_scene_holds_together()
    {
        using var host = new HeadlessHost(new() { DataFolder = Path.GetTempPath(), Quiet = true });
        var faults = new List<string>();
        Log.Written += faults.Add;
        try
        {
            var files = SceneFile.Names.Select(SceneFile.Load).ToDictionary(f => f.Name, StringComparer.OrdinalIgnoreCase);
            foreach (var file in files.Values) faults.AddRange(Check(file, files).Select(fault => $"{file.Path}: {fault}"));
        }
        finally
        {
            Log.Written -= faults.Add;
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// What the code looks up by its path stands in at least one scene.
    [Fact]
    public void Paths_in_the_code_lead_somewhere()
    {
        var things = SceneFile.Names.Select(SceneFile.Load).SelectMany(file => file.Objects.Select(o => o.Path)
            .Concat(file.Rubbish.Keys.Select(name => "/objects/" + name)).Concat(file.Mounds.Keys.Select(name => "/petTreasureSpots/" + name))
            .Concat(file.Groups.Keys.Select(name => "/groups/" + name))).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var source = Path.Combine(Assets.Folder, "..", "src", "Game");
        var lost = from code in Directory.EnumerateFiles(source, "*.cs", SearchOption.AllDirectories)
            from Match match in Regex.Matches(File.ReadAllText(code), "\"(/(?:objects|groups|petTreasureSpots|tutorialObject|gardenSlots)/[\\w/]+)\"")
            where !things.Contains(match.Groups[1].Value)
            select $"{Path.GetFileName(code)}: {match.Groups[1].Value}";
        Assert.Empty(lost);
    }

    private static IEnumerable<string> Check(SceneFile file, Dictionary<string, SceneFile> files)
    {
        var scene = SceneBuilder.Build(file.Name);
        foreach (var (place, at) in Places(file, files))
            if (!CanReach(scene, file.Start, at) && !AfterAChange(scene, () => CanReach(scene, file.Start, at)))
                yield return $"{place} at {at} cannot be reached";
        foreach (var exit in file.Exits)
        {
            if (exit.To == "home") continue;
            if (!files.TryGetValue(exit.To, out var target)) yield return $"exit to {exit.To}: there is no such scene";
            else if (exit.By is "portal" or "door" && !exit.OneWay && !target.Exits.Any(back => back.To == "home" || Same(back.To, file.Name)))
                yield return $"exit to {exit.To}: no way leads back";
            if (exit.Object is { } name && scene.Find(name) == null) yield return $"exit to {exit.To}: there is no object {name}";
        }
    }

    private static bool CanReach(Scene scene, Vector2 from, Vector2 to)
    {
        var way = new List<Vector2>();
        scene.Paths!.FindPath(from, to, way);
        return Vector2.Distance(way[^1], to) < 0.5f;
    }

    /// Some places open up when the story builds or clears something.
    private static bool AfterAChange(Scene scene, Func<bool> holds)
    {
        var groups = scene.Find("/groups")!.Children;
        var usual = groups.Select(g => g.Active).ToArray();
        var held = groups.Any(one =>
        {
            foreach (var group in groups) group.Active = group == one;
            return holds();
        });
        for (var i = 0; i < usual.Length; i++) groups[i].Active = usual[i];
        return held;
    }

    /// A further look of a scene has the scene's name before the plus.
    private static bool Same(string one, string other) => one.Split('+')[0].Equals(other.Split('+')[0], StringComparison.OrdinalIgnoreCase);

    private static IEnumerable<(string Place, Vector2 At)> Places(SceneFile file, Dictionary<string, SceneFile> files)
    {
        foreach (var (name, at) in file.Points.Concat(file.Rubbish).Concat(file.Mounds)) yield return (name, at);
        foreach (var exit in file.Exits)
            if (exit.At is { } at) yield return ($"way to {exit.To}", at);
        foreach (var other in files.Values)
            foreach (var exit in other.Exits)
                if (Same(exit.To, file.Name) && exit.Arrive is { } at && at != Vector2.Zero)
                    yield return ($"arrival from {other.Name}", at);
    }
}
