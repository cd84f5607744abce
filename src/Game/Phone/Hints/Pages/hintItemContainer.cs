/*
 * Places up to six cells in columns of equal width, so that a shorter last line still stands in
 * the same columns as the lines above it.
 */
namespace CoreGame;

/// <summary>One line of things, from the left.</summary>
public sealed class hintItemContainer : Widget
{
    public const int Columns = 6;

    public hintItemContainer(float width, ItemEnum[] items, Func<ItemEnum, string>? noteOf)
    {
        var column = width / Columns;
        foreach (var (place, item) in items.Index())
            Add(new HintCell((int)item, column, noteOf?.Invoke(item) ?? "") { Position = new((place + 0.5f) * column - width / 2, 0) });
        // The height comes from the tallest cell, so the cells must be added first. An empty line
        // is not allowed, because Max fails without any cells.
        Size = new(width, Children.Max(cell => cell.Size.Y));
    }
}
