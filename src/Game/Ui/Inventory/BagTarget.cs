namespace CoreGame;

/// <summary>A button beside the bag that does something with an item dropped on it.
/// Pressed, it takes the chosen item or says what it is for.</summary>
public abstract class BagTarget : IconButton
{
    protected readonly InventoryPopup _inventorypopup;

    protected BagTarget(InventoryPopup window, string icon, float width) : base(icon, null, width)
    {
        _inventorypopup = window;
        Accepts = widget => widget is ItemSlot && window.dragItemExist();
        Received += _ => Use(window.inventoryDragIndex);
        Clicked += OnPointerClick;
    }

    /// <summary>The text that says what the button is for.</summary>
    public abstract string Hint { get; }

    protected abstract void Take(InventoryItemBase item, int place);

    /// <summary>Called when the button is pressed and no item is chosen. Returns true when the button has found one by itself.</summary>
    protected virtual bool TakeByItself() => false;

    /// <summary>Shows a short text about what has happened.</summary>
    protected void Tell(string text) => _inventorypopup.Tell(this, text);

    /// <summary>Asks before it takes an item. By then the item may lie in another place.</summary>
    protected void Ask(string question, InventoryItemBase item, int place, Action<int> agreed)
    {
        var thing = GameData.Backpack[place];
        _inventorypopup.Add(new ConfirmationPanel(question, () =>
        {
            if (InventoryPopup.PlaceOf(thing) is >= 0 and var now) agreed(now);
        }) { frame = { Picture = Icons.Item(item) } }.NoFirst());
    }

    public void Use(int place)
    {
        if (itemLibrary.getBackpackItem(place) is { } item) Take(item, place);
    }

    private void OnPointerClick()
    {
        if (BagLessons.WantsAGift) return;
        soundLibrary.playSound(soundEnum.click02);
        if (_inventorypopup.chosenIndex >= 0) Use(_inventorypopup.chosenIndex);
        else if (!TakeByItself()) _inventorypopup.Explain(Hint);
    }
}

/// <summary>Eats or uses the item as if it were dragged onto the player.</summary>
public sealed class useButton(InventoryPopup window, float width) : BagTarget(window, "use", width)
{
    public override string Hint => TextLibrary.showText("tX_dragUse");

    protected override void Take(InventoryItemBase item, int place)
    {
        if (OwnUse.IsPossible(item) && !BagLessons.KeepsItems(_inventorypopup)) gameBase.instance!.ConsumeItem(item, place);
        else Tell(TextLibrary.showText("tX_itemCannotBeUsed"));
    }
}
