namespace CoreGame;

/// <summary>Saves the evening before the morning changes anything.</summary>
public sealed class AutoSaveSystem : GameSystem
{
    public override void GotUp() => Wait.Run(saveHelper.AutoSaveGame);
}
