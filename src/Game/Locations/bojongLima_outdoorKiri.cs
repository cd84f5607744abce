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
        // Then the clock stands, and nothing but the road is shown
        if (isPassedThrough) _gamebase.isDisableUI = true;
    }
}
