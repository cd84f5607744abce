namespace CoreGame;

/// <summary>A clue or a tool. One that the town knows too has the name and the drawing of that thing.</summary>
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
    /// <summary>What goes into the real bag when this is found.</summary>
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
