namespace CoreGame;

/// <summary>A lesson that leads through several scenes with the arrow.
/// Its steps are counted from 0, and whoever sees one done names the next.</summary>
public abstract class Guidance : Teacher
{
    public abstract void Run(int step);

    /// <summary>A scene was entered; the hints and locks of the last one are gone.</summary>
    public virtual void Refresh(int step) { }

    /// <summary>The player stays where he is until the step is done.</summary>
    protected static void Hold(tutorialStyle style, HudPart hud = HudPart.None, bool isDrag = false)
    {
        Manager.Hold(style, hud, isDrag);
        Manager.IsLent = true;
    }

    /// <summary>Waits until an item is dragged onto a resident, whose quest takes it. The lesson goes on even when none does.</summary>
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

    /// <summary>In a shop the lesson goes on when the first meeting with the girl at the till is over,
    /// or at once when they know each other.</summary>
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
