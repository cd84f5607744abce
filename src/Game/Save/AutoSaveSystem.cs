namespace CoreGame;

/// <summary>Saves the game when the player gets up, before the new morning changes anything.</summary>
public sealed class AutoSaveSystem : GameSystem
{
    public override void GotUp() => Wait.Run(saveHelper.AutoSaveGame);
}
