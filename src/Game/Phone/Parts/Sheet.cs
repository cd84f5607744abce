namespace CoreGame;

/// <summary>A card that holds some things together and cannot be pressed.</summary>
public class Sheet : Widget
{
    protected override void Paint(Painter painter) => painter.Draw(Shapes.Card(Size), Vector2.Zero);
}
