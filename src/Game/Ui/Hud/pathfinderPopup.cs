namespace CoreGame;

/// <summary>The places of this part of town; first of all the person to whom the arrow leads. A tap on one sends the player there; a tap
/// beside the list sends him anywhere else.</summary>
[Popup(popupName.pathfinder)]
public sealed class pathfinderPopup : menuBase
{
    private const float Near = 1.5f, BelowList = 96;
    private static readonly Vector2 cell = new(420, 88);

    public pathfinderPopup()
    {
        var frame = AddClosable(new PanelFrame(TextDisplayHelper.DisplaySceneName(App.Scenes.Current!.Name), Vector2.One));
        var (places, resident) = (Places(App.Scenes.Current!.Name).ToArray(), ArrowPointer.Arrow?.Resident);
        var grid = frame.Add(new PageGrid(3, Math.Clamp((places.Length + (resident == null ? 2 : 3)) / 3, 1, 5), cell, 16)
        {
            Name = "places", Position = new(0, BelowList / 2 - 8),
        });
        if (resident != null)
            grid.Add(new pathfinderButton(cell, resident.Entity.Name, () => goToLocation(resident.GetEntryPoint()), resident.Caption))
                .Chosen = true;
        foreach (var place in places)
            grid.Add(new pathfinderButton(cell, place.Name, () => goToLocation(PlaceBefore(place)))).Chosen = IsWhereTheArrowLeads(place);
        grid.Arrange();
        frame.Size = grid.Size + new Vector2(130, 150 + BelowList);
        frame.Add(new PushButton(TextLibrary.showText("tX_app_map"), OpenMap, ButtonKind.Other)
        {
            Name = "map", Icon = Icons.Get("map"), Size = new(cell.X, 84), Position = new(0, 90 - frame.Size.Y / 2), FocusLast = true,
        });
        Clicked += closeAndGo;
    }

    internal override bool IsGlance => true;
    /// <summary>The world is not darkened, because the player can point at a place in it.</summary>
    protected override float Darkness => 0;

    /// <summary>Gates, doors and points with a name, as far as the town has told the player about them.</summary>
    public static IEnumerable<WaypointLibrary.Item> Places(string scene) =>
        Enum.TryParse<sceneName>(scene, ignoreCase: true, out var here) && WaypointLibrary.List.TryGetValue(here, out var all)
            ? all.Where(place => TextDisplayHelper.DisplaySceneName(place.Name).Length > 0 && place.When?.IsTrue() != false
                && (place.Name != "petrol_cart" || (GameData.OwnsHouse && GameData.GARAGE_COMPLETE)))
            : [];

    public void goToLocation(Vector2 location)
    {
        _popupmanager.CloseCurrentPopup(true);
        _gamebase.Aim.WalkTo(location, isAutoPath: true);
    }

    private static bool IsWhereTheArrowLeads(WaypointLibrary.Item place) =>
        ArrowPointer.Arrow is { Resident: null } && Vector2.Distance(place.Position, ArrowPointer.Target.Position) < Near;

    /// <summary>The place from which the player can use the thing that the waypoint is named after.</summary>
    private Vector2 PlaceBefore(WaypointLibrary.Item place) => place.type != WaypointLibrary.Type.Custom ? place.Position
        : _gamebase.Scene.All<interactiveObject>().Where(thing => thing is { IsActive: true } and not ObjectWithDescriptions)
            .Select(thing => thing.GetEntryPoint()).Where(entry => Vector2.Distance(entry, place.Position) < Near)
            .OrderBy(entry => Vector2.Distance(entry, place.Position)).FirstOrDefault(place.Position);

    /// <summary>Opens the map of the whole town, with the faces of friends.</summary>
    private void OpenMap() => _popupmanager.InstantiatePopup(popupName.hapeMap);

    private void closeAndGo()
    {
        _popupmanager.CloseCurrentPopup(true);
        var pointer = App.Input.Pointer;
        // The buttons at the screen's edge work as without the list, but the list's own only closes it
        if (_gamebase.Scene.Interface.At(pointer) is not { } button) _gamebase.ClickGameFunction(_gamebase.Scene.Camera.ToWorld(pointer));
        else if (button != _gamebase.hud?.PathfinderButton) button.Press();
    }
}
