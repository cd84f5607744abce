/*
 * Moves a walking figure by hand over one unit of way and counts how often its picture changes.
 * The number must follow from the way and not from the frames, and a figure that no longer moves
 * must keep its picture.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class PersonFigureTests : IDisposable
{
    /// <summary>
    /// The host belongs to this test alone and is disposed with it. The fixed seed makes runs
    /// repeatable.
    /// </summary>
    private readonly HeadlessHost host =
        new(new() { Seed = 4, Quiet = true, DataFolder = Path.Combine(Path.GetTempPath(), "tirovan-figures") });
    private readonly Scene scene;

    public PersonFigureTests()
    {
        App.Scenes.Load("street");
        host.Frame();
        scene = App.Scenes.Current!;
    }

    public void Dispose() => host.Dispose();

    /// <summary>Fast or slow, after the same way the feet are at the same place.</summary>
    [Theory]
    [InlineData(0.01f)]
    [InlineData(0.05f)]
    public void Steps_keep_time_with_the_way(float perFrame)
    {
        var figure = scene.Add("Tio").Add(new PersonFigure("Tio", Direction.left) { IsWalking = true });
        host.Frame();
        var seen = new List<Picture>();
        for (var way = 0f; way < 1; way += perFrame)
        {
            figure.Entity.Position -= new Vector2(perFrame, 0);
            host.Frame();
            // At a slow pace several frames show the same picture, so only changes are counted.
            if (seen.Count == 0 || seen[^1] != figure.Current) seen.Add(figure.Current);
        }
        // Eight pictures make one stride. With a stride of 0.5, one unit of way gives 16, and up
        // to 18 are allowed for the start and for rounding.
        var stride = Looks.Find("Tio").Stride * Looks.Find("Tio").Size;
        Assert.InRange(seen.Count, (int)(8 / stride), (int)(8 / stride) + 2);

        var stopped = figure.Current;
        host.Run(1);
        // IsWalking is still true here, so it is the lack of way that holds the picture.
        Assert.Same(stopped, figure.Current);
    }
}
