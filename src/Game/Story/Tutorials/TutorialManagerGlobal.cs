namespace CoreGame;

/// Where the lessons will be taught that lead through several scenes. Other parts of the game ask which one runs.
public static class TutorialManagerGlobal
{
    public static bool isRunning;
    public static tutorialEnum tutorialName;
    public static int currentStep = -1;

    public static bool IsRunning(tutorialEnum tutorial) => isRunning && tutorialName == tutorial;

    /// -1 while a lesson does not run.
    public static int GetStep(tutorialEnum tutorial) => IsRunning(tutorial) ? currentStep : -1;
    public static int GetStepCitizensLetter() => GetStep(tutorialEnum.CitizensLetter);

    public static void StartCitizensLetter(int step) => tutorialManager.startTutorial(tutorialEnum.CitizensLetter, step);
    public static void StartBuyRotiToOmegamart(int step) => tutorialManager.startTutorial(tutorialEnum.BuyRotiToOmegamart, step);
}
