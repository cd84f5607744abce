namespace CoreGame.Locations;

/// <summary>A feast, which stays in the gallery. Whoever comes uninvited or after dark is sent home.</summary>
public abstract class FeastScene(CGenum picture) : TestamentEvictionEventScene
{
    protected override void localscript()
    {
        if (Feast.Of(GameData.currentEnteringEvent) is null or { IsOverForToday: true }) GoHome();
        GameData.CGDATA[(int)picture] = 1;
        base.localscript();
    }
}
