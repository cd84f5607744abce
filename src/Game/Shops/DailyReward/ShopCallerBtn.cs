namespace CoreGame;

/// The present on the screen's edge. While the daily reward can be taken it has a mark, and it sparkles.
public sealed class ShopCallerBtn : PopupCallerBtn
{
    private readonly Sparkles freeIcon;
    private bool hasAsked;

    public ShopCallerBtn() : base("gift", popupName.dailyRewards)
    {
        freeIcon = Add(new Sparkles { Name = "free", Visible = false, Scale = 0.8f });
        dailyRewardMenu.OnLogin += DisableNotice;
    }

    /// It asks once in each scene, when it is first seen.
    protected override void Update()
    {
        base.Update();
        if (hasAsked) return;
        hasAsked = true;
        Wait.Run(InitializeNotice);
    }

    protected override void Removed()
    {
        base.Removed();
        dailyRewardMenu.OnLogin -= DisableNotice;
    }

    private async Task InitializeNotice()
    {
        if (!adTool.CheckForInternetConnection() || !await DailyRewardManager.isAllowGetRewardNow() || !IsAlive) return;
        enableNoticeSign();
        freeIcon.Visible = true;
    }

    private void DisableNotice()
    {
        disableNoticeSign();
        freeIcon.Visible = false;
    }
}
