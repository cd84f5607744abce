namespace CoreGame;

public static class Rows
{
    /// <summary>Lays cells of one size side by side in a list, as many as fit into a row.</summary>
    public static void AddCells(this ScrollList list, IEnumerable<Widget> cells, int columns)
    {
        foreach (var some in cells.Chunk(columns))
        {
            var row = list.Add(new Widget { Size = new(list.RowWidth, some[0].Size.Y) });
            var (first, step) = ((some[0].Size.X - list.RowWidth) / 2, (list.RowWidth - some[0].Size.X) / (columns - 1));
            foreach (var (column, cell) in some.Index()) row.Add(cell).Position = new(first + column * step, 0);
        }
        list.Arrange();
    }
}
