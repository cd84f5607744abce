namespace CoreGame;

/// The bag has no room for an item.
public sealed class inventoryFullNotice : noticeBase
{
    public override void processStoredData(object storedData)
    {
        base.processStoredData(storedData);
        var words = gameBase.instance?.minigame?.BagFullText ?? "tX_backpackFull";
        if (storedData is InventoryItemBase item)
            (Picture, Text) = (Icons.Item(item), TextLibrary.showText(words, TextLibrary.showText(item.itemName)));
        else
        {
            Log.Error("The notice of the full bag was told no item");
            closeMenu();
        }
    }
}
