namespace CoreGame.Locations;

/// <summary>The hill above the village.</summary>
public sealed class bojongLima_outdoorAtas : OutOfTown
{
    protected override void daytimeScript() => LureReindeer();
}
