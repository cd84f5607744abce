namespace CoreGame;

/// <summary>The parents ring up when an instalment has arrived.</summary>
internal sealed class SundayCall : ConversationPacket
{
    /// <summary>Before everything else that waits, since the sums have just been read.</summary>
    public static void Await(int week)
    {
        if (ExtraDialogueLibrary.instance.Find("Sundays", $"Sunday{week}") is not { } call) return;
        var packet = new SundayCall { newSceneDialogues = [.. call.NPCDialogue.SelectMany(talk => talk.dialogueScript)] };
        packet.initializePopup(popupName.conversation);
        GameData.popupQueue.Insert(0, packet);
    }

    protected override void Start(IStage stage, string[] texts, string[] speakers, string[] expressions)
    {
        soundLibrary.playSound(soundEnum.electronicOpen);
        base.Start(stage, texts, speakers, expressions);
    }
}
