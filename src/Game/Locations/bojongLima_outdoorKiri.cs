namespace CoreGame.Locations;

/// <summary>The road past the rice fields.</summary>
public sealed class bojongLima_outdoorKiri : OutOfTown
{
    protected override void daytimeScript()
    {
        LureReindeer();
        var isPassedThrough = StoryFacts.IsOnWayToTown;
        Show("wayToTown", isPassedThrough);
        Show("wayToParents", !isPassedThrough);
        // On the way to town the clock stands still and the display is hidden
        if (isPassedThrough) _gamebase.isDisableUI = true;
    }
}
