namespace CoreGame.Locations;

/// <summary>A feast, whose picture goes into the gallery. A player who comes uninvited or after dark is sent home.</summary>
public abstract class FeastScene(CGenum picture) : TestamentEvictionEventScene
{
    protected override void localscript()
    {
        if (Feast.Of(GameData.currentEnteringEvent) is null or { IsOverForToday: true }) GoHome();
        GameData.CGDATA[(int)picture] = 1;
        base.localscript();
    }
}
