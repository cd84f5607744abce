namespace CoreGame;

/// <summary>What packets ask of the open scene.</summary>
public interface IStage
{
    void InstantiatePopup(popupName popup, object? storedData = null);

    /// <summary>Lines with their speakers and expressions by name. What is stored is dealt with when the conversation ends.</summary>
    void startConversation(IReadOnlyList<string> texts, IReadOnlyList<string> speakers, IReadOnlyList<string> expressions,
        string defaultSpeaker, object? storedData);

    /// <summary>The same at the wife's counter.</summary>
    void startConversationWifeRewards(IReadOnlyList<string> texts, IReadOnlyList<string> speakers, IReadOnlyList<string> expressions,
        string defaultSpeaker, object? storedData);

    void instantiateCutscene(string name);
}

/// <summary>Somebody in the scene with things to say.</summary>
public interface IConversationPartner
{
    void startConversation();
}
