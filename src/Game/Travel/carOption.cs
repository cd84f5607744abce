namespace CoreGame;

/// <summary>A car's place in the garage, empty until the car is bought. A player who gets in drives this car from then on.</summary>
public sealed class carOption(SceneThing thing) : PopupCaller(thing)
{
    private readonly Car currentCar = Car.Of(Enum.Parse<carProfileEnum>(thing.Car!))!;

    public override string Caption => currentCar.Name;
}
