namespace CoreGame;

/// How long food still keeps: a bar above it, and a hint of the same colour behind it. In the cold nothing spoils.
public static class Freshness
{
    public static void Paint(Painter painter, Rect slot, InventoryItemBase? item, int daysLeft, bool isCold = false)
    {
        if (item is not { type: itemTypeEnum.consumable, expiredDay: > 0 }) return;
        var share = Math.Clamp(daysLeft / (float)item.expiredDay, 0, 1);
        var family = isCold ? "water" : daysLeft < 2 || share < 0.25f ? "rose" : share < 0.5f ? "sun" : "leaf";
        painter.Fill(slot.Grow(-5), Palette.Get(family, 1).Fade(0.45f), 14);
        var bar = new Rect(slot.Left + 14, slot.Top - 17, slot.Right - 14, slot.Top - 10);
        painter.Fill(bar, Palette.Get("paper", 3), 4);
        painter.Fill(bar with { Right = bar.Left + Math.Max(8, bar.Width * share) }, Palette.Get(family, 3), 4);
    }
}
