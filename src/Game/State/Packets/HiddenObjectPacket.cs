namespace CoreGame;

/// <summary>A mini-game of the story and the way back from it.</summary>
public class MinigamePacket : IHandOver
{
    public string backToScene = "";
    public Vector2 backToPosition;
}

/// <summary>A place to search for evidence.</summary>
public sealed class HiddenObjectPacket : MinigamePacket
{
    public HiddenObjectName investigationName;
    public Vector2 positionInMinigame;
    public bool isRunning;
    public bool isSucces;
    public object? passedData;

    public HiddenObjectPacket(HiddenObjectName investigation, string currentScene, Vector2 position, object? passedData = null) =>
        (investigationName, backToScene, backToPosition, this.passedData) = (investigation, currentScene, position, passedData);
}
