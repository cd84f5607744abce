namespace CoreGame;

/// <summary>An ad of the network in front of everything else.
/// Escape always closes it, but only an ad that has run to its end earns a reward.</summary>
public sealed class NetworkAdScreen : Window
{
    private readonly TaskCompletionSource<AdOutcome> ended = new();
    private readonly AdCountdown countdown;

    private NetworkAdScreen(NetworkAd ad, bool isRewarded)
    {
        (Name, Size, Blocks) = ("network ad", App.Screen.Visible.Size * 2, true);
        var frame = Add(new PanelFrame(TextLibrary.showText("tX_commercial"), new(1460, 620)));
        frame.Add(new NativeAdsPanel(ad) { Scale = 1.5f });
        countdown = frame.Add(new AdCountdown(isRewarded ? GameData.LocalAdsRewardedDelayTime : 0, Remove) { Position = new(710, 300) });
        Confirmed += countdown.CloseButton.Press;
        Back += Remove;
        TakeFocus();
    }

    public static Task<AdOutcome> Show(NetworkAd ad, bool isRewarded) =>
        App.Scenes.Current?.Interface.Notices.Add(new NetworkAdScreen(ad, isRewarded)).ended.Task ?? Task.FromResult(AdOutcome.Failed);

    protected override void Paint(Painter painter) => painter.Fill(App.Screen.Visible, Style.Shadow.Fade(0.9f));

    protected override void Removed()
    {
        base.Removed();
        ended.TrySetResult(countdown.IsOver ? AdOutcome.Watched : AdOutcome.ClosedEarly);
    }
}
