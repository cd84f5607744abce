namespace CoreGame;

/// <summary>Throws away what nobody will ask for.</summary>
public sealed class trashButton(InventoryPopup window, float width) : BagTarget(window, "bin", width)
{
    public override string Hint => TextLibrary.showText("tX_dragDestroy");

    /// <summary>Everything else may be part of a story.</summary>
    public static bool IsOrdinary(InventoryItemBase item) =>
        item.type is itemTypeEnum.consumable or itemTypeEnum.gift or itemTypeEnum.trash;

    protected override void Take(InventoryItemBase item, int place)
    {
        if (!IsOrdinary(item)) Tell(TextLibrary.showText("tX_cantDelete"));
        else if (BagLessons.KeepsItems(_inventorypopup)) Tell(TextLibrary.showText("tX_cantDeleteNow"));
        else ThrowAway(item, place, Tell);
    }

    internal static void ThrowAway(InventoryItemBase item, int place, Action<string> tell)
    {
        soundLibrary.playSound(soundEnum.garbageThrow);
        itemLibrary.EmptyBagPlace(place);
        tell($"{TextLibrary.showText(item.itemName)} {TextLibrary.showText("tX_deleted")}");
    }
}

/// <summary>Throws away everything, and asks before it takes what somebody may still want.</summary>
public sealed class trashUnsortedButton(InventoryPopup window, float width) : BagTarget(window, "bin", width)
{
    public override string Hint => TextLibrary.showText("tX_dragDestroy");

    protected override void Take(InventoryItemBase item, int place)
    {
        if (BagLessons.KeepsItems(_inventorypopup)) Tell(TextLibrary.showText("tX_cantDeleteNow"));
        else if (trashButton.IsOrdinary(item)) trashButton.ThrowAway(item, place, Tell);
        else Ask(item, place);
    }

    private void Ask(InventoryItemBase item, int place)
    {
        var thing = GameData.Backpack[place];
        var question = TextLibrary.showText("tX_throwAwaySure", TextLibrary.showText(item.itemName));
        _inventorypopup.Add(new ConfirmationPanel(question, () =>
        {
            if (InventoryPopup.PlaceOf(thing) is >= 0 and var now) trashButton.ThrowAway(item, now, Tell);
        }) { frame = { Picture = Icons.Item(item) } });
    }
}
