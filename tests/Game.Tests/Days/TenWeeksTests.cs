/*
 * Plays 84 nights in a row for each of three seeds and checks the rules of the game every morning.
 * The loop notes money and bill, sleeps, then compares the calendar, money, popups, errands and
 * shops with what the night should have done. Log lines that contain "failed" and the length of
 * each night are gathered on the way and judged after the last one. The state carries over from
 * night to night, so the checks that change it also prepare the next round.
 */
using System.Diagnostics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Days;

/// <summary>Many nights, one after the other, with everything that can happen in them.</summary>
public sealed class TenWeeksTests : NightTest
{
    private const int Weeks = 12;
    /// <summary>Milliseconds.</summary>
    private const double LongestNight = 50;

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void Ten_weeks_and_more_follow_the_rules(int seed)
    {
        // The seed fixes the random choices, so a failing run can be repeated. It is also the
        // KOSAN level, so the bill is checked for seed 3 alone.
        var random = new Random(seed);
        var (faults, nights) = (new List<string>(), new List<double>());
        void Note(string line)
        {
            if (line.Contains("failed")) faults.Add(line);
        }
        foreach (var resident in NPCDataLibrary.NPCDataList)
            (resident.friendshipStatus, resident.relationshipLevel) = (random.Next(3) > 0 ? 1 : 0, 1);
        (GameData.KOSAN, GameData.LUCK, GameData.BANK_MONEY_SAVING, GameData.petUnlocked) = (seed, seed, 1250, true);
        GameData.money = 20_000;

        Log.Written += Note;
        for (var night = 1; night <= Weeks * 7; night++)
        {
            // Read afresh each night, so the instalment taken in ReadSummary doesn't upset the
            // next comparison.
            var (money, bill) = (GameData.money, GameData.UtilitybillToBePaid);
            (GameData.energy, GameData.currentTime) = (random.Next(100), random.Next(1000, 1560));
            if (QuestManager.AvailableDailyQuest.Count > 0 && random.Next(3) == 0) Take(QuestManager.AvailableDailyQuest[0]);

            var bedtime = Stopwatch.GetTimestamp();
            var queue = Sleep();
            // The median is judged at the end: of 84 sorted times the one at index 42 must be
            // within the limit, so up to 41 nights may be slower.
            nights.Add(Stopwatch.GetElapsedTime(bedtime).TotalMilliseconds);

            // Day 0 is Monday and weeks count from 1: night 6 gives day 6 of week 1, night 7 gives
            // day 0 of week 2.
            Assert.Equal(
                (night % 7, night / 7 + 1, 360, 100),
                (GameData.DAY, GameData.CURRENT_WEEK, GameData.currentTime, GameData.energy));
            var (isMonday, isSunday) = (GameData.DAY == 0, GameData.DAY == 6);
            // Monday takes the rent and Sunday adds 12; on other days a night leaves the money as
            // it was. This must run before ReadSummary, which takes money too.
            Assert.Equal(money - (isMonday ? GameData.kosanRent[GameData.KOSAN] : 0) + (isSunday ? 12 : 0), GameData.money);
            Assert.Equal(isSunday, queue.Exists(packet => packet._popupName == popupName.weeklySummary));
            if (GameData.KOSAN == 3) CheckBill(bill);
            CheckErrands();
            CheckShops();
            if (isSunday) ReadSummary();
        }
        Log.Written -= Note;
        Faults.None(faults);
        // Some nights the machine is busy with something else
        Assert.InRange(nights.Order().ElementAt(nights.Count / 2), 0, LongestNight);
    }

    private static void Take(Quest quest)
    {
        QuestManager.AvailableDailyQuest.Remove(quest);
        // Replaces the whole list, so at most one errand is taken at a time.
        QuestManager.takenDailyQuest = [quest];
    }

    /// <summary>The bill grows by 25 a day. On Wednesday the power is cut if it was not paid.</summary>
    private static void CheckBill(int before)
    {
        Assert.Equal(before == 0 || GameData.DAY != 2, GameData.utilityBillIsPaid);
        Assert.Equal(before + (GameData.utilityBillIsPaid ? 25 : 0), GameData.UtilitybillToBePaid);
        // Pays by hand after a cut, so the bill starts again at 0. It reaches 150 by Tuesday, six
        // nights later, and is cut again on Wednesday.
        if (!GameData.utilityBillIsPaid) (GameData.utilityBillIsPaid, GameData.UtilitybillToBePaid) = (true, 0);
    }

    private static void CheckErrands()
    {
        Quest[] errands = [.. QuestManager.AvailableDailyQuest, .. QuestManager.takenDailyQuest];
        // Open and taken errands are checked together: a new one may not repeat the category or
        // owner of one already taken.
        Assert.Distinct(errands.Select(quest => quest.category));
        Assert.Distinct(errands.Select(quest => quest.owner));
        Assert.All(QuestManager.AvailableDailyQuest, quest => Assert.InRange(quest.inactivityDurationCount, 1, 3));
        Assert.All(errands, quest =>
        {
            Assert.Equal(1, NPCDataLibrary.getCharacterFromIndex(quest.owner)!.friendshipStatus);
            Assert.InRange(quest.rewards.Single().coupon, 4, 6);
            var said = quest.Texts;
            // "[]", "VAR" and "$" would be placeholders left unfilled. The text is passed as the
            // message, so a failure shows it.
            Assert.All((string[])[said.SMStitle, said.QuestStartConversation, said.QuestMidConversation, said.QuestEndConversation],
                text => Assert.False(text.Length == 0 || text.Contains("[]") || text.Contains("VAR") || text.Contains('$'), text));
        });
    }

    private static void CheckShops()
    {
        // Intersect drops duplicates, so this counts two different items from the possible ones
        // and ignores any others.
        Assert.Equal(2, GameData.BuNoerExtraInventory.Select(item => (ItemEnum)item).Intersect(GameData.PossibleBuNoerItems).Count());
        Assert.NotEmpty(GameData.BookstoreExtraInventory);
        Assert.Equal(GameData.DAY == 6 ? 0 : 3, GameData.PakTatangExtraInventoryAmount.Sum());
    }

    /// <summary>Reads the summary of the week, which takes the instalment in the first ten weeks.</summary>
    private void ReadSummary()
    {
        // On Sunday CURRENT_WEEK is still the week that ends, so week 1 reads index 0. Past the
        // end of the list the debt is 0.
        var debt = GameData.weeklyDebt.ElementAtOrDefault(GameData.CURRENT_WEEK - 1);
        var money = GameData.money;
        Stage.InstantiatePopup(popupName.weeklySummary);
        Host.Run(0.2f);
        // The instalment and the reset of revenue are checked only after the popup has run and
        // been closed.
        Stage.PopUpObject!.closeMenu();
        Assert.Equal((money - debt, 0), (GameData.money, GameData.revenue));
    }
}
