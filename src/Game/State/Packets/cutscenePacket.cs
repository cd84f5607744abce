/*
 * Tracks one cutscene step and whether it is done; `nextTask` clears the flag again, and before
 * its first call the step is null.
 */
namespace CoreGame;

/// The step that a cutscene is at.
public sealed class cutscenePacket
{
    public CutsceneItem? _cutsceneitem;
    public bool IsDone;

    public void nextTask(CutsceneItem item) => (_cutsceneitem, IsDone) = (item, false);
    public void finishTask() => IsDone = true;
    public bool taskIsDone() => IsDone;
    public CutsceneEnum? checkCurrentTask() => _cutsceneitem?.ItemFunction;
    public CutsceneItem? giveCurrentCutsceneItem() => _cutsceneitem;
}
