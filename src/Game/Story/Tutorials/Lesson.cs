namespace CoreGame;

/// <summary>A lesson in one scene: a list of steps between a beginning and an end that all lessons share.
/// See README.md beside this file.</summary>
public abstract class Lesson : Teacher
{
    private const string Placeholder = "/tutorialObject/emptyObject";
    private bool hasBegun, isOver, missesTarget;

    /// <summary>Each step shows what the player has to do, and names what it waits for. After the last one the lesson ends.</summary>
    protected abstract Action[] Steps { get; }
    /// <summary>The number of the first step in the list.</summary>
    protected virtual int FirstStep => 1;

    protected virtual tutorialStyle Style => tutorialStyle.restricted;
    protected virtual bool IsDrag => false;
    /// <summary>The parts of the heads-up display that stay visible.</summary>
    protected virtual HudPart Hud => HudPart.None;
    protected virtual bool IsCounted => true;
    protected virtual bool IsEndCounted => IsCounted;

    /// <summary>Called before the first step.</summary>
    protected virtual void Begin() { }
    /// <summary>Called when the lesson is over and the player can use the scene again. Notes what he has learnt, and begins what
    /// follows.</summary>
    protected virtual void Finish() { }
    /// <summary>Puts back what the lesson has borrowed, however it ends: also when the scene closes in its middle.</summary>
    protected virtual void CleanUp() { }

    /// <summary>What the lesson's own box says from now on.</summary>
    protected void Say(string key, string first = "") => Manager.Hints.Instruct(Text(key, first), top: IsDrag);

    /// <summary>Points at a thing of the scene, which reports itself when it is used. A lesson whose thing is missing ends.</summary>
    protected Entity? Use(string path, float x = 0, float y = 0)
    {
        if (Expect(path) is not { } thing) return null;
        thing.Get<tutorialPoint>()?.activatePoint();
        PointAt(Spot.Of(thing, new(x, y)));
        return thing;
    }

    /// <summary>Like `Use`, but without a hand that points at the thing.</summary>
    protected Entity? Expect(string path)
    {
        if (Stage.Scene.Find(path) is not { } thing)
        {
            Log.Warn($"The lesson {Name} ends, since {Stage.Scene.Name} has no {path}");
            missesTarget = true;
            return null;
        }
        Manager.AddTarget(thing.Name);
        GameData.tutorialTarget = new(thing) { tutorialEnum = Name };
        return thing;
    }

    /// <summary>Goes on when some popup calls `tutorialManager.ReportPacket`.</summary>
    protected void ExpectReport() => Expect(Stage.Scene.Reach(Placeholder).ToString());

    /// <summary>Goes on to the next step as soon as `isDone` is true; no popup has to report it.</summary>
    protected static void WaitUntil(Func<bool> isDone) => When(isDone, GoOn);

    protected static void GoOn() => tutorialManager.startTutorial(tutorialManager.tutorialName, tutorialManager.currentStep + 1);

    protected static void WaitFor(popupName popup)
    {
        var name = popup.ToString();
        WaitUntil(() => Stage.PopUpObject?.Name == name);
    }

    internal void Run(int step)
    {
        if (isOver) return;
        var (steps, isStart) = (Steps, step == 0 && !hasBegun);
        var isLast = step - FirstStep >= steps.Length;
        if (step > tutorialManager.currentStep && hasBegun) Praise(isLast);
        hasBegun = true;
        Manager.clearObjectives();
        if (isStart) Start();
        tutorialManager.currentStep = step = Math.Max(step, FirstStep);
        if (isLast) End();
        else steps[step - FirstStep]();
        if (!missesTarget || isOver) return;
        BreakOff();
        Manager.Release();
    }

    internal void BreakOff()
    {
        if (isOver) return;
        isOver = true;
        CleanUp();
    }

    private void Start()
    {
        if (IsCounted) TirovanFirebase.SendStartTutorialAnalytic(Name);
        Manager.Hold(Style, Hud, IsDrag);
        Begin();
    }

    private void End()
    {
        if (IsEndCounted) TirovanFirebase.SendFinishTutorialAnalytic(Name);
        BreakOff();
        Manager.Release();
        Finish();
    }
}
