namespace CoreGame;

/// <summary>A car's place in the garage, which is empty until the car is bought. The player drives this car from the moment he gets
/// in.</summary>
public sealed class carOption(SceneThing thing) : PopupCaller(thing)
{
    private readonly Car currentCar = Car.Of(Enum.Parse<carProfileEnum>(thing.Car!))!;

    public override string Caption => currentCar.Name;
}
