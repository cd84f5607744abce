namespace CoreGame;

/// Things from the bag are laid out until they make something. They leave the bag only when it is made.
public abstract class RecipePopup : menuBase
{
    private const int Ingredients = 5, Results = 3;
    private const float SlotWidth = 124, ResultWidth = 126;
    private static readonly Vector2 size = new(1560, 880);
    protected readonly PanelFrame frame;
    protected readonly Row buttons;
    private readonly ScrollList items;
    private readonly nonMovableItemSlot[] craftSlotArray, resultSlotArray;
    private readonly Image placeGraphic;
    private readonly Label resultText;
    private readonly Bubble tutorial01Screen, tutorial02Screen;
    private readonly PushButton craftButton;
    private CraftingPlace place = CraftingPlace.Stove;
    private int level;

    protected RecipePopup(UITextDisplay verb, string recipes)
    {
        frame = AddClosable(new PanelFrame("", size) { Position = new(0, -20) });
        items = frame.Add(new ScrollList { Name = "bag", Size = new(600, 760), Position = new(-438, -16) });
        frame.Add(new EmptyNote(items));

        var table = frame.Add(new CardButton(new(860, 610)) { Position = new(312, 58) });
        var ingredients = table.Add(new Row(16) { Name = "ingredients", Position = new(0, 206) });
        craftSlotArray = [.. Enumerable.Range(0, Ingredients)
            .Select(_ => ingredients.Add(new nonMovableItemSlot(_ => Rearranged(), SlotWidth)))];
        placeGraphic = table.Add(new Image(null) { Size = new(370, 310), Position = new(-226, -28) });
        table.Add(new Image(Icons.Get("arrow")) { Size = new(60), Position = new(-16, -60), Tint = Palette.Get("rose2") });
        var results = table.Add(new Row(10) { Name = "results", Position = new(218, -60) });
        resultSlotArray = [.. Enumerable.Range(0, Results).Select(_ => results.Add(new nonMovableItemSlot(static _ => { }, ResultWidth)))];
        resultText = table.Add(new Label("", Style.Name.Centered with { LineHeight = 1.1f })
        {
            Size = new(430, 92), Position = new(218, -190),
        });

        buttons = frame.Add(new Row(20));
        SeeRecipes = buttons.Add(new PushButton(TextLibrary.showText(recipes), clickRecipeHint, ButtonKind.Other) { Name = "recipes" });
        craftButton = buttons.Add(new PushButton(TextDisplayHelper.DisplayUIText(verb)) { Name = "make", Size = new(330, 92) });
        tutorial01Screen = frame.Add(new Bubble(new(620, 104)) { Position = new(312, 420) });
        tutorial02Screen = frame.Add(new Bubble(new(620, 104)) { Position = new(440, -226) });
        Confirmed += () => craftButton.Press();
    }

    protected PushButton SeeRecipes { get; }
    /// Where the help with the recipes stands, and its part about this place.
    protected abstract popupName RecipeHint { get; }
    /// Told to whoever has never made anything here: how to begin, and what to do when something fits.
    protected abstract (string Begin, string Finish) Lesson { get; }
    protected abstract ref int LessonDone { get; }

    public override void Start()
    {
        base.Start();
        SeeRecipes.Visible = PopupTemplates.Has(RecipeHint) && !_gamebase.cutSceneIsRunning && !_gamebase.tutorialIsRunning;
    }

    protected void startCraftingFunction(CraftingPlace place, int level, string title)
    {
        (this.place, this.level, frame.Title, placeGraphic.Picture) = (place, level, title, place.PictureAt(level));
        (tutorial01Screen.Text, tutorial02Screen.Text) = (TextLibrary.showText(Lesson.Begin), TextLibrary.showText(Lesson.Finish));
        refreshInventory();
        activateCraftButton();
    }

    /// A thing of the list goes into the first free place.
    public override void inventorySelected(InventoryItemBase item, int index, int coinOverride, int couponOverride)
    {
        if (Array.Find(craftSlotArray, slot => slot.item == null) is not { } free) return;
        soundLibrary.playSound(soundEnum.click02);
        free.displayInventorySlot(item, index);
        refreshInventory();
        activateCraftButton();
    }

    protected void returnItems()
    {
        foreach (var slot in craftSlotArray) slot.displayInventorySlot(null, -1);
        refreshInventory();
        activateCraftButton();
    }

    /// What can be used here and does not lie on the table yet.
    private void refreshInventory()
    {
        itemLibrary.arrangeBackpack();
        items.Clear();
        for (var i = 0; i < itemLibrary.countBackpackItem(); i++)
        {
            var index = i;
            if (itemLibrary.getBackpackItem(i) is not { } item || !trashButton.IsOrdinary(item)) continue;
            if (Array.Exists(craftSlotArray, slot => slot.inventoryArrayIndex == index)) continue;
            var keeps = Freshness.Line(item, GameData.Backpack[i].DaysLeft);
            items.Add(new ShopRow(items.RowWidth, Icons.Item(item), TextLibrary.showText(item.itemName), keeps,
                () => inventorySelected(item, index, 0, 0)));
        }
    }

    /// A thing was taken off the table, so the others move up.
    private void Rearranged()
    {
        var things = craftSlotArray.Where(slot => slot.item != null).Select(slot => (slot.item, slot.inventoryArrayIndex)).ToArray();
        for (var i = 0; i < craftSlotArray.Length; i++)
            if (i < things.Length) craftSlotArray[i].displayInventorySlot(things[i].item, things[i].inventoryArrayIndex);
            else craftSlotArray[i].displayInventorySlot(null, -1);
        refreshInventory();
        activateCraftButton();
    }

    /// Looks up what the things on the table make.
    private void activateCraftButton()
    {
        int[] things = [.. craftSlotArray.Select(slot => slot.item).OfType<InventoryItemBase>().Select(item => item.libraryIndex)];
        var recipe = RecipeBook.Find(place.Recipes, things, level);
        (tutorial01Screen.Visible, tutorial02Screen.Visible) = (LessonDone < 1 && recipe == null, LessonDone < 1 && recipe != null);
        craftButton.Enabled = recipe != null;
        craftButton.OnClick(recipe == null ? null : () => CraftButtonFunction(recipe));
        var results = recipe?.recipeResults ?? [];
        for (var i = 0; i < resultSlotArray.Length; i++)
        {
            resultSlotArray[i].Visible = i < Math.Max(1, results.Length);
            resultSlotArray[i].displaySprite(
                i < results.Length ? Icons.Item(itemLibrary.instance.ReferenceItemList[results[i]]) : Icons.Get("question"));
        }
        resultText.Text = string.Join(", ", results.Distinct().Select(item => itemLibrary.GetItemName((ItemEnum)item)));
    }

    private void CraftButtonFunction(craftingRecipe recipe)
    {
        soundLibrary.playSound(soundEnum.click01);
        var cost = new WorkCost(recipe.timeNeeded, recipe.energyNeeded).With(place.Clothes, GameData.currentCraftingTool);
        var question = TextLibrary.showText("tX_actionRequirement", $"{cost.Minutes}", $"{cost.Energy}");
        Add(new ConfirmationPanel(question, () => CraftConfirmConfirmed(recipe, cost)));
    }

    /// Uses up what lies on the table. The player gets the result when he is back from the work.
    private void CraftConfirmConfirmed(craftingRecipe recipe, WorkCost cost)
    {
        LessonDone = 1;
        cost.Spend();
        ToolKind.Of((int)AbilityId.toolbox)!.Wear();
        foreach (var slot in craftSlotArray) slot.Take();
        var rewards = new multipleRewardPacket([.. recipe.recipeResults.Select(item => new QuestReward(0, item, 0))]);
        GameData.passedData = new craftingResultPacket(_gamebase.GetSceneName(), _gamebase.playerObject?.WorldPosition ?? Vector2.Zero,
            Direction.front, rewards, [cost.MinutesText, cost.EnergyText]);
        _gamebase.instantlyGoToScene(nameof(sceneName.breakScene), Vector2.Zero, Direction.front);
    }

    private void clickRecipeHint() => _popupmanager.InstantiatePopup(RecipeHint, new popupAutoScrollPacket(place.Name));

    protected override void Update()
    {
        base.Update();
        buttons.Arrange();
        buttons.Position = new(size.X / 2 - 48 - buttons.Size.X / 2, 92 - size.Y / 2);
    }
}
