namespace CoreGame.Locations;

/// <summary>The end of a journey: a place to park, with a fuel cart for the way back.</summary>
public class Roadside : OutOfTown
{
    protected override void daytimeScript()
    {
        ParkCar();
        SummonStroller();
        checkGerobak();
    }
}
