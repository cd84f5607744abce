/*
 * Sizes a panel around a page grid, which is arranged first because its size then sets the frame's
 * size and the arrows' place.
 */
namespace CoreGame;

/// Many equal things on pages.
public class GridFrame : PanelFrame
{
    public GridFrame(string title, int columns, int rows, Vector2 cell, float gap = 16) : base(title, Vector2.One)
    {
        Grid = Add(new PageGrid(columns, rows, cell, gap) { Name = "grid" });
        Grid.Arrange();
        Size = Grid.Size + new Vector2(280, 180);
        Add(new PageArrows(Grid, Grid.Size.X / 2 + 60));
    }

    public PageGrid Grid { get; }
}
