namespace CoreGame;

/// The heads-up display of the open scene.
public sealed partial class gameBase
{
    public Hud? hud => Scene.Interface.Hud.Children.OfType<Hud>().FirstOrDefault();

    public void SetActiveHUD(bool active) => hud?.IsActive = active;

    /// Darkens the whole picture, from 0 to 1.
    public void applyShroud(float shroudAmount) => blackOverlay.Darkness = shroudAmount;

    /// The player has come to a place to fish.
    public void EnableFishing(fishingLocation fishingLocation)
    {
        if (GameData.ABILITIES_DATA[(int)AbilityId.fishingRod] > 0) hud?.FishingButton.enableFishingButton(new(fishingLocation));
    }

    public void DisableFishing()
    {
        hud?.FishingButton.disableFishingButton();
        GameData.minigameData = null;
    }
}
