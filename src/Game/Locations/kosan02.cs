namespace CoreGame.Locations;

/// <summary>The room at Bu Tuti's has space for a fridge and a bicycle.</summary>
public sealed class kosan02() : RentedRoom(home: 2)
{
    public override void executeLocalScript()
    {
        base.executeLocalScript();
        Exchange("kulkas", Fridge);
        Show("bikeObject", GameData.ABILITIES_DATA[(int)AbilityId.bicycle] > 0);
    }
}
