namespace CoreGame;

/// What follows a present: the elder has a hint for it, everybody else lets the next packet speak.
public sealed class giveItemToNPCPacket(NPCAlias alias, reactionEnum reaction, object? additionalPacket)
{
    public NPCAlias alias = alias;
    public reactionEnum reaction = reaction;
    public object? additionalPacket = additionalPacket;

    public void startConversation(IStage stage, kakekSenTutorial[] hints)
    {
        if (alias != NPCAlias.KakekSen || reaction == reactionEnum.benci) Say(stage, ". . .");
        else TellHint(stage, hints);
    }

    private void TellHint(IStage stage, kakekSenTutorial[] hints)
    {
        // A file from a version with more hints may point behind the last one
        var next = Math.Max(GameData.CURRENT_OLD_MAN_HINT, 0) % Math.Max(hints.Length, 1);
        if (hints.ElementAtOrDefault(next)?.characterDialogues is not { Length: > 0 } lines)
        {
            Say(stage, TextLibrary.showText("tX_elderForgot"));
            return;
        }
        stage.startConversation(ConversationPacket.TextsOf(lines), ConversationPacket.SpeakersOf(lines),
            ConversationPacket.ExpressionsOf(lines), NPCAlias.KakekSen.ToString(), additionalPacket);
        GameData.CURRENT_OLD_MAN_HINT = (next + 1) % hints.Length;
    }

    private void Say(IStage stage, string line) => stage.startConversation([line], ["Anonim"], ["Normal"], "Anonim", additionalPacket);
}
