/*
 * Moves a Walker through a field with one blocked house, frame by frame, and checks where it ends
 * up. The constructor gives the scene its path grid before it adds the walker at the origin. GoTo
 * is called once and then followed over many frames, while Push is repeated before each frame.
 */
using System.Numerics;

namespace Tirovan.Engine.Tests;

public sealed class WalkerTests : IDisposable
{
    private readonly HeadlessHost host = new(new() { Seed = 1, Quiet = true, DataFolder = Path.GetTempPath() }, 192, 108);
    private readonly Walker walker;

    public WalkerTests()
    {
        App.Scenes.Load("field");
        host.Frame();
        var scene = App.Scenes.Current!;
        scene.Paths = new(new(-5, -5, 5, 5));
        scene.Paths.Block(new Rect(1, -2, 2, 2));
        walker = scene.Add("somebody", new(0, 0)).Add(new Walker { Speed = 3 });
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Walks_round_a_house_in_the_time_that_the_way_takes()
    {
        var arrived = false;
        walker.Arrived += () => arrived = true;
        Assert.True(walker.GoTo(new(3, 0)));
        // The house bars the straight way of 3 units; round its corners at (1, 2) and (2, 2) it is
        // about 5.5. The limit of 150 frames catches detours and standstills.
        for (var i = 0; i < 150 && !arrived; i++)
        {
            host.Frame();
            Assert.False(walker.Scene.Paths!.IsBlocked(walker.Position), $"stands in the house at {walker.Position}");
        }
        Assert.True(arrived);
        Assert.Equal(new(3, 0), walker.Position);
    }

    [Theory]
    [InlineData(1, 0.4f)]   // slides up along the wall
    [InlineData(1, -0.4f)]
    public void Slides_along_a_wall_and_never_into_it(float x, float y)
    {
        for (var i = 0; i < 60; i++)
        {
            walker.Push(Vector2.Normalize(new(x, y)));
            host.Frame();
        }
        Assert.False(walker.Scene.Paths!.IsBlocked(walker.Position));
        Assert.InRange(Math.Abs(walker.Position.Y), 0.8f, 4);
        // The product is positive when both signs agree, so the walker slid to the side it was
        // pushed to.
        Assert.True(walker.Position.Y * y > 0);
    }

    [Theory]
    [InlineData(0.5f, true)]
    [InlineData(2, false)]
    public void Steps_aside_for_a_post_but_stops_before_a_house(float width, bool passes)
    {
        // The walker starts below the middle of the obstacle. A width of 0.5 leaves 0.25 to pass
        // on either side, a width of 2 leaves 1 and meets the house at x = 1.
        walker.Scene.Paths!.Block(new Rect(-width / 2, 2, width / 2, 2.4f));
        for (var i = 0; i < 120; i++)
        {
            walker.Push(Vector2.UnitY, stepsAside: true);
            host.Frame();
        }
        Assert.Equal(passes, walker.Position.Y > 3);
    }
}
