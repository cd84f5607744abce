namespace CoreGame;

/// Where the lessons will be taught. Until they are written the player finds out by himself.
public static class tutorialManager
{
    public static tutorialEnum tutorialName;
    public static int currentStep;

    public static bool IsRunning(tutorialEnum tutorial) => gameBase.instance is { tutorialIsRunning: true } && tutorialName == tutorial;

    /// The player has used something that a lesson may be waiting for.
    public static void checkForNextStep(string thing) => Log.Info($"The lesson {tutorialName} hears of {thing}");

    public static void startTutorial(tutorialEnum tutorial, int step) => Log.Warn($"The lesson {tutorial} is not written yet");
}
