/*
 * Lives through days and weeks by working, shopping, eating and sleeping, and checks money, energy
 * and the calendar in GameData. Habits plays single actions, while SensiblePlayer strings them
 * together to whole days for the test of the debt. One test pays every instalment, another pays
 * none and goes on from the bad ending to a new game.
 */
using CoreGame;
using Tirovan.Tools;
using Xunit.Abstractions;

namespace Tirovan.Tests;

/// <summary>Days and weeks of a life in town, played through doors, counters and buttons.</summary>
public sealed class DailyRoundTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;
    private readonly ITestOutputHelper output;

    public DailyRoundTests(ITestOutputHelper output) => (he, this.output) = (new(player), output);

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData(languageCode.English), InlineData(languageCode.Thai)]
    public void A_day_of_work_pays_for_a_meal(languageCode language)
    {
        GameData.language = (int)language;
        he.Work(jobType.PenjagaWarnet, hours: 4);
        // Four hours at 7 make 28. The numbers must be the same in both languages, so finding
        // buttons may not depend on English.
        Assert.Equal((28, 60), (GameData.money, GameData.energy));

        he.Visit(popupName.buyIndomarket);
        he.Buy(ItemEnum.Roti);
        he.Eat(ItemEnum.Roti);
        // The loaf costs 11 and gives 18: 28 becomes 17, and 60 becomes 78.
        Assert.Equal((17, 78), (GameData.money, GameData.energy));

        he.Sleep();
        Assert.Equal(((int)dayEnum.Wednesday, 100), (GameData.DAY, GameData.energy));
    }

    [Fact]
    public void A_sensible_player_pays_all_ten_instalments()
    {
        var life = new SensiblePlayer(player, he);
        foreach (var (week, debt) in GameData.weeklyDebt.Index())
        {
            do life.LiveADay();
            while (GameData.DAY != (int)dayEnum.Saturday);
            // Saturday is played without its night, because the purse has to be read between the
            // last spending and the payment.
            life.SpendTheDay();
            var purse = GameData.money;
            he.Sleep();
            // Stops at the summary, before anything that follows it could change the money.
            he.ReadOn(until: () => Habits.Popup is weekSummary);
            player.Wait(0.5f);
            output.WriteLine($"Week {week + 1}: {purse} - {debt}, as {(jobType)GameData.selectedJob}");
            // Index counts from zero, so after the first Saturday night the week must be 1 and the
            // purse smaller by the first debt.
            Assert.Equal((week + 1, purse - debt), (GameData.CURRENT_WEEK, GameData.money));
        }
        he.ReadOn();
        Assert.Contains(nameof(popupName.questReward), he.Read);
        Assert.False(QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.PayingOffDebt));
    }

    [Fact]
    public void An_idle_player_gets_the_bad_ending_and_can_begin_anew()
    {
        while (GameData.DAY != (int)dayEnum.Sunday) he.Sleep();
        he.ReadOn(until: () => player.Scene.Name == "mainMenu");
        // What was read before the summary is dropped; the ending's picture must come directly
        // after it.
        Assert.Equal([nameof(popupName.weeklySummary), nameof(popupName.CGscene)],
            he.Read.SkipWhile(name => name != nameof(popupName.weeklySummary)).Take(2));

        player.SkipToMenu();
        player.Tap("New Game");
        player.Wait(0.5f);
        player.Type("Budi");
        player.Tap("start");
        player.Until(() => player.IsFreeIn("kampungHalaman"), "the parents' yard", 30);
        // Name, week and day must all be those of a new life, with nothing left of the lost one.
        Assert.Equal(("Budi", 1, (int)dayEnum.Monday), (GameData.playerName, GameData.CURRENT_WEEK, GameData.DAY));
    }
}
