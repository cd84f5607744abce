namespace CoreGame;

/// How quests speak up.
public static partial class QuestManager
{
    /// An answer to what the player has just done.
    private static void Say(NPCAlias speaker, string text) => Say(speaker.ToString(), text);

    private static void Say(string speaker, string text, expressionOption expression = expressionOption.Happy) =>
        gameBase.instance?.startConversation([text], [speaker], [expression.ToString()], speaker, null);

    /// At once, unless something else from the queue is still open.
    internal static void ShowSoon(popupName popup, object? data, bool isForce = true)
    {
        PopUpManager.Queue(popup, data, runImmediately: isForce);
    }

    /// As soon as there is time for it.
    internal static void Tell(
        portraitOption speaker, string text, expressionOption expression = expressionOption.Normal, object? followUp = null)
    {
        var line = new ConversationPacket
        {
            newSceneDialogues = [new() { portrait = speaker, expression = expression, TextByLanguage = [text] }],
        };
        line.initializePopup(popupName.conversation, followUp);
        PopUpManager.queuePopup(line, runImmediately: !DataLoader.isOnDayStartFunction);
    }

    /// The wife, who had hoped for help.
    private static void TellOfFailure(string key, string word2 = "") =>
        Tell(portraitOption.Wife, TextLibrary.showText(key, NPCDataLibrary.lovecall(), word2), expressionOption.Sad);
}
