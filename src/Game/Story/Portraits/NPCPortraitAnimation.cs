namespace CoreGame;

/// <summary>The portrait of the speaker. Clothes are chosen when the speaker changes, so they stay the same while he speaks.</summary>
public sealed class NPCPortraitAnimation : PortraitView
{
    private string currentNpc = "";

    /// <summary>Shows nobody for a speaker without a portrait.</summary>
    public void Play(string npcName, string expression)
    {
        var key = NPCPortraitLibrary.CheckAndChangeNPCName(npcName);
        if (key != currentNpc) (currentNpc, Look) = (key, NPCPortraitLibrary.LookOf(npcName));
        Expression = Enum.TryParse<expressionOption>(expression, out var mood) ? mood : expressionOption.Normal;
    }

    public void Hide() => (currentNpc, Look) = ("", "");

    /// <summary>Shows the first of these people who is in the scene; nobody when none is there.</summary>
    public void CheckInSceneAndPlay(IEnumerable<string> npcNames, string expression)
    {
        if (npcNames.FirstOrDefault(name => App.Scenes.Current?.Find($"/characters/{name}") != null) is { } present)
            Play(present, expression);
        else Hide();
    }

    public void CheckInSceneAndPlay(IEnumerable<portraitOption> npcNames, string expression) =>
        CheckInSceneAndPlay(npcNames.Select(npc => npc.ToString()), expression);
}
