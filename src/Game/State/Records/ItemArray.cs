namespace CoreGame;

/// <summary>A list of items inside a list.</summary>
public sealed class ItemArray
{
    public ItemEnum[] items = [];
}
