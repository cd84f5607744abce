/*
 * Locks the pathfinder and bag buttons, points at the way to the vehicle and goes on once
 * GameData.usingVehicle is true; CleanUp unlocks the buttons before Finish runs.
 */
namespace CoreGame;

/// <summary>Shows the button that puts the player on his vehicle.</summary>
[Lesson(tutorialEnum.vehicleTutorial)]
public sealed class RidingLesson : Lesson
{
    private const int KnowsHowToRide = 3;

    protected override HudPart Hud => HudPart.Right;
    protected override Action[] Steps => [Mount];

    private void Mount()
    {
        Say("tX_newVehicleTutorial01");
        PointAt(Spot.Of(Stage.hud!.VehicleButton));
        // This hand stays hidden until the open popup shows a ShopRow, so both hands can be set up
        // at once.
        PointAt(Spot.InPopup<ShopRow>());
        WaitUntil(() => GameData.usingVehicle);
    }

    protected override void Begin() => AllowOtherButtons(false);

    protected override void CleanUp() => AllowOtherButtons(true);

    protected override void Finish()
    {
        Complete(KnowsHowToRide, (int)tutorialEnum.sepedaTutorial);
        if (!gameBase.IsBikeTrialActive()) return;
        PopUpManager.Queue(popupName.generalNotice, new noticePacket(Text("tX_suksesMenyewa")));
    }

    private static void AllowOtherButtons(bool allow)
    {
        // CleanUp also runs when the scene closes, so a missing scene or hud is passed over.
        if (gameBase.instance?.hud is { } hud) hud.PathfinderButton.Enabled = hud.BagButton.Enabled = allow;
    }
}
