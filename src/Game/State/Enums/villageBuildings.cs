namespace CoreGame;

/// <summary>What the town can build, in the order of GameData.unlockedVillageBuildings.</summary>
public enum villageBuildings
{
    VillageHall, petshop, fishery, daycare, cardealer,
}
