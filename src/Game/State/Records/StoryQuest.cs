namespace CoreGame;

/// A quest of the story: items to bring, a reward, and what the phone and the resident say of it.
public abstract class StoryQuest
{
    public int owner;
    public QuestStatus status;
    public bool isDone;
    /// What else must have happened.
    public bool isOtherConditionDone;
    public bool isAlreadyAnnounce = true;
    public string smsInfoTitle = "";
    public string smsInfoDetail = "";
    public string reminderDialogue = "";
    public string finishDialogue = "";
    public List<ItemEnum> ItemToGet = [];
    public Dictionary<ItemEnum, int> reqItemsAmount = [];
    public Dictionary<ItemEnum, int> reqItemsAmountTarget = [];
    public List<ItemEnum> rewardItems = [];
    public List<int> rewardMoney = [];
    public List<int> rewardCoupon = [];
}

/// A step that guides the player on.
public sealed class GuidanceQuest : StoryQuest
{
    public GuidanceQuestType questType = GuidanceQuestType.None;
    public bool isActive = true;
    public string? reqText;
    public sceneName targetScene = sceneName.none;
}

public sealed class CommonQuest : StoryQuest
{
    public CommonQuestType questType = CommonQuestType.None;
    public bool isActive;
    public RewardType rewardType;
    public bool isNotifQuestInNPC;
    public string startDialogue = "";
    public int reqMoneyAmountTarget;
    public int reqCouponAmountTarget;
}
