/*
 * Runs the work popup, where steps of game time add up to paid hours. The constructor builds the
 * frame, the stage and the buttons, and Start then opens in a break. The work button sets
 * isWorking, after which Update feeds the elapsed steps to WorkStep, and every full hour is booked
 * by workResult. Each change of state ends in changeUI, which brings the texts, the buttons and
 * the stage into line with isWorking and GameData. MustStay guards the player's own ways out.
 */
namespace CoreGame;

/// <summary>The player at work: hours turn into money while the town passes by.</summary>
[Popup(popupName.work)]
public sealed partial class jobOnWorkPopup : menuBase
{
    private const float PillHeight = 366;
    /// <summary>
    /// Read once, when the popup is created, so GameData.selectedJob must be set before that, as
    /// jobSelectionButton does.
    /// </summary>
    private readonly jobBase selectedJob = JobLibrary.instance.ReferenceJobList[GameData.selectedJob];
    /// <summary>
    /// Only the start of an hour is measured against this. With an end at 1020, work at 1010 is
    /// still allowed and runs until 1070.
    /// </summary>
    private readonly int shiftEnds;
    private readonly jobSceneAnimator stage;
    private readonly SceneWindow window;
    private readonly ClockPill timeText;
    private readonly Purse moneyText, couponText;
    private readonly EnergyBar powerBar;
    private readonly HourCoin hourCoin;
    private readonly Label statusText;
    private readonly ExtraPay extraPay;
    private readonly PushButton workButton, backToMenuButton;

    public jobOnWorkPopup()
    {
        var check = new JobCheck(selectedJob);
        shiftEnds = check.Ends;
        var name = TextDisplayHelper.translateJobName(selectedJob.jobName.ToString());
        var frame = Add(new PanelFrame(TextLibrary.showText("tX_workingAs", name), new(1760, 980)) { Position = new(0, -14) });

        var scene = new Scene("job");
        stage = scene.Add("Script").Add(new jobSceneAnimator(selectedJob));
        window = frame.Add(new SceneWindow(scene, 18, Style.Paper) { Size = new(1716, 570), Position = new(0, 176) });
        frame.Add(new WorkBanner { Position = new(546, -66), Scale = 0.92f });
        // The pill gets the method and not a number, because the time also depends on workCount:
        // at 480 minutes with 50 of 100 steps done it is 510.
        timeText = frame.Add(new ClockPill(RunningTime));
        (couponText, moneyText) = (frame.Add(new Purse("coupon")), frame.Add(new Purse("coin")));
        frame.Add(new DayStrip(check.Starts, check.Ends, RunningTime) { Size = new(1640, 58), Position = new(0, -146) });

        hourCoin = frame.Add(new HourCoin(selectedJob.paymentPerHour) { Position = new(-752, -300) });
        statusText = frame.Add(new Label("", Style.Name with { LineHeight = 1 }) { Size = new(340, 84), Position = new(-458, -252) });
        powerBar = frame.Add(new EnergyBar { Position = new(-462, -344) });
        extraPay = new(this, selectedJob);
        frame.Add(extraPay.rewardedAdButton).Position = new(20, -246);
        frame.Add(extraPay.rewardedCouponButton).Position = new(20, -364);
        workButton = frame.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.WORK), startWorking)
        {
            Name = "work", Size = new(440, 104), Position = new(594, -246),
        });
        backToMenuButton = frame.Add(new PushButton("", backStopFunction, ButtonKind.Other)
        {
            Name = "back", Size = new(440, 104), Position = new(594, -364),
        });
        frame.CloseButton.Visible = true;
        frame.CloseButton.BringToFront();
        // Has to be set before Start, since changeUI relies on it being there.
        closeButton = frame.CloseButton;
        // The ribbon lies over the stage
        frame.Children[0].BringToFront();
    }

    /// <summary>True when the player cannot leave yet: the story wants him to earn something first, and there is still work.</summary>
    private bool MustStay => canWorkCheck()
        && (GameData.INTRO_CUTSCENE_BRIDGE_STATE > IntroBridge.ToTheMarket || tutorialManager.IsRunning(tutorialEnum.jobTutorial));

    public override void Start()
    {
        base.Start();
        // Opens the popup in a break and fills its texts through changeUI. If the intro is waiting
        // at the board and the energy is 40 or less, this already closes the popup and queues the
        // cutscene.
        stopWorking();
        soundLibrary.playMusic(musicEnum.WorkTheme);
    }

    /// <summary>The time of day in minutes. It also moves during an hour of work, not only at its end.</summary>
    private int RunningTime() => GameData.currentTime + workCount * 60 / StepsAnHour;

    protected override void Update()
    {
        base.Update();
        // Makes up for each step since the last frame, so the pay does not depend on the frame
        // rate. The counter also runs on in a break, where WorkStep returns at once; otherwise the
        // idle steps would be worked off in one go afterwards.
        for (; steps < App.Time.StepCount; steps++) WorkStep();
        hourCoin.Share = workCount / (float)StepsAnHour;
        (moneyText.Value, couponText.Value) = (GameData.money, GameData.coupon);
        // Placed anew in each frame from the current sizes: the clock keeps its left edge at -800,
        // the money its right edge at 800, and the coupons stay 42 to the left of the money.
        timeText.Position = new(timeText.Size.X / 2 - 800, PillHeight);
        moneyText.Position = new(800 - moneyText.Size.X / 2, PillHeight);
        couponText.Position = new(moneyText.Position.X - (moneyText.Size.X + couponText.Size.X) / 2 - 42, PillHeight);
    }

    /// <summary>Shows what the player may do now.</summary>
    private void changeUI()
    {
        var canWork = canWorkCheck();
        // Tiredness is tested first, so a tired player reads about that even when the shift is
        // over as well.
        statusText.Text = TextLibrary.showText(GameData.energy <= JobCheck.TiredAt ? "tX_tooTiredWork" : !canWork ? "tX_WorkOver"
            : isWorking ? "tX_statusWorking" : "tX_statusBreak");
        (workButton.Enabled, stage.isWorking) = (canWork && !isWorking, isWorking);
        backToMenuButton.Text = isWorking
            ? TextDisplayHelper.DisplayUIText(UITextDisplay.CANCEL)
            : $"< {TextDisplayHelper.DisplayUIText(UITextDisplay.BACK)}";
        // Both ways out are locked together. backStopFunction and closeMenu test MustStay again
        // for calls that do not come from an enabled button.
        backToMenuButton.Enabled = closeButton!.Enabled = !MustStay;
        extraPay.Show(canWork);
    }

    /// <summary>Ends the work or, in a break, goes back to the job's details.</summary>
    private void backStopFunction()
    {
        if (MustStay) return;
        if (isWorking)
        {
            // workCount is kept, so an hour left after 60 steps needs only 40 more when the work
            // goes on.
            stopWorking();
            return;
        }
        // With news waiting, the popup closes instead of going back to the details, because
        // closeMenu is what shows the reminder.
        if (HasNewsOfTheGirls)
        {
            closeMenu();
            return;
        }
        _popupmanager.InstantiatePopup(popupName.job);
        soundLibrary.startThemeSong();
    }

    public override void closeMenu()
    {
        // GoOnWithTheStory calls the base method directly and so passes by this test and the
        // reminder below.
        if (!IsAlive || MustStay) return;
        // The quest is looked up while the popup is still open, but its reminder is shown only
        // after closing.
        var quest = HasNewsOfTheGirls ? QuestManager.takenGuidanceQuest.Find(IsNews) : null;
        base.closeMenu();
        if (quest != null) QuestManager.showReminderGuidanceQuest(quest, true);
    }

    /// <summary>True when the first errand of the story has been given, but the player has not been told about it.</summary>
    private bool HasNewsOfTheGirls => _gamebase.GetSceneName() == nameof(sceneName.area01)
        && GameData.HasSeen(cutsceneTitleEnum.intro05) && QuestManager.takenGuidanceQuest.Exists(IsNews);

    private static bool IsNews(GuidanceQuest quest) => quest is { questType: GuidanceQuestType.MeetWithGirls, isAlreadyAnnounce: false };

    protected override void Removed()
    {
        base.Removed();
        // Work has moved the clock, so the scene is told to update its time, unless it is being
        // closed itself.
        if (!_gamebase.Scene.IsClosed) _gamebase.updateTime();
    }
}
