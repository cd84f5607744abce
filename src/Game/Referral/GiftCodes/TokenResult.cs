using System.Text.Json;

namespace CoreGame;

/// <summary>The maker of a gift code. Each game can use only one code that is marked `NONE`; all others count as a partner's.</summary>
public enum TokenGenerateBy { NONE, PARTNER }

/// <summary>The service's answer about a gift code. `RewardClaim` is a JSON list of `GiftLine`.</summary>
public sealed record TokenResult(string GenerateBy = "", string RewardClaim = "")
{
    public bool IsFromPartner() => GenerateBy != nameof(TokenGenerateBy.NONE);

    /// <summary>All rewards of the code. Empty when one of them cannot be paid, so that the player can still use the code in a newer
    /// version.</summary>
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
