namespace CoreGame;

/// <summary>Lies over the store while the player holds a piece of his room: here it is put away.</summary>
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
