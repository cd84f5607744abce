namespace CoreGame;

/// What the town can build, in the order of GameData.unlockedVillageBuildings.
public enum villageBuildings
{
    VillageHall, petshop, fishery, daycare, cardealer,
}
