/*
 * Runs three steps in order: call the player to the counter, point at a row in the vehicle popup,
 * then hand over the bicycle and lead outside. Each step relies on what the one before left open,
 * since the popup awaited in the first is pointed into by the second and closed by the third.
 * Finish then marks the lesson as done and starts vehicleTutorial at step 0.
 */
namespace CoreGame;

/// <summary>On the first visit the bicycle shop lends a bicycle.
/// The lesson ends in the street, where the one about riding begins.</summary>
[Lesson(tutorialEnum.sepedaTutorial)]
public sealed class BicycleLoanLesson : Lesson
{
    public const int Lent = 2;

    protected override int FirstStep => 0;
    protected override tutorialStyle Style => tutorialStyle.freestyle;
    protected override Action[] Steps => [GoToTheCounter, ChooseTheBicycle, RideOff];

    private void GoToTheCounter()
    {
        SpawnInstruction(Text("tX_sepedaTutorial1"), top: true);
        Use("/objects/cashier", 0, 1);
        WaitFor(popupName.vehiclePopup);
    }

    /// <summary>
    /// Only a row that can be clicked qualifies, so the pointer does not rest on a disabled offer.
    /// </summary>
    private static void ChooseTheBicycle() => PointAt(Spot.InPopup<UpgradeRow>(row => row.CanClick));

    private static void RideOff()
    {
        GameData.ABILITIES_DATA[(int)AbilityId.bicycle] = 1;
        (GameData.currentVehicle, GameData.usingVehicle) = ((int)AbilityId.bicycle, false);
        (GameData.BIKE_TRIAL_VALID, GameData.BIKE_TRIAL_STATUS) = (true, true);
        // Day and week are kept as a pair, in this order.
        GameData.LAST_TIME_BIKE_RENTED = [GameData.DAY, GameData.CURRENT_WEEK];
        Stage._popupmanager.CloseCurrentPopup(false);
        Manager.Release();
        SpawnInstruction(Text("tX_sepedaTutorial2"), top: true);
        TutorialManagerGlobal.StartSepedaToArea04(0);
    }

    protected override void Finish()
    {
        Complete((int)tutorialEnum.sepedaTutorial);
        GameData.TutorialSepedaNextScene = false;
        tutorialManager.startTutorial(tutorialEnum.vehicleTutorial, 0);
    }
}
