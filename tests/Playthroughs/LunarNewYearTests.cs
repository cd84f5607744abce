using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

public sealed class LunarNewYearTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening(new() { Date = new(2026, 2, 10, 8, 0, 0) });

    public void Dispose() => player.Dispose();

    [Fact]
    public void The_festival_comes_back_every_year()
    {
        var he = new Habits(player);
        he.ReadOn();
        foreach (var step in new LunarFestival(player, he).Steps) step();
        Assert.Empty(player.Errors);
    }
}
