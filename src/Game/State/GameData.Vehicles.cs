namespace CoreGame;

/// <summary>Tools and vehicles the player owns, the lent bicycle, the car and its fuel.</summary>
public static partial class GameData
{
    public static int ABILITIES_DATA_length => PlacesFor<AbilityId>.Count;
    /// <summary>Above 0 for each AbilityId the player owns.</summary>
    [Saved("ABILITIES_DATA", Least = 0)] public static int[] ABILITIES_DATA = new int[ABILITIES_DATA_length];
    public static bool Owns(AbilityId ability) => ABILITIES_DATA[(int)ability] > 0;
    public static bool OwnsCar => Owns(AbilityId.junkCar) || Owns(AbilityId.normalCar) || Owns(AbilityId.eliteCar);
    /// <summary>In the order in which the player changes between them.</summary>
    public static readonly int[] ability_vehicle =
        [(int)AbilityId.bicycle, (int)AbilityId.motorbike, (int)AbilityId.jetpack, (int)AbilityId.horse];
    /// <summary>The AbilityId of the vehicle to ride, 0 for none.</summary>
    [Saved("CURRENT_VEHICLE", Least = 0, Most = (int)AbilityId.horse)] public static int currentVehicle;
    [Saved("USING_VEHICLE")] public static bool usingVehicle;

    public const int BIKE_TRIAL_DURATION_DAYS = 3;
    [Saved("BIKE_HAS_OWNED")] public static int BIKE_HAS_OWNED;
    [Saved("BIKE_TRIAL_STATUS")] public static bool BIKE_TRIAL_STATUS;
    public static bool BIKE_TRIAL_VALID;
    /// <summary>Day and week.</summary>
    [Saved("LAST_TIME_BIKE_RENTED")] public static int[] LAST_TIME_BIKE_RENTED = [0, 0];

    [Saved("GARAGE_COMPLETE")] public static bool GARAGE_COMPLETE;
    /// <summary>The tables below are in the order of the cars.</summary>
    [Saved("CURRENT_CAR")] public static carProfileEnum currentCarProfile;
    public const int currentGasolineValue_length = 4;
    [Saved("CURRENT_GASOLINE", Least = 0, Most = 120)] public static int[] currentGasolineValue = new int[currentGasolineValue_length];
    public static int lastGasolineValue;
    public static readonly int[] GasolineMax = [0, 80, 100, 120];
    public static readonly int[] carSpeedPercentage = [0, 75, 100, 150];
    public static readonly float[] carTimePercentage = [0, 1.2f, 1, 0.7f];
}
