namespace CoreGame.Locations;

/// <summary>The old hotel can be restored once Joko has asked for it.</summary>
public sealed class hotel_ena : localScriptBase
{
    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    private void daytimeScript() =>
        ShowThing("roomBuildingPoint", GameData.STORY_JOKOASIH[JokoAsihStep.HealerMet] == 1 && !StoryFacts.IsHotelRestored);
}
