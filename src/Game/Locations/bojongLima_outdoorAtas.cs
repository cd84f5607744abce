namespace CoreGame.Locations;

/// The hill above the village.
public sealed class bojongLima_outdoorAtas : OutOfTown
{
    protected override void daytimeScript() => LureReindeer();
}
