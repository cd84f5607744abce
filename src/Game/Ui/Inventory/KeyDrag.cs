namespace CoreGame;

/// <summary>An item of the bag that the player moves with keys.</summary>
public sealed class KeyDrag : KeyCarry
{
    public const float Reach = 3.5f;
    private readonly beltItemUI belt;
    private readonly Key lifted;

    public KeyDrag(beltItemUI belt, ItemSlot slot, Key lifted) : base(slot, lifted, Receivers(belt, gameBase.instance!, slot.Item!))
    {
        (this.belt, this.lifted) = (belt, lifted);
        belt.registerDragItem(slot.Item!, slot.inventoryArrayIndex);
    }

    protected override bool IsGone => !belt.dragItemExist();

    /// <summary>The possible receivers: the characters nearby, then the player and the coin. A player who can use all the energy of the
    /// food comes first, unless somebody waits for it. A tutorial allows only what it asks for. Keys reach the bin only in the bag.</summary>
    private static IEnumerable<Spot> Receivers(beltItemUI belt, gameBase scene, InventoryItemBase item)
    {
        if (tutorialManager.instance?.Handover is { } wanted) return [Spot.Of(wanted.Receiver, Handover.Chest)];
        var coin = Spot.Of(belt.Tree().OfType<sellButton>().Single());
        if (tutorialManager.WantsADrag || scene.playerObject is not { } player) return [coin];
        float Away(Entity other) => Vector2.Distance(other.WorldPosition, player.WorldPosition);
        var near = scene.Scene.Entities
            .Where(other => other is { ActiveInScene: true, Tag: "NPC" or "extraNPC" or "pet" } && Away(other) <= Reach).OrderBy(Away).ToArray();
        var feeds = item.energyGain > 0 && GameData.energy + item.energyGain <= GameData.maxEnergy;
        // A letter is for the neighbour whom the arrow marks
        var reader = item.libraryIndex == (int)ItemEnum.SuratWarga ? ArrowPointer.Arrow?.Resident?.Entity : null;
        var first = Array.Find(near, other => other == reader || WantedThings.Awaits(other.Name, item.libraryIndex))
            ?? (feeds ? player : null);
        return near.Append(player).OrderBy(somebody => first != null && somebody != first)
            .Select(somebody => Spot.Of(somebody, Handover.Chest)).Append(coin);
    }

    /// <summary>The keys for up and down take the next item of the bag, because there are more items than number keys.</summary>
    protected override bool Key(Key key)
    {
        if (key is not (Tirovan.Engine.Key.Up or Tirovan.Engine.Key.Down)) return base.Key(key);
        var (place, things) = (belt.inventoryDragIndex, itemLibrary.countBackpackItem());
        Remove();
        belt.PickUp((place + (key == Tirovan.Engine.Key.Down ? 1 : things - 1)) % things, lifted);
        return true;
    }

    protected override void Paint(Painter painter)
    {
        base.Paint(painter);
        if (itemLibrary.countBackpackItem() > 1) HandHint.PaintKey(painter, new(0, -74), "S");
    }

    protected override void LetGo()
    {
        if (Receiver.Thing is { } somebody) belt.DropOn(somebody);
        else ((sellButton)Receiver.Widget!).Offer(belt.inventoryDragIndex);
    }

    protected override void Removed()
    {
        base.Removed();
        if (belt.IsAlive) belt.removeDragItem();
    }
}
