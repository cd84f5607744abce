/*
 * Builds a scene from its file in a fixed order: first the layout and an entity for each listed
 * object, then the dressing, the framing and player, the light, and last the rules or the
 * controller. What comes later finds the earlier things by their paths, so the order matters. The
 * components that run the scene as a whole sit together on "/Script".
 */
namespace CoreGame;

/// <summary>Turns scene files into scenes in which everything can be found by its path.</summary>
public static class SceneBuilder
{
    public static void Install() => App.Scenes.Build = Build;

    public static Scene Build(string name) => Build(SceneFile.Load(name));

    /// <summary>Builds a scene. The scene of a mini-game can also be used for another `game`.</summary>
    public static Scene Build(SceneFile file, Minigame? game = null)
    {
        file.Like = StoryLook.Of(file.Name) ?? file.Like;
        var look = file.Look();
        var scene = new Scene(file.Name);
        var script = scene.Reach("/Script");
        script.Add(new SceneLayout(file));
        // Every path is reached here, also for things without a position, because SceneObjects.Add
        // later expects to find them.
        foreach (var thing in file.Objects)
            if (thing.At is { } at) scene.Reach(thing.Path).WorldPosition = at;
            else scene.Reach(thing.Path);
        new SceneDresser(scene, look).Dress();
        var isGame = file.Kind == "minigame";
        if (file.Walk && look.IsRoom) script.Add(new RoomFraming(look));
        else if (file.Walk) script.Add(new LandscapeFraming(look.Zoom));
        if (file.Walk && !isGame && look.Landmark is { } landmark) script.Add(new FirstGlance(landmark));
        if (file.Walk) AddPlayer(scene, file.Start);
        else if (file.Name == nameof(sceneName.travelingScene)) script.Add(new travelingMainScript(file));
        else script.Add(new WholePicture(look.IsRoom));
        Ambience.Fill(scene, look);
        script.Add(new DayLight(look));
        // Only one branch applies. A `game` passed in wins over the one found by the file's name,
        // and a walkable file of the kind "minigame" without rules gets no controller.
        if (file.Name == nameof(sceneName.breakScene)) script.Add(new breakScene.mainBreakScript());
        else if ((game ?? Minigame.Of(file.Name)) is { } rules) rules.Join(script);
        else if (file.Walk && !isGame) AddController(scene, file);
        return scene;
    }

    private static void AddController(Scene scene, SceneFile file)
    {
        var script = scene.Reach("/Script");
        // Comes first, because the reward sign below needs the shop button of its hud.
        var controller = script.Add(new gameBase());
        script.Add(new DailyRewardSign(controller.hud!.ShopButton));
        SceneObjects.Add(scene, file);
        script.Add(new scavengingManager(file));
        if (Locations.LocalScripts.Of(file.Name) is { } story) controller.localScript = script.Add(story);
    }

    private static void AddPlayer(Scene scene, Vector2 start)
    {
        var player = scene.Reach("/characters/player");
        (player.WorldPosition, player.Tag) = (start, "Player");
        player.Add(new PlayerSteering(MoveAndAnimateCharacter.Embody(player, "player", showsThrough: true)));
        scene.Camera.Target = player;
        // Needs the target set just before, so that the view starts at the player.
        scene.Camera.Jump();
    }
}
