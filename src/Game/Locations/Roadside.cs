namespace CoreGame.Locations;

/// Where a journey ends at a place to park, with a fuel cart for the way back.
public abstract class Roadside : OutOfTown
{
    protected override void daytimeScript()
    {
        ParkCar();
        SummonStroller();
        checkGerobak();
    }
}

public sealed class outdoor_downtown : Roadside;

public sealed class outdoor_kampus : Roadside;

public sealed class Outdoor_RumahBrandon : Roadside;
