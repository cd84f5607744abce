namespace CoreGame;

/// <summary>The clues along the lower edge. Each is dragged onto a thing or onto another clue, or picked up by its number.</summary>
public sealed class HO_BeltItem : Widget
{
    private const float Step = 124;
    private readonly HO_Manager game;
    private HO_KeyDrag? carried;

    public HO_BeltItem(HO_Manager game)
    {
        (this.game, Name, Size, Blocks) = (game, "belt", new(Step * HO_Manager.Slots + 56, 136), true);
        itemSlots = [.. Enumerable.Range(0, HO_Manager.Slots).Select(place =>
            Add(new HO_ItemSlot(game, place) { Position = new((place - (HO_Manager.Slots - 1) / 2f) * Step, 2) }))];
    }

    public HO_ItemSlot[] itemSlots { get; }
    public bool IsCarrying => carried is { IsAlive: true };

    protected override bool Key(Key key)
    {
        var slot = itemSlots.ElementAtOrDefault(key - Tirovan.Engine.Key.D1);
        if (slot?.Item == null || !game.Stage.CanUseThings) return false;
        carried = game.Canvas.Add(new HO_KeyDrag(game, slot, key));
        return true;
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Pill(Size), Vector2.Zero);
}
