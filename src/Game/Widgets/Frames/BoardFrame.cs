namespace CoreGame;

/// <summary>Wood with cork, on which notes are pinned.</summary>
public sealed class BoardFrame(string title, Vector2 size) : PanelFrame(title, size)
{
    protected override void Paint(Painter painter) => painter.Draw(Shapes.Board(Size), Vector2.Zero);
}
