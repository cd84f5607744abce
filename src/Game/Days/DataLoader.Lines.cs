namespace CoreGame;

/// What is said on a morning, as soon as there is time for it.
public static partial class DataLoader
{
    private static bool HasWife => GameData.MARRIED > 0 && GameData.WIFE_ID >= 0;
    private static bool IsWifeHome => HasWife && !gameBase.IsWifeKidnapped();

    /// The player thinks it to himself.
    private static void Think(string key, string word1 = "", string word2 = "", object? followUp = null) =>
        Queue(new() { portrait = portraitOption.Anonim, TextByLanguage = [TextLibrary.showText(key, word1, word2)] }, followUp);

    private static void Say(NPCAlias speaker, string key, string word1 = "", expressionOption expression = expressionOption.Normal) =>
        Queue(new() { portrait = speaker.ToPortrait(), expression = expression, TextByLanguage = [TextLibrary.showText(key, word1)] });

    private static void Queue(Dialogue line, object? followUp = null)
    {
        var packet = new ConversationPacket { newSceneDialogues = [line] };
        packet.initializePopup(popupName.conversation, followUp);
        PopUpManager.queuePopup(packet);
    }
}
