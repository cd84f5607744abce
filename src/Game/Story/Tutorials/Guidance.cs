namespace CoreGame;

/// A lesson that leads through several scenes with the arrow. Its steps are counted from 0, and whoever sees one done names the next.
public abstract class Guidance : Teacher
{
    public abstract void Run(int step);

    /// A scene was entered; the hints and locks of the last one are gone.
    public virtual void Refresh(int step) { }

    /// The player stays where he is until the step is done.
    protected static void Hold(tutorialStyle style, HudPart hud = HudPart.None, bool isDrag = false)
    {
        Manager.Release();
        Stage.tutorialIsRunning = true;
        Stage.StopPlayer();
        (Manager.IsLent, Manager.style, Manager.HudShown, Manager.isDragTutorial) = (true, style, hud, isDrag);
    }

    /// Only the way that the arrow shows is open.
    protected static void LockOtherWays() => Stage.SetActivePortalAndBuilding(!ArrowPointer.IsActive, ArrowPointer.Target.Scene);

    protected void End()
    {
        TirovanFirebase.SendFinishTutorialAnalytic(Name);
        TutorialManagerGlobal.DisableTutorial();
    }
}
