namespace CoreGame;

/// One thing that the player gets.
[Popup(popupName.generalReward)]
public sealed class generalRewardPopup : RewardPopup
{
    public generalRewardPopup() => closeButton = OKButton;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        if (storedData is not RewardItem reward) return;
        Grant(reward, 1);
        Show(reward);
    }
}
