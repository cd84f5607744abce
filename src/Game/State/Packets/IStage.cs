namespace CoreGame;

/// <summary>The operations of the open scene that packets need.</summary>
public interface IStage
{
    void InstantiatePopup(popupName popup, object? storedData = null);

    /// <summary>Starts a talk; speakers and expressions are given by name. `storedData` decides what follows it.</summary>
    void startConversation(IReadOnlyList<string> texts, IReadOnlyList<string> speakers, IReadOnlyList<string> expressions,
        string defaultSpeaker, object? storedData);

    /// <summary>The same, for the talk in which the wife hands over what her business has earned.</summary>
    void startConversationWifeRewards(IReadOnlyList<string> texts, IReadOnlyList<string> speakers, IReadOnlyList<string> expressions,
        string defaultSpeaker, object? storedData);

    void instantiateCutscene(string name);
}

/// <summary>Somebody in the scene with things to say.</summary>
public interface IConversationPartner
{
    void startConversation();
}
