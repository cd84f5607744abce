namespace CoreGame;

/// <summary>What lies over the scene: the heads-up display, and popups that open by themselves, wait, or may not be there at all.</summary>
public sealed partial class gameBase
{
    public Hud? hud => Scene.Interface.Hud.Children.OfType<Hud>().FirstOrDefault();
    /// <summary>Cutscenes, weddings and events have the screen for themselves.</summary>
    public bool ShowsHud =>
        !cutSceneIsRunning && !isDisableUI && !isInWeddingScene() && GameData.currentEnteringEvent == BigEventTypeName.None;
    /// <summary>At one feast the player buys and is given things, so there his bag stays at hand.</summary>
    public bool ShowsBag => ShowsHud || (!cutSceneIsRunning && GetSceneName() == nameof(sceneName.IdulAdhaScene));

    /// <summary>The back key only leaves when nothing else could be meant by it.</summary>
    public bool isItSafeToExit() => PopUpObject is null or { IsQuickBelt: true } && noticeObject == null;

    public void SetActiveHUD(bool active) => hud?.IsActive = active;

    /// <summary>The player has come to a place to fish.</summary>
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

    /// <summary>The player is pressing a button or carries a thing at the pointer.</summary>
    public bool IsHandFull => Scene.Interface.Held != null || (PopUpObject as beltItemUI)?.dragItemExist() == true;

    /// <summary>The player stands and holds nothing, so he has time for what comes by itself.</summary>
    public bool IsAtRest => !IsHandFull && PlayerBody?.PlayerIsWalking() != true;

    /// <summary>What waits in the queue comes when the player stands still, and the belt fills the pauses.</summary>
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
