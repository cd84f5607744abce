namespace CoreGame;

/// <summary>A thought that is put into words only when its turn in the queue comes. Null means that there is no reason for it any
/// more.</summary>
public sealed class LateThought(Func<string?> think) : popupPacket
{
    public override void instantiatePopup(IStage stage)
    {
        if (think() is { } thought) ConversationPacket.Of(portraitOption.Anonim, null, thought).instantiatePopup(stage);
    }
}
