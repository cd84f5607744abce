namespace CoreGame;

/// <summary>While the daily reward can be taken, the present on the screen's edge has a mark, and it sparkles.</summary>
public sealed class DailyRewardSign(PopupCallerBtn present) : Component
{
    private readonly Sparkles freeIcon = present.Add(new Sparkles { Name = "free", Visible = false, Scale = 0.8f });
    private bool hasAsked;

    public override void Created() => dailyRewardMenu.OnLogin += DisableNotice;

    /// <summary>It asks once in each scene, when the present is first seen.</summary>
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
