namespace CoreGame;

/// <summary>What happens between the load of a scene and the moment in which the player sees it.</summary>
public sealed partial class gameBase
{
    private const int AfterTheFirstRide = 3;
    private Arrival arrival = null!;

    /// <summary>Where the player wakes up in his present home.</summary>
    public static Vector2 findWakingPosition() => GameData.KOSAN switch
    {
        0 => new(-8.5f, 7.5f),
        1 => new(-3.5f, 8.5f),
        2 => new(0.5f, 1.5f),
        _ => new(-1.5f, 0.5f),
    };

    private void sceneStart()
    {
        Log.Info($"{Scene.Name} is entered with {GameData.passedData ?? GameData.minigameData as object ?? "nothing"}");
        GameData.MINIGAME_SAVE_CONFIRM_STATE = true;
        Call(BeginDay, ComeHome, Opening.Arrive, BeginDayPart, arrival.Read, LeaveFeast, arrival.TellOfQuests, PlayWhatIsDue,
            QuestManager.checkAddGuidanceQuest, () => IsBikeTrialActive(), PlacePlayer, ShowScene, updateTime, checkNegativeEffectOrSave,
            () => localScript?.executeLocalScript(), SaveWhatWasDone, TeachRiding, LeadOnWithLetters, ArrowPointerSystem.UpdateTarget,
            TutorialManagerGlobal.RefreshInStartScene);
        Call(OnPostSceneStart);
    }

    private void ComeHome()
    {
        if (IsAtSomeHome) SYSTEM.Tell(system => system.CameHome());
    }

    private void BeginDayPart()
    {
        CheckDayPartChange(withPopup: false);
        GameData.useNewDaychange = true;
    }

    /// <summary>Ends the feast for the player when he enters a scene that does not belong to it.</summary>
    private void LeaveFeast()
    {
        if (!GameData.SCENE_OUTSIDE_EVENT.Contains(Scene.Name)) GameData.currentEnteringEvent = BigEventTypeName.None;
    }

    /// <summary>Starts the cutscene that is due, unless another story, a tutorial or a picture scene is running.</summary>
    private void PlayWhatIsDue()
    {
        if (!arrival.LeavesTimeForStory || TutorialManagerGlobal.isRunning || cutSceneIsRunning || Chain.IsSceneWaiting
            || PopUpObject is { Name: nameof(popupName.CGscene) }) return;
        if (!CutsceneManager.checkIntroCutscene() && !CutsceneManager.checkSecondDate()) CutsceneManager.checkHeartCutscene();
    }

    /// <summary>Runs after loading or sleeping. A player who had only gone home to save returns to where he was.</summary>
    private void BeginDay()
    {
        if (GameData.passedData is not (gameSavePacket or wakingUpPacket)) return;
        var message = (GameData.passedData as wakingUpPacket)?.message;
        GameData.passedData = null;
        if (message != null) SYSTEM.Tell(system => system.GotUp());
        if (GameData.changingDay) SYSTEM.Tell(system => system.NightEnded());
        GameData.changingDay = true;
        if (!string.IsNullOrEmpty(message)) PopUpManager.queuePopup(ConversationPacket.Of(portraitOption.Anonim, null, message));
        (var next, GameData.afterSave) = (GameData.afterSave, null);
        // An event of the night may have sent the player to another scene already
        if (IsLeaving) return;
        if (next == null) GameData.playerPosition = findWakingPosition();
        // A story that waited for the save or the night goes on in its own scene
        else if (CutsceneLibrary.GetCustsceneFromList(next.Story) is { } cutscene) PlayThere(cutscene);
        else instantlyGoToScene(next.Scene, next.Position);
    }

    internal void PlayThere(CutScene cutscene)
    {
        GameData.passedData = cutscene;
        instantlyGoToScene(cutscene.scene.ToString());
    }

    private void PlacePlayer()
    {
        var (place, isSent) = (GameData.playerPosition, GameData.playerPosition != Vector2.Zero);
        GameData.playerPosition = Vector2.Zero;
        if (playerObject is not { } player) return;
        // An old saved game may remember a place where a wall is now
        if (isSent) player.WorldPosition = Scene.Paths?.Nearest(place) ?? place;
        PlayerBody?.setDirection(GameData.playerDirection);
        PlayerBody?.ChangeCostume();
        if (isSent)
            foreach (var (follower, side) in Followers()) follower?.WorldPosition = FamilyEscort.Beside(player, side);
        Scene.Camera.Jump();
        Scene.First<FirstGlance>()?.Begin(player);
    }

    private IEnumerable<(Entity? Who, int Side)> Followers()
    {
        yield return (Scene.Find($"/characters/{GameData.currentWalkPetAlias}"), 0);
        var withFamily = GameData.WIFE_FOLLOW_STATUS || GameData.CHILD_FOLLOW_STATUS;
        if (withFamily) yield return (Scene.Find($"/characters/{GameData.Wife}"), -1);
        if (withFamily || GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS) yield return (Scene.Find("/characters/playerChild"), 1);
    }

    private void SaveWhatWasDone()
    {
        if (!arrival.WantsToSave) return;
        ComeBackHere();
        PopUpManager.Queue(popupName.savegame, runImmediately: true);
    }

    private static void TeachRiding()
    {
        if (GameData.TutorialSepedaNextScene) tutorialManager.startTutorial(tutorialEnum.sepedaTutorial, AfterTheFirstRide);
    }

    private static void LeadOnWithLetters()
    {
        if (!ArrowPointer.IsActive) LetterGuide.LeadOn();
    }
}
