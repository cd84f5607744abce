namespace CoreGame;

/// <summary>The bag on the left and a table on the right. What is laid on the table stays in the bag until the work takes it.</summary>
public abstract class WorkTablePopup : menuBase
{
    private const float SlotWidth = 136, SlideSeconds = 0.5f;
    private static readonly Vector2 size = new(1560, 880);
    protected readonly PanelFrame frame;
    protected readonly Widget table;
    /// <summary>The lower part of the table: the station on the left, the result on the right.</summary>
    protected readonly Widget work;
    protected readonly Image placeGraphic;
    protected readonly PushButton recipeButton;
    private readonly ScrollList items;
    private readonly EmptyNote emptyBag;
    private readonly nonMovableItemSlot[] craftSlotArray;
    private readonly Row buttons;
    private readonly PushButton craftButton;
    private readonly Sparkles shine;
    private readonly Bubble tutorial01Screen, tutorial02Screen;

    protected WorkTablePopup(int places, UITextDisplay verb, string recipes)
    {
        frame = AddClosable(new PanelFrame("", size) { Position = new(0, -20) });
        items = frame.Add(new ScrollList { Name = "bag", Size = new(600, 760), Position = new(-438, -16) });
        emptyBag = frame.Add(new EmptyNote(items) { TextKey = "tX_nothingToWorkWith" });

        table = frame.Add(new CardButton(new(860, 610)) { Position = new(312, 58) });
        var ingredients = table.Add(new Row(16) { Name = "ingredients", Position = new(0, 206) });
        craftSlotArray = [.. Enumerable.Range(0, places)
            .Select(_ => ingredients.Add(new nonMovableItemSlot(_ => Rearranged(), SlotWidth)))];
        work = table.Add(new Widget { Position = new(0, -80) });
        placeGraphic = work.Add(new Image(null) { Size = new(350, 330), Position = new(-197, 0) });
        work.Add(new Image(Icons.Get("arrow")) { Size = new(60), Position = new(2, 0), Tint = Palette.Get("rose2") });
        shine = work.Add(new Widget { Size = new(340, 220), Position = new(228, 0) }).Add(new Sparkles());

        buttons = frame.Add(new Row(20));
        recipeButton = buttons.Add(new PushButton(TextLibrary.showText(recipes), clickRecipeHint, ButtonKind.Other) { Name = "recipes" });
        craftButton = buttons.Add(new PushButton(TextDisplayHelper.DisplayUIText(verb)) { Name = "make", Size = new(330, 92) });
        tutorial01Screen = frame.Add(new Bubble(new(620, 104)) { Position = new(312, 420) });
        tutorial02Screen = frame.Add(new Bubble(new(620, 104)) { Position = new(440, -226) });
        Confirmed += () => Confirm(craftButton);
    }

    /// <summary>The popup that explains the recipes, and the section in it about this place.</summary>
    protected abstract (popupName Popup, string Section) RecipeHint { get; }

    protected InventoryItemBase[] OnTable => [.. craftSlotArray.Select(slot => slot.item).OfType<InventoryItemBase>()];
    /// <summary>How many things of the bag could still be laid out.</summary>
    protected int Offered => items.Children.Count;
    /// <summary>True when the bag also holds the rest of something bigger, which the player may be laying out.</summary>
    protected virtual bool CanBecomeMore => false;

    public override void Start()
    {
        base.Start();
        recipeButton.Visible &= !_gamebase.cutSceneIsRunning && !_gamebase.tutorialIsRunning;
        App.Tweens.Run(items, 40, 0, SlideSeconds, above => items.Position = items.Position with { Y = above - 16 });
    }

    /// <summary>Lays a thing from the list on the first free place of the table.</summary>
    public override void inventorySelected(InventoryItemBase item, int index, int coinOverride, int couponOverride)
    {
        if (Array.Find(craftSlotArray, slot => slot.item == null) is not { } free)
        {
            soundLibrary.playSound(soundEnum.zonk);
            return;
        }
        soundLibrary.playSound(soundEnum.click02);
        free.displayInventorySlot(item, index);
        App.Tweens.Run(free, 0.6f, 1, 0.22f, share => free.Scale = share, Ease.OutBack);
        Refresh();
        if (craftButton.Enabled && !CanBecomeMore && Interface.ShowsFocus) TakeFocus(craftButton);
    }

    /// <summary>Looks at what lies on the table now, and offers what can be made of it.</summary>
    protected abstract void activateCraftButton();

    /// <summary>What a row tells about its thing besides the name.</summary>
    protected virtual string Describe(InventoryItemBase item, int daysLeft) => Freshness.Line(item, daysLeft);

    /// <summary>Sets what the button does. Without `work` the button is grey.</summary>
    protected void Offer(Action? work)
    {
        (craftButton.Enabled, shine.Visible) = (work != null, work != null);
        craftButton.OnClick(work);
    }

    /// <summary>Shows one hint over the table and one over the button, by their text keys. Empty ones are not shown.</summary>
    protected void Teach(string atTable, string atButton)
    {
        (tutorial01Screen.Text, tutorial01Screen.Visible) = (TextLibrary.showText(atTable), atTable.Length > 0);
        (tutorial02Screen.Text, tutorial02Screen.Visible) = (TextLibrary.showText(atButton), atButton.Length > 0);
    }

    protected void UseUpItems()
    {
        foreach (var slot in craftSlotArray) slot.Take();
    }

    protected void returnItems()
    {
        foreach (var slot in craftSlotArray) slot.displayInventorySlot(null, -1);
        Refresh();
    }

    protected void Refresh()
    {
        refreshInventory();
        activateCraftButton();
    }

    /// <summary>Lists the things in the bag that can be used here and do not lie on the table yet.</summary>
    private void refreshInventory()
    {
        itemLibrary.arrangeBackpack();
        // Things on the table are still in the bag, so it is not empty
        emptyBag.Visible = OnTable.Length == 0;
        items.Clear();
        for (var i = 0; i < itemLibrary.countBackpackItem(); i++)
        {
            var index = i;
            if (itemLibrary.getBackpackItem(i) is not { } item || !trashButton.IsOrdinary(item)) continue;
            if (Array.Exists(craftSlotArray, slot => slot.inventoryArrayIndex == index)) continue;
            var note = Describe(item, GameData.Backpack[i].DaysLeft);
            items.Add(new ShopRow(items.RowWidth, Icons.Item(item), TextLibrary.showText(item.itemName), note,
                () => inventorySelected(item, index, 0, 0)));
        }
    }

    /// <summary>Called when a thing was taken off the table. The others move up.</summary>
    private void Rearranged()
    {
        var things = craftSlotArray.Where(slot => slot.item != null).Select(slot => (slot.item, slot.inventoryArrayIndex)).ToArray();
        for (var i = 0; i < craftSlotArray.Length; i++)
            if (i < things.Length) craftSlotArray[i].displayInventorySlot(things[i].item, things[i].inventoryArrayIndex);
            else craftSlotArray[i].displayInventorySlot(null, -1);
        Refresh();
    }

    private void clickRecipeHint() => LookUp(RecipeHint.Popup, RecipeHint.Section);

    protected override void Update()
    {
        base.Update();
        buttons.Arrange();
        buttons.Position = new(size.X / 2 - 48 - buttons.Size.X / 2, 92 - size.Y / 2);
    }
}
