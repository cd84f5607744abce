namespace CoreGame;

/// <summary>Ways out of the scene, and what changes in it while the player is there.</summary>
public sealed partial class gameBase
{
    private BlackOverlay blackOverlay = null!;
    private SceneFade fade = null!;

    public blackScreenPhase _blackscreenPhase => fade.Phase;
    /// <summary>True while the player can act: from the end of the fade-in until the scene is left.</summary>
    public bool gameIsReady { get; private set; }

    /// <summary>True when the player is on his way to another scene, so that nothing may begin here any more.</summary>
    public bool IsLeaving => App.Scenes.IsLoading || _blackscreenPhase == blackScreenPhase.fadeOut;

    /// <summary>Fades out and opens a scene. Without a position the next scene chooses the place.</summary>
    public void GoToScene(string scene, Vector2 position = default, Direction playerDirection = Direction.front)
    {
        _popupmanager.CloseCurrentPopup(gotoNextQueue: false);
        Steering?.Stop();
        gameIsReady = false;
        fade.Fall(isBrisk: minigame != null || Minigame.Has(scene), () => instantlyGoToScene(scene, position, playerDirection));
    }

    public void instantlyGoToScene(string scene, Vector2 position = default, Direction playerDirection = Direction.front)
    {
        App.Tweens.CancelAll();
        gameIsReady = false;
        // Clothes that the player has only tried on stay in the shop
        GameData.CURRENT_COSTUME_ONTRY = -1;
        if (position != Vector2.Zero) GameData.playerPosition = position;
        GameData.playerDirection = playerDirection;
        App.Scenes.Load(scene);
    }

    /// <summary>Builds the scene anew around the player, who stays where he is unless a position is given.</summary>
    public void restartScene(Vector2 playerPosition = default, Direction _direction = Direction.front) =>
        instantlyGoToScene(GetSceneName(), playerPosition == Vector2.Zero ? PlayerPlace : playerPosition, _direction);

    /// <summary>Names on houses and signposts are painted when a scene is built. When the player has chosen another language, it is
    /// built anew around him, unless something else goes on.</summary>
    public void RepaintSigns()
    {
        if (Entity.Get<SceneLayout>() is not { } layout || GameData.language == layout.Language) return;
        if (PopUpObject != null || !gameIsReady || GameData.passedData != null) return;
        var (scene, place) = (GetSceneName(), PlayerPlace);
        GameData.passedData = new generalBreakPacket(scene, place, Direction.front, breakEnum.menuPopup, null) { checkCutscene = false };
        instantlyGoToScene(scene);
    }

    /// <summary>Shows this scene again when the next one cannot be opened. The player stays where he was.</summary>
    public void Stay()
    {
        GameData.playerPosition = playerObject?.WorldPosition ?? GameData.playerPosition;
        ShowScene();
    }

    public void backToMainMenu()
    {
        // Popups that wait in the queue are shown first
        if (_popupmanager.HasNext) _popupmanager.gotoNextInQueue();
        else InstantiatePopup(popupName.exitToMainMenu, new popupOriginPacket((popupName)(-1), "mainMenu"));
    }

    /// <summary>The people and animals of the scene go where the new part of the day wants them;
    /// the pet at the player's side stays.</summary>
    public void respawnNPC()
    {
        var (walksAlong, meant) = (GameData.currentWalkPetAlias.ToString(), Aim.Target?.Entity);
        foreach (var entity in Scene.Entities.ToArray())
            if (entity.Tag is "NPC" or "extraNPC" || (entity.Tag == "pet" && entity.Name != walksAlong)) entity.Destroy();
        NPCPlacer.generateNPCandPets();
        SceneDialogueManager.generateNPCDialogueForTheScene();
        NPCPlacer.generateExtraNPC();
        FamilyEscort.Gather(this);
        // The person to whom the player was walking may still be here
        if (meant is { IsAlive: false } && Scene.Find($"/characters/{meant.Name}")?.Get<NPCInteraction>() is { } again) Aim.GoAndUse(again);
    }

    private void ShowScene() => fade.Lift(isBrisk: minigame != null || arrival.ComesFromPlay, readyGame);

    /// <summary>Lets the player act. At home the popups in the queue open at once, unless another is open.
    /// Elsewhere they wait until the player stands still.</summary>
    private void readyGame()
    {
        gameIsReady = true;
        // What has come up in the dark is seen only now
        if (PopUpObject is { type: menuType.normal }) App.Input.Surprise();
        arrival.Announce();
        if (PopUpObject is null or { IsQuickBelt: true }
            && (IsAtSomeHome || GetSceneName() is "outdoor_kampus" or "bojongLima_rumahOrangtua")) _popupmanager.gotoNextInQueue();
    }
}
