namespace CoreGame;

/// <summary>Builds the page of a hint from top to bottom.</summary>
public sealed class HintPage(ScrollList list)
{
    public float Width => list.RowWidth;

    public void Add(Widget row) => list.Add(row);

    public void Heading(string text, Picture? sign = null) => Add(new HintHeading(Width, text, sign));

    public void Note(string text) => Add(new Label(text, Style.Note.Centered with { Size = 32 }) { Size = new(Width - 80, 96) });

    /// <summary>A heading with its things below; nothing when there are none.</summary>
    public void Group(string heading, IEnumerable<ItemEnum> items, Picture? sign = null, Func<ItemEnum, string>? noteOf = null)
    {
        if (!items.Any()) return;
        Heading(heading, sign);
        foreach (var line in items.Chunk(hintItemContainer.Columns)) Add(new hintItemContainer(Width, line, noteOf));
    }

    /// <summary>Adds the finds of a table by the luck that they need. A lock marks those for which the player has too little
    /// luck.</summary>
    public void Finds(Randomizer.ProbItem<int>[] table, Func<ItemEnum, string>? noteOf = null)
    {
        foreach (var group in LuckGroups.Of(table))
            Group(LuckGroups.Name(group.Key), group.Select(item => (ItemEnum)item), Icons.Get(GameData.LUCK < group.Key ? "lock" : "luck"),
                noteOf);
        if (table.Except(itemLibrary.WithinReach(table, LuckGroups.Luckiest)).Any())
            Note(TextLibrary.showText("tX_hintLuckiest", $"{LuckGroups.Luckiest}"));
    }

    /// <summary>Adds recipes, beginning with those for things that a quest needs.</summary>
    public void Recipes(craftingRecipe[] recipes)
    {
        var wanted = WantedThings.All;
        var urgent = Array.FindAll(recipes, recipe => wanted.Overlaps(recipe.recipeResults));
        if (urgent.Length > 0) Heading(TextLibrary.showText("tX_hintForErrands"), Icons.Get("notes"));
        foreach (var recipe in urgent) Add(new recipeItem(Width, recipe) { Chosen = true });
        var level = 0;
        foreach (var recipe in recipes)
        {
            if (recipe.recipeRequiredLevel != level)
                Heading(TextLibrary.showText("tX_hintLevel", $"{recipe.recipeRequiredLevel}"), Icons.Get("star"));
            level = recipe.recipeRequiredLevel;
            Add(new recipeItem(Width, recipe));
        }
    }
}
