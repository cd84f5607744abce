namespace CoreGame;

/// <summary>A clue or a tool. When it is like an item of the town, it has the name and the drawing of that item.</summary>
public sealed class HO_InventoryItem : InventoryItemBase
{
    private readonly ItemEnum like;

    public HO_InventoryItem(ContentRecord record)
    {
        (Id, like, type) = (record.One("name", HO_ItemID.None), record.One("like", ItemEnum.none), itemTypeEnum.special);
        StoryItem = record.Flag("isStoryItem") ? like : ItemEnum.none;
        icon = like == ItemEnum.none ? $"art/clues/{Id}.svg" : $"art/items/{like}.svg";
        (DontRemoveItem, ClickDialogues) = (record.Flag("dontRemoveItem"), record.Words("clickDialogues"));
    }

    public HO_ItemID Id { get; }
    /// <summary>The item that the player gets in his real bag when he finds this.</summary>
    public ItemEnum StoryItem { get; }
    public bool DontRemoveItem { get; }
    public string[] ClickDialogues { get; }
    public string Name => like == ItemEnum.none ? TextLibrary.showText($"tX_clue{Id}") : itemLibrary.GetItemName(like);
}

/// <summary>What two clues make together.</summary>
public sealed record HO_Recipe(HO_ItemID Item, HO_ItemID[] CombineItems, string[] Dialogues)
{
    public bool Takes(HO_ItemID one, HO_ItemID other) =>
        CombineItems is [var first, var second] && ((first, second) == (one, other) || (first, second) == (other, one));
}
