namespace CoreGame;

/// An apartment on a photo: its walls, its floor and what stands in it.
public sealed class RoomMiniature : Widget
{
    private const float Border = 10;
    private readonly Rect floor, all;
    private readonly List<(Rect Box, Picture Cover)> tiles = [];
    private readonly List<(Picture Drawing, Vector2 At)> pieces = [];

    public RoomMiniature(Apartment room, float width)
    {
        floor = SceneFile.Load(nameof(sceneName.inside_apartment)).Bounds;
        all = floor with { Top = floor.Top + Room.WallHeight };
        Size = new(width, width * all.Height / all.Width);
        Lay(room.Flooring, apartmentItemType.Floor, floor, (int)floor.Height);
        Lay(room.Wallpaper, apartmentItemType.Wallpaper, all with { Bottom = floor.Top }, (int)Room.WallHeight);
        foreach (var piece in room.Furnitures.OrderBy(Depth)) Put(piece);
    }

    protected override void Paint(Painter painter)
    {
        painter.Fill(Box.Grow(Border), Style.White, 14);
        painter.Push(-all.Center * (Size.X / all.Width), Size.X / all.Width);
        painter.Clip(all);
        foreach (var (box, cover) in tiles) painter.Fill(box, new Ink(Color.White, cover, new(box.Left, box.Top)));
        painter.Fill(new Rect(all.Left, floor.Top, all.Right, floor.Top + 0.15f), Palette.Get("wood3"));
        foreach (var (drawing, at) in pieces) painter.Draw(drawing, at, 1 / Painter.DrawingUnits);
        painter.Pop();
    }

    /// The room's own surface first, then strips of one kind.
    private void Lay(List<List<string>> columns, apartmentItemType type, Rect area, int rows)
    {
        tiles.Add((area, Picture.Load(itemLibrary.getDefaultApartmentItem(type)!.icon)));
        var height = area.Height / rows;
        foreach (var (x, column) in columns.Take((int)area.Width).Index())
            for (int from = 0, to; from < Math.Min(rows, column.Count); from = to)
            {
                for (to = from + 1; to < Math.Min(rows, column.Count) && column[to] == column[from];) to++;
                if (Find(column[from]) is { defaultItem: false } tile && tile.type == type)
                    tiles.Add((new(area.Left + x, area.Bottom + from * height, area.Left + x + 1, area.Bottom + to * height), Picture.Load(tile.icon)));
            }
    }

    private void Put(ApartmentItems piece)
    {
        if (itemLibrary.instance.ReferenceApartmentItemList.ElementAtOrDefault(piece.itemId) is not { } item) return;
        var drawing = Picture.Load(item.itemReferencePrefab.ElementAtOrDefault(piece.rotation) ?? item.itemReferencePrefab[0]);
        var middle = item.type == apartmentItemType.WallDecoration ? drawing.Bounds.Center / Painter.DrawingUnits : default;
        pieces.Add((drawing, new Vector2(piece.positionX, piece.positionY) - middle));
    }

    /// From the wall to the front; carpets lie below everything, small things on what they stand on.
    private static float Depth(ApartmentItems piece) =>
        itemLibrary.instance.ReferenceApartmentItemList.ElementAtOrDefault(piece.itemId)?.type switch
        {
            apartmentItemType.FloorDecoration => -100,
            apartmentItemType.FurnitureDecoration => 1.5f - piece.positionY,
            _ => -piece.positionY,
        };

    private static ApartmentInventoryBase? Find(string code) =>
        int.TryParse(code, out var index) ? itemLibrary.instance.ReferenceApartmentItemList.ElementAtOrDefault(index) : null;
}
