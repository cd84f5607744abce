namespace CoreGame;

/// <summary>Shows the room of a `RoomPlan`. Paints again only what has changed.</summary>
public sealed class RoomView(RoomPlan plan) : Component
{
    private const float Skirting = 0.17f, FallsFrom = 0.4f, FallSeconds = 0.3f, Settling = 0.3f;
    private readonly Dictionary<ApartmentItems, (Entity Thing, string Line)> shown = [];
    /// <summary>Pieces that are held or still falling, and therefore not painted in their places.</summary>
    private readonly HashSet<ApartmentItems> away = [];
    private readonly Dictionary<ApartmentItems, Sprite> falling = [];

    public override void Created()
    {
        Scene.View.Scenery.Add(new(plan.Floor.Area.Union(plan.Wall.Area), 1, (painter, _, _) => PaintTiles(painter, plan)));
        Refresh();
    }

    /// <summary>Paints the floors and wallpapers that the player has laid, and the skirting board between them.</summary>
    public static void PaintTiles(Painter painter, RoomPlan plan)
    {
        var wall = plan.Wall.Area;
        plan.Wall.Paint(painter, Palette.Get("paper1"));
        plan.Floor.Paint(painter, Palette.Get("wood4").Fade(0.5f));
        painter.Fill(wall with { Top = wall.Bottom + Skirting }, Palette.Get("wood3"));
        painter.Fill(wall with { Bottom = wall.Bottom + Skirting - 0.05f, Top = wall.Bottom + Skirting }, Palette.Get("wood2"));
        Room.Shade(painter, plan.Floor.Area);
    }

    public void Repaint(Rect tiles) => Scene.View.Scenery.Repaint(tiles.Grow(0.1f));

    /// <summary>Hides a piece while the player holds it.</summary>
    public void Lift(ApartmentItems piece)
    {
        away.Add(piece);
        StopFall(piece);
        Refresh();
    }

    /// <summary>Shows a piece again at its old place, without an animation.</summary>
    public void PutBack(ApartmentItems piece)
    {
        away.Remove(piece);
        Refresh();
    }

    /// <summary>Lets a piece fall the last bit into its place.</summary>
    public void Land(ApartmentItems piece)
    {
        away.Add(piece);
        Refresh();
        var (origin, item) = (plan.OriginOf(piece), FurnitureStore.Find(piece.itemId)!);
        var stands = item.type is not (apartmentItemType.FloorDecoration or apartmentItemType.WallDecoration) || plan.HangsInside(piece);
        var picture = falling[piece] = Scene.Add("falling", origin).Add(new Sprite(Face.Of(item, piece.rotation).Picture)
        {
            Lift = stands ? origin.Y - plan.DepthOf(piece) : -1000,
        });
        App.Tweens.Run(picture, FallsFrom, 0, FallSeconds, height => picture.Offset = new(0, height), Ease.OutBounce)
            .Then(() => Settle(piece, picture));
        if (stands) Scatter.From(Scene, origin, "paper3", "stone1");
    }

    /// <summary>Paints the piece in its place. Removes the falling picture a moment later, so that the piece is never missing.</summary>
    private void Settle(ApartmentItems piece, Sprite picture)
    {
        PutBack(piece);
        App.Tweens.Run(picture, 0, 1, Settling, static _ => { }).Then(() => StopFall(piece));
    }

    private void StopFall(ApartmentItems piece)
    {
        if (falling.Remove(piece, out var picture)) picture.Entity.Destroy();
    }

    public void Refresh()
    {
        foreach (var piece in shown.Keys.Where(piece => away.Contains(piece) || !plan.Room.Furnitures.Contains(piece)).ToArray())
        {
            shown[piece].Thing.Destroy();
            shown.Remove(piece);
        }
        foreach (var piece in plan.Pieces)
            if (!away.Contains(piece) && plan.IsInRoom(piece)) Show(piece);
    }

    private void Show(ApartmentItems piece)
    {
        var (face, origin) = (Face.Of(FurnitureStore.Find(piece.itemId)!, piece.rotation), plan.OriginOf(piece));
        var line = FormattableString.Invariant($"{face.Piece} {origin.X} {origin.Y} z={plan.DepthOf(piece)}");
        if (plan.HangsInside(piece)) line += " inside";
        if (shown.TryGetValue(piece, out var before) && before.Line == line) return;
        var thing = before.Thing ?? Scene.Add(face.Piece, parent: Scene.Reach("/furniture"));
        thing.Dress(line);
        shown[piece] = (thing, line);
    }
}
