namespace CoreGame;

/// <summary>The daily reward: today's present when it is due, else the whole cycle and the time until the next one.</summary>
[Popup(popupName.dailyRewards)]
public sealed partial class dailyRewardMenu() : hapeMenuBase(new(TextLibrary.showText("tX_dailyTitleText")))
{
    private List<LoginRewards> loginRewards = [];
    private DateTime timeAtLoading, resetTime;
    private double loadedAt;
    /// <summary>When the countdown ends, in seconds since the program's start; null when there is no countdown.</summary>
    private double? dueAt;

    /// <summary>The button that leads back to the phone if that was open before; otherwise the one that closes the popup.</summary>
    protected override Button? WayBack => LeadsBack ? base.WayBack : closeButton;

    /// <summary>The server's time: the time at loading, plus the seconds since then.</summary>
    private DateTime currentTime => timeAtLoading.AddSeconds(App.Time.Seconds - loadedAt);

    internal override void PlayOpenSound()
    {
        soundLibrary.playSound(soundEnum.click01);
        base.PlayOpenSound();
    }

    public override void Start()
    {
        base.Start();
        Run(Load);
    }

    protected override void Update()
    {
        base.Update();
        if (dueAt is not { } due || App.Time.Seconds < due) return;
        dueAt = null;
        Run(Load);
    }

    private async Task Load(CancellationToken closed)
    {
        var loadingText = ShowWaiting();
        if (await Fetch(closed) is { } code)
        {
            loadingText.Text = TextLibrary.showText("tX_failedToLoadDailyRewards", code);
            frame.Page.Children[0].Remove();
            frame.Page.Add(new Image(Icons.Get("gift-empty")) { Size = new(280), Position = new(0, 70) });
            soundLibrary.playSound(soundEnum.zonk);
            return;
        }
        var isLeft = GameData.loginRewardsDay < loginRewards.Count;
        var allowLogin = isLeft && await DailyRewardManager.isAllowGetRewardNow(currentTime);
        frame.Page.Clear();
        if (allowLogin) ShowClaim();
        else frame.Page.Add(new CyclePage(loginRewards, resetTime, isLeft ? TimeLeft : null));
        if (!allowLogin && isLeft && TimeLeft() > TimeSpan.Zero) dueAt = App.Time.Seconds + TimeLeft().TotalSeconds + 0.01;
    }

    private TimeSpan TimeLeft() => DailyRewardManager.TimeLeft(currentTime);

    private Label ShowWaiting()
    {
        frame.Page.Clear();
        frame.Page.Add(new GiftBox { Position = new(0, 70) });
        return frame.Page.Add(new Label(TextLibrary.showText("tX_dailyWrapping"), Style.Name.Centered)
        {
            Name = "loadingText", Size = new(1000, 130), Position = new(0, -240),
        });
    }

    /// <summary>Loads the cycle. Returns null, or a code for what has failed. Changes the game only when everything has been
    /// loaded.</summary>
    private async Task<string?> Fetch(CancellationToken closed)
    {
        var manager = DailyRewardManager.instance;
        var (obtained, date) = await timeTool.getCurrentTime();
        closed.ThrowIfCancellationRequested();
        if (!obtained) return "NGST";
        (timeAtLoading, loadedAt) = (date, App.Time.Seconds);
        var (_, entry) = await manager.GetRewardEntryData();
        closed.ThrowIfCancellationRequested();
        if (entry == null) return "NGED";
        var hasCycle = manager.HoldsCurrentCycle || (await manager.GetCycleRewards()).ok;
        closed.ThrowIfCancellationRequested();
        if (!hasCycle) return manager.loginRewards.Count > 0 ? "NGLRO" : "NGLR";
        loginRewards = [.. manager.loginRewards.Take(DailyRewardManager.CycleDays)];
        if (loginRewards.Count == 0) return "NGLRC";
        if (DailyRewardManager.IsOfEarlierCycle(entry)) (GameData.loginRewardsDay, GameData.lastLoginRewardDate) = (0, "");
        resetTime = OnOwnClock(entry.startWeekDate.AddDays(DailyRewardManager.CycleDays));
        if (loginRewards.ElementAtOrDefault(GameData.loginRewardsDay) is not { CanBePaid: false } strange) return null;
        Log.Warn($"The daily reward \"{strange.identifier}\" ({strange.amount}) cannot be paid");
        return "NGLRC";
    }

    /// <summary>Converts a date from the server's time zone to the player's. Time zones differ by multiples of 15 minutes.</summary>
    private DateTime OnOwnClock(DateTime date) => date.AddMinutes(Math.Round((App.Clock.Now - currentTime).TotalMinutes / 15) * 15);
}
