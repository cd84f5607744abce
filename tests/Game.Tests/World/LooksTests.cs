using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class LooksTests : IDisposable
{
    private readonly List<string> complaints = [];

    public LooksTests() => Log.Written += complaints.Add;
    public void Dispose() => Log.Written -= complaints.Add;

    /// Everybody in every outfit, walking in all directions and with every expression; the log names whatever is missing.
    [Fact]
    public void Everybody_can_be_drawn()
    {
        foreach (var name in Looks.Names)
        {
            foreach (var facing in Enum.GetValues<Direction>())
                Assert.All(FigureArt.Clip(name, "walk", facing), frame => Assert.True(frame.Bounds.Height > 1, name));
            PortraitArt.Bust(name);
            foreach (var expression in Enum.GetValues<expressionOption>())
                PortraitArt.Head(name, expression, blink: true);
        }
        Assert.Empty(complaints);
    }
}
