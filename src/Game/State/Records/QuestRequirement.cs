/*
 * Decides whether a quest's demand is met from four parts, each of which starts with a value that
 * means unused: 0 money, job -1, item -1 or no resident. A constructor fills one part, and other
 * code updates the public progress fields. OnValidate tests money, job, item and talk in that
 * order, and the first part in use decides alone; with none in use the result is false.
 */
namespace CoreGame;

/// <summary>What a quest asks for: money, work, an item or a talk. One of the parts is in use.</summary>
public sealed class QuestRequirement
{
    public QuestMoneyInfo money = new();
    public QuestJobInfo job = new();
    public QuestTalkInfo talkedNPC = new();
    public QuestGatheredItemInfo item = new();

    public QuestRequirement() { }

    public QuestRequirement(InventoryItemBase item, int amount, bool isHidden) => this.item = new(item.libraryIndex, amount, isHidden);

    /// <summary>
    /// An amount of 0 or less leaves the money part unused, so OnValidate passes on to the other
    /// parts.
    /// </summary>
    public QuestRequirement(int amount) => money.moneyAmount = amount;
    public QuestRequirement(jobType job) => this.job.jobID = (int)job;
    public QuestRequirement(NPCAlias resident) => talkedNPC.npcID = resident;

    /// <summary>True when the requirement is met.</summary>
    public bool OnValidate() =>
        money.moneyAmount > 0 ? money.hasPayed
        : job.jobID >= 0 ? job.hasWorked
        : item.itemID >= 0 ? item.countActive >= item.countMax
        : talkedNPC.npcID != NPCAlias.none && talkedNPC.hasTalked;
}

public sealed class QuestMoneyInfo(int amount, bool hasPayed)
{
    public int moneyAmount = amount;
    public bool hasPayed = hasPayed;

    public QuestMoneyInfo() : this(0, false) { }
}

public sealed class QuestJobInfo(int jobID, bool hasWorked)
{
    /// <summary>A jobType.</summary>
    public int jobID = jobID;
    public bool hasWorked = hasWorked;

    /// <summary>
    /// Unused is -1 rather than 0, because OnValidate takes job number 0 as a real job.
    /// </summary>
    public QuestJobInfo() : this(-1, false) { }
}

public sealed class QuestTalkInfo(NPCAlias alias, bool hasTalked)
{
    public NPCAlias npcID = alias;
    public bool hasTalked = hasTalked;

    public QuestTalkInfo() : this(NPCAlias.none, false) { }
}

public sealed class QuestGatheredItemInfo(int itemID, int countActive, int countMax, bool hiddenItem)
{
    public int itemID = itemID;
    public int countActive = countActive;
    public int countMax = countMax;
    public bool hiddenItem = hiddenItem;

    public QuestGatheredItemInfo() : this(-1, -1, -1, false) { }
    /// <summary>
    /// Counting starts at 0, so with a countMax of 3 the requirement is met once countActive
    /// reaches 3.
    /// </summary>
    public QuestGatheredItemInfo(int itemID, int countMax, bool hiddenItem) : this(itemID, 0, countMax, hiddenItem) { }
}
