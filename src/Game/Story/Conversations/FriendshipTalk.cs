namespace CoreGame;

/// <summary>A new level of friendship that waits until what is open now has closed.</summary>
public sealed class FriendshipTalk(RelationshipIncreasePacket celebration) : popupPacket
{
    public override void instantiatePopup(IStage stage) => celebration.startConversation(stage);
}
