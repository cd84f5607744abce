namespace CoreGame.Locations;

/// <summary>A place that is only there for one occasion. The player cannot ride in it.</summary>
public class TestamentEvictionEventScene : localScriptBase
{
    public override void executeLocalScript() => RunEveryDayPart(localscript);

    protected virtual void localscript()
    {
        Dismount();
        _gamebase.playerObject?.Get<MoveAndAnimateCharacter>()?.ChangeCostume(noVehicle: true);
        if (GameData.currentEnteringEvent != BigEventTypeName.None && !_gamebase.ShowsBag) _gamebase.hud?.IsActive = false;
    }
}
