namespace CoreGame;

/// <summary>What GameData.ABILITIES_DATA counts: the tools and vehicles the player owns.</summary>
public enum AbilityId
{
    scavengingGlove, fishingRod, bicycle, motorbike, jetpack, wateringCan, toolbox, junkCar, normalCar, eliteCar, horse,
}

/// <summary>Vehicles to ride, numbered by their ability.</summary>
public enum vehicleType
{
    bike = 2, motor = 3, jetpack = 4, horse = 10,
}

public enum carProfileEnum
{
    none, junkcar, normalcar, elitecar,
}

/// <summary>Where the choice of a vehicle was opened.</summary>
public enum vehicleSelectionOrigin
{
    bagPopup, playerStatus,
}
