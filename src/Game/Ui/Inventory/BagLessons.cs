namespace CoreGame;

/// <summary>What the player cannot do with the bag while a tutorial waits for one certain thing.</summary>
public static class BagLessons
{
    private const int OnTheWay = 2, HandOverBread = 3;

    public static LetterStep Letter => (LetterStep)TutorialManagerGlobal.GetStepCitizensLetter();

    /// <summary>True when the player must drag an item onto a character.</summary>
    public static bool WantsAGift => IsAboutDragging || Bread == HandOverBread || Letter == LetterStep.HandOver;

    public static bool ForbidsTaps =>
        Bread == HandOverBread || Letter is LetterStep.TakeLetter or LetterStep.CloseCupboard or LetterStep.HandOver;

    /// <summary>True while the player must bring an item to somebody, so that he cannot drop it on the way.</summary>
    public static bool ForbidsDropsInTheWorld => Letter is LetterStep.GoHome or LetterStep.FindReader || Bread == OnTheWay
        || TutorialManagerGlobal.GetStepIntro03ToIndomarket() == OnTheWay;

    private static bool IsAboutDragging => tutorialManager.IsRunning(tutorialEnum.draggingObject);
    private static int Bread => TutorialManagerGlobal.GetStepBuyRotiToOmegamart();

    /// <summary>True when nothing may be sold or thrown away.</summary>
    public static bool KeepsItems(InventoryPopup window) => TutorialManagerGlobal.isRunning || (window.IsQuickBelt && IsAboutDragging);

    /// <summary>Begins the next step of the tutorial about the letter and returns true, if the tutorial has waited for this step.</summary>
    public static bool GoesOn(LetterStep done)
    {
        if (Letter != done) return false;
        TutorialManagerGlobal.StartCitizensLetter((int)done + 1);
        return true;
    }
}
