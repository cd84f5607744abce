using System.Text.Json;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>The table of rewards from the service. It has a list of lines for each milestone of a student, for three students who have
/// reached all milestones, and for each level of a student.</summary>
public sealed class RewardReferalColletion
{
    public List<List<GiftLine>> NormalReward { get; set => field = value ?? []; } = [];
    public List<List<GiftLine>> SpecialReward { get; set => field = value ?? []; } = [];
    public List<List<GiftLine>> MentorXPReward { get; set => field = value ?? []; } = [];

    public static RewardReferalColletion Read(JsonObject document) => document.Deserialize<RewardReferalColletion>()!;

    /// <summary>The rewards in one list. Lines that this version of the game does not know are left out.</summary>
    public static List<RewardItem> Of(List<List<GiftLine>> lists, int place) => GiftLine.Read(lists.ElementAtOrDefault(place));
}
