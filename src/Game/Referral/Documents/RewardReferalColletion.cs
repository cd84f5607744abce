using System.Text.Json;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>What mentors and students get, as the service says: a list of lines for each milestone of a student, for three students who
/// have come all the way, and for each level of a student.</summary>
public sealed class RewardReferalColletion
{
    public List<List<GiftLine>> NormalReward { get; set => field = value ?? []; } = [];
    public List<List<GiftLine>> SpecialReward { get; set => field = value ?? []; } = [];
    public List<List<GiftLine>> MentorXPReward { get; set => field = value ?? []; } = [];

    public static RewardReferalColletion Read(JsonObject document) => document.Deserialize<RewardReferalColletion>()!;

    /// <summary>What the game knows of one list; an unknown line hides only itself.</summary>
    public static List<RewardItem> Of(List<List<GiftLine>> lists, int place) => GiftLine.Read(lists.ElementAtOrDefault(place));
}
