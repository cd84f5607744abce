namespace CoreGame;

/// <summary>A talk that waits until the player has time for it.</summary>
public sealed class TalkPacket(Talk talk, string speaker) : popupPacket
{
    public override void instantiatePopup(IStage stage) =>
        stage.startConversation(talk.Texts, talk.Speakers, talk.Expressions, speaker, null);
}
