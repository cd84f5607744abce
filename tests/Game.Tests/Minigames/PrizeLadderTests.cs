/*
 * Checks the weekly prizes of the shooting gallery against a small played server that hands out a
 * prize table. Serve must come before the gallery is opened, and GoToTheGallery sets the points,
 * opens the counter and waits for the prizes or the failure notice. Prizes are then tapped like
 * buttons, and what was paid is read from GameData. Claims, points and the week they belong to
 * stay there between visits, so several tests open the counter twice.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>The week's prizes of the shooting gallery, at its counter and after a round.</summary>
public sealed class PrizeLadderTests : SceneTest
{
    private const int Ticket = (int)ItemEnum.tiketTembakan;
    /// <summary>
    /// The Monday of the week in which the clock starts, two days before it. The table and the
    /// saved week must both match it to count as current.
    /// </summary>
    private const string Week = "2026-03-02";

    public PrizeLadderTests()
    {
        App.Clock.Start = new(2026, 3, 4, 10, 0, 0);
        (GameData.money, GameData.revenue, GameData.coupon) = (0, 0, 0);
        Open("inside_arcade");
    }

    private static PlayedServer Serve(params string[] prizes)
    {
        // Row i covers the points from i * 100 to (i + 1) * 100, and the upper number is the mark
        // to reach: the first prize needs 100, the second 200.
        var rows = prizes.Select((prize, i) => $$"""{"minScore":{{i * 100}},"maxScore":{{(i + 1) * 100}},{{prize}}}""");
        // The start is written in .NET ticks since the Unix epoch, not in seconds.
        var start = (DateTime.Parse(Week) - DateTime.UnixEpoch).Ticks;
        var table = $$"""{"documents":[{"minigameName":"ShooterGames","StartWeekDate":{{start}},"Rewards":[{{string.Join(',', rows)}}]}]}""";
        App.Files.WriteText("settings.json", """{"database": "https://town.example"}""");
        var server = new PlayedServer();
        // The word "nothing" stands for a reply without any table.
        server.Answer(_ => PlayedServer.Text(prizes is ["nothing"] ? "{}" : table));
        return server;
    }

    private static string Prize(string identifier, int amount) => $"""
        "identifier":"{identifier}","ammount":{amount}
        """;

    private void GoToTheGallery(int points)
    {
        GameData.MINIGAME_SHOOTER_POINT = points;
        Controller.InstantiatePopup(popupName.shootingGameTrigger);
        // Either prizes or the notice with the code ends the wait, so this also works when loading
        // fails.
        Until(() => Rungs.Length > 0 || Seen.Any(text => text.Contains("NGST")), 5);
        Host.Run(1);
    }

    private static PrizeRung[] Rungs => [.. Controller.PopUpObject!.Tree().OfType<PrizeRung>()];

    [Fact]
    public void What_is_shown_is_given_once()
    {
        using var server = Serve(Prize("money", 60), Prize("item_11", 3), Prize("coupon", 2), Prize("item_12", 1));
        GoToTheGallery(300);
        // 300 points are exactly the third mark, and that is enough at the counter; the fourth
        // needs 400.
        Assert.Equal([true, true, true, false], Rungs.Select(rung => rung.Enabled));
        for (var again = 0; again < 2; again++)
            foreach (var prize in (string[])["prize 1", "prize 2", "prize 3", "prize 4"])
            {
                Tap(prize);
                // A prize that is closed or already taken need not show anything, so OK is tapped
                // only if it is there.
                if (Seen.Contains("OK")) Tap("OK");
            }
        Assert.Equal((60, 3, 2, 0),
            (GameData.money, itemLibrary.getTotalItemCount(11), GameData.coupon, itemLibrary.getTotalItemCount(12)));
        Controller.PopUpObject!.closeMenu();
        GoToTheGallery(301);
        // A point more opens nothing new, and the three claims have outlived the closed window.
        Assert.DoesNotContain(Rungs, rung => rung.Enabled);
    }

    [Theory]
    [InlineData("item_", 1), InlineData("item_99999", 1), InlineData("a cow", 1), InlineData("money", -5)]
    public void What_nobody_knows_pays_nothing(string identifier, int amount)
    {
        using var server = Serve(Prize(identifier, amount));
        GoToTheGallery(500);
        // A copy from before the tap, so that the comparison below would notice a change in the
        // bag.
        var bag = GameData.Backpack.ToArray();
        Tap("prize 1");
        Assert.Equal(bag, GameData.Backpack);
        // The prize pays nothing and yet counts as claimed.
        Assert.Equal((0, 0, true), (GameData.money, GameData.coupon, GameData.claimedPrize[0]));
    }

    [Theory]
    [InlineData("", 300, true), InlineData(Week, 300, true), InlineData("2026-02-23", 0, false)]
    public void A_new_week_starts_from_zero(string scoredIn, int points, bool isClaimed)
    {
        using var server = Serve(Prize("money", 60));
        (GameData.MINIGAME_SHOOTER_WEEK, GameData.claimedPrize[0]) = (scoredIn, true);
        // Points from an earlier week fall to 0 and the claim is cleared. An empty week counts as
        // the current one, so its 300 points and its claim stay.
        GoToTheGallery(300);
        Assert.Equal((points, isClaimed, Week),
            (GameData.MINIGAME_SHOOTER_POINT, GameData.claimedPrize[0], GameData.MINIGAME_SHOOTER_WEEK));
    }

    [Fact]
    public void Without_the_prizes_one_can_still_play_and_nothing_is_claimed()
    {
        using var server = Serve("nothing");
        // A claim left open from before must not block the start when no prizes could be loaded.
        GameData.claimablePrize[0] = true;
        GameData.Backpack[0] = new(Ticket, 0);
        GoToTheGallery(300);
        Assert.Contains("The prizes could not be loaded. (Code:NGST)", Seen);
        Assert.Empty(Rungs);
        Tap("start");
        UntilIn("minigame_Shooting");
    }

    [Fact]
    public void A_ticket_buys_a_round_when_no_prize_waits_and_the_way_back_leads_to_the_stall()
    {
        GoToTheGallery(0);
        Assert.Contains(Seen, text => text.StartsWith("No ticket?"));
        Tap("start");
        // Without a ticket the start leads nowhere and the counter stays open.
        Assert.Equal("shootingGameTrigger", Popup);
        Controller.PopUpObject!.closeMenu();

        GameData.Backpack[0] = new(Ticket, 0);
        Put(new(3.6f, 1.8f));
        GoToTheGallery(60);
        Tap("start");
        // At 60 points the first prize is waiting, so the start is held back with a notice and the
        // ticket is kept.
        Assert.Equal(1, itemLibrary.getTotalItemCount(Ticket));
        Tap("OK");
        Tap("prize 1");
        Tap("OK");
        Tap("start");
        UntilIn("minigame_Shooting");
        Hold(Key.Escape);
        UntilIn("inside_arcade");
        // Leaving before the round begins costs no ticket; further down it is gone once the game
        // is running.
        Assert.Equal(1, itemLibrary.getTotalItemCount(Ticket));

        GoToTheGallery(60);
        Tap("start");
        UntilIn("minigame_Shooting");
        var game = App.Scenes.Current!.First<tembakMainScript>()!;
        Hold(Key.Enter);
        Until(() => game.IsRunning, 3);
        Assert.Equal(0, itemLibrary.getTotalItemCount(Ticket));
        game.AddScore(200, default);
        Hold(Key.Escape);
        Tap("Yes");
        game.finishGame();
        Until(() => Popup == "summary" && Rungs.Length > 0);
        Host.Run(1);
        Assert.Contains("Your points: 200", Seen);
        // The 200 points of the round join the 60 from before. The total of 260 opens the second
        // prize, while the first is closed because it was taken at the counter.
        Assert.Equal([false, true, false, false, false], Rungs.Select(rung => rung.Enabled));
        Hold(Key.Escape);
        game.exitMiniGame();
        UntilIn("inside_arcade");
        Assert.Equal((260, new System.Numerics.Vector2(3.6f, 1.8f)), (GameData.MINIGAME_SHOOTER_POINT, Player.WorldPosition));
    }

    [Theory, InlineData("no", false), InlineData("yes", true)]
    public void Whoever_has_won_everything_is_asked_before_he_plays_for_fun(string answer, bool plays)
    {
        using var server = Serve(Prize("money", 60));
        (GameData.MINIGAME_SHOOTER_WEEK, GameData.claimedPrize[0], GameData.Backpack[0]) = (Week, true, new(Ticket, 0));
        GoToTheGallery(300);
        Tap("start");
        Host.Run(1);
        // A second after the tap he is still at the counter, so the question has held him back.
        Assert.Equal("inside_arcade", App.Scenes.Current!.Name);
        Tap(answer);
        // After "no" there is nothing to wait for, so both answers get the same time before the
        // scene is checked.
        Host.Run(3);
        Assert.Equal(plays ? "minigame_Shooting" : "inside_arcade", App.Scenes.Current!.Name);
    }

    /// <summary>At the counter the mark itself is enough, after a round one more point is needed.</summary>
    [Fact]
    public void A_prize_taken_after_a_round_brings_the_next()
    {
        using var server = Serve(Prize("money", 1), Prize("money", 10), Prize("money", 100));
        Open("minigame_Shooting");
        GameData.MINIGAME_SHOOTER_POINT = 250;
        var game = App.Scenes.Current!.First<tembakMainScript>()!;
        Hold(Key.Enter);
        Until(() => game.IsRunning, 3);
        // 250 and 50 make 300, exactly the third mark, which is not enough after a round.
        game.AddScore(50, default);
        game.finishGame();
        Until(() => Popup == "summary" && Rungs.Length > 0);
        Host.Run(1);
        Tap("prize 1");
        Tap("OK");
        // The second OK belongs to the next prize, which came up without a tap on its rung. Hence
        // 1 and 10 make 11, and the third stays closed.
        Tap("OK");
        Assert.Equal((11, false), (GameData.money, Rungs[2].Enabled));
    }
}
