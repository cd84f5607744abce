namespace CoreGame;

/// What packets ask for that the scene cannot do yet; it goes on without.
public sealed partial class gameBase
{
    public void startConversation(IReadOnlyList<string> texts, IReadOnlyList<string> speakers, IReadOnlyList<string> expressions,
        string defaultSpeaker, object? storedData) => Log.Warn($"Nobody can say yet: {texts.FirstOrDefault()}");

    public void startConversationWifeRewards(IReadOnlyList<string> texts, IReadOnlyList<string> speakers, IReadOnlyList<string> expressions,
        string defaultSpeaker, object? storedData) => startConversation(texts, speakers, expressions, defaultSpeaker, storedData);

    public void instantiateCutscene(string name) => Log.Warn($"The cutscene \"{name}\" cannot be played yet");
}
