namespace CoreGame;

/// Turns scene files into scenes in which everything can be found by its path.
public static class SceneBuilder
{
    public static void Install() => App.Scenes.Build = Build;

    public static Scene Build(string name)
    {
        var file = SceneFile.Load(name);
        var look = file.Like == null ? file : SceneFile.Load(file.Like);
        var scene = new Scene(file.Name);
        scene.Reach("/Script").Add(new SceneLayout(file));
        new SceneDresser(scene, look).Dress();
        foreach (var thing in file.Objects)
            if (thing.At is { } at) scene.Reach(thing.Path).WorldPosition = at;
            else scene.Reach(thing.Path);
        if (file.Walk) AddPlayer(scene, file.Start);
        else scene.Reach("/Script").Add(new WholePicture(look.IsRoom));
        Ambience.Fill(scene, look);
        scene.Reach("/Script").Add(new DayLight(look));
        return scene;
    }

    /// The entity at a path, made with all its parents when it is not there yet.
    public static Entity Reach(this Scene scene, string path)
    {
        if (scene.Find(path) is { } found) return found;
        var cut = path.LastIndexOf('/');
        return scene.Add(path[(cut + 1)..], parent: cut > 0 ? scene.Reach(path[..cut]) : null);
    }

    private static void AddPlayer(Scene scene, Vector2 start)
    {
        var player = scene.Reach("/characters/player");
        (player.WorldPosition, player.Tag) = (start, "Player");
        var walker = player.Add(new Walker());
        var figure = player.Add(new PersonFigure("player") { ShowsThrough = true });
        player.Add(new Feet(walker, figure));
        player.Add(new PlayerSteering(walker, scene.Reach("/mouseClickIndicator").Add(new ClickMark())));
        scene.Camera.Target = player;
        scene.Camera.Jump();
    }
}

/// What the open scene's file says, for everyone who needs its points and exits.
public sealed class SceneLayout(SceneFile file) : Component
{
    public SceneFile File => file;
}
