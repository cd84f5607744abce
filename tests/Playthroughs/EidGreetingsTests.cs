/*
 * Plays the minigame of handshakes in the mosque yard with a Greeter and checks how many hands
 * were shaken. Enter loads the scene and waits until the player can move; then Play looks around
 * with care, or Fumble clicks at random from a given seed.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>The handshakes of Eid, played once with care and once at random.</summary>
public sealed class EidGreetingsTests(Xunit.Abstractions.ITestOutputHelper output) : IDisposable
{
    private const int FinestPrize = 25, SecondPrize = 10;
    private readonly Player player = Habits.AfterTheOpening();

    public void Dispose() => player.Dispose();

    private void Enter()
    {
        App.Scenes.Load(nameof(sceneName.minigame_IdulFitri));
        player.Wait(0.1f);
        player.Until(() => player.IsFreeIn(nameof(sceneName.minigame_IdulFitri)), "the mosque yard", 5);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Who_looks_around_wins_the_shirt(bool byKeys)
    {
        Enter();
        var greeted = new Greeter(player, byKeys).Play();
        output.WriteLine($"{greeted} hands");
        // At least 25 hands are needed here, and the shirt must then be his.
        Assert.InRange(greeted, FinestPrize, 40);
        Assert.Equal(1, GameData.OWNED_COSTUME[(int)costume.KokoUngu]);
    }

    [Theory]
    [InlineData(1), InlineData(2)]
    public void Who_clicks_anywhere_does_not_get_far(int seed)
    {
        Enter();
        var greeted = new Greeter(player).Fumble(new(seed));
        output.WriteLine($"{greeted} hands");
        // 2 * 10 - 1 allows up to 19 hands, so chance may reach the second prize but stays below
        // the 25 of the finest.
        Assert.InRange(greeted, 0, 2 * SecondPrize - 1);
    }
}
