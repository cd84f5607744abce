namespace CoreGame;

/// Dragging for the keyboard: the item hangs over one receiver after another, and Enter lets it go.
public sealed class KeyDrag : Window
{
    private const float Reach = 3.5f, OverHead = 170, OverButton = 120;
    private readonly beltItemUI belt;
    private readonly ItemSlot slot;
    private readonly Key lifted;
    private readonly Spot[] receivers;
    private int chosen;

    public KeyDrag(beltItemUI belt, ItemSlot slot, Key lifted)
    {
        (this.belt, this.slot, this.lifted, Name) = (belt, slot, lifted, "carried");
        receivers = [.. Receivers(gameBase.instance!)];
        Position = slot.ToCanvas(Vector2.Zero);
        belt.registerDragItem(slot.Item!, slot.inventoryArrayIndex);
        soundLibrary.playSound(soundEnum.itemPickup);
    }

    /// Who would get it now.
    public Spot Receiver => receivers[chosen];

    private Vector2 Lift => new(0, Receiver.Thing == null ? OverButton : OverHead);

    protected override void Update()
    {
        if (App.Input.PointerDown || !belt.dragItemExist() || Receiver.Place is not { } place)
        {
            PutBack();
            return;
        }
        Position = Vector2.Lerp(place + Lift, Position, MathF.Pow(0.5f, App.Time.Delta / 0.04f));
    }

    protected override bool Key(Key key)
    {
        if (key is Tirovan.Engine.Key.Left or Tirovan.Engine.Key.A) Choose(receivers.Length - 1);
        else if (key is Tirovan.Engine.Key.Right or Tirovan.Engine.Key.D or Tirovan.Engine.Key.Tab) Choose(1);
        else if (key is Tirovan.Engine.Key.Enter or Tirovan.Engine.Key.E or Tirovan.Engine.Key.Space) LetGo();
        else
        {
            PutBack();
            // Its number once more is a click on it
            if (key == lifted) slot.Press();
        }
        return true;
    }

    protected override void Paint(Painter painter)
    {
        HandHint.PaintRing(painter, -Lift, Receiver.Thing == null ? 48 : 74, (float)(App.Time.Seconds % 1));
        painter.Draw(Shapes.Bubble(new(104)), Vector2.Zero);
        if (slot.Picture is { } item) painter.Draw(item, -item.Bounds.Center * 0.8f, 0.8f);
        HandHint.PaintKey(painter, new(0, 88), "Enter");
        if (receivers.Length == 1) return;
        HandHint.PaintKey(painter, new(-88, 0), "A");
        HandHint.PaintKey(painter, new(88, 0), "D");
    }

    /// Whoever stands nearest comes first, then the player himself, the coin and the bin. A lesson allows only what it asks for.
    private IEnumerable<Spot> Receivers(gameBase scene)
    {
        if (tutorialManager.instance?.Handover is { } wanted) return [Spot.Of(wanted.Receiver, Handover.Chest)];
        var buttons = belt.Tree().OfType<BagTarget>().Select(button => Spot.Of(button));
        if (tutorialManager.WantsADrag || scene.playerObject is not { } player) return buttons.Take(1);
        float Away(Entity other) => Vector2.Distance(other.WorldPosition, player.WorldPosition);
        return scene.Scene.Entities
            .Where(other => other is { ActiveInScene: true, Tag: "NPC" or "extraNPC" or "pet" } && Away(other) <= Reach).OrderBy(Away)
            .Append(player).Select(somebody => Spot.Of(somebody, Handover.Chest)).Concat(buttons);
    }

    private void Choose(int further)
    {
        chosen = (chosen + further) % receivers.Length;
        soundLibrary.playSound(soundEnum.click02);
    }

    private void LetGo()
    {
        if (Receiver.Thing is { } somebody) belt.DropOn(somebody);
        else ((BagTarget)Receiver.Widget!).Use(belt.inventoryDragIndex);
        PutBack();
    }

    private void PutBack()
    {
        if (belt.IsAlive) belt.removeDragItem();
        Remove();
    }
}
