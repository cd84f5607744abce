namespace CoreGame;

/// A new level of friendship that waits until what is open now has closed.
public sealed class FriendshipTalk(RelationshipIncreasePacket celebration) : popupPacket
{
    public override void instantiatePopup(IStage stage) => celebration.startConversation(stage);
}
