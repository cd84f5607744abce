/*
 * Builds the page grid first and takes its own size from it, so columns, rows and cell size decide
 * how large the panel is.
 */
namespace CoreGame;

/// Many equal things on pages.
public class GridFrame : PanelFrame
{
    public GridFrame(string title, int columns, int rows, Vector2 cell, float gap = 16) : base(title, Vector2.One)
    {
        Grid = Add(new PageGrid(columns, rows, cell, gap) { Name = "grid" });
        Grid.Arrange();
        Size = Grid.Size + new Vector2(300, 220);
        Add(new PageArrows(Grid, Grid.Size.X / 2 + 76));
    }

    public PageGrid Grid { get; }

    protected override void Paint(Painter painter)
    {
        base.Paint(painter);
        // The card reaches 22 units past the grid on each side.
        painter.Draw(Shapes.Card(Grid.Size + new Vector2(44, 44)), Vector2.Zero);
    }
}
