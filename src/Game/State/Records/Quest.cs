/*
 * Holds a request's owner, kind, state, timing, requirements and rewards, together with the lines
 * spoken about it. InitiateQuest sets the owner, kind and lists and fills in general lines; id,
 * status, durations and time stamps keep the values they had. The lines and managerType are left
 * out of the JSON, so they have to be filled again after a quest is read.
 */
using System.Text.Json.Serialization;

namespace CoreGame;

/// A request of somebody in town: daily errands, furniture for the baby, cravings, toys.
public sealed class Quest
{
    /// The NPCAlias of who asks.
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
    /// <summary>
    /// An unset DateTime is DateTime.MinValue, not null, so code that reads these four must not
    /// take it for a real moment.
    /// </summary>
    public DateTime inactivityDurationRealTime;
    public DateTime inactivityDurationRealTimeCount;
    public DateTime activeDurationRealTime;
    public DateTime activeDurationRealTimeCount;

    public int chainLevel;
    public string? parentQuestID;
    public string[] childQuestID = [];
    public bool canBeCanceled;
    public List<QuestReward> rewards = [];
    public List<QuestRequirement> requirement = [];
    /// <summary>
    /// Text, not a number; it stays "-1" until an id is assigned.
    /// </summary>
    public string id = "-1";
    public string tag = "";
    public string name = "";
    public bool isDone;
    public QuestStatus status;

    // Made anew whenever a slot is read
    [JsonIgnore] public QuestManagerType managerType;
    /// <summary>
    /// Empty after reading from JSON, so taking an entry by index before the lines are filled again
    /// throws.
    /// </summary>
    [JsonIgnore] public string[] SMStitle = [];
    [JsonIgnore] public string[] SMSdescription = [];
    [JsonIgnore] public string[] QuestStartConversation = [];
    [JsonIgnore] public string[] QuestMidConversation = [];
    [JsonIgnore] public string[] QuestGotItemConversation = [];
    [JsonIgnore] public string[] QuestEndConversation = [];
    [JsonIgnore] public string[] QuestFailedConversation = [];

    /// Fills the quest; its lines are common ones until somebody gives it better.
    public void InitiateQuest(int owner, QuestType type, QuestCategory category, IEnumerable<QuestRequirement>? requirements,
        IEnumerable<QuestReward>? rewards)
    {
        (this.owner, this.type, this.category) = (owner, type, category);
        // Null becomes an empty list, and the spread makes a new list, so adding to the caller's
        // collection later does not change the quest.
        requirement = [.. requirements ?? []];
        this.rewards = [.. rewards ?? []];
        // In each pair, index 0 is English and index 1 Indonesian. All seven arrays are replaced
        // on every call, so a quest's own lines must be set after InitiateQuest, or they are lost.
        SMStitle = ["SMS title in English", "Judul SMS dalam bahasa Indonesia"];
        SMSdescription = ["SMS description in English", "Deskripsi SMS dalam bahasa Indonesia"];
        QuestStartConversation = ["Hey! Can you help me with something?", "Halo, dapatkah kamu membantuku dalam sesuatu hal?"];
        QuestMidConversation = ["Have you do what I asked?", "Apakah kamu sudah melakukan yang saya minta?"];
        QuestGotItemConversation =
            ["Thanks, I will wait for the other things I asked then...", "makasih ya, saya tunggu ya yang lainnya..."];
        QuestEndConversation = ["This is exactly what I needed! Thank you very much!", "Ini persis yang saya minta. Makasih banyak ya..."];
        QuestFailedConversation =
        [
            "Too bad you didn't do what I asked. Anyway, thanks for trying...",
            "Sayang kamu tidak dapat melakukannya. Tapi makasih ya udah mencoba...",
        ];
    }
}
