namespace CoreGame;

/// <summary>Knows what stands where in an apartment, and what may stand there. Writes every change into the room's document at
/// once.</summary>
public sealed class RoomPlan
{
    /// <summary>Radius around the door in which no furniture may stand.</summary>
    public const float DoorRoom = 2;
    /// <summary>How high a picture hangs above the place on the floor that belongs to it.</summary>
    private const float HangingHeight = 1.05f;
    private const float Touch = 0.02f;
    /// <summary>No piece reaches farther than this to either side.</summary>
    private const float Widest = 1.5f;

    private static readonly Grille fine = new(0.125f), common = new(0.25f);
    /// <summary>Partitions stand between the tiles, across or along, so that they join.</summary>
    private static readonly Grille across = new(1, new(0.5f, 0)), along = new(1);
    private readonly Rect[] windows;
    private readonly Vector2 door;
    private readonly Rect all;

    public RoomPlan(Apartment room, SceneFile file)
    {
        var b = file.Bounds;
        (Room, door, all) = (room, file.Start, b with { Top = b.Top + CoreGame.Room.WallHeight });
        Floor = new(apartmentItemType.Floor, b, (int)b.Width, (int)b.Height);
        Wall = new(apartmentItemType.Wallpaper, all with { Bottom = b.Top }, (int)b.Width, (int)CoreGame.Room.WallHeight);
        Floor.Read(room.Flooring);
        Wall.Read(room.Wallpaper);
        windows = [.. SceneLine.All(file.Put).Where(line => line.Has("wall") && !PieceLibrary.Find(line.Piece).Flat)
            .Select(line => DrawnAt(line, b.Top))];
    }

    public Apartment Room { get; }
    /// <summary>The round place before the door that stays free.</summary>
    public Rect Doorway => Rect.Around(door, new(2 * DoorRoom));
    public TileArea Floor { get; }
    public TileArea Wall { get; }
    public bool IsFull => Room.Furnitures.Count >= GameData.APARTMENT_FURNITURE_LIMIT;

    /// <summary>Pieces of unknown kinds, and floors or wallpapers among the furniture, are left out; they stay in the document.</summary>
    public IEnumerable<ApartmentItems> Pieces =>
        Room.Furnitures.Where(piece => FurnitureStore.Find(piece.itemId)?.type is > apartmentItemType.Wallpaper);

    public TileArea TilesFor(ApartmentInventoryBase item) => item.type == apartmentItemType.Floor ? Floor : Wall;

    /// <summary>The piece as it would stand with its middle near the given point. Its place is always a point of the grid.</summary>
    public ApartmentItems At(ApartmentInventoryBase item, int rotation, Vector2 middle)
    {
        var place = item.type == apartmentItemType.WallDecoration
            ? middle - new Vector2(0, middle.Y < Wall.Area.Bottom ? HangingHeight : 0)
            : middle - Face.Of(item, rotation).Middle;
        place = GrilleFor(item.type, rotation).GetNearestPointOnGrid(place);
        return new() { itemId = item.libraryIndex, positionX = place.X, positionY = place.Y, rotation = rotation };
    }

    /// <summary>The point at which the piece's drawing has its origin.</summary>
    public Vector2 OriginOf(ApartmentItems piece)
    {
        var (item, place) = (FurnitureStore.Find(piece.itemId)!, PlaceOf(piece));
        if (item.type != apartmentItemType.WallDecoration) return place;
        return place + new Vector2(0, HangsInside(piece) ? HangingHeight : 0) - Face.Of(item, piece.rotation).Middle;
    }

    public Vector2 MiddleOf(ApartmentItems piece) => OriginOf(piece) + FaceOf(piece).Middle;
    public Rect DrawnAt(ApartmentItems piece) => FaceOf(piece).Drawn.Move(OriginOf(piece));
    public Rect GroundOf(ApartmentItems piece) => FaceOf(piece).Ground.Move(OriginOf(piece));

    /// <summary>True for a picture on or in front of a partition, and false for one on the room's own wall.</summary>
    public bool HangsInside(ApartmentItems piece) =>
        FurnitureStore.Find(piece.itemId)?.type == apartmentItemType.WallDecoration && piece.positionY < Wall.Area.Bottom;

    /// <summary>The distance that decides which piece is drawn first. Small things take it from the furniture on which they
    /// stand.</summary>
    public float DepthOf(ApartmentItems piece) => CarrierOf(piece) is { } carrier ? carrier.positionY - 0.01f : piece.positionY;

    /// <summary>The small things that stand on a piece or hang on it, and go where it goes.</summary>
    public ApartmentItems[] LoadOf(ApartmentItems piece) => [.. Pieces.Where(other => CarrierOf(other) == piece)];

    private ApartmentItems? CarrierOf(ApartmentItems piece)
    {
        if (TypeOf(piece) != apartmentItemType.FurnitureDecoration && !HangsInside(piece)) return null;
        var middle = DrawnAt(piece).Center;
        ApartmentItems? nearest = null;
        foreach (var other in Pieces)
            if (other.positionY <= (nearest ?? piece).positionY && Math.Abs(other.positionX - middle.X) < Widest && IsSolid(TypeOf(other))
                && DrawnAt(other).Contains(middle)) nearest = other;
        return nearest;
    }

    /// <summary>The pieces in the order in which they are drawn: first what lies on the floor, then what hangs on the wall, then all that
    /// stands, from back to front.</summary>
    public IEnumerable<ApartmentItems> InOrder() => Pieces.Where(IsInRoom).OrderBy(LayerOf).ThenByDescending(DepthOf);

    private Layer LayerOf(ApartmentItems piece) => TypeOf(piece) switch
    {
        apartmentItemType.FloorDecoration => Layer.Flat,
        apartmentItemType.WallDecoration when !HangsInside(piece) => Layer.Wall,
        _ => Layer.Standing,
    };

    /// <summary>The foremost piece at a point; null when there is none.</summary>
    public ApartmentItems? PieceAt(Vector2 point) => InOrder().LastOrDefault(piece => DrawnAt(piece).Contains(point));

    /// <summary>True when the piece can stand at its place. Pieces in `held` are not in its way.</summary>
    public bool Fits(ApartmentItems piece, params IReadOnlyCollection<ApartmentItems> held)
    {
        if (!IsInRoom(piece)) return false;
        foreach (var other in Pieces)
            if (other != piece && !held.Contains(other) && IsInTheWay(piece, other)) return false;
        return true;
    }

    /// <summary>True when a piece can be moved there, with everything that stands on it.</summary>
    public bool CanMove(ApartmentItems piece, ApartmentItems to)
    {
        ApartmentItems[] held = [piece, .. LoadOf(piece)];
        var way = PlaceOf(to) - PlaceOf(piece);
        return Fits(to, held) && held.Skip(1).All(thing => Fits(Shifted(thing, way), held));
    }

    /// <summary>Takes a piece out of the store and puts it into the room. Returns false, and changes nothing, when that is not
    /// possible.</summary>
    public bool Add(ApartmentItems piece)
    {
        if (IsFull || !Fits(piece) || !FurnitureStore.Take(FurnitureStore.Find(piece.itemId)!)) return false;
        Room.Furnitures.Add(piece);
        return GameData.HasFurnished = true;
    }

    /// <summary>Moves or turns a piece, together with what stands on it. Returns false, and changes nothing, when that is not
    /// possible.</summary>
    public bool Move(ApartmentItems piece, ApartmentItems to)
    {
        if (!CanMove(piece, to)) return false;
        var way = PlaceOf(to) - PlaceOf(piece);
        foreach (var thing in LoadOf(piece)) (thing.positionX, thing.positionY) = (thing.positionX + way.X, thing.positionY + way.Y);
        (piece.positionX, piece.positionY, piece.rotation) = (to.positionX, to.positionY, to.rotation);
        return GameData.HasFurnished = true;
    }

    /// <summary>Returns a piece to the store, together with everything that stands on it.</summary>
    public void PutAway(ApartmentItems piece)
    {
        foreach (var thing in (ApartmentItems[])[piece, .. LoadOf(piece)])
        {
            if (!Room.Furnitures.Remove(thing)) continue;
            FurnitureStore.Return(FurnitureStore.Find(thing.itemId)!);
            GameData.HasFurnished = true;
        }
    }

    /// <summary>Covers the square at a point with a floor or wallpaper, and returns that square; null when nothing has changed.</summary>
    public Rect? Lay(ApartmentInventoryBase item, Vector2 at)
    {
        var tiles = TilesFor(item);
        if (tiles.At(at) is not { } cell || !tiles.Lay(cell, item)) return null;
        if (tiles == Floor) Room.Flooring = tiles.Write();
        else Room.Wallpaper = tiles.Write();
        GameData.HasFurnished = true;
        return tiles.BoxOf(cell);
    }

    /// <summary>Puts away pieces that block the door or lie outside the room.</summary>
    public void PutAwayWhatIsMisplaced()
    {
        foreach (var piece in Pieces.Where(piece => !IsInRoom(piece)).ToArray()) PutAway(piece);
    }

    public bool IsInRoom(ApartmentItems piece)
    {
        var (type, floor) = (TypeOf(piece), Floor.Area.Grow(Touch));
        if (IsSolid(type)) return Holds(floor, GroundOf(piece)) && !BlocksDoor(piece);
        if (type == apartmentItemType.FloorDecoration) return Holds(floor, DrawnAt(piece));
        var drawn = DrawnAt(piece);
        return Holds(all.Grow(Touch), drawn)
            && (type != apartmentItemType.WallDecoration || HangsInside(piece)
                || (Holds(Wall.Area.Grow(Touch), drawn) && !Array.Exists(windows, window => window.Overlaps(drawn))));
    }

    /// <summary>True when a piece stands too near to the door, where people come in.</summary>
    public bool BlocksDoor(ApartmentItems piece) => IsSolid(TypeOf(piece)) && Vector2.Distance(PlaceOf(piece), door) <= DoorRoom;

    private bool IsInTheWay(ApartmentItems piece, ApartmentItems other)
    {
        const apartmentItemType wall = apartmentItemType.Wall, carpet = apartmentItemType.FloorDecoration;
        var (type, kind) = (TypeOf(piece), TypeOf(other));
        var shareGround = (type, kind) switch
        {
            // Two partitions may meet in a corner, so only parallel ones are in each other's way
            (wall, wall) => piece.rotation % 2 == other.rotation % 2,
            (carpet, carpet or wall) or (wall, carpet) => true,
            _ => IsSolid(type) && IsSolid(kind),
        };
        if (shareGround) return Overlap(GroundOf(piece), GroundOf(other));
        return IsSmall(type) && IsSmall(kind) && Overlap(DrawnAt(piece), DrawnAt(other));
    }

    private static Grille GrilleFor(apartmentItemType type, int rotation) => type switch
    {
        apartmentItemType.Wall => rotation % 2 == 0 ? across : along,
        apartmentItemType.Furniture or apartmentItemType.FloorDecoration => common,
        _ => fine,
    };

    private static bool IsSolid(apartmentItemType type) => type is apartmentItemType.Furniture or apartmentItemType.Wall;
    private static bool IsSmall(apartmentItemType type) =>
        type is apartmentItemType.FurnitureDecoration or apartmentItemType.WallDecoration;
    private static apartmentItemType TypeOf(ApartmentItems piece) => FurnitureStore.Find(piece.itemId)!.type;
    private static Face FaceOf(ApartmentItems piece) => Face.Of(FurnitureStore.Find(piece.itemId)!, piece.rotation);
    private static ApartmentItems Shifted(ApartmentItems piece, Vector2 way) => new()
    {
        itemId = piece.itemId, positionX = piece.positionX + way.X, positionY = piece.positionY + way.Y, rotation = piece.rotation,
    };
    private static Vector2 PlaceOf(ApartmentItems piece) => new(piece.positionX, piece.positionY);
    private static bool Overlap(Rect one, Rect other) => one.Grow(-Touch).Overlaps(other.Grow(-Touch));

    /// <summary>True when the inner area lies in the outer one. Written so that it is false for a coordinate that is not a
    /// number.</summary>
    private static bool Holds(Rect outer, Rect inner) =>
        inner.Left >= outer.Left && inner.Right <= outer.Right && inner.Bottom >= outer.Bottom && inner.Top <= outer.Top;

    private static Rect DrawnAt(SceneLine line, float foot)
    {
        var (b, k) = (PieceLibrary.Picture(line.Piece).Bounds, line.Number("k", 1) / Painter.DrawingUnits);
        return new Rect(b.Left * k, b.Bottom * k, b.Right * k, b.Top * k).Move(new(line.Numbers[0], foot + line.Number("up")));
    }
}
