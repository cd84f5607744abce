namespace CoreGame;

/// <summary>Pays a finished quest at once and then tells what it has brought, one thing after the other.</summary>
[Popup(popupName.questReward)]
public sealed class QuestRewardPopup : RewardPopup
{
    private readonly Queue<RewardItem> rewards = new();

    public QuestRewardPopup()
    {
        OKButton.OnClick(GoToNextReward);
        Back += GoToNextReward;
    }

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        foreach (var reward in QuestRewards.Of(storedData))
        {
            Grant(reward, 1);
            rewards.Enqueue(reward);
        }
        GoToNextReward();
    }

    /// <summary>Closes the popup. The story then goes on, before anything else in the queue.</summary>
    public override void closeMenu()
    {
        if (!IsAlive) return;
        base.closeMenu();
        effectGenerator.generateEffectFromPlayer(TextLibrary.showText("tX_questDone"));
        soundLibrary.playSound(soundEnum.success);
        FollowUps.AfterReward(storedData);
    }

    private void GoToNextReward()
    {
        if (rewards.TryDequeue(out var reward)) Show(reward);
        else closeMenu();
    }
}
