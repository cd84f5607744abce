namespace CoreGame;

/// <summary>Lines that are shown as soon as there is time for them. Those from the change of day wait for their turn in the
/// morning.</summary>
internal static class Remark
{
    /// <summary>False when many others already have something to say this morning. Remarks that are not urgent wait for another
    /// day.</summary>
    public static bool CanBeHeard => GameData.popupQueue.Count < 3;

    /// <summary>Shows a thought of the player.</summary>
    public static void Think(string key, string word1 = "", string word2 = "", object? followUp = null) =>
        Queue(Dialogue.Of(portraitOption.Anonim, TextLibrary.showText(key, word1, word2)), followUp);

    public static void Say(NPCAlias speaker, string key, string word = "", expressionOption expression = expressionOption.Normal) =>
        Queue(Dialogue.Of(speaker.ToPortrait(), TextLibrary.showText(key, word), expression));

    /// <summary>Queues a line; `followUp` is what its end leads to.</summary>
    public static void Queue(Dialogue line, object? followUp = null) =>
        PopUpManager.queuePopup(ConversationPacket.Of([line], followUp), runImmediately: !DataLoader.isOnDayStartFunction);
}
