namespace CoreGame.Locations;

/// The old hotel can be restored once Joko has asked for it.
public sealed class hotel_ena : localScriptBase
{
    public static bool IsRestored => GameData.STORY_JOKOASIH[2] == 1;

    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    private void daytimeScript() => ShowThing("roomBuildingPoint", GameData.STORY_JOKOASIH[1] == 1 && !IsRestored);
}
