/*
 * Runs shifts in the work window and checks pay, clock, strength, learning and the hold that the
 * opening story has on the player. The constructor loads the job and costume libraries, which the
 * window needs, and sets a start at 10:00 with full strength and no money. Work opens the window,
 * starts the shift and lets the given number of working hours pass. Results are read from
 * GameData, where the shift leaves them.
 */
using CoreGame;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Activities;

/// <summary>Hours at work. The internet café pays 7 an hour and closes at 22:00.</summary>
public sealed class ShiftTests : PopupTest
{
    /// <summary>
    /// Seconds that one hour of work takes on the screen.
    /// </summary>
    private const float Hour = 2;

    public ShiftTests()
    {
        Finish(JobLibrary.instance.getLibrary());
        Finish(CostumeLibrary.instance.getLibrary());
        (GameData.selectedJob, GameData.currentTime, GameData.energy, GameData.money) = ((int)jobType.PenjagaWarnet, 600, 100, 0);
    }

    private void Work(float hours)
    {
        Popups.InstantiatePopup(popupName.work);
        Host.Run(0.3f);
        Tap("work");
        // The tests mostly ask for half an hour more than they count, so that the last full hour
        // is surely booked.
        Host.Run(hours * Hour);
    }

    /// <summary>
    /// An hour costs 10 strength and begins only with more than 10 left: 20 allows one hour, 21
    /// allows two. An hour begun at 21:30 is paid in full, though it ends after closing time.
    /// </summary>
    [Theory]
    [InlineData(600, 100, 4.5f, 4, "Working…")]
    [InlineData(600, 20, 5, 1, "Too tired to go on")]
    [InlineData(600, 21, 5, 2, "Too tired to go on")]
    [InlineData(21 * 60 + 30, 100, 5, 1, "The shift is over")]
    public void Every_hour_is_paid_until_strength_or_shift_end(int clock, int energy, float hours, int paid, string status)
    {
        (GameData.currentTime, GameData.energy) = (clock, energy);
        Work(hours);
        Assert.Equal((paid * 7, paid * 7), (GameData.money, GameData.revenue));
        Assert.Equal((clock + paid * 60, energy - paid * 10), (GameData.currentTime, GameData.energy));
        Assert.Contains(status, Seen);
        // The whole shift counts as one piece of experience, however many hours it had.
        Assert.Equal(1, GameData.JOB_EXPERIENCE_DATA[(int)jobType.PenjagaWarnet]);
    }

    /// <summary>25 % of 7 is rounded up to 2.</summary>
    [Fact]
    public void A_blessing_lasts_for_three_hours()
    {
        (GameData.prayerEffectActive[0], GameData.prayerEffectActiveRewards[0]) = (3, 25);
        Work(4.5f);
        Assert.Equal(4 * 7 + 3 * 2, GameData.money);
        Assert.Equal(0, GameData.prayerEffectActive[0]);
    }

    /// <summary>About every third hour teaches something, until the day's measure or the last level is full.</summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(499, 0, true)]
    [InlineData(501, 0, false)]
    [InlineData(0, GameData.skillGainLimit, false)]
    public void Work_teaches(int experience, int gainedToday, bool learns)
    {
        var gained = 0;
        // Strength of 100 lasts nine hours, so eight days give 72 hours and about 24 gains. The
        // bounds are wide because chance decides. Experience is set back each day, so a row at 499
        // can learn again on the next.
        for (var day = 0; day < 8; day++)
        {
            (GameData.energy, GameData.currentTime) = (100, 600);
            (GameData.INTELLIGENCE_XP, GameData.BODY_PHYSIC_XP, GameData.COMMUNICATION_SKILL_XP) = (experience, experience, experience);
            (GameData.intGainToday, GameData.strGainToday, GameData.commGainToday) = (gainedToday, gainedToday, gainedToday);
            Work(9.5f);
            // The three measures did not start at zero in every row, so their starting value is
            // taken off.
            gained += GameData.intGainToday + GameData.strGainToday + GameData.commGainToday - 3 * gainedToday;
        }
        if (learns) Assert.InRange(gained, 4, 40);
        else Assert.Equal(0, gained);
    }

    /// <summary>At the bank it is offered before the shift.</summary>
    [Theory]
    [InlineData(jobType.PenjagaWarnet, popupName.work)]
    [InlineData(jobType.KasirBank, popupName.job)]
    public void Extra_pay_is_there_once_a_day(jobType job, popupName place)
    {
        var work = JobLibrary.instance.ReferenceJobList[GameData.selectedJob = (int)job];
        (GameData.INTELLIGENCE, GameData.COMMUNICATION_SKILL, GameData.FINANCE_SKILL) = (5, 5, 3);
        (GameData.OWNED_COSTUME[(int)work.costumeRequirement], GameData.coupon) = (1, 12);
        Popups.InstantiatePopup(place);
        Host.Run(0.3f);
        Tap("extra pay");
        Tap("yes");
        // Five coupons buy the pay of four hours, and the clock does not move.
        Assert.Equal((7, 4 * work.paymentPerHour, 600), (GameData.coupon, GameData.money, GameData.currentTime));
        Assert.Equal(GameData.money, GameData.revenue);
        Tap("extra pay");
        Assert.DoesNotContain("yes", Stage.PopUpObject!.Tree().Select(widget => widget.Name));
    }

    /// <summary>In the story's first days the player cannot leave work before he is tired, and then the story goes on.</summary>
    [Fact]
    public void The_first_job_leads_on_to_the_story()
    {
        GameData.INTRO_CUTSCENE_BRIDGE_STATE = 3;
        Popups.InstantiatePopup(popupName.work);
        Host.Run(0.3f);
        // Neither button may lead away from the work window here.
        Tap("back");
        Tap("close");
        Assert.IsType<jobOnWorkPopup>(Stage.PopUpObject);
        Tap("work");
        Host.Run(7.5f * Hour);
        // Seven hours bring 100 down to 30, where this shift ends, while an ordinary one goes on
        // to 10.
        Assert.Equal(30, GameData.energy);
        Assert.IsNotType<jobOnWorkPopup>(Stage.PopUpObject);
    }

    [Fact]
    public void The_story_waits_only_once_however_often_he_goes_back_to_the_board()
    {
        // Until the lesson about work is over
        (GameData.INTRO_CUTSCENE_BRIDGE_STATE, GameData.energy, Stage.tutorialIsRunning) = (3, 30, true);
        for (var i = 0; i < 2; i++)
        {
            Popups.InstantiatePopup(popupName.work);
            Host.Run(0.3f);
        }
        // Each visit finds the player tired while a lesson is running, so the story has to wait in
        // the queue. The second visit must not put it there again.
        Assert.Single(GameData.popupQueue);
    }
}
