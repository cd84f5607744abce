namespace CoreGame;

/// <summary>A talk within a mini-game.
/// Nothing of the town's stories follows it, only what the game wants, however the talk is closed.</summary>
public sealed class MinigameDialogue(
    IReadOnlyList<string> lines, IReadOnlyList<string>? speakers, IReadOnlyList<string>? expressions, string defaultName, Action? followUp)
    : DialogueSystem
{
    public override void processStoredData(object? storedData)
    {
        // A talk that was opened for something offers no way to the phone
        base.processStoredData(this);
        Name = "dialogue";
        StartConversation(lines, speakers, expressions, defaultName);
    }

    public override void EndDialogue() => closeMenu();

    /// <summary>Once the talk is out of the way, since what follows may open the next one.</summary>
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
