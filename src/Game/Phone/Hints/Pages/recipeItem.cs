namespace CoreGame;

/// <summary>A recipe as a sum: the ingredients from the left and the result at the right edge, so that both stand in columns.</summary>
public sealed class recipeItem : CardButton
{
    private const float Cell = 160, Step = Cell + 30, Margin = 20;

    public recipeItem(float width, craftingRecipe recipe) : base(new(width, 192))
    {
        var first = Margin + Cell / 2 - width / 2;
        foreach (var (place, thing) in recipe.recipeIngredients.Index())
            Place(new HintCell(thing, Cell), first + place * Step, place == 0 ? "" : "+");
        var results = recipe.recipeResults.CountBy(static thing => thing).ToArray();
        foreach (var (place, (thing, count)) in results.Index())
            Place(new HintCell(thing, Cell, makes: count), -first - (results.Length - 1 - place) * Step, place == 0 ? "=" : "+");
    }

    private void Place(HintCell cell, float x, string signBefore)
    {
        Add(cell).Position = new(x, 0);
        if (signBefore.Length > 0) Add(new Label(signBefore, Style.Button with { Size = 48 }) { Position = new(x - Step / 2, 34) });
    }
}
