/*
 * Hands the day part's work straight to checkGerobak and adds nothing.
 */
namespace CoreGame.Locations;

/// <summary>The village street.</summary>
public sealed class bojongLima_outdoorKanan : OutOfTown
{
    protected override void daytimeScript() => checkGerobak();
}
