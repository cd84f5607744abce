/*
 * Draws both weeks once and afterwards changes only the timer label. Update calls timeLeft, rounds
 * the result to whole seconds and rewrites the text when that number differs from the last one
 * shown.
 */
namespace CoreGame;

/// <summary>All days of the cycle, with the time until the next reward and the day of the next cycle.</summary>
public sealed class CyclePage : Widget
{
    private readonly Label claimTimer;
    private readonly Func<TimeSpan>? timeLeft;
    /// <summary>
    /// No remaining time of zero or more gives -1, so the first Update writes the label.
    /// </summary>
    private int secondsShown = -1;

    /// <summary>`timeLeft` is null when the player has taken all rewards of the cycle.</summary>
    public CyclePage(IReadOnlyList<LoginRewards> cycle, DateTime resetTime, Func<TimeSpan>? timeLeft)
    {
        this.timeLeft = timeLeft;
        claimTimer = Add(new Label(TextLibrary.showText("tX_dailyAllTaken"), Style.Name.Centered with { Size = 48, MaxLines = 1 })
        {
            Name = "claimTimer", Size = new(1100, 76), Position = new(0, 318),
        });
        // Week 0 is placed at height 150 and week 1 at -84.
        for (var week = 0; week < 2; week++) Add(DailyRewardIcon.Week(cycle, week, new(148, 210))).Position = new(0, 150 - week * 234);
        var date = $"{resetTime.Day} {TextDisplayHelper.showMonthName(resetTime.Month, false)}, {resetTime:HH:mm}";
        Add(new Label(TextLibrary.showText("tX_dailyClaimInfoText"), Style.Text.Centered)
        {
            Size = new(1120, 60), Position = new(0, -256),
        });
        Add(new Label(TextLibrary.showText("tX_DailyRewardReset", date), Style.Note.Centered with { Size = 32 })
        {
            Size = new(1120, 52), Position = new(0, -318),
        });
    }

    protected override void Update()
    {
        // Without a timer the label keeps the text that says all rewards are taken.
        if (timeLeft == null) return;
        // Rounding up holds back the text for a due reward until no time is left: 0.2 seconds
        // still shows 00:00:01.
        var seconds = (int)Math.Ceiling(timeLeft().TotalSeconds);
        if (seconds == secondsShown) return;
        secondsShown = seconds;
        // 3661 seconds read 01:01:01. Hours do not wrap at a day, so 90000 seconds read 25:00:00.
        claimTimer.Text = seconds == 0
            ? TextLibrary.showText("tX_ableToClaimNow")
            : $"{TextLibrary.showText("tX_timeBeforeDailyRewardClaim")} {seconds / 3600:D2}:{seconds / 60 % 60:D2}:{seconds % 60:D2}";
    }
}
