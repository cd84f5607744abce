namespace CoreGame;

/// <summary>Sends passers-by through the streets: each comes out of one door, walks to another and is gone.</summary>
public sealed class pedestriansManager(SceneFile file) : Component
{
    private const int AtOnce = 2;
    private const string Pedestrian = "pedestrian";
    /// <summary>The looks of passers-by. Residents and extras are not among them, so nobody is met twice.</summary>
    private static readonly string[] pedestriansArray =
        [.. Looks.Names.Where(look => look.StartsWith($"{Pedestrian}/", StringComparison.Ordinal))];
    private static readonly string[] shyDoors = ["enaena", "secretStore", "outdoorStoreGerobakSate"];
    private static readonly string[] quietScenes = ["IdulFitriScene", "IdulAdhaScene", "Outdoor_Jembatan", "Outdoor_RumahBrandon"];

    public List<Vector2> destinations { get; } = [];
    /// <summary>Fixed steps until the next passer-by sets out.</summary>
    public int randomCount = -1;
    public int minCount = 600, maxCount = 1500, minCountNight = 3000, maxCountNight = 5000;

    private static bool IsNight => GameData.daypart == dayPart.night;

    public override void Start()
    {
        if (file.Name == "outdoor_downtown") (minCount, maxCount, minCountNight, maxCountNight) = (300, 750, 1500, 2500);
        destinations.AddRange(file.Exits
            .Where(e => e.By is "door" or "home" or "portal" && !shyDoors.Contains(e.Object))
            .Select(e => e.At).OfType<Vector2>());
        destinations.AddRange(file.Objects
            .Where(o => o.Is == "outdoorStore" && !shyDoors.Contains(o.Name))
            .Select(o => o.At).OfType<Vector2>());
        destinations.AddRange(file.Points.Where(point => point.Key.StartsWith("pedestrianPoint", StringComparison.Ordinal))
            .Select(point => point.Value));
        Draw();
        // Some passers-by are already on their way when the player comes
        if (DayLight.Part <= dayPart.afternoon && gameBase.instance?.cutSceneIsRunning != true)
            for (var i = 0; i < AtOnce; i++) summonPedestrian(onTheWay: true);
    }

    public override void FixedStep()
    {
        if (gameBase.instance?.cutSceneIsRunning == true || GameData.daypart > dayPart.night || --randomCount > 0) return;
        summonPedestrian();
        Draw();
    }

    public void summonPedestrian(bool onTheWay = false)
    {
        if (!IsAllowed || destinations.Count < 2) return;
        var from = App.Random.Next(destinations.Count);
        var to = (from + 1 + App.Random.Next(destinations.Count - 1)) % destinations.Count;
        var way = new List<Vector2>();
        if (Scene.Paths?.FindPath(destinations[from], destinations[to], way, onPaths: true) != true) return;
        var start = onTheWay ? way[App.Random.Next(way.Count)] : destinations[from];
        var look = pedestriansArray[App.Random.Next(pedestriansArray.Length)];
        var pedestrian = Scene.Add(Pedestrian, parent: Scene.Reach("/characters"));
        pedestrian.WorldPosition = start;
        var walker = pedestrian.Add(new Walker());
        pedestrian.Add(new Feet(walker, pedestrian.Add(new PersonFigure(look))));
        convertToPedestrian(pedestrian, destinations[to]);
    }

    /// <summary>Removes the passers-by, so that nobody walks through the actors of a cutscene.</summary>
    public static void ClearTheStreet(Scene scene)
    {
        foreach (var walker in scene.All<Walker>().Where(walker => walker.Entity.Tag == Pedestrian).ToArray()) walker.Entity.Destroy();
    }

    /// <summary>Turns a person into a passer-by, who walks to `target` and disappears there.</summary>
    public void convertToPedestrian(Entity targetNPC, Vector2 target)
    {
        targetNPC.Tag = Pedestrian;
        if (targetNPC.Get<Walker>() is not { } walker) return;
        (walker.Speed, walker.KeepsToPaths) = (1.25f, true);
        walker.Arrived += targetNPC.Destroy;
        if (!walker.GoTo(target) && !walker.HasGoal) targetNPC.Destroy();
    }

    /// <summary>False in places without passers-by, and while the story needs the street.</summary>
    private bool IsAllowed => file.Kind != "village" && !quietScenes.Contains(file.Name) && file.Name switch
    {
        "area01" => !StoryFacts.IsEviction,
        "area03" => !StoryFacts.IsLeaderCelebrated,
        "area05" => !StoryFacts.IsFestivalNight,
        _ => true,
    };

    private void Draw() => randomCount = IsNight ? App.Random.Next(minCountNight, maxCountNight) : App.Random.Next(minCount, maxCount);
}
