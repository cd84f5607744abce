/*
 * Carries an item by keyboard as a window that floats above one receiver at a time. Key steps
 * through the receivers or ends the carry, Update glides the window towards the chosen one, and
 * Paint draws the item with its key hints. Subclasses supply LetGo for the drop and may end the
 * carry early through IsGone.
 */
namespace CoreGame;

/// <summary>Dragging for the keyboard: the item hangs over one receiver after another, and Enter lets it go.</summary>
public abstract class KeyCarry : Window
{
    private const float OverHead = 170, OverButton = 120;
    private readonly ItemTile slot;
    private readonly Key lifted;
    private readonly Spot[] receivers;
    private int chosen;

    /// <summary>
    /// The first receiver is chosen at the start, so `receivers` must hold at least one; Receiver
    /// and Choose both fail on an empty array.
    /// </summary>
    protected KeyCarry(ItemTile slot, Key lifted, IEnumerable<Spot> receivers)
    {
        (this.slot, this.lifted, this.receivers, Name) = (slot, lifted, [.. receivers], "carried");
        Position = slot.ToCanvas(Vector2.Zero);
        soundLibrary.playSound(soundEnum.itemPickup);
    }

    /// <summary>The receiver who would get the item now.</summary>
    public Spot Receiver => receivers[chosen];

    protected virtual bool IsGone => false;
    private Vector2 Lift => new(0, Receiver.Thing == null ? OverButton : OverHead);

    protected abstract void LetGo();

    protected override void Update()
    {
        if (App.Input.PointerDown || IsGone || Receiver.Place is not { } place)
        {
            Remove();
            return;
        }
        // The distance left halves every 0.04 seconds at any frame rate: after 0.08 seconds a
        // quarter remains.
        Position = Vector2.Lerp(place + Lift, Position, MathF.Pow(0.5f, App.Time.Delta / 0.04f));
    }

    protected override bool Key(Key key)
    {
        // Length - 1 steps back by wrapping: with 3 receivers, 0 goes to (0 + 2) % 3 = 2.
        if (key == Tirovan.Engine.Key.Left) Choose(receivers.Length - 1);
        else if (key is Tirovan.Engine.Key.Right or Tirovan.Engine.Key.Tab) Choose(1);
        else if (key == Tirovan.Engine.Key.Enter)
        {
            // LetGo comes before Remove because removal can clear the drag that LetGo still reads,
            // as in KeyDrag.
            LetGo();
            Remove();
        }
        else
        {
            Remove();
            // The item's number key, pressed again, counts as a click on the item
            if (key == lifted) slot.Press();
        }
        return true;
    }

    protected override void Paint(Painter painter)
    {
        // The window hangs Lift away from the receiver, so -Lift puts the ring back on it.
        HandHint.PaintRing(painter, -Lift, Receiver.Thing == null ? 48 : 74, (float)(App.Time.Seconds % 1));
        painter.Draw(Shapes.Bubble(new(104)), Vector2.Zero);
        if (slot.Picture is { } item) painter.Draw(item, -item.Bounds.Center * 0.8f, 0.8f);
        HandHint.PaintKey(painter, new(0, 88), "Enter");
        HandHint.PaintKey(painter, new(112, 88), "Esc");
        if (receivers.Length == 1) return;
        HandHint.PaintKey(painter, new(-88, 0), "A");
        HandHint.PaintKey(painter, new(88, 0), "D");
    }

    private void Choose(int further)
    {
        chosen = (chosen + further) % receivers.Length;
        soundLibrary.playSound(soundEnum.click02);
    }
}
