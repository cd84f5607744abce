namespace CoreGame;

public enum blackScreenPhase { none = -1, fadeIn, fadeOut }

/// Ways out of the scene, and the black between two scenes.
public sealed partial class gameBase
{
    private const float FadeSeconds = 1, BriskFadeSeconds = 0.3f;
    private BlackOverlay blackOverlay = null!;
    private string nextScene = "";
    private Vector2 nextPosition;
    private Direction nextDirection;
    private bool gameInitiated, comesFromPlay;

    public blackScreenPhase _blackscreenPhase { get; private set; } = blackScreenPhase.none;
    /// The player can act: from the end of the fade-in until the scene is left.
    public bool gameIsReady { get; private set; }

    /// The position 0, 0 leaves the place to the next scene.
    public void GoToScene(string scene, Vector2 position, Direction playerDirection)
    {
        _popupmanager.CloseForLeaving();
        Steering?.Stop();
        (nextScene, nextPosition, nextDirection, comesFromPlay) = (scene, position, playerDirection, false);
        (_blackscreenPhase, gameIsReady) = (blackScreenPhase.fadeOut, false);
    }

    public void instantlyGoToScene(string scene, Vector2 position, Direction playerDirection)
    {
        App.Tweens.CancelAll();
        gameIsReady = false;
        if (position != Vector2.Zero) GameData.playerPosition = position;
        GameData.playerDirection = playerDirection;
        App.Scenes.Load(scene);
    }

    /// Builds the scene anew around the player; the position 0, 0 leaves him where he stands.
    public void restartScene(Vector2 playerPosition, Direction _direction) =>
        instantlyGoToScene(GetSceneName(),
            playerPosition == Vector2.Zero ? playerObject?.WorldPosition ?? Vector2.Zero : playerPosition, _direction);

    /// The next scene cannot be opened; the player finds himself where he was.
    public void Stay()
    {
        GameData.playerPosition = playerObject?.WorldPosition ?? GameData.playerPosition;
        _blackscreenPhase = blackScreenPhase.fadeIn;
    }

    public void backToMainMenu()
    {
        if (GameData.popupQueue.Count > 0) Log.Warn("The way to the menu is closed while another popup is queued");
        else OpenIfThere(popupName.exitToMainMenu, new popupOriginPacket((popupName)(-1), "mainMenu"));
    }

    /// The people and animals of the scene go where the new part of the day wants them; the pet at the player's side stays.
    public void respawnNPC()
    {
        var walksAlong = GameData.currentWalkPetAlias.ToString();
        foreach (var entity in Scene.Entities.ToArray())
            if (entity.Tag is "NPC" or "extraNPC" || (entity.Tag == "pet" && entity.Name != walksAlong)) entity.Destroy();
        NPCPlacer.generateNPCandPets();
        SceneDialogueManager.generateNPCDialogueForTheScene();
        NPCPlacer.generateExtraNPC();
        FamilyEscort.Gather(this);
    }

    private void SetUpFades()
    {
        blackOverlay = Scene.Interface.Cover.Add(new BlackOverlay { Darkness = 1 });
        Scene.View.Visible = false;
    }

    /// True while a fade has the scene for itself.
    private bool Fade()
    {
        // Mini-games are played again and again, so nobody waits long before and after them
        var step = App.Time.Delta / (minigame != null || comesFromPlay || Minigame.Has(nextScene) ? BriskFadeSeconds : FadeSeconds);
        switch (_blackscreenPhase)
        {
            case blackScreenPhase.fadeIn when (blackOverlay.Darkness -= step) <= 0:
                _blackscreenPhase = blackScreenPhase.none;
                readyGame();
                return true;
            case blackScreenPhase.fadeOut when (blackOverlay.Darkness += step) >= 1:
                instantlyGoToScene(nextScene, nextPosition, nextDirection);
                return true;
            default:
                return _blackscreenPhase != blackScreenPhase.none;
        }
    }

    /// At home what waits in the queue comes at once; elsewhere it waits until the player stands still.
    private void readyGame()
    {
        gameIsReady = true;
        Announce();
        if (IsAtSomeHome || GetSceneName() is "outdoor_kampus" or "bojongLima_rumahOrangtua") _popupmanager.gotoNextInQueue();
    }
}

/// Black over everything; what lies below cannot be pressed meanwhile.
public sealed class BlackOverlay : Widget
{
    public BlackOverlay() => (Size, Blocks) = (App.Screen.Visible.Size * 2, true);

    public float Darkness
    {
        get;
        set => (field, Visible) = (Math.Clamp(value, 0, 1), value > 0);
    }

    protected override void Paint(Painter painter) => painter.Fill(App.Screen.Visible, Color.Black.Fade(Darkness));
}
