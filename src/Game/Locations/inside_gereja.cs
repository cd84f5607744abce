/*
 * Tests the three feasts independently on each run, so a decoration is also taken down once its
 * own date test turns false.
 */
namespace CoreGame.Locations;

/// <summary>The church dresses for its feasts.</summary>
public sealed class inside_gereja : localScriptBase
{
    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    private void daytimeScript()
    {
        Show("listOfEasterDecoration", timeTool.isOnEaster());
        Show("listOfChristmasDecoration", timeTool.isOnXMas());
        Show("listOfAscensionDecoration", timeTool.isOnAscensionDay());
    }
}
