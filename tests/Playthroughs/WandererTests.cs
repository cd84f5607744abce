using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;
using Xunit.Abstractions;

namespace Tirovan.Tests;

/// <summary>Three hundred days of players who act at random. `./drive - --scene breakScene --seed 3` plays the father's again with the
/// lines "life father" and "wander 60 3".</summary>
public sealed class WandererTests(ITestOutputHelper output) : IDisposable
{
    private const int Days = 60, DaysBetweenLooks = 10, DaysOfAFeast = 10;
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
        var memory = new List<(long Own, long All)>();
        for (var day = 0; day < Days; day += DaysBetweenLooks)
        {
            he.Live(DaysBetweenLooks);
            memory.Add(Memory());
        }
        var told = $"Every {DaysBetweenLooks} days the game's own memory and all of it, in MB: {string.Join(' ', memory)}";
        output.WriteLine(told);
        // One look alone can be too high or too low, since the cache of painted pictures is sometimes full and sometimes empty
        var (first, last) = (memory.Take(3).ToArray(), memory.TakeLast(3).ToArray());
        Assert.True(last.Min(look => look.Own) < first.Max(look => look.Own) * Growth, told);
        Assert.True(last.Min(look => look.All) < first.Max(look => look.All) * Growth, told);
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

    [Fact]
    public void He_tells_when_nothing_leads_on()
    {
        var he = Begin("midgame", 1, new(2026, 3, 10, 8, 0, 0));
        gameBase.instance!._popupmanager.Show(new DeadEnd());
        var told = Assert.Throws<CannotException>(() => he.Live(1)).Message;
        Assert.StartsWith("Seed 1, day 1: the player waits in vain", told, StringComparison.Ordinal);
        Assert.Equal(20, told.Split(" > ").Length);
    }

    /// <summary>A window without a button, which no key closes.</summary>
    private sealed class DeadEnd : menuBase;

    private Wanderer Begin(string life, int seed, DateTime date)
    {
        player = new(new() { Scene = nameof(sceneName.breakScene), Seed = seed, Date = date, Width = 480, Height = 270 });
        Lives.Become(player, life);
        return new(player, tally, seed);
    }

    /// <summary>In megabytes. Pictures lie outside the collector's own memory.</summary>
    private static (long Own, long All) Memory()
    {
        for (var i = 0; i < 2; i++)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            GC.WaitForPendingFinalizers();
        }
        Machine.GiveBackMemory();
        return (GC.GetTotalMemory(forceFullCollection: true) >> 20, Environment.WorkingSet >> 20);
    }
}
