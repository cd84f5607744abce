namespace CoreGame;

/// All talk of the game begins here.
public sealed partial class gameBase
{
    public void startConversation(string Conversation, string character, string expression, object? storedData) =>
        startConversation([Conversation], [character], [expression], "Anonim", storedData);

    public void startConversation(IReadOnlyList<string> ConversationList, IReadOnlyList<string>? CharacterList,
        IReadOnlyList<string>? ExpressionList, string defaultName, object? storedData) =>
        Talk(popupName.conversation, ConversationList, CharacterList, ExpressionList, defaultName, storedData);

    public void startConversationWifeRewards(IReadOnlyList<string> ConversationList, IReadOnlyList<string>? CharacterList,
        IReadOnlyList<string>? ExpressionList, string defaultName, object? storedData) =>
        Talk(popupName.conversation_wifeBusiness, ConversationList, CharacterList, ExpressionList, defaultName, storedData);

    public void instantiateCutscene(string name) => CutsceneManager.instance?.instantiateCutscene(name);

    private void Talk(popupName popup, IReadOnlyList<string> texts, IReadOnlyList<string>? speakers, IReadOnlyList<string>? expressions,
        string defaultName, object? storedData)
    {
        InstantiatePopup(popup, storedData);
        if (PopUpObject is DialogueSystem talk) talk.StartConversation(texts, speakers, expressions, defaultName);
    }
}
