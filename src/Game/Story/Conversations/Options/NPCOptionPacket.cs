namespace CoreGame;

/// <summary>The menu of a resident, a pet or a thing: what can be done there.</summary>
public sealed class NPCOptionPacket : popupPacket
{
    public Entity? NPCGameObject;
    public petData? petdata;
    public List<NPCOption> buttonIdentifierList = [];
    public HiddenObjectPacket? hiddenObjectPacket;

    public NPCOptionPacket() => _popupName = popupName.NPCOption;
}
