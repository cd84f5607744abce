/*
 * Draws many catches and compares what bites, and how often, with the rules for luck, rod, water
 * and time of day. Those rules read static GameData, FishFarm and quest lists, so each test sets
 * what it depends on before it draws. The timing of a bite is tested apart from this by stepping a
 * BiteTimer.
 */
using CoreGame;
using static CoreGame.fishingLocation;

namespace Tirovan.Tests;

/// <summary>What bites, and when.</summary>
public sealed class CatchTests : ContentTest
{
    /// <summary>
    /// Six hundred casts put into one list of item numbers; a cast can give several fish, so the
    /// list may be longer than 600.
    /// </summary>
    private static int[] Draws(fishingLocation water) =>
        [.. Enumerable.Range(0, 600).SelectMany(_ => Catch.Fishes(water)).Select(fish => fish.libraryIndex)];

    [Fact]
    public void Every_fish_has_its_temper_and_the_common_ones_are_easy()
    {
        var all = Enum.GetValues<fishingLocation>().SelectMany(itemData.FishIn).ToArray();
        // Both lists are sorted but keep duplicates, so a fish without a difficulty fails, and so
        // does one listed twice.
        Assert.Equal(all.Select(row => (ItemEnum)row.objValue).Order(), FishLibrary.Difficulties.Select(fish => fish.fishName).Order());
        Assert.Equal(Enumerable.Range(1, 10), FishLibrary.Difficulties.Select(fish => fish.difficulty).Distinct().Order());
        var common = all.Where(row => row.probScore >= 90);
        Assert.All(common, row => Assert.InRange(FishLibrary.Of(Catch.Item(row.objValue)!).difficulty, 1, 4));
    }

    [Theory]
    [InlineData(0, Rod.Bamboo, river, 0.5), InlineData(4, Rod.Light, lake, 0.1), InlineData(5, Rod.Bamboo, river, 0)]
    [InlineData(0, Rod.Net, river, 0), InlineData(0, Rod.Bamboo, fishery, 0)]
    public void Luck_keeps_rubbish_away(int luck, Rod rod, fishingLocation water, double share)
    {
        (GameData.LUCK, GameData.currentFishrod) = (luck, (int)rod);
        // The tolerance is a fifth of the share: 0.5 may vary by 0.1, while a share of 0 allows no
        // rubbish at all.
        Assert.Equal(share, Enumerable.Range(0, 2000).Count(_ => Catch.isGettingGarbage(water)) / 2000.0, share / 5);
    }

    [Theory]
    [InlineData(river, dayPart.morning, 51, false), InlineData(river, dayPart.day, 51, true), InlineData(river, dayPart.morning, 50, true)]
    [InlineData(lake, dayPart.night, 233, false), InlineData(lake, dayPart.afternoon, 233, true)]
    [InlineData(river, dayPart.midnight, 53, true), InlineData(river, dayPart.any, 53, false)]
    public void Some_fish_keep_their_hours(fishingLocation water, dayPart part, int fish, bool bites)
    {
        (GameData.LUCK, GameData.daypart) = (4, part);
        Assert.Equal(bites, Draws(water).Contains(fish));
    }

    /// <summary>
    /// Fish 53 does not bite by day without a wish, as the row with luck 4 shows. With luck 5 a
    /// third of 600 draws is 200, give or take 40. Two delivered of two wanted end the effect.
    /// </summary>
    [Theory]
    [InlineData(5, 0, 1 / 3.0), InlineData(5, 2, 0), InlineData(4, 0, 0)]
    public void A_lucky_player_gets_what_was_asked_for_at_any_hour(int luck, int delivered, double share)
    {
        (GameData.LUCK, GameData.daypart) = (luck, dayPart.day);
        var wish = new QuestRequirement(Catch.Item(53)!, 2, false);
        wish.item.countActive = delivered;
        QuestManager.takenNgidamQuest.Add(new() { requirement = [wish] });
        Assert.Equal(share, Draws(river).Count(fish => fish == 53) / 600.0, share / 5);
        // The wish helps only in the right water: the lake must not give the fish, whatever the
        // luck.
        Assert.DoesNotContain(53, Draws(lake));
    }

    [Fact]
    public void The_net_takes_two_or_three_common_fish_even_when_the_whole_farm_sleeps()
    {
        (GameData.LUCK, GameData.daypart) = (4, dayPart.day);
        (FishFarm.Nets[1], FishFarm.Nets[2]) = (new(53, 100), new((int)ItemEnum.Lobster, 20));
        Assert.Equal([53, (int)ItemEnum.Lobster], Draws(fishery).Distinct().Order());

        GameData.currentFishrod = (int)Rod.Net;
        Assert.Equal([2, 3], Enumerable.Range(0, 30).Select(_ => Catch.Fishes(fishery).Count).Distinct().Order());
        // The fishery gives what lies in the farm's nets, both kinds with a rod, but the lobster
        // never comes with the net.
        Assert.Equal([53], Draws(fishery).Distinct());
    }

    [Fact]
    public void A_bite_is_a_snap_or_lasts_a_while()
    {
        var (timer, waits, bites) = (new BiteTimer(), new List<int>(), new List<int>());
        for (var phase = 0; phase < 200; phase++)
        {
            var (before, steps) = (timer.Bites, 0);
            // Counts the steps until the state flips. Phases alternate, so 200 of them make 100
            // waits and 100 bites.
            for (; timer.Bites == before; steps++) timer.Step();
            (before ? bites : waits).Add(steps);
        }
        Assert.All(waits, steps => Assert.InRange(steps, 60, 120));
        // The pattern reads as 35, or from 119 to 239, because "and" binds more tightly than "or".
        Assert.All(bites, steps => Assert.True(steps is 35 or >= 119 and < 240));
        Assert.InRange(bites.Count(steps => steps == 35), 30, 70);
    }
}
