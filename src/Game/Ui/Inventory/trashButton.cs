namespace CoreGame;

/// <summary>A bin. It throws away all spoiled food at once, and one press is enough for that.</summary>
public abstract class BinButton(InventoryPopup window, float width) : BagTarget(window, "bin", width)
{
    private static readonly ItemEnum[] spoiled = [ItemEnum.makananBasi, ItemEnum.takjilBasi];

    public override string Hint => TextLibrary.showText("tX_dragDestroy");

    protected override bool TakeByItself()
    {
        var place = Array.FindIndex(GameData.Backpack, IsSpoiled);
        if (place >= 0) Use(place);
        return place >= 0;
    }

    protected void ThrowAway(InventoryItemBase item, int place)
    {
        soundLibrary.playSound(soundEnum.garbageThrow);
        if (IsSpoiled(GameData.Backpack[place]))
            while (Array.FindIndex(GameData.Backpack, IsSpoiled) is >= 0 and var next) itemLibrary.TakeFromBag(next);
        else itemLibrary.TakeFromBag(place);
        Tell($"{TextLibrary.showText(item.itemName)} {TextLibrary.showText("tX_deleted")}");
    }

    private static bool IsSpoiled(BagSlot thing) => spoiled.Contains((ItemEnum)thing.Item);
}

/// <summary>A bin that takes only ordinary items.</summary>
public sealed class trashButton(InventoryPopup window, float width) : BinButton(window, width)
{
    /// <summary>True for ordinary items. All others may be part of a story.</summary>
    public static bool IsOrdinary(InventoryItemBase item) =>
        item.type is itemTypeEnum.consumable or itemTypeEnum.gift or itemTypeEnum.trash;

    protected override void Take(InventoryItemBase item, int place)
    {
        if (!IsOrdinary(item)) Tell(TextLibrary.showText("tX_cantDelete"));
        else if (BagLessons.KeepsItems(_inventorypopup)) Tell(TextLibrary.showText("tX_cantDeleteNow"));
        else ThrowAway(item, place);
    }
}

/// <summary>A bin that takes everything, but asks first when the item may be part of a story.</summary>
public sealed class trashUnsortedButton(InventoryPopup window, float width) : BinButton(window, width)
{
    protected override void Take(InventoryItemBase item, int place)
    {
        if (BagLessons.KeepsItems(_inventorypopup)) Tell(TextLibrary.showText("tX_cantDeleteNow"));
        else if (trashButton.IsOrdinary(item)) ThrowAway(item, place);
        else
            Ask(TextLibrary.showText("tX_throwAwaySure", TextLibrary.showText(item.itemName)), item, place, now => ThrowAway(item, now));
    }
}
