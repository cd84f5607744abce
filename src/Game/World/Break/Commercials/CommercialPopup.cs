/*
 * Shows a CommercialScreen as a popup of the intermission, and lets confirm and back close it only
 * through the countdown's button.
 */
using CoreGame;

namespace breakScene;

/// <summary>A commercial in the intermission. Closing it pays the reward, if there is one.</summary>
public sealed class CommercialPopup : PopupBase
{
    private readonly bool isRewarded;

    public CommercialPopup(mainBreakScript scene, popupName name, bool isRewarded) : base(scene)
    {
        this.isRewarded = isRewarded;
        var screen = Add(new CommercialScreen(name, isRewarded, closeMenu));
        screen.ConnectionLost += scene._popupmanager.showNoticeNoInternet;
        Confirmed += screen.TryToClose;
        Back += screen.TryToClose;
    }

    public override void closeMenu()
    {
        // The reward comes first, because the base method closes the popup and leaves for the next
        // scene.
        if (IsAlive && isRewarded) _mainScript.giveRewardforAd();
        base.closeMenu();
    }

    protected override void Paint(Painter painter) => Shapes.Darken(painter);
}
