namespace CoreGame;

/// <summary>While the button is held the player follows the pointer, so that he need not click all the time. After a click on a
/// runaway he runs after it until he clicks elsewhere.</summary>
public sealed class PointerSteering(Minigame game) : Component
{
    private const float NearEnough = 1.6f, ArmsLength = 0.3f;
    private static readonly Vector2 middle = new(0, 0.5f);
    private bool isSteering;
    private Component? chased;

    /// <summary>True when the player has last steered by mouse, not by keys.</summary>
    public bool IsInHand { get; private set; }
    /// <summary>The characters whom the player can chase now.</summary>
    public Func<IEnumerable<Component>> Runaways { get; init; } = static () => [];
    /// <summary>Within this distance the player runs straight to his goal, because a path found around obstacles would lag
    /// behind.</summary>
    public float RunsStraightFrom { get; init; } = 2;

    /// <summary>Handles a click. After a click on a person or thing the player does not follow the pointer: he wants to go up to it,
    /// not to the place behind it.</summary>
    public override void Created() => Scene.Pressed += place =>
    {
        chased = Runaways().Where(one => Away(one, place) <= NearEnough).MinBy(one => Away(one, place));
        isSteering = game.Stage.Aim.ThingAt(place) == null;
        IsInHand = true;
    };

    public override void Frame()
    {
        isSteering &= App.Input.PointerDown;
        IsInHand &= App.Input.Direction == Vector2.Zero;
        if (!IsInHand || !Runaways().Contains(chased)) chased = null;
        if (!game.Stage.CanWalk) return;
        if (chased != null) Follow(chased.Position);
        else if (isSteering) Follow(Scene.Camera.ToWorld(App.Input.Pointer));
    }

    private void Follow(Vector2 place)
    {
        var way = place - game.Player!.Position;
        if (way.Length() > RunsStraightFrom) game.Player.Entity.Get<PlayerSteering>()!.GoTo(place);
        else if (way.Length() > ArmsLength) game.Player.Walker.Push(Vector2.Normalize(way));
    }

    private static float Away(Component runaway, Vector2 place) => Vector2.Distance(runaway.Position + middle, place);
}
