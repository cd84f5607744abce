/*
 * Checks the weighted and the whole-number draws of Randomizer. App is begun with the same seed
 * before each case, and the counts are compared with a tolerance.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class RandomizerTests
{
    /// <summary>
    /// The weights lie end to end: A covers 0 to 50, B 50 to 80 and C 80 to 100. A range from 60 to
    /// 100 thus leaves 20 each for B and C, or about 500 draws of 1000.
    /// </summary>
    private static readonly Randomizer.ProbItem<string>[] table = [new("A", 50), new("B", 30), new("C", 20)];

    public RandomizerTests() =>
        App.Begin(new() { Seed = 5, Quiet = true, DataFolder = Path.Combine(Path.GetTempPath(), "tirovan-random") });

    [Theory]
    [InlineData(0, 100, 500, 300, 200)]
    [InlineData(60, 100, 0, 500, 500)]
    [InlineData(0, 0, 1000, 0, 0)]
    public void Draws_follow_the_weights_within_the_range(float min, float max, int a, int b, int c)
    {
        var drawn = Enumerable.Range(0, 1000).Select(_ => Randomizer.GetRandomBetween(min, max, table)).ToLookup(name => name);
        // A name that was not drawn gives an empty group and so a count of 0. The tolerance must
        // be a double, as an int here would mean decimal places.
        Assert.Equal(a, drawn["A"].Count(), 50.0);
        Assert.Equal(b, drawn["B"].Count(), 50.0);
        Assert.Equal(c, drawn["C"].Count(), 50.0);
    }

    [Fact]
    public void Whole_numbers_stay_below_the_end()
    {
        var drawn = Enumerable.Range(0, 500).Select(_ => Randomizer.GetRandomBetween(0, 3)).Distinct().Order();
        Assert.Equal([0, 1, 2], drawn);
    }

    [Fact]
    public void Impossible_ranges_are_refused()
    {
        // 101 lies beyond the sum of the weights, which is 100.
        Assert.Throws<ArgumentException>(() => Randomizer.GetRandomBetween(0, 101, table));
        Assert.Throws<ArgumentException>(() => Randomizer.GetRandomBetween(0f, 0, Array.Empty<Randomizer.ProbItem<int>>()));
    }
}
