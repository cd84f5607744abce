namespace CoreGame;

/// What follows a present: the elder has a hint for it, everybody else lets the next packet speak.
public sealed class giveItemToNPCPacket(NPCAlias alias, reactionEnum reaction, object? additionalPacket)
{
    public NPCAlias alias = alias;
    public reactionEnum reaction = reaction;
    public object? additionalPacket = additionalPacket;

    public void startConversation(IStage stage, kakekSenTutorial[] hints)
    {
        if (alias != NPCAlias.KakekSen || reaction == reactionEnum.benci || hints.Length == 0)
        {
            stage.startConversation([". . ."], ["Anonim"], ["Normal"], "Anonim", additionalPacket);
            return;
        }
        // A file from a version with more hints may point behind the last one
        var next = GameData.CURRENT_OLD_MAN_HINT % hints.Length;
        var lines = hints[next].characterDialogues;
        stage.startConversation(ConversationPacket.TextsOf(lines), ConversationPacket.SpeakersOf(lines),
            ConversationPacket.ExpressionsOf(lines), NPCAlias.KakekSen.ToString(), additionalPacket);
        GameData.CURRENT_OLD_MAN_HINT = (next + 1) % hints.Length;
    }
}
