namespace CoreGame;

/// <summary>Follows the pointer while the player holds something: outside the room it shows a picture of the thing, in the room a sign that
/// the key R turns it.</summary>
public sealed class HandSigns : Widget
{
    private readonly DragController hand;
    private readonly Image held;
    private readonly Row turn;

    public HandSigns(DragController hand)
    {
        this.hand = hand;
        held = Add(new Image(null) { Size = new(100) });
        turn = Add(new Row(2));
        turn.Add(new Image(Icons.Get("turn")) { Size = new(40) });
        turn.Add(new KeyCap("R"));
    }

    protected override void Update()
    {
        held.Visible = hand is { Item: not null, IsOutside: true };
        turn.Visible = hand is { CanTurn: true, IsOutside: false };
        if (held.Visible) (held.Picture, held.Position) = (Picture.Load(hand.Item!.icon), App.Input.Pointer);
        if (!turn.Visible) return;
        var piece = hand.PieceBox;
        turn.Position = hand.Scene.Camera.ToCanvas(new(piece.Center.X, piece.Top));
    }
}
