namespace CoreGame;

/// <summary>A hand that taps in a ring of light.
/// While its thing is out of sight, an arrow at the edge of the screen shows where that is.</summary>
public sealed class tapIndicator : HandHint
{
    private readonly Spot spot;
    private Vector2 beyond;
    private Widget? offered;

    public tapIndicator(Spot spot)
    {
        (this.spot, Name, Opacity, LeavesKeys) = (spot, "hand", 0, true);
        // A hand over the interface lets the click through to the widget below
        if (spot.Thing?.Get<ITappable>() is { } thing) Clicked += () => gameBase.instance!.Aim.GoAndUse(thing);
    }

    /// <summary>How far the player is from the thing in the world; the largest number when the hand points at the interface.</summary>
    public float Distance =>
        spot.Thing is { } thing ? Vector2.Distance(thing.WorldPosition, gameBase.instance!.playerObject!.WorldPosition) : float.MaxValue;

    protected override void Update()
    {
        var place = spot.Place;
        if (place is { } at) Position = spot.Thing == null ? at : EdgeArrow.Room.Clamp(at);
        Aim = place == null ? null : Position;
        (beyond, Size) = place == null ? default : (place.Value - Position, new Vector2(130));
        base.Update();
        var inFront = place != null && spot.IsInPopup ? spot.Widget : null;
        // Enter presses the widget that the hand points at
        if (inFront != offered && inFront is { CanClick: true }) App.Scenes.Current!.Interface.Focus = inFront;
        offered = inFront;
        // Scrolls back to a row that has been scrolled out of sight
        if (spot.Widget is { Parent: ScrollList { IsOnScreen: true }, IsOnScreen: false } row && !App.Input.PointerDown)
            App.Scenes.Current!.Interface.FocusByKey(row);
    }

    protected override void Paint(Painter painter)
    {
        if (beyond.Length() > Radius) EdgeArrow.Paint(painter, beyond);
        else PaintTap(painter);
        if (CanClick && ((HintLayer)Parent!).IsNearest(this)) PaintKey(painter, new(-54, 50), "E");
    }
}
