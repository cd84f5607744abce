namespace CoreGame.Locations;

/// The road past the rice fields.
public sealed class bojongLima_outdoorKiri : localScriptBase
{
    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    /// On the first days the player only passes through.
    private void daytimeScript()
    {
        if (GameData.DAY <= 1 && GameData.CURRENT_WEEK <= 1) _gamebase.isDisableUI = true;
    }
}
