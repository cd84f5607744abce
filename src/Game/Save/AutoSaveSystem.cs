namespace CoreGame;

/// Saves the evening before the morning changes anything.
public sealed class AutoSaveSystem : GameSystem
{
    public override void GotUp() => Wait.Run(saveHelper.AutoSaveGame);
}
