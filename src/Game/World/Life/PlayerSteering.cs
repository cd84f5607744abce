namespace CoreGame;

/// The player walks where the keys point or to the place that was clicked.
public sealed class PlayerSteering(Walker walker, ClickMark mark) : Component
{
    /// Nobody walks while this holds, as when a window is open.
    public static Func<bool> IsHeld { get; set; } = static () => false;

    public override void Start() => Scene.Pressed += GoTo;

    public override void Frame()
    {
        if (IsHeld())
        {
            walker.Stop();
            return;
        }
        var keys = App.Input.Direction;
        if (keys == Vector2.Zero) return;
        walker.Push(keys);
        mark.Hide();
    }

    private void GoTo(Vector2 place)
    {
        if (!IsActive || IsHeld()) return;
        walker.GoTo(place);
        mark.Show(walker.Goal);
    }
}
