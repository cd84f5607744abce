namespace CoreGame.Locations;

/// <summary>The parents' yard. Their house is built anew in two stages; coop and shed are left to their `FarmYard`.</summary>
public sealed class bojongLima_rumahOrangtua : OutOfTown
{
    protected override void daytimeScript()
    {
        var stage = GameData.PARENT_HOUSE_COMPLETE switch { [_, true] => 2, [true, _] => 1, _ => 0 };
        Show("parentOnNotBuild", stage == 0);
        Show("parentOnStopBuild", stage == 1);
        Show("parentOnBuild1", stage >= 1);
        Show("parentOnBuild2", stage == 2);
        Thing<itemBuildingCaller>("rumahBangun").toBuild = stage == 0 ? itemToBuild.parentHouse1 : itemToBuild.parentHouse2;
        Thing<enterBuilding>("pintuRumahOrangtua").LeadTo($"inside_parentHouse{stage + 1}");
        Show("travelObject", Car.Current != null);
        ParkCar();
        SummonStroller();
    }
}
