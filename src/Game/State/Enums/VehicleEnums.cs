namespace CoreGame;

/// What GameData.ABILITIES_DATA counts: the tools and vehicles the player owns.
public enum AbilityId
{
    scavengingGlove, fishingRod, bicycle, motorbike, jetpack, wateringCan, toolbox, junkCar, normalCar, eliteCar, horse,
}

/// Vehicles to ride, numbered by their ability.
public enum vehicleType
{
    bike = 2, motor = 3, jetpack = 4, horse = 10,
}

public enum carProfileEnum
{
    none, junkcar, normalcar, elitecar,
}

/// Where the choice of a vehicle was opened.
public enum vehicleSelectionOrigin
{
    bagPopup, playerStatus,
}
