using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;
using Xunit.Abstractions;

namespace Tirovan.Tests;

/// Three hundred days of somebody who does whatever comes into his head. `./drive` plays them again: "life father", "wander 60 3".
public sealed class WandererTests(ITestOutputHelper output) : IDisposable
{
    /// After so many days he has seen most of what he will see.
    private const int SettlingIn = 10, Days = 60, DaysOfAFeast = 10;
    private const double Growth = 1.1;

    private readonly Tally tally = new();
    private Player player = null!;

    public void Dispose()
    {
        output.WriteLine($"{tally}");
        player.Dispose();
    }

    [LongTheory]
    [InlineData("newcomer", 1)]
    [InlineData("midgame", 2)]
    [InlineData("father", 3)]
    [InlineData("leader", 4)]
    public void Nothing_stops_who_acts_at_random(string life, int seed)
    {
        var he = Begin(life, seed, new(2026, 3, 10, 8, 0, 0));
        he.Live(SettlingIn);
        var before = Memory();
        he.Live(Days - SettlingIn);
        var after = Memory();
        output.WriteLine($"Memory in MB, the game's own and all: {before} on day {SettlingIn}, {after} on day {Days}");
        Assert.True(after.Own < before.Own * Growth && after.All < before.All * Growth, $"Memory grows from {before} to {after} MB");
    }

    [LongFact]
    public void No_holiday_stops_him_either()
    {
        var he = Begin("midgame", 5, new(2026, 2, 10, 8, 0, 0));
        he.Live(DaysOfAFeast);
        foreach (var feast in (string[])["2026-02-25", "2026-03-20", "2026-05-27", "2026-08-17", "2026-12-24"])
        {
            he.SaveAndRestart(DateTime.Parse(feast).AddHours(10));
            he.Live(DaysOfAFeast);
        }
    }

    private Wanderer Begin(string life, int seed, DateTime date)
    {
        player = new(new() { Scene = nameof(sceneName.breakScene), Seed = seed, Date = date, Width = 480, Height = 270 });
        Lives.Become(player, life);
        return new(player, tally, seed);
    }

    /// In megabytes. Pictures lie outside the collector's own memory.
    private static (long Own, long All) Memory()
    {
        for (var i = 0; i < 2; i++)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            GC.WaitForPendingFinalizers();
        }
        return (GC.GetTotalMemory(forceFullCollection: true) >> 20, Environment.WorkingSet >> 20);
    }
}
