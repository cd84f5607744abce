namespace CoreGame;

/// <summary>Shows over the open page what the player has just got, one thing after the other. All of it is his already.</summary>
public sealed class RewardPanel : ConfirmationPanel
{
    private readonly Queue<RewardItem> rewards;

    public RewardPanel(IEnumerable<RewardItem> rewards)
    {
        this.rewards = new(rewards);
        frame.PictureSize = new(280);
        frame.PicturePlace.Add(new Sparkles());
        Refuse("");
        ShowNext();
        yesButton.OnClick(() =>
        {
            if (this.rewards.Count > 0) ShowNext();
            else closeConfirmationFunction();
        });
    }

    private void ShowNext()
    {
        var reward = rewards.Dequeue();
        RewardPopup.ShowOn(frame, reward);
        frame.Note = reward.itemAmmount > 1 ? $"X {reward.itemAmmount}" : RewardPayment.Whereabouts(reward);
    }
}
