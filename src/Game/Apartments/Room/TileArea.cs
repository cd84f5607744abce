namespace CoreGame;

/// <summary>The floor or the back wall of an apartment, covered square by square. The document has a list for each column, from bottom to
/// top.</summary>
public sealed class TileArea(apartmentItemType type, Rect area, int columns, int rows)
{
    private const int CodeLength = 3;
    private const float SeamWidth = 0.06f;
    private readonly string?[,] codes = new string?[columns, rows];
    // Background threads read this array while the player changes squares
    private readonly Picture?[,] covers = new Picture?[columns, rows];

    public Rect Area => area;
    private Vector2 Cell => area.Size / new Vector2(columns, rows);

    public (int X, int Y)? At(Vector2 place)
    {
        var cell = (place - new Vector2(area.Left, area.Bottom)) / Cell;
        return area.Contains(place) ? (Math.Min((int)cell.X, columns - 1), Math.Min((int)cell.Y, rows - 1)) : null;
    }

    public Rect BoxOf((int X, int Y) cell) =>
        new Rect(0, 0, Cell.X, Cell.Y).Move(new Vector2(area.Left, area.Bottom) + new Vector2(cell.X, cell.Y) * Cell);

    /// <summary>Reads the squares from the document. An unknown code is kept, and its square shows the room's plain surface.</summary>
    public void Read(List<List<string>> grid)
    {
        for (var x = 0; x < columns; x++)
        for (var y = 0; y < rows; y++)
        {
            var code = grid.ElementAtOrDefault(x)?.ElementAtOrDefault(y);
            (codes[x, y], covers[x, y]) = (code, CoverOf(code));
        }
    }

    public List<List<string>> Write()
    {
        var plain = itemLibrary.getDefaultApartmentItem(type) is { } item ? CodeOf(item) : "";
        return [.. Enumerable.Range(0, columns).Select(x => Enumerable.Range(0, rows).Select(y => codes[x, y] ?? plain).ToList())];
    }

    /// <summary>False when the square has this surface already.</summary>
    public bool Lay((int X, int Y) cell, ApartmentInventoryBase item)
    {
        var (code, before) = (CodeOf(item), codes[cell.X, cell.Y]);
        if (item.type != type || before == code || (before == null && item.defaultItem)) return false;
        (codes[cell.X, cell.Y], covers[cell.X, cell.Y]) = (code, CoverOf(code));
        return true;
    }

    /// <summary>Paints the surface of a room that nobody has furnished yet.</summary>
    public void PaintPlain(Painter painter)
    {
        if (itemLibrary.getDefaultApartmentItem(type) is { } item)
            painter.Fill(area, new Ink(Color.White, Picture.Load(item.icon), new(area.Left, area.Top)));
    }

    /// <summary>Runs in the background. Squares of one kind join without a seam.</summary>
    public void Paint(Painter painter, Color seam)
    {
        var seen = painter.ClipBox.Grow(0.1f);
        for (var y = 0; y < rows; y++)
        for (var x = 0; x < columns; x++)
        {
            var (box, cover) = (BoxOf((x, y)), covers[x, y]);
            if (!box.Overlaps(seen)) continue;
            if (cover != null) painter.Fill(box.Grow(0.01f), new Ink(Color.White, cover, new(area.Left, area.Top)));
            if (x > 0 && covers[x - 1, y] != cover) painter.Fill(Seam(new(box.Left, box.Center.Y), new(0, Cell.Y)), seam);
            if (y > 0 && covers[x, y - 1] != cover) painter.Fill(Seam(new(box.Center.X, box.Bottom), new(Cell.X, 0)), seam);
        }
    }

    private static Rect Seam(Vector2 middle, Vector2 way) => Rect.Around(middle, way + new Vector2(SeamWidth));

    private Picture? CoverOf(string? code) =>
        int.TryParse(code, out var index) && itemLibrary.instance.ReferenceApartmentItemList.ElementAtOrDefault(index) is { } item
        && item.type == type && !item.defaultItem ? Picture.Load(item.icon) : null;

    private static string CodeOf(ApartmentInventoryBase item) => item.libraryIndex.ToString($"D{CodeLength}", null);
}
