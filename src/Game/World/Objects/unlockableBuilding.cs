namespace CoreGame;

/// <summary>What the town can build is there, or the place is still waiting for it.</summary>
public sealed class unlockableBuilding(villageBuildings building, bool showBuildingIfUnlocked, int minimalIndexValue = 1) : Component
{
    public override void Created() => Entity.Active = IsBuilt(building, minimalIndexValue) == showBuildingIfUnlocked;

    /// <summary>Every owner of a house is let into the village hall.</summary>
    public static bool IsBuilt(villageBuildings building, int level = 1) =>
        building == villageBuildings.VillageHall ? GameData.OwnsHouse : GameData.unlockedVillageBuildings[(int)building] >= level;
}
