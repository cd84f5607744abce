namespace CoreGame;

/// <summary>A talk within a mini-game. However it is closed, only `followUp` comes after it, and no story of the town.</summary>
public sealed class MinigameDialogue(
    IReadOnlyList<string> lines, IReadOnlyList<string>? speakers, IReadOnlyList<string>? expressions, string defaultName, Action? followUp)
    : DialogueSystem
{
    public override void processStoredData(object? storedData)
    {
        // A talk with stored data offers no way to the phone
        base.processStoredData(this);
        Name = "dialogue";
        StartConversation(lines, speakers, expressions, defaultName);
    }

    public override void EndDialogue() => closeMenu();

    /// <summary>Runs `followUp` one frame later, because it may open the next talk.</summary>
    protected override void Removed()
    {
        base.Removed();
        var scene = _gamebase.Scene;
        if (followUp == null || scene.IsClosed) return;
        Wait.Run(async () =>
        {
            await Wait.NextFrame(scene.Open);
            followUp();
        });
    }
}
