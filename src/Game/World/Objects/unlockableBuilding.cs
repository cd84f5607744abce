namespace CoreGame;

/// <summary>Shows an object once the town has built a building, or only until then.</summary>
public sealed class unlockableBuilding(villageBuildings building, bool showBuildingIfUnlocked, int minimalIndexValue = 1) : Component
{
    public override void Created() => Entity.Active = IsBuilt(building, minimalIndexValue) == showBuildingIfUnlocked;

    /// <summary>True when the building is there. The village hall opens to every player who owns a house.</summary>
    public static bool IsBuilt(villageBuildings building, int level = 1) =>
        building == villageBuildings.VillageHall ? GameData.OwnsHouse : GameData.unlockedVillageBuildings[(int)building] >= level;
}
