/*
 * Checks that the shooting gallery rewards aim and that a ticket leads to a prize. The first test
 * compares a week of aimed rounds and a week of random ones with the scores that Prizes reads from
 * the reward file. The second buys a ticket, plays, claims the first prize and returns to the
 * arcade through the interface.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>The shooting gallery with the hands and eyes of a person.</summary>
public sealed class GalleryTests(Xunit.Abstractions.ITestOutputHelper output)
{
    /// <summary>How many rounds a player who wants the best prize plays in a week.</summary>
    private const int RoundsAWeek = 7;

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void Aiming_wins_the_best_prize_in_a_week_and_shooting_about_wins_nothing(int seed)
    {
        // Every call starts a new player with the same seed and disposes of it before the next
        // begins, so the rounds differ in how they are played.
        int Round(bool atRandom = false, bool byKeys = false)
        {
            using var player = new Player(new() { Seed = seed, Scene = nameof(sceneName.minigame_Shooting) });
            return new Marksman(player, byKeys).Play(atRandom);
        }
        var (mouse, keys, wild) = (Round(), Round(byKeys: true), Round(atRandom: true));
        output.WriteLine($"by mouse {mouse}, by keys {keys}, at random {wild}");
        var prizes = Prizes();
        // The weaker of the two aimed scores, times seven rounds, must reach the last score in the
        // list; random shooting over as many rounds may at most equal the first.
        Assert.InRange(Math.Min(mouse, keys) * RoundsAWeek, prizes[^1], int.MaxValue);
        Assert.InRange(wild * RoundsAWeek, 0, prizes[0]);
    }

    private static int[] Prizes()
    {
        var plan = System.Text.Json.Nodes.JsonNode.Parse(Assets.ReadText("server/rewards.json"))!;
        // The order in the file matters, because the caller takes the first score as the lowest
        // and the last as the highest.
        return [.. plan["prizes"]![prizeLoader.Game]!["scores"]!.AsArray().Select(score => (int)score!)];
    }

    /// <summary>From a ticket at Kang Dede's counter to the prize, by the game's own ways.</summary>
    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_ticket_from_the_counter_leads_to_a_prize_and_back_to_the_stall(bool byKeys)
    {
        using var player = Habits.AfterTheOpening();
        var he = new Habits(player);
        (GameData.money, GameData.currentTime) = (100, 12 * 60);
        he.Visit(popupName.buyTiketShooting);
        he.Press(itemLibrary.GetItemName(ItemEnum.tiketTembakan));
        he.Press("yes");
        // 100 less 70 makes a price of 30 for one ticket.
        Assert.Equal((70, 1), (GameData.money, itemLibrary.getTotalItemCount(ItemEnum.tiketTembakan)));
        he.Press("close");
        he.Use("galeriTembak");
        he.Reach(popupName.shootingGameTrigger);
        he.Press("start");
        var score = new Marksman(player, byKeys).Play();
        player.Until(() => Habits.Popup is ShootingSummary summary && summary.Tree().OfType<PrizeRung>().Any(), "the summary", 5);
        player.Wait(1);
        he.Press("prize 1");
        he.Press("yes");
        Assert.True(GameData.claimedPrize[0]);
        while (player.Scene.Name == nameof(sceneName.minigame_Shooting)) player.Press(nameof(Key.Escape), 0.5f);
        player.Until(() => player.IsFreeIn(nameof(sceneName.inside_arcade)), "the arcade", 10);
        // Claiming a prize leaves the points as they were, while the ticket is gone.
        Assert.Equal((score, 0), (GameData.MINIGAME_SHOOTER_POINT, itemLibrary.getTotalItemCount(ItemEnum.tiketTembakan)));
    }
}
