/*
 * Keeps the state of one lesson that spans scenes in static fields, so it outlasts the components
 * of any scene. The public starters pass their lesson and step to Start, which sets those fields
 * and then runs the step on the guidance object. RefreshInStartScene refreshes the current step,
 * and DisableTutorial resets the state.
 */
namespace CoreGame;

/// <summary>Runs the lessons that lead through several scenes, one at a time. Other parts of the game ask which one runs.</summary>
public static class TutorialManagerGlobal
{
    private static readonly Dictionary<tutorialEnum, Type> guidances = LessonAttribute.Find<Guidance>();
    private static Guidance? guidance;

    public static bool isRunning;
    public static tutorialEnum tutorialName;
    public static int currentStep = -1;
    /// <summary>The resident to whom the arrow leads with the first letter.</summary>
    public static NPCAlias NPCTargetCitizensLetter = NPCAlias.none;

    public static bool IsRunning() => isRunning;
    /// <summary>
    /// The flag is needed too, since tutorialName falls back to the enum's default value, not to an
    /// empty one.
    /// </summary>
    public static bool IsRunning(tutorialEnum tutorial) => isRunning && tutorialName == tutorial;

    /// <summary>The step of a lesson; -1 while it does not run.</summary>
    public static int GetStep(tutorialEnum tutorial) => IsRunning(tutorial) ? currentStep : -1;
    public static int GetStepCitizensLetter() => GetStep(tutorialEnum.CitizensLetter);
    public static int GetStepIntro03ToIndomarket() => GetStep(tutorialEnum.Intro03ToIndomarket);
    public static int GetStepBuyRotiToOmegamart() => GetStep(tutorialEnum.BuyRotiToOmegamart);

    public static void StartCitizensLetter(int step) => Start(tutorialEnum.CitizensLetter, step);
    public static void StartIntro03ToIndomarket(int step) => Start(tutorialEnum.Intro03ToIndomarket, step);
    public static void StartBuyRotiToOmegamart(int step) => Start(tutorialEnum.BuyRotiToOmegamart, step);
    public static void StartIntro01ToArea01(int step) => Start(tutorialEnum.basicInteraction, step);
    public static void StartSepedaToArea04(int step) => Start(tutorialEnum.sepedaTutorial, step);

    /// <summary>
    /// Dropping the guidance makes the next Start create a new one, even for the same lesson.
    /// </summary>
    public static void DisableTutorial()
    {
        (isRunning, tutorialName, currentStep, guidance, NPCTargetCitizensLetter) = (false, default, -1, null, NPCAlias.none);
        tutorialManager.instance?.Release();
    }

    public static void RefreshInStartScene()
    {
        if (isRunning) guidance?.Refresh(currentStep);
        else Opening.Resume();
    }

    private static void Start(tutorialEnum tutorial, int step)
    {
        // Without a manager in the scene or a guidance for the lesson, a lesson already running
        // keeps its step.
        if (tutorialManager.instance == null || !guidances.TryGetValue(tutorial, out var type)) return;
        // Going from step 2 to 3 of one lesson reuses its object; another lesson replaces it.
        if (guidance?.Name != tutorial) guidance = (Guidance)Activator.CreateInstance(type)!;
        (isRunning, tutorialName, currentStep, guidance.Name) = (true, tutorial, step, tutorial);
        // Runs last, so a step that calls GetStep or starts another step works on the new state.
        guidance.Run(step);
    }
}
