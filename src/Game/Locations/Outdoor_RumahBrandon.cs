namespace CoreGame.Locations;

/// <summary>The place in front of the house of the player's own parents, who come out when he first gets there.</summary>
public sealed class Outdoor_RumahBrandon : Roadside
{
    protected override void daytimeScript()
    {
        base.daytimeScript();
        if (!_gamebase.cutSceneIsRunning) BrandonsArrest.MeetTheParents();
    }
}
