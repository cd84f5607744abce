/*
 * Runs the recipe popup for the stove: once the base class has processed the stored data, crafting
 * starts there at level 0, so no built level is looked up first.
 */
namespace CoreGame;

/// <summary>The kitchen at home.</summary>
[Popup(popupName.cookingMenu)]
public sealed class cookingBasePopup() : RecipePopup(UITextDisplay.COOK, "tX_SeeCookingRecipe")
{
    private const int CookingLesson = 15;

    protected override (popupName, string) RecipeHint => (popupName.hapeHint, "Cooking");
    protected override soundEnum WorkSound => soundEnum.sizzle;
    protected override (string, string) Lesson => ("tX_cookTutorial01", "tX_cookTutorial02");
    /// <summary>
    /// Returned by reference, so a write through it lands directly in GameData.
    /// </summary>
    protected override ref int LessonDone => ref GameData.TUTORIAL_COMPLETED[CookingLesson];

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        startCraftingFunction(CraftingPlace.Stove, 0, CraftingPlace.Stove.ShownName);
    }
}
