/*
 * Pays a single RewardItem as soon as it arrives and then shows it; anything else is logged and
 * closes the popup unpaid.
 */
namespace CoreGame;

/// <summary>Shows one reward.</summary>
[Popup(popupName.generalReward)]
public sealed class generalRewardPopup : RewardPopup
{
    public generalRewardPopup() => closeButton = OKButton;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        if (storedData is not RewardItem reward)
        {
            Log.Warn($"{storedData ?? "nothing"} is no reward");
            closeMenu();
            return;
        }
        // One piece is paid, whatever itemAmmount says.
        Grant(reward, 1);
        Show(reward);
    }
}
