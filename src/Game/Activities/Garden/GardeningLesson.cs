namespace CoreGame;

/// <summary>A pot, a seed and some water: the first plant.</summary>
[Lesson(tutorialEnum.gardeningTutorial)]
public sealed class GardeningLesson : Lesson
{
    /// <summary>Its place in `GameData.TUTORIAL_COMPLETED`.</summary>
    public const int Flag = 8;
    private const string FirstPlace = "/gardenSlots/gardenSlot01";

    protected override Action[] Steps => [GoToThePlace, PlantAndWater];

    private static gardenSlotPopup? Popup => Stage.PopUpObject as gardenSlotPopup;

    private void GoToThePlace()
    {
        Use(FirstPlace);
        Say("tX_gardeningTutorial01");
        WaitFor(popupName.gardeningSlot);
    }

    /// <summary>The popup knows what comes next, and lets nobody out who could still go on.</summary>
    private static void PlantAndWater()
    {
        Manager.Hints.RemoveInstruction();
        PointAt(Spot.InPopup<Button>(button => button == Popup?.NextStep));
        WaitUntil(() => Popup == null);
    }

    protected override void Finish()
    {
        Complete(Flag);
        var place = Stage.Scene.Find(FirstPlace)!.Get<gardenSlotObject>()!;
        if (Plot.Seen(place.Number, place.isLandPatch).Plant != null) Stage.startConversation(Text("tX_gardeningTutorialFinish"));
    }
}
