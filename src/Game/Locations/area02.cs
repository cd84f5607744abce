namespace CoreGame.Locations;

/// Where Independence Day is celebrated.
public sealed class area02 : TownArea
{
    protected override void checkArea()
    {
        // The flags would stand in the way of a story's actors
        var isFeast = timeTool.isOnIndependenceDay() && !_gamebase.cutSceneIsRunning;
        Show("showNormalObject", !isFeast);
        Show("showIndependenceObject", isFeast);
    }

    /// The player's car stands at the pump while it is filled.
    public override void Help(SpecialCutsceneActionEnum action) => Show($"{GameData.currentCarProfile}", true);
}
