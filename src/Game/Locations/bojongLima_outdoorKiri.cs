namespace CoreGame.Locations;

/// The road past the rice fields.
public sealed class bojongLima_outdoorKiri : OutOfTown
{
    /// On the first days the player is only on his way to town: the clock stands, and nothing but the road is shown.
    public static bool IsPassedThrough => GameData.DAY <= 1 && GameData.CURRENT_WEEK <= 1;

    protected override void daytimeScript()
    {
        LureReindeer();
        Show("wayToTown", IsPassedThrough);
        Show("wayToParents", !IsPassedThrough);
        if (IsPassedThrough) _gamebase.isDisableUI = true;
    }
}
