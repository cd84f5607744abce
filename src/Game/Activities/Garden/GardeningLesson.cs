namespace CoreGame;

/// <summary>The lesson about the first plant: a pot, a seed and some water.</summary>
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

    /// <summary>Points at the next step, which the popup knows. The popup cannot be closed while the player can still go on.</summary>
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
