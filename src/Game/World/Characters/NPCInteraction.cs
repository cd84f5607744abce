namespace CoreGame;

/// What somebody in the scene has to say.
public sealed class NPCInteraction : Component, IConversationPartner
{
    private int charConversationNumber;

    public List<Talk> ConversationList { get; } = [];
    /// The holiday that this character stands for.
    public BigEventTypeName currentEventType = BigEventTypeName.None;

    /// The place of the talk that is next; they follow each other round and round.
    public int getDialogueNumberAndPrepareNextConversation()
    {
        var next = charConversationNumber < ConversationList.Count ? charConversationNumber : 0;
        charConversationNumber = next + 1;
        return next;
    }

    /// Residents get closer to the player by talking; everybody else just talks.
    public void startConversation()
    {
        if (gameBase.instance is not { } scene) return;
        if (Entity.Tag == "NPC") scene.startConversation(this, null);
        else if (ConversationList.Count > 0) scene.startConversation(ConversationList[getDialogueNumberAndPrepareNextConversation()], "Anonim", null);
    }
}
