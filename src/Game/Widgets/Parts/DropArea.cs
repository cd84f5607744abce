namespace CoreGame;

/// <summary>A card that lights up while the player drags something that it accepts.</summary>
public sealed class DropArea : Widget
{
    protected override void Paint(Painter painter)
    {
        var isWanted = App.Scenes.Current?.Interface.Dragged is { } dragged && Accepts?.Invoke(dragged) == true;
        painter.Draw(Shapes.Card(Size, isWanted), Vector2.Zero);
    }
}
