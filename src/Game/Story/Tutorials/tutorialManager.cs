namespace CoreGame;

/// <summary>What the player can use while a lesson runs: only what the lesson points at, or everything.</summary>
public enum tutorialStyle { restricted, freestyle }

/// <summary>Runs the lessons that take place in one scene: it knows the step, what the step waits for,
/// and what the player may do meanwhile.</summary>
public sealed class tutorialManager : Component
{
    private static readonly Dictionary<tutorialEnum, Type> lessons = LessonAttribute.Find<Lesson>();
    private readonly List<string> tutorialTargets = [];
    private Lesson? lesson;

    /// <summary>The last lesson that was begun in this scene, and its step; both stay when it is over.</summary>
    public static tutorialEnum tutorialName;
    public static int currentStep;

    public static tutorialManager? instance { get; private set; }

    public tutorialStyle style;
    /// <summary>True while the player has to drag something from the belt. He can neither walk nor use things in the world
    /// meanwhile.</summary>
    public bool isDragTutorial;
    public HudPart HudShown = HudPart.All;
    /// <summary>A condition, and what is done once as soon as it is true.</summary>
    public (Func<bool> IsReached, Action Then)? Goal;
    public Handover? Handover;

    public HintLayer Hints { get; private set; } = null!;
    /// <summary>The names of everything that the player has used in this scene's lessons.</summary>
    public List<string> clearedTargets { get; } = [];

    private gameBase Stage => Entity.Get<gameBase>()!;
    private static tutorialManager? Teaching => gameBase.instance is { tutorialIsRunning: true } ? instance : null;

    public static bool IsRunning(tutorialEnum tutorial) => gameBase.instance is { tutorialIsRunning: true } && tutorialName == tutorial
        && instance is not { IsLent: true };
    public static bool WantsADrag => Teaching is { isDragTutorial: true };
    /// <summary>True while the lesson lets the player use nothing but what it points at.</summary>
    public static bool IsStrict => Teaching is { style: tutorialStyle.restricted } or { isDragTutorial: true };
    public static bool Shows(HudPart part) => Teaching?.HudShown.HasFlag(part) ?? true;
    public static bool Allows(Entity thing) => !IsStrict || (!WantsADrag && instance!.tutorialTargets.Contains(thing.Name));

    /// <summary>True while a lesson that leads through several scenes uses this one.</summary>
    internal bool IsLent { get; set; }

    public override void Created()
    {
        (instance, tutorialName, currentStep, GameData.tutorialTarget) = (this, default, 0, null);
        Hints = Scene.Interface.Notices.Add(new HintLayer(Stage));
    }

    protected override void Ended()
    {
        lesson?.BreakOff();
        if (instance == this) instance = null;
    }

    /// <summary>Begins a lesson with step 0, or moves it to another step.</summary>
    public static void startTutorial(tutorialEnum tutorial, int step)
    {
        if (instance is not { } manager || !lessons.TryGetValue(tutorial, out var type)) return;
        if (step == 0 || manager.lesson?.Name != tutorial)
        {
            manager.lesson?.BreakOff();
            manager.lesson = (Lesson)Activator.CreateInstance(type)!;
            manager.lesson.Name = tutorial;
        }
        tutorialName = tutorial;
        manager.lesson.Run(step);
    }

    /// <summary>Begins a lesson as soon as nothing is open or waits to be shown.
    /// One that is in no hurry waits until the player has stood still for some seconds.</summary>
    public static void prepareToStartTutorial(tutorialEnum tutorial, float stillFor = 0) => instance?.Run(async alive =>
    {
        var (scene, still) = (instance.Stage, 0f);
        while (IsBusy() || still < stillFor)
        {
            still = IsBusy() || scene.PlayerBody?.PlayerIsWalking() == true ? 0 : still + App.Time.Delta;
            await Wait.NextFrame(alive);
        }
        startTutorial(tutorial, 0);

        bool IsBusy() => GameData.popupQueue.Count > 0 || scene is not { CanUseThings: true, tutorialIsRunning: false }
            || scene.Scene.Interface.Dragged != null || scene.PopUpObject is beltItemUI { IsAsking: true };
    });

    /// <summary>The player has used something, named as in the scene or the interface.
    /// True when the lesson has waited for it and goes on.</summary>
    public static bool checkForNextStep(string thing)
    {
        if (instance is not { } manager || !manager.tutorialTargets.Contains(thing)) return false;
        manager.clearedTargets.Add(thing);
        startTutorial(tutorialName, currentStep + 1);
        return true;
    }

    public static bool checkForNextStep(Entity? thing) => thing is { IsAlive: true } && checkForNextStep(thing.Name);

    /// <summary>For popups that a step has opened: reports the thing that the step has noted in `GameData.tutorialTarget` as
    /// used.</summary>
    public static bool ReportPacket() => checkForNextStep(GameData.tutorialTarget?.triggeringObject);

    public void AddTarget(string name) => tutorialTargets.Add(name);

    /// <summary>Forgets what the step has waited for and takes its hints away. The lesson's own instruction stays.</summary>
    public void clearObjectives()
    {
        tutorialTargets.Clear();
        (Goal, Handover) = (null, null);
        Hints.ClearStep();
    }

    /// <summary>The nearest thing in the world that the step waits for; null when there is none.</summary>
    public ITappable? NearestTarget() => tutorialTargets.Count == 0 || WantsADrag ? null : NearestTarget(Stage.playerObject);

    private ITappable? NearestTarget(Entity? player) => player == null ? null
        : tutorialTargets.Select(name => Scene.Find(name)?.Get<ITappable>()).OfType<ITappable>()
            .MinBy(thing => Vector2.Distance(thing.Entity.WorldPosition, player.WorldPosition));

    /// <summary>Puts the scene under the rules of a lesson.</summary>
    public void Hold(tutorialStyle rule, HudPart hud, bool isDrag)
    {
        Release();
        Stage.Aim.Stop();
        (Stage.tutorialIsRunning, style, HudShown, isDragTutorial) = (true, rule, hud, isDrag);
    }

    /// <summary>Gives the scene back to the player.</summary>
    public void Release()
    {
        clearObjectives();
        Hints.RemoveInstruction();
        (isDragTutorial, IsLent, HudShown) = (false, false, HudPart.All);
        (Stage.tutorialIsRunning, GameData.tutorialTarget) = (false, null);
    }

    public override void Frame()
    {
        if (Goal is var (isReached, then) && isReached())
        {
            Goal = null;
            then();
        }
        if (Stage is not { tutorialIsRunning: true, CanUseThings: true }) return;
        // The belt is open while something has to be dragged from it, and closed while its part of the screen is hidden
        if (isDragTutorial && Stage.PopUpObject == null) Stage.InstantiatePopup(popupName.quickbelt);
        else if (!isDragTutorial && !HudShown.HasFlag(HudPart.Left) && Stage.PopUpObject is { IsQuickBelt: true })
            Stage._popupmanager.CloseCurrentPopup(false);
    }
}
