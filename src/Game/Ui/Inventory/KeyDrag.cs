namespace CoreGame;

/// <summary>A thing of the bag that is carried by keys.</summary>
public sealed class KeyDrag : KeyCarry
{
    private const float Reach = 3.5f;
    private readonly beltItemUI belt;

    public KeyDrag(beltItemUI belt, ItemSlot slot, Key lifted) : base(slot, lifted, Receivers(belt, gameBase.instance!, slot.Item!))
    {
        this.belt = belt;
        belt.registerDragItem(slot.Item!, slot.inventoryArrayIndex);
    }

    protected override bool IsGone => !belt.dragItemExist();

    /// <summary>Whoever stands nearest comes first, then the player himself, the coin and the bin; but when he is hungry enough for all of
    /// it, he eats. A lesson allows only what it asks for.</summary>
    private static IEnumerable<Spot> Receivers(beltItemUI belt, gameBase scene, InventoryItemBase item)
    {
        if (tutorialManager.instance?.Handover is { } wanted) return [Spot.Of(wanted.Receiver, Handover.Chest)];
        var buttons = belt.Tree().OfType<BagTarget>().Select(button => Spot.Of(button));
        if (tutorialManager.WantsADrag || scene.playerObject is not { } player) return buttons.Take(1);
        var feeds = item.energyGain > 0 && GameData.energy + item.energyGain <= GameData.maxEnergy;
        float Away(Entity other) => Vector2.Distance(other.WorldPosition, player.WorldPosition);
        return scene.Scene.Entities
            .Where(other => other is { ActiveInScene: true, Tag: "NPC" or "extraNPC" or "pet" } && Away(other) <= Reach).OrderBy(Away)
            .Append(player).OrderBy(somebody => feeds && somebody != player)
            .Select(somebody => Spot.Of(somebody, Handover.Chest)).Concat(buttons);
    }

    protected override void LetGo()
    {
        if (Receiver.Thing is { } somebody) belt.DropOn(somebody);
        else ((BagTarget)Receiver.Widget!).Use(belt.inventoryDragIndex);
    }

    protected override void Removed()
    {
        base.Removed();
        if (belt.IsAlive) belt.removeDragItem();
    }
}
