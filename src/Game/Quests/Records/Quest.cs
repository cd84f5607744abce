using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>A request of somebody in town: daily errands, furniture for the baby, cravings, toys.</summary>
public sealed class Quest
{
    /// <summary>The NPCAlias of the person who asks.</summary>
    public int owner;
    public QuestType type;
    public QuestCategory category;
    public bool isActive;
    public bool isAvailable = true;

    public int timeStampDay;
    public int timeStampWeek;
    public string timeStampRealTime = "";
    public int activeDuration;
    public int activeDurationCount;
    public int inactivityDuration;
    public int inactivityDurationCount;
    public DateTime inactivityDurationRealTime;
    public DateTime inactivityDurationRealTimeCount;
    public DateTime activeDurationRealTime;
    public DateTime activeDurationRealTimeCount;

    /// <summary>For cravings: which version of her words the wife uses.</summary>
    public int chainLevel;
    public string? parentQuestID;
    public string[] childQuestID = [];
    public bool canBeCanceled;
    public List<QuestReward> rewards = [];
    public List<QuestRequirement> requirement = [];
    public string id = "-1";
    public string tag = "";
    public string name = "";
    public bool isDone;
    public QuestStatus status;
    [JsonIgnore] public Entity? onQuestStart, onQuestFinish;

    /// <summary>Set again whenever a saved game is read.</summary>
    [JsonIgnore] public QuestManagerType managerType;
    /// <summary>The texts about the quest, in the current language.</summary>
    [JsonIgnore] public QuestTexts Texts => QuestTexts.Of(this);

    public void InitiateQuest(int owner, QuestType type, QuestCategory category, IEnumerable<QuestRequirement>? requirements,
        IEnumerable<QuestReward>? rewards)
    {
        (this.owner, this.type, this.category) = (owner, type, category);
        requirement = [.. requirements ?? []];
        this.rewards = [.. rewards ?? []];
    }
}
