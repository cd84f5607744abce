/*
 * Opens the weekly summary popup with a chosen week and purse, presses OK, and checks what money
 * remains and which popup follows: the ending scene, a call from the parents or a warning about
 * the rent. Week, purse, home and family live in static GameData, so a test sets them before
 * ReadSummary. Popups come one after another through the queue, so the order of taps, runs and
 * calls to gotoNextInQueue decides what a check sees.
 */
using CoreGame;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Days;

/// <summary>Sunday's reckoning.</summary>
public sealed class WeekSummaryTests : PopupTest
{
    public WeekSummaryTests() => Finish(ContentLibraries.LoadAll());

    /// <summary>
    /// Anything else that the summary depends on must be set before this call, because the popup
    /// opens at once and is on the stage when it returns.
    /// </summary>
    private void ReadSummary(int week, int money)
    {
        (GameData.CURRENT_WEEK, GameData.money) = (week, money);
        PopUpManager.queuePopup(new() { _popupName = popupName.weeklySummary }, runImmediately: true);
        Host.Run(0.3f);
    }

    private static string? FromHome(int week) => FromHome($"Sunday{week}");
    /// <summary>
    /// Gives the opening line only, as that is what a call that has just come up shows, or null
    /// when the library has no call for this reason.
    /// </summary>
    private static string? FromHome(string reason) => ExtraDialogueLibrary.instance.Find("Sundays", reason) is { } call
        ? TextLibrary.showText(call.NPCDialogue[0].dialogueScript[0].TextByLanguage) : null;

    /// <summary>
    /// The instalment is 150 in week 1, 300 in week 3 and 1000 in week 10. With 299 in week 3
    /// nothing is taken and the story ends; in week 11 nothing is due, so 5 stays 5.
    /// </summary>
    [Theory]
    [InlineData(1, 150, 0, false), InlineData(3, 299, 299, true), InlineData(10, 1000, 0, false), InlineData(11, 5, 5, false)]
    public void The_instalment_is_paid_or_the_story_ends(int week, int money, int left, bool endsBadly)
    {
        (GameData.revenue, GameData.expenditure) = (70, 30);
        ReadSummary(week, money);
        Assert.Equal(week <= 10, Seen.Contains(TextLibrary.showText("tX_parentDebt")));
        Tap("OK");

        // The week's revenue and expenditure go back to zero even if the debt could not be paid.
        Assert.Equal((left, 0, 0), (GameData.money, GameData.revenue, GameData.expenditure));
        Assert.Equal(endsBadly, Stage.PopUpObject is CGScenePopup);
        // The parents ring up after they have received money
        Assert.Equal(week <= 10 && !endsBadly, Stage.PopUpObject is DialogueSystem talk && talk.currentSentence == FromHome(week));
    }

    /// <summary>
    /// Week 10 asks for 1000: 300 + 699 is one short, 300 + 700 just suffices, and 1200 needs no
    /// savings.
    /// </summary>
    [Theory]
    [InlineData(300, 699, false), InlineData(300, 700, true), InlineData(1200, 0, true)]
    public void Savings_pay_what_the_purse_lacks(int money, int saved, bool isPaid)
    {
        GameData.BANK_MONEY_SAVING = saved;
        ReadSummary(10, money);
        // The purse of 300 lacks 700, and the summary names that sum only when it really comes out
        // of the savings.
        Assert.Equal(isPaid && money < 1000, Seen.Contains("+700"));
        Tap("OK");
        // Purse and savings are added up, so this also holds that a failed payment takes nothing
        // from either.
        Assert.Equal(isPaid ? money + saved - 1000 : money + saved, GameData.money + GameData.BANK_MONEY_SAVING);
        Assert.Equal(!isPaid, Stage.PopUpObject is CGScenePopup);
    }

    [Theory, InlineData(1, 99, true), InlineData(1, 100, false), InlineData(3, 0, false)]
    public void Who_then_lacks_money_for_the_rent_learns_it_at_once_and_again_if_he_spends_it(int home, int left, bool isShort)
    {
        (GameData.KOSAN, GameData.DAY) = (home, (int)dayEnum.Sunday);
        // The debts are counted from zero, so index 2 is week 3, and exactly the wanted rest stays
        // in the purse after paying.
        ReadSummary(3, GameData.weeklyDebt[2] + left);
        Tap("OK");
        // With 99 left, the first round warns, the second stays silent because nothing has
        // changed, and the third warns again. With 100 left, or in home 3, no round does.
        foreach (var (spent, isTold) in (ReadOnlySpan<(int, bool)>)[(0, isShort), (0, false), (50, isShort)])
        {
            // Earning comes first, so the purse climbs from 99 to 149, enough for the rent, and
            // then falls short again. Without that climb there would be no new shortage to tell.
            GameData.Earn(spent);
            GameData.Spend(spent);
            // First his parents ring up
            Stage.PopUpObject?.closeMenu();
            Host.Run(0.3f);
            Assert.Equal(isTold, (Stage.PopUpObject as DialogueSystem)?.currentSentence.Contains("Rv 99") == true);
            // A new DaySystem each round shows that what has already been told is not remembered
            // in the object itself.
            new DaySystem().EveningBegan();
            Popups.gotoNextInQueue();
        }
    }

    [Theory]
    [InlineData(400, 250, false), InlineData(100, 100, true)]
    public void Another_scene_in_between_changes_nothing(int money, int left, bool endsBadly)
    {
        ReadSummary(1, money);
        // The player leaves while the summary is still open and OK is never pressed. Still 150
        // must go exactly once, 400 becoming 250, and a purse of 100 must still lead to the
        // ending.
        GoTo("area04");
        Popups.gotoNextInQueue();
        Host.Run(0.3f);

        Assert.Equal((left, endsBadly), (GameData.money, Stage.PopUpObject is CGScenePopup));
    }

    [Theory]
    [InlineData(9, false), InlineData(10, true), InlineData(12, true)]
    public void The_last_instalment_ends_the_quest_even_with_an_empty_purse_or_weeks_later(int week, bool isOver)
    {
        // Then there is no money for the rent, but the joy at home comes first
        (GameData.KOSAN, GameData.DAY) = (1, (int)dayEnum.Sunday);
        QuestManager.takenGuidanceQuest.Add(new() { questType = GuidanceQuestType.PayingOffDebt });
        // The purse holds just the instalment, so nothing is left after paying. Past the end of
        // the list the debt is 0, which lets week 12 start with an empty purse.
        ReadSummary(week, GameData.weeklyDebt.ElementAtOrDefault(week - 1));
        Tap("OK");

        Assert.Equal(!isOver, QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.PayingOffDebt));
        // In week 12 the parents still make the call of week 10, the one for the last instalment.
        Assert.Equal(FromHome(Math.Min(week, 10)), Assert.IsAssignableFrom<DialogueSystem>(Stage.PopUpObject).currentSentence);
    }

    /// <summary>In the weeks in which the parents receive money they speak of that instead.</summary>
    [Theory, InlineData(13, 7, true), InlineData(14, 14, false), InlineData(9, 7, false)]
    public void On_Sunday_the_parents_ask_after_a_child_that_was_born_since_the_last(int week, int daysAgo, bool theyRing)
    {
        (GameData.MARRIED, GameData.CURRENT_WEEK, GameData.DAY) = (1, week - daysAgo / 7, (int)dayEnum.Sunday);
        // The first call notes a household without a baby, the second notices the birth. The week
        // is still the earlier one then, for example 13 - 7 / 7 = 12, and ReadSummary moves on to
        // 13.
        TownNews.Listen();
        GameData.WIFE_HASBABY = true;
        TownNews.Listen();
        ReadSummary(week, 2000);
        Tap("OK");
        Assert.Equal(theyRing, (Stage.PopUpObject as DialogueSystem)?.currentSentence == FromHome("birth"));
    }

    /// <summary>
    /// The wedding falls on the Sunday of week 8. A summary in that same week brings the wedding
    /// call, one in week 9 the usual call about the money.
    /// </summary>
    [Theory, InlineData(8, "wedding"), InlineData(9, "Sunday9")]
    public void On_his_wedding_day_the_parents_do_not_speak_of_money(int week, string call)
    {
        (GameData.CURRENT_WEEK, GameData.DAY) = (8, (int)dayEnum.Sunday);
        TownNews.Listen();
        GameData.MARRIED = 1;
        TownNews.Listen();
        ReadSummary(week, 2000);
        Tap("OK");
        Assert.Equal(FromHome(call), (Stage.PopUpObject as DialogueSystem)?.currentSentence);
    }

    [Fact]
    public void An_apartment_earns_for_five_pieces_of_a_kind_and_tells_of_the_others()
    {
        // Seven pieces of one kind and six of another, so both go over the limit of five, by two
        // and by one.
        var pieces = Enumerable.Repeat(0, 7).Concat(Enumerable.Repeat(1, 6)).Select(item => new ApartmentItems { itemId = item });
        GameData.localApartments = [new() { Furnitures = [.. pieces] }];
        var catalogue = itemLibrary.instance.ReferenceApartmentItemList;
        (GameData.DAY, GameData.CURRENT_WEEK, GameData.money) = ((int)dayEnum.Saturday, 20, 0);
        DataLoader.dayStartCheck();
        Assert.Equal(1500 + 5 * (catalogue[0].itemValue + catalogue[1].itemValue), GameData.money);

        Popups.gotoNextInQueue();
        Host.Run(0.3f);
        Tap("OK");
        // The 3 is the sum of the pieces that earn nothing, 2 + 1, and the 5 is the limit for a
        // kind.
        Assert.Contains(TextLibrary.showText("tX_ApartmentItemReachLimit", "3", "5"), Seen);
        Tap("OK");
        Assert.IsNotType<weekSummary>(Stage.PopUpObject);
    }
}
