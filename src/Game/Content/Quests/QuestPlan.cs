namespace CoreGame;

/// <summary>What the content files say about a quest: what is wanted, what is given, and the texts.</summary>
public sealed record QuestPlan
{
    public static readonly QuestPlan None = new();

    public NPCAlias Owner { get; init; } = NPCAlias.none;
    /// <summary>The name of the person who speaks in the owner's place; empty when the owner speaks.</summary>
    public string Speaker { get; init; } = "";
    /// <summary>True when the speaker telephones if he is not in the scene.</summary>
    public bool IsByPhone { get; init; }
    public IReadOnlyDictionary<ItemEnum, int> Wants { get; init; } = new Dictionary<ItemEnum, int>();
    /// <summary>How many of each thing are wanted, when the things themselves follow from the story.</summary>
    public int Each { get; init; } = 1;
    public int Price { get; init; }
    public int CouponPrice { get; init; }

    public ItemEnum[] Items { get; init; } = [];
    public int[] Money { get; init; } = [];
    public int[] Coupons { get; init; } = [];
    public (ItemEnum[] Items, int[] Money, int[] Coupons) Reward => (Items, Money, Coupons);
    public RewardType Access { get; init; }
    public bool IsPaidLater { get; init; }
    /// <summary>True when a scene begins as soon as the quest is done. The message about the quest then waits for the end of the
    /// scene.</summary>
    public bool LeadsOn { get; init; }

    public sceneName Place { get; init; } = sceneName.none;
    public Phrase Title { get; init; } = Phrase.None;
    public Phrase Detail { get; init; } = Phrase.None;
    public Phrase Reminder { get; init; } = Phrase.None;
    public Phrase Finish { get; init; } = Phrase.None;
    public Phrase Start { get; init; } = Phrase.None;
    /// <summary>What the phone and the owner say from halfway on; null when they say the same until the end.</summary>
    public (Phrase Detail, Phrase Reminder)? Later { get; init; }
    /// <summary>Messages that the player gets on the way through a quest that takes weeks.</summary>
    public QuestNews[] News { get; init; } = [];
    /// <summary>Folder and name of the talk that ends the quest.</summary>
    public string Ending { get; init; } = "";
}

/// <summary>A message that belongs to one stage of a quest.</summary>
public sealed record QuestNews(Condition Stage, string Sender, Phrase Title, Phrase Detail);

/// <summary>The key of a text, and the words that fill the gaps in it.</summary>
public sealed record Phrase(string Key, string[] Words)
{
    public static readonly Phrase None = new("", []);
}
