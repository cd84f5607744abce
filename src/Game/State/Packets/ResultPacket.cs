/*
 * Adds rewards to a return packet, so that the results of work at home travel with the way back;
 * crafting and gardening differ only in their type, which lets a receiver tell them apart.
 */
namespace CoreGame;

/// <summary>What some work at home has brought.</summary>
public abstract class ResultPacket : ReturnPacket
{
    public multipleRewardPacket? rewards;

    /// <summary>
    /// The announcements are assigned here because the base constructor takes only the way back.
    /// </summary>
    protected ResultPacket(string scene, Vector2 position, Direction direction, multipleRewardPacket? rewards, string[]? announcements)
        : base(scene, position, direction) => (this.rewards, thingsToAnnounce) = (rewards, announcements);
}

public sealed class craftingResultPacket(
    string scene, Vector2 position, Direction direction, multipleRewardPacket? rewards, string[]? announcements)
    : ResultPacket(scene, position, direction, rewards, announcements);

public sealed class gardeningResultPacket(
    string scene, Vector2 position, Direction direction, multipleRewardPacket? rewards, string[]? announcements)
    : ResultPacket(scene, position, direction, rewards, announcements);
