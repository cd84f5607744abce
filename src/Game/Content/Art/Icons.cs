/*
 * Builds the paths of interface and item drawings; an item's file bears its ItemEnum name.
 */
namespace CoreGame;

/// <summary>The drawings of the interface.</summary>
public static class Icons
{
    public static Picture Get(string name) => Picture.Load($"art/ui/{name}.svg");

    public static Picture Item(InventoryItemBase item) => Picture.Load($"art/items/{(ItemEnum)item.libraryIndex}.svg");
}
