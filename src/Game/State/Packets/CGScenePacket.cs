namespace CoreGame;

/// <summary>An illustrated scene, by its file or by what it tells and of whom.</summary>
public sealed class CGScenePacket : popupPacket
{
    public CGSceneType _CGSceneType;
    public string? _NPCAlias;
    public string? CGname;

    public CGScenePacket(string fileName) : this(CGSceneType.None) => CGname = fileName;

    public CGScenePacket(CGSceneType type, string? resident = null) =>
        (_popupName, _CGSceneType, _NPCAlias) = (popupName.CGscene, type, resident);

    /// <summary>The popup reads the packet itself.</summary>
    public override void instantiatePopup(IStage stage) => stage.InstantiatePopup(_popupName, this);
}
