using System.Globalization;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Whatever else the player does, he sees what waits for him, and every button answers. `./drive - --scene breakScene --seed 1
/// --date 2026-12-24T08:00` plays one of the father's rounds again with the lines "life father" and "round 2001".</summary>
public sealed class RoundsTests
{
    [LongTheory]
    [InlineData("newcomer", "2026-03-10", 1)]
    [InlineData("midgame", "2026-03-20", 1001)]
    [InlineData("father", "2026-12-24", 2001)]
    [InlineData("leader", "2026-02-17", 3001)]
    public void Nothing_that_waits_is_lost(string life, string date, int seed) => Play(life, date, seed, rounds: 200);

    [Fact]
    public void Nothing_that_waits_is_lost_in_a_few_rounds() => Play("father", "2026-12-24", seed: 2001, rounds: 8);

    private static void Play(string life, string date, int seed, int rounds)
    {
        using var player = new Player(new()
        {
            Scene = "breakScene", Seed = 1, Date = DateTime.Parse(date, CultureInfo.InvariantCulture).AddHours(8), Width = 480, Height = 270,
        });
        Lives.Become(player, life);
        var all = new Rounds(player);
        Faults.None(Enumerable.Range(seed, rounds).Select(all.WhatIsWrong).Where(fault => fault != null));
    }
}
