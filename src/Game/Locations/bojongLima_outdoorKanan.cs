namespace CoreGame.Locations;

/// The village street.
public sealed class bojongLima_outdoorKanan : OutOfTown
{
    protected override void daytimeScript() => checkGerobak();
}
