/*
 * Holds the packet for the fishing popup while the button is enabled, and hands it over when a tap
 * is allowed to start the game. Enabling stores the packet and shows the button; disabling clears
 * both. A tap first passes the checks of the lesson or the fish farm, and a farm check that fails
 * starts a conversation with the reason instead.
 */
namespace CoreGame;

/// <summary>The fishing button, shown while the player stands at a place to fish.</summary>
public sealed class fishingButton : IconButton
{
    private const int FishFarmNets = 3, TreasureRod = 2, EmptyNetsToFish = 6, GrownUp = 90, LessonAtTheWater = 2;
    private readonly TutorialArrow tutorialArrow;
    private fishingPacket? _minigameData;

    public fishingButton() : base("rod")
    {
        (Visible, Chosen) = (false, true);
        tutorialArrow = Add(new TutorialArrow());
        Clicked += startFishing;
    }

    private static bool IsLesson => tutorialManager.IsRunning(tutorialEnum.fishingTutorial);

    public void enableFishingButton(fishingPacket packet)
    {
        (_minigameData, Visible, tutorialArrow.Visible) = (packet, true, IsLesson);
        App.Tweens.Run(this, 0.5f, 1, 0.3f, share => Scale = share, Ease.OutBack);
    }

    public void disableFishingButton() => (_minigameData, Visible) = (null, false);

    public void startFishing()
    {
        if (_minigameData == null || gameBase.instance is not { } scene) return;
        // During the lesson a tap counts only at step 2, and the farm's checks are skipped
        // altogether.
        if (IsLesson && tutorialManager.currentStep != LessonAtTheWater) return;
        if (!IsLesson && scene.GetSceneName() == nameof(sceneName.garden_balaiDesa) && WhyNotAtTheFarm() is { } reason)
            scene.startConversation(TextLibrary.showText(reason));
        else toFishingMinigame(scene);
    }

    /// <summary>The key of the reason why the player cannot fish at the fish farm now; null when he can.</summary>
    private static string? WhyNotAtTheFarm()
    {
        var fish = GameData.fishProbTambak;
        // The first reason that applies wins. With this rod the nets are not looked at; with any
        // other, six empty nets refuse, while five pass on to the last check, which concerns only
        // rod 3 and needs one net scoring 90 or more.
        if (GameData.currentFishrod == TreasureRod) return "tX_fishery_noTreasure";
        if (fish.Count(place => place.objValue == (int)ItemEnum.none) >= EmptyNetsToFish) return "tX_fishery_fillBucket";
        return GameData.currentFishrod == FishFarmNets && !fish.Any(place => place.probScore >= GrownUp) ? "tX_fishery_NoFishInNet" : null;
    }

    private void toFishingMinigame(gameBase scene)
    {
        soundLibrary.playSound(soundEnum.fishing);
        scene.InstantiatePopup(popupName.fishing, _minigameData);
    }
}
