namespace CoreGame;

/// <summary>Tells the player that the bag has no room for an item. Items that come while it is open are added to its text.</summary>
public sealed class inventoryFullNotice : noticeBase
{
    private readonly List<string> names = [];

    public override void processStoredData(object storedData)
    {
        base.processStoredData(storedData);
        var words = gameBase.instance?.minigame?.BagFullText ?? "tX_backpackFull";
        if (storedData is InventoryItemBase item)
        {
            names.Add(TextLibrary.showText(item.itemName));
            (Picture, Text) = (Icons.Item(item), TextLibrary.showText(words, TextDisplayHelper.List(names)));
        }
        else
        {
            Log.Error("The notice of the full bag was told no item");
            closeMenu();
        }
    }
}
