namespace CoreGame;

/// What the town can build is there, or the place is still waiting for it.
public sealed class unlockableBuilding(villageBuildings building, bool showBuildingIfUnlocked) : Component
{
    public override void Created() => Entity.Active = IsBuilt(building) == showBuildingIfUnlocked;

    /// Every owner of a house is let into the village hall.
    public static bool IsBuilt(villageBuildings building) =>
        building == villageBuildings.VillageHall ? GameData.KOSAN > 2 : GameData.unlockedVillageBuildings[(int)building] >= 1;
}
