namespace CoreGame.Locations;

/// <summary>Places that only a story can show: the hotel before the fire, and the other side. It is always night there.</summary>
public sealed class StudioCutscene_Gamebase : localScriptBase
{
    private const string OtherSide = "RoomJokoAsih2";

    public override void executeLocalScript()
    {
        if (StoryLook.StudioRoom != OtherSide) return;
        _gamebase.isDisableUI = true;
        Show("PlayerMarriedAsih", Chain.IsMarriedTo(NPCAlias.Asih));
        Show("PlayerNotMarriedAsih", !Chain.IsMarriedTo(NPCAlias.Asih));
    }
}
