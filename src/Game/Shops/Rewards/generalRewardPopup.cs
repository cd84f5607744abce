namespace CoreGame;

/// One thing that the player gets.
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
        Grant(reward, 1);
        Show(reward);
    }

    /// The Lunar New Year goes on when the player has his outfit for it.
    public override void closeMenu()
    {
        if (!IsAlive) return;
        base.closeMenu();
        if (storedData is RewardItem { costume.libraryIndex: (int)costume.BajuLunar }
            && GameData.LUNAR_EVENT[7] == 1 && GameData.LUNAR_EVENT[8] == 0) QuestManager.LunarNewYearEvent("", showReminder: true);
    }
}
