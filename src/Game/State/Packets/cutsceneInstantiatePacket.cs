/*
 * Queues a cutscene by name; its own `instantiatePopup` passes that name to the stage instead of
 * opening a popup.
 */
namespace CoreGame;

/// <summary>A cutscene in the queue of popups.</summary>
public sealed class cutsceneInstantiatePacket : popupPacket
{
    public string cutsceneName;

    public cutsceneInstantiatePacket(string cutsceneName) =>
        (_popupName, this.cutsceneName) = (popupName.cutsceneInstantiator, cutsceneName);

    public override void instantiatePopup(IStage stage) => stage.instantiateCutscene(cutsceneName);
}
