/*
 * Pictures a whole apartment inside a white border, fitted to a given width. The constructor
 * gathers the plan, the area `all` around floor and wall, and the pieces with their places. The
 * protected `Paint` hands over to `photo`, whose callback, the private `Paint`, draws everything.
 */
namespace CoreGame;

/// <summary>An apartment on a photo: its walls, its floor and what stands in it.</summary>
public sealed class RoomMiniature : Widget
{
    private const float Border = 10;
    private readonly RoomPlan plan;
    private readonly Rect all;
    private readonly (Picture Drawing, Vector2 At)[] pieces;
    private readonly Imprint<Vector2> photo;

    public RoomMiniature(Apartment room, float width)
    {
        var file = SceneFile.Load(nameof(sceneName.inside_apartment));
        (plan, photo) = (new(room, file), new(Paint));
        all = plan.Floor.Area.Union(plan.Wall.Area);
        // Keeps the room's proportions: an area of 20 by 10 at width 640 becomes 640 by 320.
        Size = new(width, width * all.Height / all.Width);
        pieces =
        [
            .. SceneLine.All(file.Put).Where(line => line.Has("wall"))
                .Select(line => (PieceLibrary.Picture(line.Piece), new Vector2(line.Numbers[0], plan.Floor.Area.Top))),
            .. plan.InOrder().Select(piece => (Face.Of(FurnitureStore.Find(piece.itemId)!, piece.rotation).Picture, plan.OriginOf(piece))),
        ];
    }

    protected override void Paint(Painter painter) => photo.Draw(painter, Box.Grow(Border), Size);

    protected override void Removed() => photo.Dispose();

    private void Paint(Painter painter, Vector2 size)
    {
        painter.Fill(Box.Grow(Border), Style.White, 14);
        // Until `Pop`, drawing is in room units: 20 units across 640 give a scale of 32, with the
        // middle of `all` at the origin.
        painter.Push(-all.Center * (size.X / all.Width), size.X / all.Width);
        painter.Clip(all);
        foreach (var surface in (TileArea[])[plan.Wall, plan.Floor]) surface.PaintPlain(painter);
        RoomView.PaintTiles(painter, plan);
        foreach (var (drawing, at) in pieces) painter.Draw(drawing, at, 1 / Painter.DrawingUnits);
        painter.Pop();
    }
}
