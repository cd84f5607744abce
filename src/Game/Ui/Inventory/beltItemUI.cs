namespace CoreGame;

/// <summary>The bag as a strip over the world: an item can be dragged onto a character, or onto the player to use it.</summary>
[Popup(popupName.quickbelt)]
public sealed class beltItemUI : InventoryPopup
{
    /// <summary>The number of places that have a number key. The keys W and S lead to the others.</summary>
    public const int Keys = 10;
    private const float SlotWidth = 72, Height = 98, Edge = 28, Margin = 22, SlideSeconds = 0.25f, SlideWay = 130, Faint = 0.45f;
    private static readonly Rect overHead = new(-0.8f, -0.3f, 0.8f, 1.2f);
    private readonly Row beltUI;
    private readonly KeyCap[] numbers;
    private Hud? hud;
    private KeyDrag? carried;
    private float slide;

    public beltItemUI() : base(SlotWidth)
    {
        (type, LeavesKeys) = (menuType.nonTimeStopping, true);
        itemParent.Gap = 6;
        beltUI = Add(new Row(10) { Name = "belt", Blocks = true });
        beltUI.Add(itemParent);
        numbers = [.. itemSlots.Take(Keys).Select((slot, place) =>
            slot.Add(new KeyCap($"{(place + 1) % Keys}") { Position = new(8 - SlotWidth / 2, SlotWidth / 2 - 6), Scale = 0.7f }))];
        beltUI.Add(new sellButton(this, SlotWidth));
        beltUI.Add(new trashButton(this, SlotWidth));
    }

    private float Width => beltUI.Size.X * beltUI.Scale;

    public bool IsCarrying => carried is { IsAlive: true };
    public bool IsAsking => Children[^1] is ConfirmationPanel;

    public override void Start()
    {
        base.Start();
        hud = _gamebase.hud;
    }

    /// <summary>Shows only one free place, to drop something behind the others, so that the belt hides little of the world.</summary>
    public override void updateInventory()
    {
        base.updateInventory();
        var filled = itemLibrary.countBackpackItem();
        for (var i = filled + 1; i < itemSlots.Length; i++) itemSlots[i].Visible = false;
        for (var i = 0; i < numbers.Length; i++) numbers[i].Visible = i < filled;
        beltUI.Visible = filled > 0;
    }

    public override void Explain(string text) => _gamebase.startConversation(text);

    /// <summary>Gives the item to the character at the pointer.</summary>
    public override void detectDragObjectCollision() => Drop(_gamebase.Scene.Camera.ToWorld(App.Input.Pointer), null);

    public void DropOn(Entity somebody) => Drop(somebody.WorldPosition + Handover.Chest, somebody);

    private void Drop(Vector2 place, Entity? meant)
    {
        if (draggedItem is not { } item) return;
        // Whoever holds a thing out to the person he is looking for has reached him
        if (BagLessons.ForbidsDropsInTheWorld && ArrowPointer.Arrow?.Resident is { } wanted
            && Vector2.Distance(place, wanted.Entity.WorldPosition + Handover.Chest) < 1) ArrowPointer.Arrive();
        if (BagLessons.ForbidsDropsInTheWorld)
        {
            tutorialManager.instance?.Hints.CallAttention();
            return;
        }
        if (_gamebase.GetSceneName() == nameof(sceneName.IdulAdhaScene)) return;
        var isTaken = tutorialManager.WantsADrag ? tutorialManager.instance!.Handover?.Drop(place, item, inventoryDragIndex) == true
            : _gamebase.GiveAt(place, item, inventoryDragIndex, meant) || GiveBelow(place, item);
        if (isTaken) clearData();
        else soundLibrary.playSound(soundEnum.itemDrop);
    }

    /// <summary>Gives an item that is dropped on a character's sign or name to that character.</summary>
    private bool GiveBelow(Vector2 place, InventoryItemBase item) =>
        _gamebase.Scene.All<NPCInteraction>().FirstOrDefault(person => person.IsActive && overHead.Contains(place - person.Top))
            is { Entity: var somebody }
        && _gamebase.GiveAt(somebody.WorldPosition + Handover.Chest, item, inventoryDragIndex, somebody);

    protected override void Update()
    {
        base.Update();
        beltUI.Arrange();
        var screen = App.Screen.Visible;
        var end = (hud?.FreeUntil ?? screen.Right - Edge) - Margin;
        // A full bag beside many buttons must be smaller
        beltUI.Scale = Math.Min(1, (end - screen.Left - Edge - Margin) / beltUI.Size.X);
        beltUI.Position = new(Math.Min(0, end - Width / 2), screen.Bottom + Edge + Height / 2 - slide);
        Opacity = Math.Clamp(Opacity + (HidesPlayer ? -4 : 4) * App.Time.Delta, Faint, 1);
    }

    /// <summary>True when the belt hides the player, as at a gate on the lower edge. A question over it stays readable.</summary>
    private bool HidesPlayer => !IsAsking && _gamebase.playerObject is { } player && Rect.Around(beltUI.Position, new(Width, Height))
        .Contains(_gamebase.Scene.Camera.ToCanvas(player.WorldPosition + Handover.Chest));

    protected override void Appear()
    {
        Opacity = 1;
        App.Tweens.Run(this, SlideWay, 0, SlideSeconds, way => slide = way, Ease.OutCubic);
    }

    /// <summary>A number key picks up the item at its place.</summary>
    protected override bool Key(Key key)
    {
        if (key is < Tirovan.Engine.Key.D0 or > Tirovan.Engine.Key.D9) return false;
        var place = (key - Tirovan.Engine.Key.D1 + Keys) % Keys;
        if (itemSlots[place].Item == null || !_gamebase.CanUseThings) return false;
        PickUp(place, key);
        return true;
    }

    internal void PickUp(int place, Key lifted) => carried = Add(new KeyDrag(this, itemSlots[place], lifted));

    protected override void Paint(Painter painter)
    {
        if (beltUI.Visible) painter.Draw(Shapes.Pill(new(MathF.Round(Width) + 2 * Margin, Height)), beltUI.Position);
    }
}
