using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>A quest of the story. What it says and gives stands in the content files, so only the progress is kept.</summary>
public abstract class StoryQuest
{
    public int owner;
    public QuestStatus status;
    public bool isDone;
    /// <summary>True when everything except the items is done.</summary>
    public bool isOtherConditionDone;
    public bool isAlreadyAnnounce = true;
    public bool isActive;
    public List<ItemEnum> ItemToGet = [];
    public Dictionary<ItemEnum, int> reqItemsAmount = [];
    public Dictionary<ItemEnum, int> reqItemsAmountTarget = [];
    /// <summary>The stage of which the player has last been told.</summary>
    public string stage = "";

    [JsonIgnore] public abstract QuestPlan Plan { get; }
    protected virtual bool IsHalfway => false;

    [JsonIgnore] public string smsInfoTitle => Plan.Title.Say(this);
    [JsonIgnore] public string smsInfoDetail => (IsHalfway && Plan.Later is { } later ? later.Detail : Plan.Detail).Say(this);
    [JsonIgnore] public string reminderDialogue => (IsHalfway && Plan.Later is { } later ? later.Reminder : Plan.Reminder).Say(this);
    [JsonIgnore] public string startDialogue => Plan.Start.Say(this);
    [JsonIgnore] public virtual string finishDialogue => Plan.Finish.Say(this);

    [JsonIgnore] public QuestNews? News => Array.Find(Plan.News, news => news.Stage.IsTrue());

    [JsonIgnore] public ItemEnum[] rewardItems => Plan.Items;
    [JsonIgnore] public virtual int[] rewardMoney => Plan.Money;
    [JsonIgnore] public virtual int[] rewardCoupon => Plan.Coupons;

    /// <summary>The speaker of the quest's lines; the anonymous one for a quest without an owner.</summary>
    [JsonIgnore] public string Speaker => Plan.Speaker.StartsWith("tX_", StringComparison.Ordinal) ? TextLibrary.showText(Plan.Speaker)
        : Plan.Speaker.Length > 0 ? Plan.Speaker : ((NPCAlias)owner).ToString();
}

/// <summary>A step that guides the player on.</summary>
public sealed class GuidanceQuest : StoryQuest
{
    public GuidanceQuestType questType = GuidanceQuestType.None;

    /// <summary>Guidance is never offered first.</summary>
    public GuidanceQuest() => isActive = true;

    [JsonIgnore] public override QuestPlan Plan => QuestLibrary.instance.Find(questType);

    protected override bool IsHalfway => questType switch
    {
        GuidanceQuestType.DatingAnyGirls => NPCDataLibrary.isAnyBacheloreNPCHasDate(),
        GuidanceQuestType.MarriedAnyGirls => itemLibrary.getTotalItemCount(ItemEnum.CincinNikah) > 0,
        _ => isOtherConditionDone,
    };

    [JsonIgnore] public string reqText => QuestProgress.Of(this);
    [JsonIgnore] public sceneName targetScene => IsHalfway && Plan.Later != null ? sceneName.none : Plan.Place;

    /// <summary>The share of the task that the player has done himself, from 0 to 1. Everybody may know him before all letters are
    /// delivered.</summary>
    [JsonIgnore] public float Share { get; set; } = 1;

    [JsonIgnore] public override string finishDialogue => Share < 1 ? TextLibrary.showText("tX_lettersOvertaken") : base.finishDialogue;
    [JsonIgnore] public override int[] rewardMoney => PartOf(base.rewardMoney);
    [JsonIgnore] public override int[] rewardCoupon => PartOf(base.rewardCoupon);

    private int[] PartOf(int[] reward) => [.. reward.Select(amount => (int)(amount * Share))];
}

public sealed class CommonQuest : StoryQuest
{
    public CommonQuestType questType = CommonQuestType.None;
    public bool isNotifQuestInNPC;

    [JsonIgnore] public override QuestPlan Plan => QuestLibrary.instance.Find(questType);

    [JsonIgnore] public RewardType rewardType => Plan.Items.Length > 0 ? RewardType.Items : Plan.Access;
    [JsonIgnore] public int reqMoneyAmountTarget => Plan.Price;
    [JsonIgnore] public int reqCouponAmountTarget => Plan.CouponPrice;

    /// <summary>When Asih is the player's wife, she uses a pet name for him.</summary>
    [JsonIgnore] public override string finishDialogue => QuestManager.IsOfJokoAndAsih(this) && GameData.Wife == NPCAlias.Asih
        ? base.finishDialogue.Replace(TextDisplayHelper.PlayerName, NPCDataLibrary.lovecall(), StringComparison.Ordinal)
        : base.finishDialogue;
}
