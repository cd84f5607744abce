namespace CoreGame;

/// A hand that taps in a ring of light. While its thing is out of sight, an arrow at the edge of the screen shows where that is.
public sealed class tapIndicator : HandHint
{
    private const float TapSeconds = 1.2f, Down = 0.3f, Radius = 50;
    private readonly Spot spot;
    private Vector2 beyond;
    private Widget? offered;

    public tapIndicator(Spot spot)
    {
        (this.spot, Name, Opacity, LeavesKeys) = (spot, "hand", 0, true);
        // Over the interface a click goes through to what lies below
        if (spot.Thing?.Get<ITappable>() is { } thing) Clicked += () => gameBase.instance!.GoAndUse(thing);
    }

    protected override void Update()
    {
        var place = spot.Place;
        if (place is { } at) Position = spot.Thing == null ? at : EdgeArrow.Room.Clamp(at);
        Aim = place == null ? null : Position;
        (beyond, Size) = place == null ? default : (place.Value - Position, new Vector2(130));
        base.Update();
        if (place == null || !spot.IsInPopup || spot.Widget == offered) return;
        // Enter does what the hand does
        offered = spot.Widget;
        if (offered is { CanClick: true }) App.Scenes.Current!.Interface.Focus = offered;
    }

    protected override void Paint(Painter painter)
    {
        var turn = Age / TapSeconds % 1;
        if (beyond.Length() > Radius) EdgeArrow.Paint(painter, beyond);
        else
        {
            PaintRing(painter, Vector2.Zero, Radius, Ease.OutQuad((turn + 1 - Down) % 1));
            PaintHand(painter, new(4, -6), turn < Down ? Ease.InQuad(turn / Down) : 1 - Ease.InOutSine((turn - Down) / (1 - Down)));
        }
        if (CanClick) PaintKey(painter, new(-52, -48), "E");
    }
}
