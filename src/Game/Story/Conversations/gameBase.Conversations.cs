namespace CoreGame;

/// All talk of the game begins here.
public sealed partial class gameBase
{
    /// One line, as a rule in the player's own voice.
    public void startConversation(
        string Conversation, string character = "Anonim", string expression = "Normal", object? storedData = null) =>
        startConversation([Conversation], [character], [expression], "Anonim", storedData);

    public void startConversation(IReadOnlyList<string> ConversationList, IReadOnlyList<string>? CharacterList,
        IReadOnlyList<string>? ExpressionList, string defaultName, object? storedData) =>
        OpenTalk(popupName.conversation, ConversationList, CharacterList, ExpressionList, defaultName, storedData);

    public void startConversationWifeRewards(IReadOnlyList<string> ConversationList, IReadOnlyList<string>? CharacterList,
        IReadOnlyList<string>? ExpressionList, string defaultName, object? storedData) =>
        OpenTalk(popupName.conversation_wifeBusiness, ConversationList, CharacterList, ExpressionList, defaultName, storedData);

    public void instantiateCutscene(string name) => CutsceneManager.instance?.instantiateCutscene(name);

    private void OpenTalk(popupName popup, IReadOnlyList<string> texts, IReadOnlyList<string>? speakers, IReadOnlyList<string>? expressions,
        string defaultName, object? storedData)
    {
        InstantiatePopup(popup, storedData);
        if (PopUpObject is DialogueSystem talk) talk.StartConversation(texts, speakers, expressions, defaultName);
    }
}
