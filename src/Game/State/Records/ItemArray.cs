namespace CoreGame;

/// A list of items inside a list.
public sealed class ItemArray
{
    public ItemEnum[] items = [];
}
