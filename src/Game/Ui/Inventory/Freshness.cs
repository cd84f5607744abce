namespace CoreGame;

/// <summary>Shows how long food still keeps: a bar above the item, and the same colour behind it. Cold food does not spoil.</summary>
public static class Freshness
{
    private const float Margin = 14;
    // A full cupboard shows dozens of bars, so each is painted only once
    private static readonly Dictionary<(Rect Slot, string Family, int Length), Picture> painted = [];

    /// <summary>How long the item still keeps; empty for items that never spoil.</summary>
    public static string Text(InventoryItemBase item, int daysLeft) =>
        Spoils(item) ? TextLibrary.showText(daysLeft < 2 ? "tX_expireTonight" : "tX_expireDetails", $"{daysLeft}") : "";

    /// <summary>The same without its brackets, for a line of its own.</summary>
    public static string Line(InventoryItemBase item, int daysLeft) => Text(item, daysLeft).Trim(' ', '(', ')');

    /// <summary>The family of the palette that shows how long food still keeps.</summary>
    public static string ColorOf(int daysLeft, int fullDays, bool isCold = false) =>
        isCold ? "water" : daysLeft < 2 || daysLeft * 4 < fullDays ? "rose" : daysLeft * 2 < fullDays ? "sun" : "leaf";

    public static void Paint(Painter painter, Rect slot, InventoryItemBase? item, int daysLeft, bool isCold = false)
    {
        if (item == null || !Spoils(item)) return;
        var share = Math.Clamp(daysLeft / (float)item.expiredDay, 0, 1);
        var look = (slot, ColorOf(daysLeft, item.expiredDay, isCold), Math.Max(8, (int)((slot.Width - 2 * Margin) * share)));
        if (!painted.TryGetValue(look, out var picture)) painted[look] = picture = Record(look);
        painter.Draw(picture, Vector2.Zero);
    }

    private static Picture Record((Rect Slot, string Family, int Length) look) => Picture.Record(look.Slot, painter =>
    {
        var (slot, family, length) = look;
        painter.Fill(slot.Grow(-5), Palette.Get(family, 1).Fade(0.45f), 14);
        var bar = new Rect(slot.Left + Margin, slot.Top - 17, slot.Right - Margin, slot.Top - 10);
        painter.Fill(bar, Palette.Get("paper", 3), 4);
        painter.Fill(bar with { Right = bar.Left + length }, Palette.Get(family, 3), 4);
    });

    private static bool Spoils(InventoryItemBase item) => item is { type: itemTypeEnum.consumable, expiredDay: > 0 };
}
