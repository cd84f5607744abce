namespace CoreGame;

/// <summary>The celebration of a new level of friendship. It waits until the open popup has closed.</summary>
public sealed class FriendshipTalk(RelationshipIncreasePacket celebration) : popupPacket
{
    public override void instantiatePopup(IStage stage) => celebration.startConversation(stage);
}
