namespace CoreGame;

/// What a quest asks for: money, work, an item or a talk. One of the parts is in use.
public sealed class QuestRequirement
{
    public QuestMoneyInfo money = new();
    public QuestJobInfo job = new();
    public QuestTalkInfo talkedNPC = new();
    public QuestGatheredItemInfo item = new();

    public QuestRequirement() { }

    public QuestRequirement(InventoryItemBase item, int amount, bool isHidden) =>
        this.item = new() { itemID = item.libraryIndex, countActive = 0, countMax = amount, hiddenItem = isHidden };

    public QuestRequirement(int amount) => money.moneyAmount = amount;
    public QuestRequirement(jobType job) => this.job.jobID = (int)job;
    public QuestRequirement(NPCAlias resident) => talkedNPC.npcID = resident;

    /// Whether it is met.
    public bool OnValidate() =>
        money.moneyAmount > 0 ? money.hasPayed
        : job.jobID >= 0 ? job.hasWorked
        : item.itemID >= 0 ? item.countActive >= item.countMax
        : talkedNPC.npcID != NPCAlias.none && talkedNPC.hasTalked;
}

public sealed class QuestMoneyInfo
{
    public int moneyAmount;
    public bool hasPayed;
}

public sealed class QuestJobInfo
{
    /// A jobType.
    public int jobID = -1;
    public bool hasWorked;
}

public sealed class QuestTalkInfo
{
    public NPCAlias npcID = NPCAlias.none;
    public bool hasTalked;
}

public sealed class QuestGatheredItemInfo
{
    public int itemID = -1;
    public int countActive = -1;
    public int countMax = -1;
    public bool hiddenItem;
}
