/*
 * Lets a clue be given away by keys as it could be by dragging. The constructor hands the base
 * class an ordered list of spots, and `LetGo` then drops the clue on the chosen thing or combines
 * it with the clue in the chosen slot.
 */
namespace CoreGame;

/// <summary>A clue that is carried by keys: to the things in sight, the nearest first, and then to the other clues.</summary>
public sealed class HO_KeyDrag : KeyCarry
{
    private readonly HO_Manager game;
    private readonly HO_ItemSlot slot;

    public HO_KeyDrag(HO_Manager game, HO_ItemSlot slot, Key lifted) : base(slot, lifted, Receivers(game, slot)) =>
        (this.game, this.slot) = (game, slot);

    protected override void LetGo()
    {
        if (Receiver.Thing is { } thing) thing.Get<HO_Interactive>()!.DropItem(slot.Clue);
        else if (Receiver.Widget is HO_ItemSlot other && other != slot) game.CombineItem(other.Clue, slot.Clue);
    }

    private static IEnumerable<Spot> Receivers(HO_Manager game, HO_ItemSlot slot)
    {
        // Growing by -0.5 shrinks the view, so a thing right at the screen's edge is not offered.
        var (player, view) = (game.Player!.Entity.WorldPosition, game.Scene.Camera.View.Grow(-0.5f));
        // With nothing else to offer, the list holds the slot itself, which `LetGo` ignores.
        return game.Scene.All<HO_Interactive>().Where(thing => thing.IsActive && view.Contains(thing.Entity.WorldPosition + thing.Middle))
            .OrderBy(thing => Vector2.Distance(thing.GetEntryPoint(), player)).Select(thing => Spot.Of(thing.Entity, thing.Middle))
            .Concat(game.Popup.Belt.itemSlots.Where(other => other != slot && other.Item != null).Select(other => Spot.Of(other)))
            .DefaultIfEmpty(Spot.Of(slot));
    }
}
