namespace CoreGame;

/// A recipe written as a sum. The results stand at the right edge, so that the eye can run down them.
public sealed class recipeItem : CardButton
{
    private const float Cell = 160, Sign = 30;

    public recipeItem(float width, craftingRecipe recipe) : base(new(width, 192))
    {
        int[] things = [.. recipe.recipeIngredients, .. recipe.recipeResults];
        var firstResult = recipe.recipeIngredients.Length;
        foreach (var (place, thing) in things.Index())
        {
            var x = width / 2 - 20 - Cell / 2 - (things.Length - 1 - place) * (Cell + Sign);
            Add(new HintCell(thing, Cell, standsOut: place >= firstResult) { Position = new(x, 0) });
            if (place == 0) continue;
            Add(new Label(place == firstResult ? "=" : "+", Style.Button with { Size = 48 }) { Position = new(x - (Cell + Sign) / 2, 34) });
        }
    }
}
