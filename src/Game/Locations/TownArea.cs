namespace CoreGame.Locations;

/// A quarter of the town. Its rules hold before anything else happens there, and anew in every part of the day.
public abstract class TownArea : localScriptBase
{
    /// The evening on which the Lunar New Year is celebrated in the street.
    protected static bool IsFestivalDay => timeTool.isLunarNewYear() && GameData.LUNAR_EVENT[8] >= 1 && GameData.LUNAR_EVENT[9] == 0;

    public override void Start() => _gamebase.onDaytimeChangeDelegate += () =>
    {
        ShowLunarDecoration();
        checkArea();
    };

    protected abstract void checkArea();

    /// The feast is put up step by step, as the player helps with it.
    private void ShowLunarDecoration()
    {
        Show("LunarDecoration._lanterns", timeTool.isLunarNewYear() && GameData.LUNAR_EVENT[1] > 0);
        Show("LunarDecoration._tents", timeTool.isLunarNewYear() && GameData.LUNAR_EVENT[2] > 0);
        Show("LunarDecoration._festivalDay", IsFestivalDay);
    }
}
