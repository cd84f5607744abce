namespace CoreGame;

/// <summary>Puts everything that a layout names into a scene: the ground, the pieces,
/// and the groups that the story shows and hides.</summary>
public sealed class SceneDresser(Scene scene, SceneFile file)
{
    private readonly Layout layout = new(file);

    public void Dress()
    {
        layout.Fetch();
        scene.Paths = WalkableGround.Of(file);
        var always = new Dressing();
        if (file.IsRoom)
        {
            var room = new Room(file);
            always.Stills.Add(room.Build());
            (scene.Camera.Bounds, scene.View.Scenery.LitArea) = (room.View, room.Inside);
        }
        else
        {
            var view = file.Camera ?? file.Bounds;
            scene.Camera.Bounds = view;
            // A wide game window shows more than the camera's bounds
            always.Stills.AddRange(new Ground(view.Grow(12)).Lay([.. SceneLine.All(file.Floors)]));
        }
        foreach (var line in SceneLine.All(file.Grow)) layout.Grow(line, always);
        Put(SceneLine.All(file.Put), always, scene.Reach("/scenery"));
        foreach (var line in SceneLine.All(file.Light))
            if (line is { Piece: "glow", Numbers: [var x, var y, var radius] })
                scene.View.Scenery.Add(new(new Vector2(x, y), null) { Lamps = [new(Vector2.Zero, radius, Foot: 10)] });
        foreach (var (name, lines) in file.Groups) AddGroup(name, lines);
        foreach (var (name, at) in file.Rubbish) AddFind("/objects/" + name, at, $"street/rubbish-{int.Parse(name[^2..])}");
        foreach (var (name, at) in file.Mounds) AddFind("/petTreasureSpots/" + name, at, "street/mound");
    }

    private void AddGroup(string name, string[] lines)
    {
        var group = scene.Reach("/groups/" + name);
        group.Active = file.Shown.Contains(name);
        Put(SceneLine.All(lines), new(), group);
    }

    /// <summary>Animals, named objects and buildings get entities of their own, because they move, can be hidden or are lit.
    /// All other pieces share one dressing.</summary>
    private void Put(IEnumerable<SceneLine> lines, Dressing dressing, Entity owner)
    {
        foreach (var line in lines)
            if (line.Piece.StartsWith("animals/", StringComparison.Ordinal)) Ambience.AddAnimal(scene, line, owner);
            else if (line.Option("name") is { } name)
                PutApart(line, owner.Name == "scenery" ? scene.Reach("/objects/" + name) : AddToGroup(owner, name));
            else if (line.IsBuilding) PutApart(line, scene.Add(line.Piece, parent: owner));
            else
            {
                layout.Put(line, dressing);
                Ambience.AddSmoke(scene, line, owner);
            }
        Loosen(dressing, owner);
        MovingPart.Release(dressing, owner);
        owner.Add(dressing);
    }

    private Entity AddToGroup(Entity group, string name)
    {
        var part = scene.Add(name, parent: group);
        part.Add(new GroupPart());
        return part;
    }

    private void PutApart(SceneLine line, Entity place)
    {
        var own = new Dressing();
        layout.Put(line, own);
        MovingPart.Release(own, place);
        place.Add(own);
        if (line.IsBuilding) place.Add(new buildingLight());
    }

    /// <summary>Lets wind and waves move small plants and boats, unless another piece stands in front of them.</summary>
    private void Loosen(Dressing dressing, Entity owner)
    {
        var free = dressing.Stills.Where(one => (Swaying.Bends(one) || Rocking.Floats(one)) && !dressing.Stills.Exists(other =>
            other != one && other.Layer == Layer.Standing && other.Depth <= one.Depth && other.Bounds.Overlaps(one.Bounds))).ToHashSet();
        dressing.Stills.RemoveAll(free.Contains);
        foreach (var one in free)
        {
            var loose = scene.Add(one.Name, parent: owner);
            loose.WorldPosition = one.Position;
            loose.Add<Visual>(Rocking.Floats(one) ? new Rocking(one) : new Swaying(one));
        }
    }

    /// <summary>Adds something to search or to dig up. It does not block the way.</summary>
    private void AddFind(string path, Vector2 at, string piece)
    {
        var find = scene.Reach(path);
        find.WorldPosition = at;
        var dressing = new Dressing();
        layout.Put(SceneLine.All([FormattableString.Invariant($"{piece} {at.X} {at.Y} k=.9")]).First(), dressing);
        dressing.Blocks.Clear();
        find.Add(dressing);
    }
}
