/*
 * Checks the accounts of a shift at the bank: money, hours, strength, prayer and experience. Begin
 * sets the clock, the energy and the job, opens the counter scene and starts the shift; Next
 * brings the following customer to the counter and Serve gives him what he wants. A customer takes
 * one hour and ten energy, and is paid for only when served. Begin has to come first, because it
 * fills the shift field and picks the job from which Pay is read.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>What a shift at the bank's counter pays and costs.</summary>
public sealed class BankShiftRuleTests : SceneTest
{
    private kerjaBank_gameBase shift = null!;

    /// <summary>
    /// Read anew at each use from the selected job, so it is only right after Begin has chosen one.
    /// </summary>
    private static int Pay => JobLibrary.instance.ReferenceJobList[GameData.selectedJob].paymentPerHour;

    private void Begin(int time, int energy, jobType job = jobType.CustomerOfficeBank)
    {
        (GameData.selectedJob, GameData.currentTime, GameData.energy, GameData.money, GameData.revenue) = ((int)job, time, energy, 0, 0);
        GameData.minigameData = new kerjaBankPacket("inside_bank", new(6.5f, 2.3f), Direction.back);
        Open("minigame_kerjaBank");
        shift = App.Scenes.Current!.First<kerjaBank_gameBase>()!;
        Hold(Key.Enter);
    }

    /// <summary>Reads what the customer says and waits until he looks at the counter.</summary>
    private Visitor Next()
    {
        Until(() => Popup == "dialogue");
        // The dialogue must be closed, or the customer would not get as far as being served.
        Controller.PopUpObject!.closeMenu();
        Until(() => shift.Served != null, 3);
        return shift.Served!;
    }

    private void Serve()
    {
        var visitor = Next();
        while (!visitor.IsServed) Hold(visitor.Wanted.Key);
    }

    /// <summary>
    /// From 14:30 two customers take it to 16:30, with 100 - 20 = 80 energy left. In the second
    /// case 25 - 20 = 5 is too little for another hour, though the day is young.
    /// </summary>
    [Theory]
    [InlineData(14 * 60 + 30, 100, 2, 16 * 60 + 30, 80), InlineData(8 * 60, 25, 2, 10 * 60, 5)]
    public void It_ends_with_the_working_day_or_the_players_strength(int time, int energy, int customers, int end, int left)
    {
        Begin(time, energy);
        for (var i = 0; i < customers; i++) Serve();
        UntilIn("inside_bank");
        Assert.Equal((customers * Pay, customers * Pay, end, left),
            (GameData.money, GameData.revenue, GameData.currentTime, GameData.energy));
        // Experience grows by one for the shift, not for each customer, and the player stands
        // where the packet said.
        Assert.Equal((1, new System.Numerics.Vector2(6.5f, 2.3f)),
            (GameData.JOB_EXPERIENCE_DATA[GameData.selectedJob], Player.WorldPosition));
    }

    [Fact]
    public void A_prayer_helps_for_as_many_hours_as_it_lasts()
    {
        (GameData.prayerEffectActive[0], GameData.prayerEffectActiveRewards[0]) = (2, 20);
        Begin(8 * 60, 40);
        for (var i = 0; i < 3; i++) Serve();
        // Two of the three hours carry the bonus of 20 percent, rounded up: a pay of 51 would give
        // (1020 + 99) / 100 = 11 more.
        Assert.Equal((3 * Pay + 2 * ((Pay * 20 + 99) / 100), 0), (GameData.money, GameData.prayerEffectActive[0]));
    }

    [Fact]
    public void Whoever_waits_too_long_pays_nothing_and_the_hour_is_gone()
    {
        Begin(8 * 60, 100, jobType.KasirBank);
        var visitor = Next();
        // Any tool but the wanted one will do. It must not count as something received.
        var wrong = BankTool.All.First(tool => tool != visitor.Wanted);
        Hold(wrong.Key);
        Assert.Equal(0, visitor.Received);
        Until(() => shift.Served != visitor);
        // The hour and the ten energy are gone as if he had been served; only the pay is missing.
        Assert.Equal((0, 9 * 60, 90), (GameData.money, GameData.currentTime, GameData.energy));
        Serve();
        Assert.Equal(Pay, GameData.money);
    }

    [Fact]
    public void Leaving_keeps_what_was_earned_and_pays_no_more()
    {
        Begin(8 * 60, 100);
        Serve();
        var visitor = Next();
        Hold(Key.Escape);
        var patience = visitor.Patience;
        Host.Run(1);
        // The customer's patience must not run down while the player is being asked.
        Assert.Equal(patience, visitor.Patience);
        Tap("Yes");
        // After the yes neither the tools nor a second exit may change the account: it stays at
        // one pay and one hour.
        foreach (var tool in BankTool.All) Hold(tool.Key);
        shift.exitGame();
        UntilIn("inside_bank");
        Assert.Equal((Pay, 9 * 60), (GameData.money, GameData.currentTime));
    }

    [Fact]
    public void Nobody_walks_on_while_the_player_is_asked_whether_he_leaves()
    {
        Begin(8 * 60, 100);
        Serve();
        // The customer just served, still on his way out, who has to stop while the question is
        // open.
        var leaving = App.Scenes.Current!.First<Visitor>()!;
        Hold(Key.Escape);
        var place = leaving.Position;
        Host.Run(1);
        Assert.Equal(place, leaving.Position);
        Hold(Key.Escape);
        Host.Run(0.5f);
        Assert.NotEqual(place, leaving.Position);
    }

    [Fact]
    public void The_counter_teaches_like_any_other_work()
    {
        (GameData.intGainToday, GameData.strGainToday, GameData.commGainToday) = (0, 0, 0);
        // Twelve customers need twelve hours and 120 energy, so the shift starts at 4:00 with 200.
        Begin(4 * 60, 200);
        for (var i = 0; i < 12; i++) Serve();
        // Something is learned, but less than one point for each of the twelve customers.
        Assert.InRange(GameData.intGainToday + GameData.strGainToday + GameData.commGainToday, 1, 11);
    }

    [Fact]
    public void Everybody_has_his_turn_before_somebody_comes_again()
    {
        Begin(4 * 60, 200);
        var seen = new List<string>();
        while (seen.Count < BankCustomers.All.Count)
        {
            seen.Add(Next().Who.Name);
            while (shift.Served is { } visitor) Hold(visitor.Wanted.Key);
        }
        // Both sides are sorted, so the order of the visits is free, but each name must have come
        // exactly once.
        Assert.Equal(BankCustomers.All.Select(visits => visits.Key).Order(), seen.Order());
    }
}
