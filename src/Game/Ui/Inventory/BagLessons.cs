namespace CoreGame;

/// <summary>While a lesson waits for one certain thing to be done with the bag, other things are held back.</summary>
public static class BagLessons
{
    private const int OnTheWay = 2, HandOverBread = 3;

    public static LetterStep Letter => (LetterStep)TutorialManagerGlobal.GetStepCitizensLetter();

    /// <summary>An item is to be dragged onto somebody.</summary>
    public static bool WantsAGift => IsAboutDragging || Bread == HandOverBread || Letter == LetterStep.HandOver;

    public static bool ForbidsTaps =>
        Bread == HandOverBread || Letter is LetterStep.TakeLetter or LetterStep.CloseCupboard or LetterStep.HandOver;

    /// <summary>The player is on his way to somebody and must arrive with what he carries.</summary>
    public static bool ForbidsDropsInTheWorld => Letter is LetterStep.GoHome or LetterStep.FindReader || Bread == OnTheWay
        || TutorialManagerGlobal.GetStepIntro03ToIndomarket() == OnTheWay;

    private static bool IsAboutDragging => tutorialManager.IsRunning(tutorialEnum.draggingObject);
    private static int Bread => TutorialManagerGlobal.GetStepBuyRotiToOmegamart();

    /// <summary>Nothing may be sold or thrown away.</summary>
    public static bool KeepsItems(InventoryPopup window) => TutorialManagerGlobal.isRunning || (window.IsQuickBelt && IsAboutDragging);

    /// <summary>True when the lesson about the letter has waited for this step; the next one begins.</summary>
    public static bool GoesOn(LetterStep done)
    {
        if (Letter != done) return false;
        TutorialManagerGlobal.StartCitizensLetter((int)done + 1);
        return true;
    }
}
