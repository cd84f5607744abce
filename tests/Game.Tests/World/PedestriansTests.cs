/*
 * Follows passers-by from their appearance to the door where they vanish, and checks where they
 * come from and when the street stays empty. Each test opens its scene through a helper of its
 * own, which sets the part of the day before loading, and then finds the people by their tag.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class PedestriansTests : GameTest
{
    private Scene Open(string name, dayPart part)
    {
        SceneBuilder.Install();
        GameData.daypart = part;
        App.Scenes.Load(name);
        Host.Run(0.1f);
        return App.Scenes.Current!;
    }

    [Fact]
    public void Passers_by_walk_to_a_door_and_are_gone()
    {
        var scene = Open("area03", dayPart.day);
        // Those who came with the scene are removed, so that the one summoned below is the only
        // one.
        foreach (var earlier in scene.WithTag("pedestrian").ToArray()) earlier.Destroy();
        scene.First<pedestriansManager>()!.summonPedestrian();
        var pedestrian = Assert.Single(scene.WithTag("pedestrian"));
        var walked = 0;
        // Gives up after 80 seconds of game time, so that somebody who got stuck fails the test
        // and does not hang it.
        for (; pedestrian.IsAlive && walked < 80 * App.StepsPerSecond; walked++)
        {
            Assert.False(scene.Paths!.IsBlocked(pedestrian.WorldPosition));
            Host.Frame();
        }
        Assert.False(pedestrian.IsAlive);
        // Whoever vanished within the first second would not have walked to a door.
        Assert.True(walked > App.StepsPerSecond);
    }

    [Theory]
    [InlineData("outdoor_kampus")]
    [InlineData("outdoor_downtown")]
    public void Where_doors_are_few_passers_by_come_from_marked_points(string name)
    {
        var scene = Open(name, dayPart.day);
        var marked = scene.First<SceneLayout>()!.File.Points
            .Where(point => point.Key.StartsWith("pedestrianPoint", StringComparison.Ordinal));
        // The message names the nearest free place, to which a blocked point can be moved.
        Assert.All(marked, point => Assert.False(scene.Paths!.IsBlocked(point.Value), $"{scene.Paths.Nearest(point.Value)} is free"));
        Assert.NotEmpty(scene.WithTag("pedestrian"));
    }

    [Fact]
    public void The_eviction_day_keeps_the_street_empty()
    {
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.LandLordEvent] = 1;
        GameData.LANDLORD_EVENT_FIRSTDAY = true;
        var scene = Open("area01", dayPart.day);
        // A whole minute, so that people who would only come later are noticed too.
        Host.Run(60);
        Assert.Empty(scene.WithTag("pedestrian"));
    }
}
