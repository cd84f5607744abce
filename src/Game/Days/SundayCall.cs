namespace CoreGame;

/// <summary>The parents ring up when an instalment has arrived, and later on when there is news in the family.</summary>
internal sealed class SundayCall : ConversationPacket
{
    /// <summary>Before everything else that waits, since the sums have just been read.</summary>
    public static void Await(IEnumerable<string> reasons)
    {
        // Not while he visits them, nor while his wife is missing, since these calls are cheerful
        if (gameBase.instance?.isInBojongLima() == true || StoryFacts.IsFamilyInDanger) return;
        if (reasons.Select(reason => ExtraDialogueLibrary.instance.Find("Sundays", reason)).FirstOrDefault(call => call != null)
            is not { } call) return;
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
