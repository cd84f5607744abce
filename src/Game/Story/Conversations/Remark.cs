namespace CoreGame;

/// <summary>Something that is said as soon as there is time for it. What the night brings waits for its turn in the morning.</summary>
internal static class Remark
{
    /// <summary>False when many others already have something to say this morning. Remarks that are not urgent wait for another
    /// day.</summary>
    public static bool CanBeHeard => GameData.popupQueue.Count < 3;

    /// <summary>The player thinks it to himself.</summary>
    public static void Think(string key, string word1 = "", string word2 = "", object? followUp = null) =>
        Queue(Dialogue.Of(portraitOption.Anonim, TextLibrary.showText(key, word1, word2)), followUp);

    public static void Say(NPCAlias speaker, string key, string word = "", expressionOption expression = expressionOption.Normal) =>
        Queue(Dialogue.Of(speaker.ToPortrait(), TextLibrary.showText(key, word), expression));

    /// <summary>The end of the talk deals with what follows.</summary>
    public static void Queue(Dialogue line, object? followUp = null) =>
        PopUpManager.queuePopup(ConversationPacket.Of([line], followUp), runImmediately: !DataLoader.isOnDayStartFunction);
}
