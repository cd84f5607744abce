namespace CoreGame;

/// <summary>What the player thinks when its turn in the queue comes, unless there is no reason for it any more.</summary>
public sealed class LateThought(Func<string?> think) : popupPacket
{
    public override void instantiatePopup(IStage stage)
    {
        if (think() is { } thought) ConversationPacket.Of(portraitOption.Anonim, null, thought).instantiatePopup(stage);
    }
}
