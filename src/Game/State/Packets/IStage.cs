namespace CoreGame;

/// What packets ask of the open scene.
public interface IStage
{
    void InstantiatePopup(popupName popup, object? storedData = null);

    /// Lines with their speakers and expressions by name. What is stored is dealt with when the conversation ends.
    void startConversation(IReadOnlyList<string> texts, IReadOnlyList<string> speakers, IReadOnlyList<string> expressions,
        string defaultSpeaker, object? storedData);

    /// The same at the wife's counter.
    void startConversationWifeRewards(IReadOnlyList<string> texts, IReadOnlyList<string> speakers, IReadOnlyList<string> expressions,
        string defaultSpeaker, object? storedData);

    void instantiateCutscene(string name);
}

/// Somebody in the scene with things to say.
public interface IConversationPartner
{
    void startConversation();
}
