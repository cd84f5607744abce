namespace CoreGame;

/// <summary>What the owner of an apartment holds while he furnishes it: a new piece, one that stood in the room,
/// or a brush for floors and walls.</summary>
public sealed class DragController(RoomPlan plan, RoomView view) : Visual
{
    private const float StepSize = 0.25f;
    private ApartmentItems? ghost;
    /// <summary>The things that stand on the held piece and move with it.</summary>
    private ApartmentItems[] load = [];
    // The distance from the pointer to the piece's middle, and that middle
    private Vector2 grip, middle;
    private int furnitureRotation;

    public ApartmentInventoryBase? Item { get; private set; }
    /// <summary>The held piece at its old place in the room; null when it is new.</summary>
    public ApartmentItems? LastPlace { get; private set; }
    public bool IsBrush => Item?.type is apartmentItemType.Floor or apartmentItemType.Wallpaper;
    public bool CanTurn => Item is { itemReferencePrefab.Length: > 1 };
    /// <summary>True while the pointer is over the store. Then the room does not show the held piece.</summary>
    public bool IsOutside { get; set; }
    /// <summary>The piece under the pointer, which a click would take; null when there is none.</summary>
    public ApartmentItems? WithinReach { get; set; }
    public bool Fits { get; private set; }

    /// <summary>Raised when the furniture in the store has changed.</summary>
    public event Action? Changed;

    public override void Created() => (NeverHidden, Shines, Lift) = (true, true, 10000);

    public override Rect Bounds => Item == null ? WithinReach is { } piece ? plan.DrawnAt(piece).Grow(0.3f) : Rect.None
        : IsBrush ? CellBox ?? Rect.None
        : BlocksDoor ? PieceBox.Union(plan.Doorway) : PieceBox;

    /// <summary>The area of the held piece and the things on it.</summary>
    public Rect PieceBox => load
        .Aggregate(plan.DrawnAt(ghost!).Union(plan.GroundOf(ghost!)), (all, thing) => all.Union(plan.DrawnAt(thing).Move(Way))).Grow(0.3f);

    /// <summary>How far the held piece is from its old place.</summary>
    private Vector2 Way => LastPlace == null ? Vector2.Zero : plan.OriginOf(ghost!) - plan.OriginOf(LastPlace);

    private bool BlocksDoor => ghost != null && plan.BlocksDoor(ghost);
    private Rect? CellBox => plan.TilesFor(Item!).At(middle) is { } cell ? plan.TilesFor(Item!).BoxOf(cell) : null;

    /// <summary>Takes a new piece or a brush into the hand.</summary>
    public void initDrag(ApartmentInventoryBase item, Vector2 at)
    {
        releaseDraggableObject();
        (Item, grip, furnitureRotation) = (item, Vector2.Zero, 0);
        soundLibrary.playSound(soundEnum.itemPickup);
        Point(at);
    }

    /// <summary>Takes a piece that stands in the room, grasped at a point or in its middle.</summary>
    public void initDrag(ApartmentItems piece, Vector2? at = null)
    {
        releaseDraggableObject();
        (Item, LastPlace, furnitureRotation) = (FurnitureStore.Find(piece.itemId), piece, piece.rotation);
        var centre = plan.MiddleOf(piece);
        grip = centre - (at ?? centre);
        load = plan.LoadOf(piece);
        foreach (var thing in (ApartmentItems[])[piece, .. load]) view.Lift(thing);
        soundLibrary.playSound(soundEnum.itemPickup);
        Point(at ?? centre);
    }

    public void Point(Vector2 at)
    {
        middle = at + grip;
        if (Item == null || IsBrush) return;
        ghost = plan.At(Item, furnitureRotation, middle);
        Fits = LastPlace == null ? plan.Fits(ghost) : plan.CanMove(LastPlace, ghost);
    }

    /// <summary>Moves what is held by one step, for players who use the keyboard.</summary>
    public void Step(Vector2 direction)
    {
        if (Item == null) return;
        // A brush stays on the surface that it can paint
        var all = IsBrush ? plan.TilesFor(Item).Area.Grow(-0.5f) : plan.Floor.Area.Union(plan.Wall.Area);
        Point(all.Clamp(middle + direction * (IsBrush || Item.type == apartmentItemType.Wall ? 1 : StepSize)) - grip);
    }

    public void rotateDraggabelObject(int by = 1)
    {
        if (!CanTurn) return;
        var faces = Item!.itemReferencePrefab.Length;
        furnitureRotation = (furnitureRotation + by + faces) % faces;
        soundLibrary.playSound(soundEnum.click02);
        Point(middle - grip);
    }

    /// <summary>Puts down what is held. Where it does not fit, the result is false: a new piece stays in the hand, and an old one goes back
    /// to its place.</summary>
    public bool Drop()
    {
        if (Item is not { } item || IsBrush) return false;
        if (LastPlace is { } piece ? !plan.Move(piece, ghost!) : !plan.Add(ghost!))
        {
            soundLibrary.playSound(soundEnum.zonk);
            if (LastPlace != null) releaseDraggableObject();
            return false;
        }
        var (placed, onIt) = (LastPlace ?? ghost!, load);
        soundLibrary.playSound(soundEnum.itemDrop);
        Empty();
        foreach (var thing in (ApartmentItems[])[placed, .. onIt]) view.Land(thing);
        // A room needs several partitions, so the player gets the next one at once
        if (item.type == apartmentItemType.Wall && LastPlace == null && FurnitureStore.Has(item) && !plan.IsFull) Continue(item, placed);
        Changed?.Invoke();
        return true;
    }

    /// <summary>Lays one square under the brush.</summary>
    public void paintFloorTile()
    {
        if (!IsBrush || plan.Lay(Item!, middle) is not { } square) return;
        soundLibrary.playSound(soundEnum.bubblePops);
        view.Repaint(square);
    }

    /// <summary>Lets go of what is held. A piece that stood in the room is back at its old place.</summary>
    public void releaseDraggableObject()
    {
        if (Item == null) return;
        var (piece, onIt) = (LastPlace, load);
        Empty();
        if (piece == null) return;
        foreach (var thing in (ApartmentItems[])[piece, .. onIt]) view.PutBack(thing);
    }

    /// <summary>What is held goes back into the store.</summary>
    public void deleteDraggableObject()
    {
        if (Item == null) return;
        if (LastPlace is { } piece)
        {
            plan.PutAway(piece);
            soundLibrary.playSound(soundEnum.close);
        }
        releaseDraggableObject();
        Changed?.Invoke();
    }

    public override void Draw(Painter painter)
    {
        if (Item == null) DrawFrame(painter);
        else if (IsOutside) return;
        else if (IsBrush) DrawBrush(painter);
        else DrawPiece(painter);
    }

    private void DrawFrame(Painter painter)
    {
        if (WithinReach is { } piece) painter.Outline(plan.DrawnAt(piece).Grow(0.08f), Palette.Get("indigo3"), 0.06f, 0.1f);
    }

    private void DrawBrush(Painter painter)
    {
        if (CellBox is not { } box) return;
        painter.Draw(Picture.Load(Item!.icon), new(box.Left, box.Top), box.Width / Painter.DrawingUnits, opacity: 0.8f);
        painter.Outline(box, Palette.Get("white"), 0.08f, 0.08f);
    }

    private void DrawPiece(Painter painter)
    {
        var colour = Palette.Get(Fits ? "leaf2" : "rose3");
        if (BlocksDoor) DrawDoorway(painter, colour);
        if (Item!.type != apartmentItemType.WallDecoration)
        {
            var ground = plan.GroundOf(ghost!).Grow(0.06f);
            painter.Fill(ground, colour.Fade(0.45f), 0.1f);
            painter.Outline(ground, colour, 0.05f, 0.1f);
        }
        else painter.Outline(plan.DrawnAt(ghost!).Grow(0.08f), colour, 0.06f, 0.1f);
        var opacity = Fits ? 0.9f : 0.5f;
        painter.DrawInWorld(Face.Of(Item, ghost!.rotation).Picture, plan.OriginOf(ghost), opacity: opacity);
        foreach (var thing in load)
        {
            var face = Face.Of(FurnitureStore.Find(thing.itemId)!, thing.rotation);
            painter.DrawInWorld(face.Picture, plan.OriginOf(thing) + Way, opacity: opacity);
        }
        if (!Fits) painter.DrawInWorld(Icons.Get("wrong"), plan.DrawnAt(ghost).Center + new Vector2(-0.3f, 0.3f), 0.6f);
    }

    private void DrawDoorway(Painter painter, Color colour)
    {
        painter.Push();
        painter.Clip(plan.Floor.Area);
        painter.Fill(plan.Doorway, colour.Fade(0.25f), RoomPlan.DoorRoom);
        painter.Outline(plan.Doorway, colour, 0.05f, RoomPlan.DoorRoom);
        painter.Pop();
    }

    private void Continue(ApartmentInventoryBase item, ApartmentItems placed)
    {
        (Item, furnitureRotation) = (item, placed.rotation);
        Point(middle - grip);
    }

    private void Empty() => (Item, LastPlace, ghost, load, Fits) = (null, null, null, [], false);
}
