/*
 * Turns pointer, wheel and key input into calls on the DragController in the field hand, which
 * keeps what is held and passes changes to the RoomPlan. A mouse action runs through PressedAt,
 * FollowPointer on each Update, and Released; keys run through Key and HandKey. Both ways share
 * the hand, so the flags of the current press and the last handled pointer position keep them
 * apart. When the hand raises Changed, the buttons of the open tab are built anew. On removal the
 * hand is destroyed and, if the scene is still open, the framing is reset and done is called.
 */
namespace CoreGame;

/// <summary>The screen on which the player furnishes his apartment: the room above, and his store of furniture in a panel below.</summary>
public sealed class apartmentEditor : menuBase
{
    private const float PanelHeight = 206, TabHeight = 60, Edge = 16, AppearSeconds = 0.35f;
    /// <summary>
    /// FurnitureTab is an index into FurnitureStore.Departments, so it has to follow any change in
    /// their order.
    /// </summary>
    private const int Columns = 10, FurnitureTab = 2;

    private readonly RoomPlan plan;
    private readonly DragController hand;
    private readonly Action done;
    private readonly PanelFrame panel;
    private readonly PageGrid store;
    private readonly Label empty;
    private readonly Row tabButtons, tools;
    private readonly IconButton next, turn, putAway;
    private readonly WayBack wayBack;
    private int selectedInventoryType;
    /// <summary>
    /// The last pointer position that was handled, and the one where the current press began; both
    /// are in canvas units, not in the room's.
    /// </summary>
    private Vector2 pointer, pressedAt;
    /// <summary>
    /// paints: the press began with a brush in the hand. picksUp: this press took a piece from the
    /// room, so a short one must not drop it again.
    /// </summary>
    private bool paints, picksUp;
    /// <summary>
    /// The store item that was taken by key, so that the focus can return to its button; null after
    /// a piece was picked from the room.
    /// </summary>
    private ApartmentInventoryBase? chosenByKey;
    private ConfirmationPanel? question;

    public apartmentEditor(RoomPlan plan, RoomView view, Action done)
    {
        (this.plan, this.done, Name) = (plan, done, nameof(apartmentEditor));
        hand = view.Scene.Add("hand").Add(new DragController(plan, view));
        // Placing or putting away changes the counts on the buttons, so the same tab is listed
        // again.
        hand.Changed += () => onInventoryCall(selectedInventoryType);
        tabButtons = Add(new Row(8));
        panel = AddClosable(new PanelFrame("", new(1740, PanelHeight)));
        store = panel.Add(new PageGrid(Columns, 1, new(apartmentInventoryButton.Width), 10) { Name = "store", ShowsDots = false });
        store.Arrange();
        panel.Add(new PageArrows(store, store.Size.X / 2 + 50));
        empty = panel.Add(new Label(TextLibrary.showText("tX_apartmentBuyFurnitureHint"), Style.Text.Centered) { Size = new(1300, 120) });
        wayBack = panel.Add(new WayBack(panel.Size - new Vector2(70, 56), hand.deleteDraggableObject));
        // The cover was added after the close button and would otherwise lie over it.
        panel.CloseButton.BringToFront();
        tools = Add(new Row(14));
        next = Tool("hand", "Q", () => PickNext());
        turn = Tool("turn", "R", () => hand.rotateDraggabelObject());
        putAway = Tool("store-away", "Del", deleteObject);
        foreach (var (index, (name, _)) in FurnitureStore.Departments.Index())
        {
            var text = TextLibrary.showText(name);
            tabButtons.Add(new TabButton(text, () =>
            {
                // The hand is emptied first, so a held piece from the room returns to its place
                // and nothing from the old tab stays held.
                hand.releaseDraggableObject();
                onInventoryCall(index);
            }, TabButton.WidthFor(text)));
        }
        Add(new HandSigns(hand));
        // Furniture dragged out of the panel is put down in the room; dropped on the panel, it goes back into the store
        Accepts = panel.Accepts = static dragged => dragged is apartmentInventoryButton;
        Received += _ => hand.Drop();
        // A dragged store button stands for a new piece that is not yet in the plan, so letting go
        // is enough and nothing has to be removed.
        panel.Received += _ => hand.releaseDraggableObject();
    }

    protected override float Darkness => 0;
    private Scene Scene => hand.Scene;
    private Vector2 PointedPlace => Scene.Camera.ToWorld(App.Input.Pointer);
    /// <summary>
    /// The editor itself is the topmost widget under the pointer only where no panel, tab or tool
    /// lies above it.
    /// </summary>
    private bool IsOverRoom => Scene.Interface.At(App.Input.Pointer) == this;

    public override void Start()
    {
        base.Start();
        // The empty list of this tab tells the player where to buy furniture
        onInventoryCall(FurnitureTab);
        MakeRoom();
    }

    /// <summary>Moves the camera back until the whole room is visible above the panel.</summary>
    private void MakeRoom()
    {
        var (b, height) = (plan.Floor.Area.Union(plan.Wall.Area).Grow(0.5f), App.Screen.Visible.Height);
        // Adds so much space below the room that the panel covers just that space. With a visible
        // height of 1128, panel, tabs and edge take 282, a quarter. A room 9 high then needs 9 /
        // 0.75 - 9 = 3 more, and 3 of 12 is a quarter again. The height must be greater than 282.
        var below = b.Height / (1 - (PanelHeight + TabHeight + Edge) / height) - b.Height;
        Scene.First<RoomFraming>()?.Show(b with { Bottom = b.Bottom - below });
    }

    private static IEnumerable<ApartmentInventoryBase> Listed(apartmentItemType[] types) =>
        itemLibrary.instance.ReferenceApartmentItemList.Where(item => types.Contains(item.type) && FurnitureStore.Has(item))
            .OrderBy(item => TextLibrary.showText(item.itemName), StringComparer.Ordinal);

    private void onInventoryCall(int type)
    {
        selectedInventoryType = type;
        foreach (var (index, tab) in tabButtons.Children.Cast<TabButton>().Index()) tab.Open = index == type;
        store.Clear();
        foreach (var item in Listed(FurnitureStore.Departments[type].Types))
        {
            var button = store.Add(new apartmentInventoryButton(item));
            button.Clicked += () => createFurnitureIntoScene(item);
            button.DragStarted += () => Take(item, PointedPlace);
        }
        empty.Visible = store.Children.Count == 0;
    }

    /// <summary>Takes furniture out of the store into the hand. By key, it starts in the middle of the room, and the arrow keys move
    /// it.</summary>
    private void createFurnitureIntoScene(ApartmentInventoryBase item)
    {
        var byKey = Interface.ShowsFocus;
        if (!Take(item, byKey ? StartOf(item) : PointedPlace)) return;
        // After a click the pointer is still over the store, so the room does not draw the piece
        // until the pointer gets there.
        hand.IsOutside = !byKey;
        if (!byKey) return;
        HoldByKey(item);
        Change();
    }

    /// <summary>False when the room has no place for another piece.</summary>
    private bool Take(ApartmentInventoryBase item, Vector2 at)
    {
        // Endless things are let through even when the room is full. The check comes before
        // initDrag, so after a refusal the hand still holds what it held.
        if (!FurnitureStore.IsEndless(item) && plan.IsFull)
        {
            _gamebase._noticeManager.instantiateNotice("selfnotice",
                TextLibrary.showText("tX_apartmentFurnitureGetLimit", $"{GameData.APARTMENT_FURNITURE_LIMIT}"));
            return false;
        }
        hand.initDrag(item, at);
        return true;
    }

    /// <summary>
    /// Things for the wall start in its middle, all others one unit above the middle of the floor.
    /// </summary>
    private Vector2 StartOf(ApartmentInventoryBase item) =>
        item.type is apartmentItemType.Wallpaper or apartmentItemType.WallDecoration ? plan.Wall.Area.Center
            : plan.Floor.Area.Center + new Vector2(0, 1);

    /// <summary>
    /// Takes the focus off the buttons and shows the piece in the room, even if the mouse rests
    /// over the panel.
    /// </summary>
    private void HoldByKey(ApartmentInventoryBase? item) =>
        (chosenByKey, Scene.Interface.Focus, hand.IsOutside) = (item, null, false);

    /// <summary>Takes the next piece in the room into the hand, for players without a mouse.</summary>
    private void PickNext()
    {
        // Goes through the room from top to bottom and, at equal height, from left to right.
        var pieces = plan.Pieces.OrderByDescending(piece => piece.positionY).ThenBy(piece => piece.positionX).ToList();
        if (pieces.Count == 0) return;
        // With nothing from the room in the hand, -1 leads to piece 0. Of three pieces, the one
        // after index 2 is 3 % 3 = 0, so the round starts again. initDrag first puts the former
        // piece back.
        var now = hand.LastPlace == null ? -1 : pieces.IndexOf(hand.LastPlace);
        hand.initDrag(pieces[(now + 1) % pieces.Count]);
        HoldByKey(null);
    }

    protected override void PressedAt(Vector2 at)
    {
        (pressedAt, picksUp, paints) = (App.Input.Pointer, false, hand.IsBrush);
        hand.IsOutside = false;
        // A piece already in the hand just moves here; Released then puts it down, as picksUp is
        // false.
        if (hand.Item != null) hand.Point(PointedPlace);
        else if (plan.PieceAt(PointedPlace) is { } piece)
        {
            hand.initDrag(piece, PointedPlace);
            picksUp = true;
        }
        // Marks this position as handled, so a stroke of the brush continues from here.
        pointer = App.Input.Pointer;
        // The first square is laid at once, because PaintAlong runs only when the pointer moves.
        if (paints) hand.paintFloorTile();
    }

    /// <summary>After a short press the piece stays in the hand until the next press. After a drag it is put down at once.</summary>
    protected override void Released()
    {
        // A press that picked up a piece and moved 5 units leaves it in the hand; one that moved
        // 40 drops it.
        var stays = picksUp && Vector2.Distance(App.Input.Pointer, pressedAt) < 14;
        (picksUp, var painted, paints) = (false, paints, false);
        // A brush stays in the hand after its stroke, ready for the next one.
        if (painted || stays || hand.Item == null) return;
        if (IsOverRoom) hand.Drop();
        else hand.deleteDraggableObject();
    }

    protected override bool Wheel(float by)
    {
        hand.rotateDraggabelObject(by < 0 ? 1 : -1);
        return true;
    }

    protected override bool Key(Key key)
    {
        // Q also works with a full hand and goes on to the next piece. While something is held,
        // every other key ends in HandKey, so Escape lets go of the piece and does not reach the
        // base class.
        if (key == Tirovan.Engine.Key.Q) PickNext();
        else if (hand.Item != null) HandKey(key);
        else if (key == Tirovan.Engine.Key.Down && Scene.Interface.Focus == null && store.Children.Count > 0) ReturnToStore();
        else return base.Key(key);
        return true;
    }

    private void HandKey(Key key)
    {
        switch (key)
        {
            case Tirovan.Engine.Key.Up: hand.Step(new(0, 1)); break;
            case Tirovan.Engine.Key.Down: hand.Step(new(0, -1)); break;
            case Tirovan.Engine.Key.Left: hand.Step(new(-1, 0)); break;
            case Tirovan.Engine.Key.Right: hand.Step(new(1, 0)); break;
            case Tirovan.Engine.Key.R or Tirovan.Engine.Key.Second: hand.rotateDraggabelObject(); break;
            case Tirovan.Engine.Key.Delete or Tirovan.Engine.Key.Backspace: deleteObject(); break;
            case Tirovan.Engine.Key.Escape: hand.releaseDraggableObject(); break;
            case Tirovan.Engine.Key.Enter when hand.IsBrush: hand.paintFloorTile(); break;
            case Tirovan.Engine.Key.Enter: hand.Drop(); break;
        }
        // The hand is empty after a successful drop, a release or a removal. It is still full
        // while the question of deleteObject is open, or when Drop has handed over the next
        // partition; then the keys stay with the piece.
        if (hand.Item == null) ReturnToStore();
    }

    /// <summary>Removes the held piece. Asks first if it stood in the room, because a key is easily pressed by mistake.</summary>
    private void deleteObject()
    {
        // A new piece or a brush has no old place, so nothing in the room is lost and no question
        // is needed.
        if (hand.LastPlace == null)
        {
            hand.deleteDraggableObject();
            return;
        }
        question = Add(new ConfirmationPanel(TextLibrary.showText("tX_apartmentRemoveObject"), () =>
        {
            hand.deleteDraggableObject();
            if (Interface.ShowsFocus) ReturnToStore();
        }));
        // The piece stays in the hand until the player agrees, so Item is still set here.
        question.frame.Picture = Picture.Load(hand.Item!.icon);
        // The piece is still held after a no; without focus on a button, the keys can move it
        // again.
        question.Declined += () => HoldByKey(null);
    }

    /// <summary>Gives the keyboard focus back to the button from which the player took the piece.</summary>
    private void ReturnToStore()
    {
        // Looks for the item and not for the old button, since the list may have been rebuilt. If
        // the last copy is used up, the first button gets the focus; in an empty tab none does.
        var buttons = store.Children.Cast<apartmentInventoryButton>().ToList();
        if ((buttons.Find(button => button.Item == chosenByKey) ?? buttons.FirstOrDefault()) is { } button)
            Scene.Interface.FocusByKey(button);
    }

    protected override void Update()
    {
        base.Update();
        // The base update can end this screen, and the rest needs a living one.
        if (!IsAlive) return;
        var screen = App.Screen.Visible;
        panel.Position = new(0, screen.Bottom + PanelHeight / 2 + 6);
        // Both rows are arranged first, as their sizes are used for the positions below.
        tabButtons.Arrange();
        tools.Arrange();
        var above = panel.Position.Y + PanelHeight / 2;
        tabButtons.Position = new(tabButtons.Size.X / 2 - panel.Size.X / 2 + 40, above + 28);
        tools.Position = new(panel.Size.X / 2 - tools.Size.X / 2 - 90, above + 50);
        turn.Visible = hand.CanTurn;
        putAway.Visible = hand.Item != null;
        wayBack.Visible = hand.LastPlace != null;
        next.Visible = plan.Room.Furnitures.Count > 0;
        // A piece from the room does not mark the button of its kind, only a new one does.
        foreach (var button in store.Children.Cast<apartmentInventoryButton>())
            button.Chosen = hand.Item == button.Item && hand.LastPlace == null;
        FollowPointer();
        hand.WithinReach = hand.Item == null && IsOverRoom ? plan.PieceAt(PointedPlace) : null;
    }

    private void FollowPointer()
    {
        // A resting mouse must not pull back a piece that the arrow keys have moved. While the
        // question is open the old position is kept, so a movement made meanwhile is handled
        // afterwards.
        if (App.Input.Pointer == pointer || question is { IsAlive: true }) return;
        (var before, pointer) = (Scene.Camera.ToWorld(pointer), App.Input.Pointer);
        if (hand.Item == null) return;
        hand.IsOutside = !IsOverRoom;
        if (paints) PaintAlong(before, PointedPlace);
        else hand.Point(PointedPlace);
    }

    /// <summary>Paints every square between two positions of the pointer, because a fast mouse skips some.</summary>
    private void PaintAlong(Vector2 from, Vector2 to)
    {
        // Keeps the steps shorter than 0.3: a distance of 1 gives 3 + 1 = 4 steps of 0.25. The
        // loop starts at 1 because the starting point was painted before.
        var count = (int)(Vector2.Distance(from, to) / 0.3f) + 1;
        for (var i = 1; i <= count; i++)
        {
            hand.Point(Vector2.Lerp(from, to, i / (float)count));
            hand.paintFloorTile();
        }
    }

    /// <summary>
    /// The key cap is just a picture; the key itself is handled in Key and HandKey, which must
    /// match it. The row of tools has to exist before the call.
    /// </summary>
    private IconButton Tool(string icon, string key, Action pressed)
    {
        var button = tools.Add(new IconButton(icon, pressed, 88));
        button.Add(new KeyCap(key) { Position = new(-30, -32) });
        return button;
    }

    /// <summary>Fades in only: the usual movement of a menu would move the room too.</summary>
    protected override void Appear() => App.Tweens.Run(this, 0, 1, AppearSeconds, share => Opacity = share);

    public override void closeMenu()
    {
        // A piece held from the room returns to its place before the menu closes.
        hand.releaseDraggableObject();
        base.closeMenu();
    }

    protected override void Removed()
    {
        base.Removed();
        // The hand was added to the room's scene and not to this menu, so it does not go away with
        // it.
        hand.Entity.Destroy();
        // With a closed scene there is no room left to frame, and done is not called.
        if (Scene.IsClosed) return;
        Scene.First<RoomFraming>()?.ShowRoom();
        done();
    }
}
