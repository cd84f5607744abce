namespace CoreGame;

/// Where the lessons will be taught that lead through several scenes.
public static class TutorialManagerGlobal
{
    /// -1 while a lesson does not run.
    public static int GetStep(tutorialEnum tutorial) => -1;

    public static void StartBuyRotiToOmegamart(int step) => tutorialManager.startTutorial(tutorialEnum.BuyRotiToOmegamart, step);
}
