namespace CoreGame;

/// <summary>A car's place in the garage. It is empty until the car is bought; whoever gets in drives this one from then on.</summary>
public sealed class carOption(SceneThing thing) : PopupCaller(thing)
{
    private readonly Car currentCar = Car.Of(Enum.Parse<carProfileEnum>(thing.Car!))!;

    public override string Caption => currentCar.Name;
}
