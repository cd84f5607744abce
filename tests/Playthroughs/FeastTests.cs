/*
 * Plays holidays through on chosen dates and checks presents, scenes and flags, then restarts the
 * saved game on a later date to see what repeats. A test calls Begin first, which creates the
 * player and the two helpers that the other methods share. Visits brings him to a place at a part
 * of the day, Join takes up a host's invitation, and GoHome leaves a feast. ComeBack keeps the
 * progress and changes the date. Most tests close by asserting that the player met no errors.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Holidays from their first sign to their reward, and again when the player comes back in the next year.</summary>
public sealed class FeastTests : IDisposable
{
    /// <summary>
    /// Begin fills these three, so it has to be the first call in a test; Dispose relies on the
    /// player too.
    /// </summary>
    private Player player = null!;
    private Habits he = null!;
    private Visits visits = null!;

    public void Dispose() => player.Dispose();

    private void Begin(string date)
    {
        player = Habits.AfterTheOpening(new() { Date = Day(date) });
        // The Habits object is assigned inside the argument list, so Visits and the test work with
        // the same one.
        visits = new(player, he = new(player));
        he.ReadOn();
    }

    private void ComeBack(string date)
    {
        player.SaveAndRestart(Day(date));
        he.ReadOn();
    }

    /// <summary>
    /// Turns a plain date into ten in the morning of that day: "2026-02-25" becomes 25 February
    /// 2026, 10:00.
    /// </summary>
    private static DateTime Day(string date) => DateTime.Parse(date).AddHours(10);

    private static int Count(ItemEnum item) => itemLibrary.getTotalItemCount(item);

    private bool IsHere(string who) => player.Scene.Find($"/characters/{who}") != null;

    /// <summary>Talks to the host and accepts the invitation. What comes then is left to the caller.</summary>
    private void Join(string host, Func<bool> until)
    {
        he.Use(host);
        // The predicate accepts whichever choice it is offered, so the test does not depend on the
        // wording of the invitation.
        visits.Choose(_ => true);
        he.ReadOn(until);
    }

    /// <summary>Checks that the way home is open, and that everything there is as usual.</summary>
    private void GoHome()
    {
        // The name is taken before the portal is used, since leaving is recognised by the scene
        // having another name. The second ReadOn then clears whatever is shown at home before the
        // checks.
        var feast = player.Scene.Name;
        he.Use("/portals/to home");
        he.ReadOn(() => player.Scene.Name != feast);
        he.ReadOn();
        Assert.Equal(gameBase.HomeScene, player.Scene.Name);
        Assert.True(gameBase.instance!.ShowsHud);
    }

    [Fact]
    public void In_Ramadan_he_shares_kolak_until_the_stall_is_his()
    {
        Begin("2026-02-25");
        visits.Enter("area03", part => part == dayPart.afternoon);
        Assert.True(Chain.Seen(cutsceneTitleEnum.IdulFItri2024));
        he.AskFor(popupName.buyIdulFitri, "gerobakKolak");
        GameData.money = 1000;
        for (var cups = 0; cups < GameData.CANDIED_FRUIT_BUY_LIMIT; cups++) he.Buy(ItemEnum.Kolak);
        he.ReadOn();
        he.Use("pemberiTakjil");
        he.ReadOn();
        Assert.Equal(1, Count(ItemEnum.takjil));

        visits.GetToKnow(NPCAlias.BuNoer);
        visits.Give(ItemEnum.Kolak, nameof(NPCAlias.BuNoer));
        // The bowl given away comes back as one cup, and these cups are what the stall is earned
        // with.
        Assert.Equal(1, Count(ItemEnum.KolakCup));
        // The other afternoons go the same way
        GameData.INVENTORY_ITEM[(int)ItemEnum.KolakCup] += GameData.CANDIED_FRUIT_CUP_TARGET - 1;
        // One cup from the gift plus CANDIED_FRUIT_CUP_TARGET - 1 added by hand make exactly the
        // target. The seller takes them all, so afterwards the business flag is set and the count
        // is 0.
        visits.Enter("area03", part => part == dayPart.afternoon);
        he.Use("penjualKolak");
        he.ReadOn();
        Assert.Equal((true, 0), (GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS, Count(ItemEnum.KolakCup)));

        ComeBack("2026-06-01");
        visits.Sleep();
        visits.Enter("area03", part => part == dayPart.afternoon);
        Assert.False(IsHere("pemberiTakjil"));
        // Bowls may be left from the first visit, so the check below compares with this count
        // instead of a fixed number.
        var bowls = Count(ItemEnum.Kolak);
        he.Use("penjualKolak");
        he.ReadOn();
        Assert.Equal(bowls + 1, Count(ItemEnum.Kolak));

        ComeBack("2027-02-15");
        visits.Enter("area03", part => part == dayPart.afternoon);
        // Back in the season, the person handing out takjil stands there again, and the business
        // won a year earlier has survived both restarts.
        Assert.True(IsHere("pemberiTakjil") && GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS);
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void At_Eid_he_shakes_hands_once_a_year()
    {
        Begin("2026-03-20");
        CelebrateEid();
        Assert.Equal((int)costume.KokoUngu, GameData.CURRENT_COSTUME);
        // The second talk on the same feast must not start the game again, so he is expected to be
        // still in the feast scene.
        he.Use("anakLebaran");
        he.ReadOn();
        Assert.Equal("IdulFitriScene", player.Scene.Name);
        GoHome();

        ComeBack("2027-03-10");
        // The bag is carried over from the first year, so the reward of the second year shows as a
        // difference of one.
        var rubies = Count(ItemEnum.ruby);
        CelebrateEid();
        Assert.Equal(rubies + 1, Count(ItemEnum.ruby));
        GoHome();
        Assert.Empty(player.Errors);
    }

    private void CelebrateEid()
    {
        // Two invitations lead on from here: the host opens the feast scene, and the child there
        // opens the greeting game.
        visits.Enter("area03", part => part == dayPart.day);
        Join("panitiaLebaran", () => player.IsFreeIn("IdulFitriScene"));
        Join("anakLebaran", () => player.IsFreeIn("minigame_IdulFitri"));
        // Both ends count, so 25 and 40 pass as results of the round. The wait and the Enter that
        // follow close the result, after which the feast scene must be free again.
        Assert.InRange(new Greeter(player, byKeys: true).Play(), 25, 40);
        player.Wait(2.2f);
        player.Press(nameof(Key.Enter), 0.1f);
        player.Until(() => player.IsFreeIn("IdulFitriScene"), "the feast", 10);
    }

    /// <summary>
    /// At 17 he is still asked and taken to the feast; at 20 there is no question to answer and he
    /// stays in the street.
    /// </summary>
    [Theory, InlineData(17, "IdulAdhaScene"), InlineData(20, "area03")]
    public void Whoever_comes_late_to_Eid_does_not_turn_back_the_clock(int hour, string place)
    {
        Begin("2026-05-25");
        visits.Enter("area03", part => part == dayPart.afternoon);
        // The clock counts minutes, so 17 becomes 1020 and 20 becomes 1200.
        GameData.currentTime = hour * 60;
        player.Wait(1);
        he.ReadOn();
        he.Use("panitiaKurban");
        if (hour < 18) visits.Choose(_ => true);
        he.ReadOn(() => player.IsFreeIn(place));
        // Whole-number division drops the minutes: 1020 to 1079 all give 17, so time may pass
        // while he talks, but the hour must not change.
        Assert.Equal(hour, GameData.currentTime / 60);
        Assert.Empty(player.Errors);
    }

    [Theory]
    [InlineData("2026-12-24", "2027-12-24", "panitiaNatal", "NatalScene", "BangTigor", ItemEnum.fruitCake)]
    [InlineData("2026-12-27", "2027-01-03", "panitiaNatal", "NatalScene", "BangTigor", ItemEnum.fruitCake)]
    [InlineData("2026-02-14", "2027-02-13", "panitiaValentin", "ValentinScene", "Nopandi", ItemEnum.Cokelat)]
    public void A_party_gives_a_present_every_year(string date, string later, string host, string feast, string guest, ItemEnum present)
    {
        Begin(date);
        Celebrate();
        Assert.Equal(1, Count(present));
        // Asking the guest again must leave the count at one and keep him at the feast.
        he.Use(guest);
        he.ReadOn();
        Assert.Equal((feast, 1), (player.Scene.Name, Count(present)));
        GoHome();

        ComeBack(later);
        // The row that returns on 2027-01-03 is still within the same Christmas season. There the
        // host must not let him in again and the count stays at 1; the other rows expect a second
        // present.
        var isNextYear = !later.Contains("-01-");
        if (isNextYear) Celebrate();
        else
        {
            visits.Enter("area05", part => part == dayPart.day);
            he.Use(host);
            he.ReadOn();
            Assert.Equal("area05", player.Scene.Name);
        }
        Assert.Equal(isNextYear ? 2 : 1, Count(present));
        Assert.Empty(player.Errors);

        void Celebrate()
        {
            visits.Enter("area05", part => part == dayPart.day);
            Join(host, () => player.IsFreeIn(feast));
            // In the second year a present is already in the bag, so this condition holds from the
            // start and the ReadOn below carries the talk to its end.
            Join(guest, () => Count(present) > 0);
            he.ReadOn();
        }
    }

    [Fact]
    public void Santa_gives_something_sweet_at_midnight()
    {
        Begin("2026-12-24");
        visits.Enter("area02", part => part == dayPart.midnight);
        he.Use("Santa");
        he.ReadOn();
        Assert.Equal(1, Count(ItemEnum.candyCane));
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void On_Independence_Day_he_plays_one_game_a_day()
    {
        Begin("2026-08-17");
        Play("panitiaBalapKarung");
        Assert.True(GameData.PlayIndependenceGamesToday);
        // One game has been played today, so this second host must leave him standing on the
        // square.
        he.Use("panitiaJogetDaster");
        he.ReadOn();
        Assert.Equal("area02", player.Scene.Name);

        // A night's sleep frees him for another game, which Play would otherwise fail to reach.
        visits.Sleep();
        Play("panitiaPanjatPinang");
        ComeBack("2027-08-10");
        visits.Sleep();
        Play("panitiaJogetDaster");
        // The slot of this holiday holds the year in which he last took part, here that of the
        // second visit.
        Assert.Equal(2027, GameData.BIGEVENT[(int)BigEventTypeName.IndependenceDay]);
        Assert.Empty(player.Errors);
    }

    /// <summary>Anybody can take part; the games have tests of their own.</summary>
    private void Play(string host)
    {
        visits.Enter("area02", part => part == dayPart.day);
        Join(host, () => player.Scene.Name.StartsWith("minigame_", StringComparison.Ordinal));
        // The pattern is false while no game exists or its stage is not ready, so Enter is pressed
        // only once the game can take it.
        player.Until(() => player.Scene.First<ArcadeGame>() is { Stage.gameIsReady: true }, "the game", 10);
        player.Press(nameof(Key.Enter), 0.1f);
        var game = player.Scene.First<ArcadeGame>()!;
        // Nobody plays after the start; the round runs out by itself, which is why the limit is as
        // long as 200 seconds.
        player.Until(() => game.gameIsFinished, "the end of the game", 200);
        player.Wait(2.2f);
        player.Press(nameof(Key.Enter), 0.1f);
        player.Until(() => player.IsFreeIn("area02"), "the square", 10);
    }
}
