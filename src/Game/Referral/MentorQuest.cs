namespace CoreGame;

/// <summary>A mentor wants some things from the bag.</summary>
public sealed class MentorQuest(int level, InventoryItemBase item, int count)
{
    public int Level => level;
    public InventoryItemBase Item => item;
    public int Count => count;
    public List<RewardItem> Rewards { get; } = QuestReferal.GetReward();
    public bool CanBeDone => itemLibrary.getTotalBackPackItem((ItemEnum)item.libraryIndex) >= count;

    /// <summary>Takes the things out of the bag before it asks the service. If that fails, puts them back, as fresh as they were.</summary>
    public async Task<Taking> HandIn(CancellationToken cancel)
    {
        if (!CanBeDone || ReferalManager.UserReferal is not { Mentor: { } mentor } own) return Taking.Refused;
        var handedOver = TakeFromBag();
        var taking = Taking.NoAnswer;
        try
        {
            taking = await MentorRewards.Take(new(ClaimKind.Quest, mentor.CodeReferal, own.MentorXP), Rewards, cancel);
        }
        finally
        {
            if (taking == Taking.Done) QuestReferal.Forget();
            else
                foreach (var thing in handedOver) DataLoader.addItem(item, thing.DaysLeft);
        }
        return taking;
    }

    private BagSlot[] TakeFromBag()
    {
        var things = GameData.Backpack.Where(slot => slot.Item == item.libraryIndex).Take(count).ToArray();
        foreach (var thing in things) DataLoader.removeBackpackItemFromIndex(Array.IndexOf(GameData.Backpack, thing));
        return things;
    }
}
