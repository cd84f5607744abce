namespace CoreGame;

/// <summary>What follows a present: Kakek Sen gives a hint for it, and all others go on with `additionalPacket`.</summary>
public sealed class giveItemToNPCPacket(NPCAlias alias, reactionEnum reaction, object? additionalPacket)
{
    public NPCAlias alias = alias;
    public reactionEnum reaction = reaction;
    public object? additionalPacket = additionalPacket;

    /// <summary>Says the next hint. Other residents have nothing to say here, and neither has Kakek Sen when he hates the present or has no
    /// hint.</summary>
    public void startConversation(IStage stage, kakekSenTutorial[] hints)
    {
        // A file from a version with more hints may point behind the last one
        var next = Math.Max(GameData.CURRENT_OLD_MAN_HINT, 0) % Math.Max(hints.Length, 1);
        if (alias != NPCAlias.KakekSen || reaction == reactionEnum.benci
            || hints.ElementAtOrDefault(next)?.characterDialogues is not { Length: > 0 } lines)
        {
            stage.startConversation([". . ."], ["Anonim"], ["Normal"], "Anonim", additionalPacket);
            return;
        }
        stage.startConversation(ConversationPacket.TextsOf(lines), ConversationPacket.SpeakersOf(lines),
            ConversationPacket.ExpressionsOf(lines), NPCAlias.KakekSen.ToString(), additionalPacket);
        GameData.CURRENT_OLD_MAN_HINT = (next + 1) % hints.Length;
    }
}
