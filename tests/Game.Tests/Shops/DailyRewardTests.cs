/*
 * Covers the daily reward from the question whether one is due, through its place in the popup
 * queue, to the popup where it is claimed. Progress lives in two static values, the number of days
 * taken and the time of the last reward, which Taken sets before Open shows the popup. The clock
 * is fixed in the constructor so that the day of the cycle is known. Tests about unreadable or odd
 * cycles let Serve play the database, and it has to be called before Open.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class DailyRewardTests : StoryStage
{
    public DailyRewardTests()
    {
        // The third day of a cycle that begins with Rv 25
        App.Clock.Start = new(2026, 3, 4, 10, 0, 0);
        // No reward is queued until this event is completed.
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.intro05] = 1;
        (GameData.money, GameData.revenue) = (0, 0);
    }

    private static bool IsOffered => Stage.PopUpObject!.Tree().OfType<ClaimPage>().Any();

    /// <summary>
    /// Exactly 24 hours are enough, and a last reward that lies in the future does not block the
    /// next one. After 14 days taken, 24 hours no longer suffice: 30 hours ago is still in the
    /// running cycle, while 100 hours ago lies before its start.
    /// </summary>
    [Theory]
    [InlineData(0, 1, true), InlineData(3, 23.99, false), InlineData(3, 24, true), InlineData(3, -30, true)]
    [InlineData(14, 30, false), InlineData(14, 100, true)]
    public void A_reward_is_due_once_in_24_hours(int taken, double hoursAgo, bool isDue)
    {
        Taken(taken, hoursAgo);
        Assert.Equal(isDue, Finish(DailyRewardManager.isAllowGetRewardNow()));
    }

    /// <summary>
    /// Day comes before month, so 3/4 is the 3rd of April, unless that is impossible as in 12/25. A
    /// long number is read as ticks. Year 1, a negative number or a word gives 60 days before now:
    /// the 4th of March becomes the 3rd of January.
    /// </summary>
    [Theory]
    [InlineData("25/12/2023 13.05.00", "2023-12-25T13:05"), InlineData("12/25/2023 1:05:00 PM", "2023-12-25T13:05")]
    [InlineData("3/4/2023 1:05:00", "2023-04-03T01:05"), InlineData("638391063000000000", "2023-12-25T13:05")]
    [InlineData("1/1/0001 00:00:00", "2026-01-03T10:00"), InlineData("-5", "2026-01-03T10:00"), InlineData("soon", "2026-01-03T10:00")]
    public void Stored_dates_are_read_in_all_their_forms(string text, string date) =>
        Assert.Equal(DateTime.Parse(date), DailyRewardManager.fixingDateTime(text), TimeSpan.FromSeconds(10));

    [Fact]
    public void The_morning_brings_it_once_and_not_during_the_opening()
    {
        DataLoader.initializeDailyFunction();
        // The second call must find the packet already waiting and add no other.
        DataLoader.initializeDailyFunction();
        Assert.Single(GameData.popupQueue, packet => packet._popupName == popupName.dailyRewards);
        GameData.popupQueue.Clear();
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.intro05] = 0;
        DataLoader.initializeDailyFunction();
        Assert.False(PopUpManager.isPopupQueueExist(popupName.dailyRewards));
    }

    [Fact]
    public void No_morning_begins_with_the_word_that_nobody_answers()
    {
        // Nothing is expected to answer at this address. A cycle that cannot be read queues no
        // popup, so the player does not start his day with an error.
        App.Files.WriteText("settings.json", """{ "database": "http://127.0.0.1:1" }""");
        Finish(DailyRewardManager.QueueWhenDue());
        Assert.Empty(GameData.popupQueue);
    }

    /// <summary>
    /// Five times the reward costs 40 coupons: 41 leave 1 and pay 5 x 25 = 125. With 39 coupons, or
    /// after a "no", nothing is paid and the day is not used up, so the reward is offered again. A
    /// "no" after "claim" still pays the plain 25.
    /// </summary>
    [Theory]
    [InlineData("claim no", 40, 25, 40), InlineData("fivefold yes", 41, 125, 1), InlineData("fivefold yes", 39, 0, 39)]
    [InlineData("fivefold no", 40, 0, 40)]
    public void It_is_paid_as_it_was_chosen(string buttons, int coupons, int money, int couponsLeft)
    {
        GameData.coupon = coupons;
        Open(buttons.Split(' '));
        Assert.Equal((money, money, couponsLeft), (GameData.money, GameData.revenue, GameData.coupon));
        Assert.Equal(money > 0 ? 1 : 0, GameData.loginRewardsDay);
        Open();
        Assert.Equal(money == 0, IsOffered);
    }

    [Fact]
    public void The_key_that_opens_it_asks_for_no_commercial()
    {
        Open();
        // Enter is pressed twice, but only the plain 25 may be paid and passedData has to stay
        // null.
        for (var i = 0; i < 2; i++)
        {
            Press(Key.Enter);
            Host.Run(Glance);
        }
        Assert.Equal((25, null), (GameData.money, GameData.passedData));
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void Whoever_leaves_it_wrapped_is_led_to_it_in_the_evening(bool isOpened)
    {
        // The part of the day is set to morning so that 18:00, written in minutes below, counts as
        // a change. That change queues the reminder if the reward was not claimed.
        GameData.daypart = dayPart.morning;
        Open(isOpened ? ["claim", "no"] : []);
        Stage.PopUpObject!.closeMenu();
        GameData.currentTime = 18 * 60;
        Stage.CheckDayPartChange(withPopup: false);
        Stage._popupmanager.gotoNextInQueue();
        Host.Frame();
        Assert.Equal(!isOpened, Stage.PopUpObject is reminderDailyRewardPopup);
        if (isOpened) return;

        Stage.PopUpObject!.closeMenu();
        Stage._popupmanager.gotoNextInQueue();
        Host.Run(0.4f);
        Click("present");
        Finish(Wait.Until(() => IsOffered, 15));
    }

    [Fact]
    public void The_countdown_ends_in_the_next_present()
    {
        // Leaves three seconds of the 24 hours.
        Taken(1, 24 - 3 / 3600.0);
        Open();
        Assert.Contains("Next in 00:00:03", Seen);
        Host.Run(3);
        Click("claim", "no");
        // The second day brings three pieces of benih_tomat.
        Assert.Equal((3, 2), (itemLibrary.getTotalItemCount(ItemEnum.benih_tomat), GameData.loginRewardsDay));
    }

    /// <summary>
    /// The cycle began on the 2nd of March. Thirty hours ago is the 3rd, so the five days stay. A
    /// hundred hours ago is the 28th of February, so counting starts again at 0.
    /// </summary>
    [Theory]
    [InlineData(30, 5), InlineData(100, 0)]
    public void Only_a_new_cycle_begins_at_the_first_day_again(double hoursAgo, int taken)
    {
        Taken(5, hoursAgo);
        Open();
        Assert.Equal((taken, true), (GameData.loginRewardsDay, IsOffered));
    }

    /// <summary>
    /// Each code names the step that failed: NGST the server's time, NGED the entry that names the
    /// cycle, NGLR a list of prizes that cannot be read and NGLRC an empty one.
    /// </summary>
    [Theory]
    [InlineData("soon", "", "", "NGST")]
    [InlineData(Date, """{"document":null}""", "", "NGED"), InlineData(Date, """{"document":{"CurrentCycle":"A"}}""", "", "NGED")]
    [InlineData(Date, Entry, """{"documents":[{"day":1,"identifier":"money","amount":"5"},{"day":"two"}]}""", "NGLR")]
    [InlineData(Date, Entry, """{"documents":[]}""", "NGLRC")]
    public void A_cycle_that_cannot_be_read_is_told_and_costs_no_progress(string date, string entry, string cycle, string code)
    {
        using var server = Serve(date, entry, cycle);
        // With a readable cycle these values would set the progress back to 0, so the 5 below
        // shows that a failed reading changes nothing.
        Taken(5, 100);
        Open();
        Assert.Contains($"The prizes could not be loaded. (Code:{code})", Seen);
        Assert.Equal(5, GameData.loginRewardsDay);
    }

    [Theory]
    [InlineData("item_99999", 1), InlineData("item_1", int.MaxValue), InlineData("coupon", int.MaxValue), InlineData("money", -5)]
    public void A_reward_that_cannot_be_paid_does_not_use_up_the_day(string identifier, int amount)
    {
        // The list has one prize for the first day, which is the day due since nothing has been
        // taken.
        using var server = Serve(Date, Entry, $$"""{"documents":[{"day":1,"identifier":"{{identifier}}","amount":{{amount}}}]}""");
        Open();
        Assert.Equal((false, 0), (IsOffered, GameData.loginRewardsDay));
    }

    /// <summary>
    /// The same moment as the constructor's clock, two days after StartWeekDate.
    /// </summary>
    private const string Date = """{"Year":2026,"Month":3,"Day":4,"Hour":10,"Minute":0,"Second":0}""";
    private const string Entry = """{"document":{"CurrentCycle":"A","NextCycle":"B","StartWeekDate":"2026-03-02T00:00:00"}}""";

    /// <summary>
    /// Settings are written before any request. A path that is neither the time nor the entry gets
    /// the list of prizes. The caller owns the server and has to dispose of it.
    /// </summary>
    private static PlayedServer Serve(string date, string entry, string cycle)
    {
        App.Files.WriteText("settings.json", """{"database": "https://town.example"}""");
        var server = new PlayedServer();
        server.Answer(path => PlayedServer.Text(path switch { "/getservertime" => date, "/action/findOne" => entry, _ => cycle }));
        return server;
    }

    /// <summary>
    /// Stored as ticks in a text, one of the forms that fixingDateTime reads. Negative hours give a
    /// time in the future.
    /// </summary>
    private static void Taken(int days, double hoursAgo) =>
        (GameData.loginRewardsDay, GameData.lastLoginRewardDate) = (days, $"{App.Clock.Now.AddHours(-hoursAgo).Ticks}");

    private void Open(params string[] buttons)
    {
        Stage.InstantiatePopup(popupName.dailyRewards);
        Host.Run(0.4f);
        // The buttons come only after the cycle has been read, so the waiting text must be gone
        // before anything is clicked.
        Finish(Wait.Until(() => !Seen.Contains(TextLibrary.showText("tX_dailyWrapping")), 15));
        Click(buttons);
    }

    private void Click(params string[] buttons)
    {
        // The tree is searched anew for each name, since one click can bring up the next button.
        foreach (var name in buttons) Stage.PopUpObject!.Tree().Last(widget => widget.Name == name).Click();
        Host.Frame();
    }
}
