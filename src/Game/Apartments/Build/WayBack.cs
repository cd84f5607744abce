namespace CoreGame;

/// <summary>Covers the store while the player holds a piece from the room. A click on it puts the piece away.</summary>
public sealed class WayBack : Widget
{
    public WayBack(Vector2 size, Action putAway)
    {
        (Name, Size, LeavesKeys) = ("way back", size, true);
        Add(new Image(Icons.Get("store-away")) { Size = new(size.Y * 0.7f) });
        Clicked += putAway;
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Card(Size, IsHovered), Vector2.Zero);
}
