namespace CoreGame;

/// <summary>The parents ring up when an instalment has arrived, and later on when there is news in the family.</summary>
internal sealed class SundayCall : ConversationPacket
{
    /// <summary>Puts the call in front of everything else that waits, because the player has just read the sums of the week.</summary>
    public static void Await(IEnumerable<string> reasons)
    {
        // No call while the player visits his parents, nor while his wife is missing, because these calls are cheerful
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
