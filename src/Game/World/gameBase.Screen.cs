namespace CoreGame;

/// <summary>What lies over the scene: the heads-up display, and the popups that open by themselves.</summary>
public sealed partial class gameBase
{
    public Hud? hud => Scene.Interface.Hud.Children.OfType<Hud>().FirstOrDefault();
    /// <summary>False in cutscenes, weddings and events, which have the screen for themselves.</summary>
    public bool ShowsHud =>
        !cutSceneIsRunning && !isDisableUI && !isInWeddingScene() && GameData.currentEnteringEvent == BigEventTypeName.None;
    /// <summary>True when the bag is at hand: with the display, and at the feast where the player buys things and gets presents.</summary>
    public bool ShowsBag => ShowsHud || (!cutSceneIsRunning && GetSceneName() == nameof(sceneName.IdulAdhaScene));

    /// <summary>True when the back key may leave the game, because nothing is open that it could close instead.</summary>
    public bool isItSafeToExit() => PopUpObject is null or { IsQuickBelt: true } && noticeObject == null;

    public void SetActiveHUD(bool active) => hud?.IsActive = active;

    /// <summary>Shows the fishing button when the player has come to a place to fish and owns a rod.</summary>
    public void EnableFishing(fishingLocation fishingLocation)
    {
        if (GameData.ABILITIES_DATA[(int)AbilityId.fishingRod] > 0) hud?.FishingButton.enableFishingButton(new(fishingLocation));
    }

    public void DisableFishing()
    {
        hud?.FishingButton.disableFishingButton();
        GameData.minigameData = null;
    }

    /// <summary>Darkens the whole picture, from 0 to 1.</summary>
    public void applyShroud(float shroudAmount) => blackOverlay.Darkness = shroudAmount;

    public void InstantiatePopup(popupName popup, object? storedData = null) => _popupmanager.InstantiatePopup(popup, storedData);

    public void summonNotice(string WhatToSay) => InstantiatePopup(popupName.generalNotice, new noticePacket(WhatToSay));

    /// <summary>True while the player presses a button or drags an item.</summary>
    public bool IsHandFull => Scene.Interface.Held != null || (PopUpObject as beltItemUI)?.dragItemExist() == true;

    /// <summary>True when the player stands still and holds nothing, so that popups may open by themselves.</summary>
    public bool IsAtRest => !IsHandFull && PlayerBody?.PlayerIsWalking() != true;

    /// <summary>Opens the next popup of the queue when the player stands still, or the quick belt when the queue is empty.</summary>
    private void AutomaticPopUp()
    {
        if (cutSceneIsRunning) return;
        var isWalking = PlayerBody?.PlayerIsWalking() == true;
        if (isWalking && PopUpObject is { IsQuickBelt: true }) _popupmanager.CloseCurrentPopup(true);
        if (isWalking || tutorialIsRunning || isDisableUI || GameData.isMakingPromotional
            || PopUpObject is { IsQuickBelt: false } || isInWeddingScene()
            || (isInEventScene() && GetSceneName() != nameof(sceneName.IdulAdhaScene))) return;
        if (_popupmanager.HasNext) _popupmanager.gotoNextInQueue();
        else if (PopUpObject == null) InstantiatePopup(popupName.quickbelt);
    }
}
