using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>What the service keeps of a player: his code and name, whose student he is,
/// who his students are, and how far he has come.</summary>
public sealed class UserReferalColletion
{
    public const int Milestones = 6, LevelRewards = 6;
    private const string Nameless = "?????";
    private static readonly JsonSerializerOptions lenient = new() { NumberHandling = JsonNumberHandling.AllowReadingFromString };

    public string _id { get; set; } = "";
    public string UserID { get; set => field = value ?? ""; } = "";
    public string CodeReferal { get; set => field = value ?? ""; } = "";
    public string PlayerName { get; set => field = value ?? ""; } = "";
    public List<UserStatus> ListMentor { get; set => field = OneEach(value); } = [];
    public List<UserStatus> ListStudent { get; set => field = OneEach(value); } = [];
    public bool[] PlayerProgress { get; set => field = Fit(value, Milestones); } = Fit([true], Milestones);
    public int SpesialReward { get; set; }
    public int MentorXP { get; set => field = Math.Clamp(value, 0, GameData.MentorXPRequired[^1]); }
    public bool[] ListMentorRewardStatus { get; set => field = Fit(value, LevelRewards); } = new bool[LevelRewards];

    /// <summary>The document as it was read. A change is written only if the database still has the same values.</summary>
    [JsonIgnore] public JsonObject Stored { get; private set; } = [];
    /// <summary>The player's active mentor; null when he has none.</summary>
    [JsonIgnore] public UserStatus? Mentor => ListMentor.Find(mentor => mentor.Status);
    [JsonIgnore] public IEnumerable<UserStatus> Students => ListStudent.Where(student => student.Status);

    /// <summary>Throws an exception when a part cannot be read. Otherwise the next change would overwrite the document with the
    /// rest.</summary>
    public static UserReferalColletion Read(JsonObject document)
    {
        var read = document.Deserialize<UserReferalColletion>(lenient)!;
        read.Stored = document;
        return read;
    }

    public UserStatus? Student(string code) => ListStudent.Find(student => student.CodeReferal == code);
    public UserStatus? MentorOf(string code) => ListMentor.Find(mentor => mentor.CodeReferal == code);

    /// <summary>Ends the link to the mentor. The player keeps his experience for the next mentor, unless he has left by his own
    /// wish.</summary>
    public void EndWithMentor(bool isOwnWish)
    {
        if (Mentor is not { } mentor) return;
        var reached = Enumerable.Range(0, LevelRewards).Select(level => MentorLevel.Passed(MentorXP) > level).ToArray();
        mentor.Rewards = ListMentorRewardStatus;
        mentor.End(reached);
        (MentorXP, ListMentorRewardStatus) = isOwnWish ? (0, []) : (MentorXP, reached);
    }

    /// <summary>The name to show for a player.</summary>
    public static string NameOf(UserReferalColletion? player) =>
        ForeignText.Name(player?.PlayerName) is { Length: > 0 } name ? name : Nameless;

    private static bool[] Fit(bool[]? flags, int count) => [.. (flags ?? []).Concat(new bool[count]).Take(count)];

    /// <summary>Keeps one link for each player: the active one, if there is one.</summary>
    private static List<UserStatus> OneEach(List<UserStatus>? links) =>
    [
        .. (links ?? []).Where(link => link is { CodeReferal.Length: > 0 }).GroupBy(link => link.CodeReferal)
            .Select(same => same.FirstOrDefault(link => link.Status) ?? same.First()),
    ];

    /// <summary>A link to another player.</summary>
    public sealed class UserStatus
    {
        public string CodeReferal { get; set; } = "";
        public bool Status { get; set; }
        /// <summary>In a link to a student: the rewards that the mentor has taken for him. In an ended link to a mentor: the rewards that
        /// the student had taken.</summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
        public bool[]? Rewards { get; set => field = value == null ? null : Fit(value, Milestones); }
        /// <summary>Which of them had been earned when the link ended. They can still be taken.</summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
        public bool[]? Earned { get; set => field = value == null ? null : Fit(value, Milestones); }

        public void Note(int reward, bool isTaken)
        {
            Rewards ??= [];
            Rewards[reward] = isTaken;
        }

        public void End(bool[]? earned) => (Status, Earned) = (false, earned);
    }
}
