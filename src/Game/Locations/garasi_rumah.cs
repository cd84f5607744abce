namespace CoreGame.Locations;

/// <summary>A storeroom until the player makes a garage of it; then his bicycle and his cars stand here.</summary>
public sealed class garasi_rumah : localScriptBase
{
    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    private void daytimeScript()
    {
        var isBuilt = GameData.GARAGE_COMPLETE;
        Show("garageOnNotBuild", !isBuilt);
        Show("garageOnBuild", isBuilt);
        ShowThing("bikeObject", isBuilt && GameData.ABILITIES_DATA[(int)AbilityId.bicycle] > 0);
        foreach (var car in Car.All) ShowThing($"{car.Profile}", isBuilt && car.IsOwned);
        if (!isBuilt) GameData.currentCarProfile = carProfileEnum.none;
        house.LookForWife();
    }
}
