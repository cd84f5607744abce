/*
 * Plays the goat-catching game in five pairs of rounds, one by a careful catcher and one by
 * someone who presses anything, and compares what they catch. Go opens the scene anew for each
 * round and hands back a catcher whose game has begun. All rounds share one player.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Running after the goats of Eid al-Adha, with the hands and eyes of a person.</summary>
public sealed class GoatTests(Xunit.Abstractions.ITestOutputHelper output) : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening(new() { Date = new(2026, 5, 27, 10, 0, 0) });

    public void Dispose() => player.Dispose();

    private GoatCatcher Go(bool byKeys)
    {
        // The event is named before the scene is loaded, so it is already in place when the game
        // starts up.
        GameData.currentEnteringEvent = BigEventTypeName.EidAdha;
        App.Scenes.Load(nameof(sceneName.minigame_IdulAdha));
        player.Until(() => player.Scene.Name == nameof(sceneName.minigame_IdulAdha), "the pen", 5);
        var catcher = new GoatCatcher(player, byKeys);
        catcher.Begin();
        return catcher;
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Who_holds_on_in_time_catches_all_three_and_who_presses_anything_does_not(bool byKeys)
    {
        var (caught, byChance) = (new List<int>(), new List<int>());
        for (var round = 0; round < 5; round++)
        {
            var catcher = Go(byKeys);
            caught.Add(catcher.Catch());
            output.WriteLine($"{caught[^1]} with {catcher.Game.expiredTime} s left");
            byChance.Add(Go(byKeys).PressAnything(new(round)));
        }
        output.WriteLine($"by chance {string.Join(' ', byChance)}");
        // One careful round in five may miss the goal. The chance rounds together may catch five
        // goats at most, an average of one a round.
        Assert.True(caught.Count(goats => goats == IdulAdha_gameBase.targetGoal) >= 4, string.Join(' ', caught));
        Assert.True(byChance.Sum() <= 5, string.Join(' ', byChance));
    }
}
