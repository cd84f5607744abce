namespace CoreGame;

/// <summary>One of the three cars that the dealer sells.</summary>
public sealed record Car(
    carProfileEnum Profile, AbilityId Ability, string NameKey, string Drawing, int Price, int AdvertisedSpeed, soundEnum Engine)
{
    /// <summary>From the worst to the best.</summary>
    public static readonly Car[] All =
    [
        new(carProfileEnum.junkcar, AbilityId.junkCar, "tX_cheapCar", "junk", 9000, 50, soundEnum.junkCar),
        new(carProfileEnum.normalcar, AbilityId.normalCar, "tX_normalCar", "normal", 24000, 100, soundEnum.normalCar),
        new(carProfileEnum.elitecar, AbilityId.eliteCar, "tX_eliteCar", "elite", 60000, 150, soundEnum.eliteCar),
    ];

    /// <summary>The car that the player drives; null while he has none.</summary>
    public static Car? Current => Of(GameData.currentCarProfile);

    public static Car? Of(carProfileEnum profile) => Array.Find(All, car => car.Profile == profile);

    public string Name => TextLibrary.showText(NameKey);
    /// <summary>The car from the side, facing right.</summary>
    public Picture Picture => Picture.Load($"art/indoor/vehicles/car-{Drawing}.svg");
    public bool IsOwned => GameData.ABILITIES_DATA[(int)Ability] > 0;
    public int Tank => GameData.GasolineMax[(int)Profile];
    public ref int Fuel => ref GameData.currentGasolineValue[(int)Profile];
}
