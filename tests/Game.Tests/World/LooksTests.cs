using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class LooksTests
{
    /// Everybody in every outfit, standing and walking in all directions; the log names whatever is missing.
    [Fact]
    public void Everybody_can_be_drawn()
    {
        var complaints = new List<string>();
        void Listen(string line) => complaints.Add(line);
        Log.Written += Listen;
        foreach (var name in Looks.Names)
            foreach (var facing in Enum.GetValues<Direction>())
                Assert.All(FigureArt.Clip(name, "walk", facing), frame => Assert.True(frame.Bounds.Height > 1, name));
        Log.Written -= Listen;
        Assert.Empty(complaints);
    }
}
