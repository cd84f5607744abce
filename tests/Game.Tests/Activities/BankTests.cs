/*
 * Walks from a fishing place's drawn line towards the water in every scene that has such a place,
 * and collects the spots where casting would not be possible. The scene file supplies the line,
 * the open scene the blocked ground and the place itself.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Activities;

public sealed class BankTests : SceneTest
{
    public BankTests() => Finish(ContentLibraries.LoadAll());

    public static TheoryData<string> Waters =>
        [.. SceneFile.Names.Where(name => SceneFile.Load(name).Objects.Any(thing => thing.Is == nameof(fishingPlace)))];

    /// <summary>A player who walks towards the float until the water stops him can still cast.</summary>
    [Theory, MemberData(nameof(Waters))]
    public void The_bank_reaches_to_the_water(string scene)
    {
        const float step = 0.05f;
        Open(scene);
        var (place, ground) = (App.Scenes.Current!.First<fishingPlace>()!, App.Scenes.Current!.Paths!);
        var line = SceneLine.All(SceneFile.Load(scene).Fishing).Single(line => line.Option("name") == place.Entity.Name);
        var dry = new HashSet<string>();
        foreach (var start in Curve.Parse(line.Curve, outline: false).Beads(0.2f).Where(at => !ground.IsBlocked(at)))
        {
            var way = Vector2.Normalize(place.LandingFrom(start) - start) * step;
            // Steps of 0.05 end at blocked ground or 2 units from the start. Neighbouring steps
            // may round to the same text, which the set keeps once.
            for (var at = start; !ground.IsBlocked(at) && Vector2.Distance(at, start) < 2; at += way)
                if (!place.Contains(at)) dry.Add($"{at.X:0.0} {at.Y:0.0} from {start.X:0.0} {start.Y:0.0}");
        }
        Faults.None(dry);
    }
}
