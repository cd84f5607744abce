using CoreGame;

namespace breakScene;

/// A commercial over an open popup, for a reward that this popup pays itself.
public sealed class CommercialBreak : Window
{
    private readonly TaskCompletionSource<bool> watched = new();

    private CommercialBreak()
    {
        (Name, Size, Blocks) = ("commercial", App.Screen.Visible.Size * 2, true);
        var screen = Add(new CommercialScreen(CommercialScreen.Draw(), isRewarded: true, Close));
        Confirmed += screen.TryToClose;
        Back += screen.TryToClose;
        TakeFocus();
        adTool.resetInterstitialTimer();
    }

    /// The network's where it has one, else the town's. True when the player has seen it to the end.
    public static Task<bool> Watch(Widget popup, RewardAdType placement) =>
        adTool.IsRewardedAdReady(placement) ? adTool.ShowRewardedAd(placement) : popup.Add(new CommercialBreak()).watched.Task;

    private void Close()
    {
        soundLibrary.playSound(soundEnum.close);
        soundLibrary.startThemeSong();
        watched.TrySetResult(true);
        FadeAway();
    }

    protected override void Paint(Painter painter) => painter.Fill(App.Screen.Visible, Style.Shadow.Fade(0.7f));

    protected override void Removed()
    {
        base.Removed();
        watched.TrySetResult(false);
    }
}
