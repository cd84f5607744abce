namespace CoreGame.Locations;

/// <summary>Where Independence Day is celebrated.</summary>
public sealed class area02 : TownArea
{
    protected override void checkArea()
    {
        // The flags would stand in the way of a story's actors
        var isFeast = timeTool.isOnIndependenceDay() && !_gamebase.cutSceneIsRunning;
        Show("showNormalObject", !isFeast);
        Show("showIndependenceObject", isFeast);
    }

    /// <summary>The player's car stands at the pump while it is filled.</summary>
    public override void Help(SpecialCutsceneActionEnum action) => Show($"{GameData.currentCarProfile}", true);
}
