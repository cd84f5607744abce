namespace CoreGame;

/// <summary>The end of a cutscene: everybody is back in place, and what it has prepared begins.</summary>
public sealed partial class CutsceneManager
{
    private static readonly Vector2 homeAfterRestart = new(-1.5f, -0.5f);

    private void finishCutscene()
    {
        if (Cutscene is not { } cutscene) return;
        run?.Cancel();
        cast.Play = null;
        skipButton?.Remove();
        (skipButton, isSkipping) = (null, false);
        if (Stage.PopUpObject is { IsQuickBelt: false }) Stage._popupmanager.CloseCurrentPopup(false);
        if (cutscene.cutsceneFor is cutsceneTitleEnum.AsihStories5 or cutsceneTitleEnum.LandLordEvent)
            GameData.Seen(cutscene.cutsceneFor) = 1;
        // The townspeople have come out into the street, so the scene has to be built again
        needSceneRestart |= cutscene.cutsceneFor == cutsceneTitleEnum.LandLordEvent;
        Stage.cutSceneIsRunning = GameData.COSTUME_TEST_READY = false;
        BringPlayerBack(cutscene);
        cast.Dismiss();
        camera.Release(Stage.playerObject);
        if (currentDayPartHasChange) BringBackTheDay();
        var isFollowed = FollowUp(cutscene);
        foreach (var friend in cutscene.cutsceneList.Select(step => step.characterToAddXP).Prepend(cutscene.eventOwner).Distinct())
            if (NPCDataLibrary.getCharacter(friend) is { } resident) DataLoader.ReviewNPCRelationship(resident);
        // A player who was delivering letters gets his arrow back
        LetterGuide.LeadOn();
        if (needSceneRestart) Restart();
        else if (playThemeSongAgain && !App.Scenes.IsLoading) soundLibrary.startThemeSong();
        if (!isFollowed) Stage._popupmanager.gotoNextInQueue();
    }

    /// <summary>Restores the hour from before the cutscene. If time has passed meanwhile, the light and the people are those of the new
    /// hour.</summary>
    private void BringBackTheDay()
    {
        if (timeTool.DayPartAt(GameData.currentTime) is not { } now || now == currentDayPart)
        {
            ChangeDayPart(currentDayPart);
            return;
        }
        GameData.daypart = currentDayPart;
        Stage.CheckDayPartChange(withPopup: false);
    }

    private void BringPlayerBack(CutScene cutscene)
    {
        if (Stage.playerObject is not { } player) return;
        player.Active = true;
        if (cutscene.relocatePlayerToCutscenePosition && cast.Hero is { } actor)
        {
            player.WorldPosition = cast.WithElbowRoom(actor.Position);
            player.Get<PersonFigure>()?.Facing = actor.CurrentDirection;
        }
    }

    /// <summary>Restarts the scene for the new hour, but without another cutscene at its start.</summary>
    private void Restart()
    {
        var (scene, place) = (Stage.GetSceneName(), Stage.PlayerPlace);
        GameData.passedData = new generalBreakPacket(scene, scene, place, Direction.front, breakEnum.loadingArea, null)
        {
            checkCutscene = false,
        };
        Stage.instantlyGoToScene(scene, scene == nameof(sceneName.inside_rumah) ? homeAfterRestart : place);
    }
}
