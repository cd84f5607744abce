/*
 * Matches what lies on the table with the recipes of one place and shows the result before
 * anything is made. A subclass calls startCraftingFunction to set place and level;
 * activateCraftButton then looks for a recipe and offers the work when one fits. After a
 * confirmation the things are used up and the work break carries the rewards. The lesson texts
 * appear only until the first thing has been made.
 */
namespace CoreGame;

/// <summary>A table on which the player lays things from his bag until they fit a recipe.</summary>
public abstract class RecipePopup : WorkTablePopup
{
    private const int Ingredients = 5, Results = 3;
    private const float ResultWidth = 126;
    private readonly nonMovableItemSlot[] resultSlotArray;
    private readonly Label resultText;
    /// <summary>
    /// A starting value, so that the recipe checks have a list to search before
    /// startCraftingFunction sets the real place.
    /// </summary>
    private CraftingPlace place = CraftingPlace.Stove;
    private int level;

    protected RecipePopup(UITextDisplay verb, string recipes) : base(Ingredients, verb, recipes)
    {
        var results = work.Add(new Row(10) { Name = "results", Position = new(228, 0) });
        // These slots only show what would come out; their click action is empty.
        resultSlotArray = [.. Enumerable.Range(0, Results).Select(_ => results.Add(new nonMovableItemSlot(static _ => { }, ResultWidth)))];
        resultText = work.Add(new Label("", Style.Name.Centered with { LineHeight = 1.1f })
        {
            Size = new(400, 92), Position = new(228, -122),
        });
    }

    /// <summary>The keys of two texts for a player who has never made anything here: how to begin, and what to do when a recipe
    /// fits.</summary>
    protected abstract (string Begin, string Finish) Lesson { get; }
    /// <summary>
    /// A reference, so that setting it to 1 after the first work writes straight to where the
    /// subclass keeps it.
    /// </summary>
    protected abstract ref int LessonDone { get; }
    protected abstract soundEnum WorkSound { get; }
    protected override bool CanBecomeMore => RecipeBook.CanBecomeMore(
        place.Recipes, [.. OnTable.Select(item => item.libraryIndex)], [.. GameData.Backpack.Select(slot => slot.Item)], level);

    protected void startCraftingFunction(CraftingPlace place, int level, string title)
    {
        (this.place, this.level, frame.Title, placeGraphic.Picture) = (place, level, title, place.PictureAt(level));
        // Comes after the fields are set, so that whatever it asks of this class is answered for
        // the new place and level.
        Refresh();
    }

    protected override void activateCraftButton()
    {
        int[] things = [.. OnTable.Select(item => item.libraryIndex)];
        var recipe = RecipeBook.Find(place.Recipes, things, level);
        // This check ignores the level, so things for a better station do not count as useless. An
        // empty table is a part of any recipe, and a beginner therefore sees the first lesson
        // there.
        if (!RecipeBook.CanBecomeSomething(place.Recipes, things)) Teach("tX_noRecipe", "");
        else if (LessonDone >= 1) Teach("", "");
        else Teach(recipe == null ? Lesson.Begin : "", recipe == null ? "" : Lesson.Finish);
        Offer(recipe == null ? null : () => CraftButtonFunction(recipe));
        var results = recipe?.recipeResults ?? [];
        for (var i = 0; i < resultSlotArray.Length; i++)
        {
            // One slot always stays visible: without a recipe it holds the question mark, and with
            // two results two slots are shown.
            resultSlotArray[i].Visible = i < Math.Max(1, results.Length);
            resultSlotArray[i].displaySprite(
                i < results.Length ? Icons.Item(itemLibrary.instance.ReferenceItemList[results[i]]) : Icons.Get("question"));
        }
        // Searches again without a limit on the level. If the things fit a recipe of level 2 at a
        // station of level 1, the first search finds nothing and this one names level 2. Otherwise
        // the names of the results are listed, each once.
        resultText.Text = recipe == null && RecipeBook.Find(place.Recipes, things, int.MaxValue) is { } better
            ? TextLibrary.showText("tX_hintLevel", $"{better.recipeRequiredLevel}")
            : string.Join(", ", results.Distinct().Select(item => itemLibrary.GetItemName((ItemEnum)item)));
    }

    private void CraftButtonFunction(craftingRecipe recipe)
    {
        soundLibrary.playSound(soundEnum.click01);
        // Worked out once with clothes and tool, then passed on, so the player pays just what the
        // question named.
        var cost = new WorkCost(recipe.timeNeeded, recipe.energyNeeded).With(place.Clothes, GameData.currentCraftingTool);
        var question = TextLibrary.showText("tX_actionRequirement", $"{cost.Minutes}", $"{cost.Energy}");
        var panel = Add(new ConfirmationPanel(question, () => CraftConfirmConfirmed(recipe, cost)));
        (panel.frame.Picture, panel.frame.Heading) = (resultSlotArray[0].Picture, resultText.Text);
    }

    /// <summary>Uses up what lies on the table. The player gets the result when he is back from the work.</summary>
    private void CraftConfirmConfirmed(craftingRecipe recipe, WorkCost cost)
    {
        LessonDone = 1;
        // Has to be written before UseUpItems, while the things still lie on the table.
        Log.Info($"Made of {debugHelper.displayList([.. OnTable.Select(item => (ItemEnum)item.libraryIndex)])}");
        cost.Spend();
        ToolKind.Of((int)AbilityId.toolbox)!.Wear();
        UseUpItems();
        soundLibrary.playSound(WorkSound);
        // A result that the recipe lists twice becomes two rewards, although its name is shown
        // only once.
        var rewards = new multipleRewardPacket([.. recipe.recipeResults.Select(item => new QuestReward(0, item, 0))]);
        // Carries the current scene and place along with the rewards, and the time and energy as
        // texts.
        WorkBreak.Take(new craftingResultPacket(
            _gamebase.GetSceneName(), _gamebase.PlayerPlace, Direction.front, rewards, [cost.MinutesText, cost.EnergyText]));
    }
}
