namespace CoreGame;

/// <summary>The way back into a search that the player has left unfinished. It is hidden at any other time.</summary>
public sealed class SearchEntrance(SceneThing thing) : interactiveObject(thing)
{
    private readonly HiddenObjectName investigation = Enum.Parse<HiddenObjectName>(thing.Investigation!);

    public override string Caption => TextDisplayHelper.DisplaySceneName(InvestigationSpot.SceneOf(investigation));
    protected override Rect Shape => Rect.Around(Position + new Vector2(0, 0.6f), new(1.2f));

    public override void Start()
    {
        base.Start();
        Entity.Add(new Glitter());
        Scene.Add("notice", new(0, 1.4f), parent: Entity).Add(new Sign(Icons.Get("notice"), bobs: true));
        _gamebase.OnPostSceneStart += () => Entity.Active = StorySearch.Of(investigation)!.IsOpen && !_gamebase.cutSceneIsRunning;
    }

    public override void interactWithBuilding() => InvestigationSpot.Offer(new(investigation, Scene.Name, GetEntryPoint()));
}
