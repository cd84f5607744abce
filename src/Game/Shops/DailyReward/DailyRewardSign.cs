namespace CoreGame;

/// <summary>Marks the button for the daily reward while the player can take one.</summary>
public sealed class DailyRewardSign(PopupCallerBtn present) : Component
{
    private readonly Sparkles freeIcon = present.Add(new Sparkles { Name = "free", Visible = false, Scale = 0.8f });
    private bool hasAsked;

    public override void Created() => dailyRewardMenu.OnLogin += DisableNotice;

    /// <summary>Asks once in each scene whether a reward is due, when the button is first visible.</summary>
    public override void Frame()
    {
        if (hasAsked || !present.IsOnScreen) return;
        hasAsked = true;
        Wait.Run(InitializeNotice);
    }

    protected override void Ended() => dailyRewardMenu.OnLogin -= DisableNotice;

    private async Task InitializeNotice()
    {
        if (!adTool.CheckForInternetConnection() || !await DailyRewardManager.isAllowGetRewardNow() || !present.IsAlive) return;
        present.enableNoticeSign();
        freeIcon.Visible = true;
    }

    private void DisableNotice()
    {
        present.disableNoticeSign();
        freeIcon.Visible = false;
    }
}
