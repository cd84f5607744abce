namespace CoreGame;

/// <summary>A stretch of bank. While the player stands on it the fishing button is shown; from afar he sees a sign over it.</summary>
public sealed class fishingPlace(SceneThing thing) : Component
{
    private const float ShortestCast = 0.5f;
    private static readonly Vector2 overBank = new(0, 0.9f);
    private Curve? bank;
    private Entity arrowObject = null!;

    public fishingLocation FishingLocation { get; } = Enum.Parse<fishingLocation>(thing.Place ?? nameof(fishingLocation.none));
    /// <summary>Where a float may land.</summary>
    private Vector2[] Landings { get; set; } = [];
    private bool HasPlayer { get; set; }

    public override void Created()
    {
        var file = Scene.First<SceneLayout>()!.File;
        if (SceneLine.All(file.Fishing).FirstOrDefault(line => line.Option("name") == Entity.Name) is { } stretch)
        {
            bank = Curve.Parse(stretch.Curve, outline: false).Widen(stretch.Number("wide", 1));
            Landings = [.. stretch.Numbers.Chunk(2).Where(at => at.Length == 2).Select(at => new Vector2(at[0], at[1]))];
        }
        else Log.Warn($"{file.Path}: {Entity.Name} has no bank under \"fishing\"");
        arrowObject = Scene.Add("arrow", overBank, parent: Entity);
        arrowObject.Add(new Sign(Icons.Get("fishing-place"), bobs: true) { ShownWithin = 9 });
    }

    public bool Contains(Vector2 place) => bank?.Contains(place) == true;

    /// <summary>The nearest water that is not right at the player's feet, since he casts to the side.</summary>
    public Vector2 LandingFrom(Vector2 stand) => Landings.DefaultIfEmpty(Position)
        .OrderBy(place => Math.Abs(place.X - stand.X) < ShortestCast).ThenBy(place => Vector2.Distance(place, stand)).First();

    public override void FixedStep()
    {
        if (gameBase.instance is not { playerObject: { } player } scene) return;
        arrowObject.Active = !HasPlayer && !scene.cutSceneIsRunning;
        if (!scene.gameIsReady || Contains(player.WorldPosition) == HasPlayer) return;
        HasPlayer = !HasPlayer;
        if (HasPlayer) scene.EnableFishing(FishingLocation);
        else scene.DisableFishing();
    }
}
