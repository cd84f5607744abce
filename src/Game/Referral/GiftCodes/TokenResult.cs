using System.Text.Json;

namespace CoreGame;

/// <summary>Who has made a gift code. Of those by nobody, each game takes only one; any other name counts as a partner's.</summary>
public enum TokenGenerateBy { NONE, PARTNER }

/// <summary>What the service says about a gift code. The second text is a list of lines in JSON.</summary>
public sealed record TokenResult(string GenerateBy = "", string RewardClaim = "")
{
    public bool IsFromPartner() => GenerateBy != nameof(TokenGenerateBy.NONE);

    /// <summary>All that the code brings. Nothing when a line of it cannot be paid: the code keeps for a game that can.</summary>
    public List<RewardItem> Rewards()
    {
        try
        {
            var lines = (JsonSerializer.Deserialize<List<GiftLine>>(RewardClaim, Web.Strict) ?? []).FindAll(line => line.IsGift);
            var rewards = GiftLine.Read(lines);
            return rewards.Count == lines.Count ? rewards : [];
        }
        catch (JsonException e)
        {
            Log.Warn($"The rewards of a gift code cannot be read: {e.Message}");
            return [];
        }
    }
}
