namespace CoreGame.Locations;

/// A place that is only there for one occasion; nobody rides about in it.
public class TestamentEvictionEventScene : localScriptBase
{
    public override void executeLocalScript() => RunEveryDayPart(localscript);

    protected virtual void localscript()
    {
        Dismount();
        _gamebase.playerObject?.Get<MoveAndAnimateCharacter>()?.ChangeCostume(noVehicle: true);
        if (GameData.currentEnteringEvent != BigEventTypeName.None) _gamebase.hud?.IsActive = false;
    }
}

/// A feast, which stays in the gallery. Whoever comes uninvited or after dark is sent home.
public abstract class FeastScene(CGenum picture) : TestamentEvictionEventScene
{
    protected override void localscript()
    {
        if (GameData.daypart is dayPart.night or dayPart.midnight || GameData.currentEnteringEvent == BigEventTypeName.None) GoHome();
        GameData.CGDATA[(int)picture] = 1;
        base.localscript();
    }
}

public sealed class EidFitrEventScene() : FeastScene(CGenum.EidFitri);

public sealed class IdulAdhaEventScene() : FeastScene(CGenum.EidAdha);
