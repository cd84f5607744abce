namespace CoreGame;

/// Turns scene files into scenes in which everything can be found by its path.
public static class SceneBuilder
{
    public static void Install() => App.Scenes.Build = Build;

    public static Scene Build(string name)
    {
        var file = SceneFile.Load(name);
        var scene = new Scene(file.Name);
        scene.Add("Script").Add(new SceneLayout(file));
        foreach (var parent in (string[])["scenery", "groups", "objects", "characters"]) scene.Add(parent);
        Dress(scene, file.Like == null ? file : SceneFile.Load(file.Like));
        foreach (var thing in file.Objects) Place(scene, thing);
        AddPlayer(scene, file);
        scene.View.Scenery.Shine(DayLight.Of(file));
        return scene;
    }

    private static void AddPlayer(Scene scene, SceneFile file)
    {
        var player = scene.Add("player", file.Start, "Player", scene.Find("/characters"));
        var walker = player.Add(new Walker());
        var figure = player.Add(new PersonFigure("player") { ShowsThrough = true });
        player.Add(new Feet(walker, figure));
        player.Add(new PlayerSteering(walker, scene.Add("mouseClickIndicator").Add(new ClickMark())));
        scene.Camera.Target = player;
        scene.Camera.Jump();
    }

    private static void Dress(Scene scene, SceneFile file)
    {
        var layout = new Layout(file);
        scene.Paths = WalkableGround.Of(file, layout);
        var scenery = new Dressing();
        if (file.IsRoom)
        {
            var room = new Room(file);
            scenery.Stills.Add(room.Build(layout));
            (scene.Camera.Bounds, scene.View.Scenery.LitArea) = (room.View, room.Inside);
        }
        else
        {
            scene.Camera.Bounds = file.Camera ?? file.Bounds;
            scenery.Stills.AddRange(new Ground(scene.Camera.Bounds.Value.Grow(1)).Lay([.. SceneLine.All(file.Floors)]));
        }
        foreach (var line in SceneLine.All(file.Put))
        {
            if (line.Option("name") is not { } name) layout.Put(line, scenery);
            else Dress(scene, "/objects/" + name, [line], layout);
        }
        foreach (var line in SceneLine.All(file.Grow)) layout.Grow(line, scenery);
        scene.Find("/scenery")!.Add(scenery);
        foreach (var (name, lines) in file.Groups)
            Dress(scene, "/groups/" + name, SceneLine.All(lines), layout, file.Shown.Contains(name));
        Scatter(scene, file, layout);
    }

    /// What can be searched and dug up has its own picture, which its name chooses.
    private static void Scatter(Scene scene, SceneFile file, Layout layout)
    {
        foreach (var (name, at) in file.Rubbish)
            Dress(scene, "/objects/" + name, SceneLine.All([Line($"street/rubbish-{int.Parse(name[^2..])} {at.X} {at.Y} k=.9")]), layout, inTheWay: false);
        foreach (var (name, at) in file.Mounds)
            Dress(scene, "/petTreasureSpots/" + name, SceneLine.All([Line($"street/mound {at.X} {at.Y} k=.9")]), layout, inTheWay: false);
    }

    private static void Dress(Scene scene, string path, IEnumerable<SceneLine> lines, Layout layout, bool shown = true, bool inTheWay = true)
    {
        var dressing = new Dressing();
        foreach (var line in lines) layout.Put(line, dressing);
        if (!inTheWay) dressing.Blocks.Clear();
        var entity = Entity(scene, path);
        if (dressing.Stills.Count > 0 && entity.Position == Vector2.Zero) entity.Position = dressing.Stills[0].Position;
        entity.Active = shown;
        entity.Add(dressing);
    }

    private static void Place(Scene scene, SceneThing thing)
    {
        var entity = Entity(scene, thing.Path);
        if (thing.At is { } at) entity.WorldPosition = at;
    }

    /// The entity at a path, made with all its parents when it is not there yet.
    private static Entity Entity(Scene scene, string path)
    {
        if (scene.Find(path) is { } found) return found;
        var cut = path.LastIndexOf('/');
        return scene.Add(path[(cut + 1)..], parent: cut > 0 ? Entity(scene, path[..cut]) : null);
    }

    private static string Line(FormattableString text) => FormattableString.Invariant(text);
}

/// What the open scene's file says, for everyone who needs its points and exits.
public sealed class SceneLayout(SceneFile file) : Component
{
    public SceneFile File => file;
}
