namespace CoreGame;

/// <summary>A lesson that leads through several scenes with the arrow. Its steps are counted from 0; the code that notices the end of a
/// step starts the next one.</summary>
public abstract class Guidance : Teacher
{
    public abstract void Run(int step);

    /// <summary>Called when a scene is entered, since the hints and locks of the last scene are gone.</summary>
    public virtual void Refresh(int step) { }

    /// <summary>Puts the scene under the rules of a lesson until the step is done.</summary>
    protected static void Hold(tutorialStyle style, HudPart hud = HudPart.None, bool isDrag = false)
    {
        Manager.Hold(style, hud, isDrag);
        Manager.IsLent = true;
    }

    /// <summary>Waits until the player drags an item onto a resident, whose quest takes it. The lesson goes on even when no quest
    /// does.</summary>
    protected static void HoldFor(ItemEnum item, Entity resident, string textKey, Action given)
    {
        Hold(tutorialStyle.restricted, isDrag: true);
        AskFor(item, resident, textKey, (thing, place) =>
        {
            Praise(isLast: false);
            Stage.GiveItemToNPC(resident.Name, thing, place);
            if (Manager.Handover != null) given();
        });
    }

    /// <summary>Says where the arrow leads, and leaves only that way open.</summary>
    protected static void Lead(string text, Action setTarget)
    {
        Manager.clearObjectives();
        SpawnInstruction(text);
        setTarget();
        ArrowPointer.LockOtherWays();
    }

    protected static void CloseAllWays() => Stage.SetActivePortalAndBuilding(false, sceneName.none);

    /// <summary>Waits in a shop until the first meeting with the girl at the till is over. Goes on at once when the player knows her
    /// already.</summary>
    protected static void MeetTheClerk(Action then)
    {
        ArrowPointer.DisableTarget();
        CloseAllWays();
        When(() => Stage.CanUseThings && GameData.popupQueue.Count == 0, then);
    }

    protected void End()
    {
        TirovanFirebase.SendFinishTutorialAnalytic(Name);
        TutorialManagerGlobal.DisableTutorial();
        ArrowPointer.DisableTarget();
        Stage.SetActivePortalAndBuilding(true, sceneName.none);
    }
}
