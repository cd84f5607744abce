/*
 * Gives the intermission's popups one way out: closeMenu takes the popup off the queue and sends
 * the scene on. The notice calls it from its button and keys, while the waiting sign is removed by
 * the scene when the ad is over.
 */
using CoreGame;

namespace breakScene;

/// <summary>A popup of the intermission, which ends with it.</summary>
public abstract class PopupBase(mainBreakScript scene) : Window
{
    protected mainBreakScript _mainScript => scene;

    public virtual void closeMenu()
    {
        // Keeps a popup that is already gone from closing the one after it.
        if (!IsAlive) return;
        if (soundLibrary.isOkToPlay()) soundLibrary.playSound(soundEnum.close);
        scene._popupmanager.CloseCurrentPopup(true);
        scene.goToNextScene();
    }
}

public sealed class generalNoticePopup : PopupBase
{
    public generalNoticePopup(mainBreakScript scene, string text) : base(scene)
    {
        Add(new QuestionFrame(text)).Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), closeMenu).Name = "close";
        Confirmed += closeMenu;
        Back += closeMenu;
    }
}

/// <summary>Shown behind an ad of the network until the ad is over.</summary>
public sealed class waitingOnlineAds : PopupBase
{
    private readonly LoadingText infoText;

    public waitingOnlineAds(mainBreakScript scene) : base(scene) =>
        infoText = Add(new LoadingText(TextLibrary.showText("tX_waitingServer")));

    /// <summary>
    /// Runs through 1, 2, 3 and 3 dots, one second each.
    /// </summary>
    protected override void Update() => infoText.Dots = Math.Min((int)(App.Time.StepCount / App.StepsPerSecond % 4) + 1, 3);
}
