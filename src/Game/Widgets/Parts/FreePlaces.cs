namespace CoreGame;

/// <summary>The empty squares below a grid, which show how much room there is.</summary>
public sealed class FreePlaces(PageGrid grid, Vector2 cell) : Widget
{
    public int Count { get; set; } = int.MaxValue;

    protected override void Paint(Painter painter)
    {
        var onPage = Math.Min(grid.PerPage, Count - grid.Page * grid.PerPage);
        for (var i = 0; i < onPage; i++) painter.Draw(Shapes.Slot(cell, empty: true), grid.Position + grid.CellAt(i));
    }
}
