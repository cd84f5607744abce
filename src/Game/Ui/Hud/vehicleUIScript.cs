namespace CoreGame;

/// Mounts the player's vehicle and leaves it again.
public static class vehicleUIScript
{
    /// The best vehicle that the player can take now, 0 for none. The horse only when it is with him.
    public static int getMaxVehicleIndex() => Array.FindLast(GameData.ability_vehicle, ride => GameData.ABILITIES_DATA[ride] > 0
        && (ride != (int)AbilityId.horse || GameData.currentWalkPetAlias == petAlias.horse01));
}
