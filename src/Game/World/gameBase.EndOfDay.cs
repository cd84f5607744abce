namespace CoreGame;

/// <summary>The end of the day, when the player has to go home, to bed or to save.</summary>
public sealed partial class gameBase
{
    private const int Nine = 21 * 60, FuelForTheWayHome = 20;

    /// <summary>Runs when a scene is entered and in every frame while the player is free.</summary>
    public void checkNegativeEffectOrSave()
    {
        family.Complain();
        if (IsBlocked || _blackscreenPhase == blackScreenPhase.fadeOut) return;
        if (DataLoader.checkForcedSleep()) SendToBed();
        else if (GameData.TUTORIAL_SLEEP[0] == 0 && GameData.currentTime >= Nine && GameData.CURRENT_WEEK == 1 && IsAtRest) RemindOfBed();
        else if (GameData.tokenClaimNotSavedDetected && GameData.popupQueue.Count == 0
            && GetSceneName() != nameof(sceneName.StudioCutscene)) SaveAtHome();
    }

    private void SendToBed()
    {
        var car = (int)GameData.currentCarProfile;
        if (car > 0 && isOutsideTirovan)
            GameData.currentGasolineValue[car] = Math.Max(0, GameData.currentGasolineValue[car] - FuelForTheWayHome);
        if (!IsAtSomeHome) GoToScene(HomeScene);
        else InstantiatePopup(popupName.sleeping);
    }

    /// <summary>On one evening of the first week the player is told when to go home.</summary>
    private void RemindOfBed()
    {
        if (GetSceneName() != HomeScene)
        {
            InstantiatePopup(popupName.generalNotice, new noticePacket(TextLibrary.showText("tX_tooLateSleep9"), "TUTORIAL_SLEEP"));
            return;
        }
        (GameData.TUTORIAL_SLEEP[0], GameData.TUTORIAL_SLEEP[1]) = (1, 0);
        restartScene();
    }

    /// <summary>Saves the game at home after a gift code, so that the gift is not lost when the game ends early.</summary>
    private void SaveAtHome()
    {
        if (!IsAtSomeHome)
        {
            ComeBackHere();
            GoToScene(HomeScene);
            return;
        }
        // The player is asked only once
        GameData.tokenClaimNotSavedDetected = GameData.changingDay = false;
        PopUpManager.Queue(popupName.savegame, runImmediately: true);
    }

    /// <summary>Remembers this place and the waiting story, so that the day goes on here after the save.</summary>
    public void ComeBackHere(string story = "")
    {
        GameData.afterSave = new(GetSceneName(), PlayerPlace, story);
        GameData.changingDay = false;
    }
}
