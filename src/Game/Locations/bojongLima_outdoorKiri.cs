namespace CoreGame.Locations;

/// The road past the rice fields.
public sealed class bojongLima_outdoorKiri : localScriptBase
{
    /// On the first days the player is only on his way to town: the clock stands, and nothing but the road is shown.
    public static bool IsPassedThrough => GameData.DAY <= 1 && GameData.CURRENT_WEEK <= 1;

    public override void executeLocalScript()
    {
        Show("wayToTown", IsPassedThrough);
        Show("wayToParents", !IsPassedThrough);
        if (IsPassedThrough) _gamebase.isDisableUI = true;
    }
}
