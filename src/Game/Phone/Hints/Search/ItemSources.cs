/*
 * Answers where a thing can be had by asking a row of finder methods, which look it up in tables
 * of the game and give zero or more ItemSource records. Of collects all the answers for one thing,
 * while IsAnywhere only asks whether there is one. PartsOf builds on Of: it follows recipes from a
 * thing to its ingredients and on to theirs. For that it relies on recipe sources carrying a pair
 * of station and recipe in Where.
 */
namespace CoreGame;

/// <summary>Finds out where the player can get a thing. Reads the same tables as the game itself.</summary>
public static partial class ItemSources
{
    /// <summary>
    /// A finder counts for Of, IsAnywhere and PartsOf only if it is listed here. The order is also
    /// the order in which the sources are shown, and it settles ties in PartsOf.
    /// </summary>
    private static readonly Func<ItemEnum, IEnumerable<ItemSource>>[] finders =
    [
        AtTheLaundry, InShops, FromRecycling, FromRecipes, InWaters, OnTheGround, InTheGarden, FromTheTown, FromTheFamily,
        BeforeASecondDate, FromStrangers, OnHolidays, FromStories,
    ];

    /// <summary>
    /// Two sources that read the same to the player are merged even if their Kind or Where differ;
    /// the one from the earlier finder stays.
    /// </summary>
    public static ItemSource[] Of(ItemEnum item) =>
        [.. finders.SelectMany(find => find(item)).DistinctBy(source => (source.Text, source.Note))];

    /// <summary>Everything that is needed to make a thing, also the parts of its parts, each with the easiest way to get it.</summary>
    public static IEnumerable<(ItemEnum Part, ItemSource Source)> PartsOf(ItemEnum item)
    {
        List<ItemEnum> parts = [item];
        // The list grows inside the loop, so it is walked by index; a foreach would throw. The
        // loop ends even for recipes that need each other, because a thing enters the list only
        // once.
        for (var i = 0; i < parts.Count; i++)
        {
            IEnumerable<ItemSource> sources = Of(parts[i]);
            // The wanted thing at index 0 keeps all its sources, so each of its recipes is
            // followed. A part keeps only the easiest: if a shop sells it (effort 0), its recipe
            // (effort 1) is dropped and its own ingredients are not listed. False sorts before
            // true, so the secret store loses against an equal source. A part without a source is
            // left out of the result.
            if (i > 0) sources = sources.OrderBy(Effort).ThenBy(source => source.Where is popupName.buyMenuSecretStore).Take(1);
            foreach (var source in sources)
            {
                if (i > 0) yield return (parts[i], source);
                // Only sources from recipes have such a pair in Where. Negative ingredient numbers
                // stand for no thing and are skipped. ToArray finishes the query, which itself
                // reads the list, before AddRange changes that list.
                if (source.Where is (_, craftingRecipe recipe))
                    parts.AddRange(recipe.recipeIngredients.Where(part => part >= 0).Distinct().Cast<ItemEnum>().Except(parts).ToArray());
            }
        }
    }

    /// <summary>How hard it is to get a thing. Buying it or finding it in town is easier than making it.</summary>
    private static int Effort(ItemSource source) => source.Kind switch
    {
        SourceKind.Shop => 0,
        SourceKind.Rubbish when SearchGround.Streets.Any(street => source.Where is sceneName scene && scene == street.Scene) => 0,
        SourceKind.Recipe => 1,
        _ => 2,
    };

    /// <summary>
    /// Stops at the first source found, so it does less work than Of but agrees with it on whether
    /// there is one.
    /// </summary>
    public static bool IsAnywhere(ItemEnum item) => Array.Exists(finders, find => find(item).Any());

    private static string Say(string key, string one = "", string two = "", string three = "") =>
        TextLibrary.showText(key, one, two, three);

    /// <summary>The laundry has the things that the player has lost.</summary>
    private static IEnumerable<ItemSource> AtTheLaundry(ItemEnum item) => !LostThings.All.Contains(item) ? []
        : [new(SourceKind.Told, sceneName.inside_laundry, Icons.Get("treasure"), Say("tX_hintLaundry"))];

    private static IEnumerable<ItemSource> FromRecycling(ItemEnum item)
    {
        (ItemEnum[] Prizes, string Grade)[] grades =
        [
            (itemData.lowValueRecycleResult, "tX_low"), (itemData.mediumValueRecycleResult, "tX_medium"),
            (itemData.highValueRecycleResult, "tX_high"),
        ];
        // A thing that is a prize in two grades gives two sources, one for each grade.
        return from grade in grades
               where grade.Prizes.Contains(item)
               select new ItemSource(SourceKind.Recycling, grade.Grade, HintPictures.RecycleMan,
                   Say("tX_recycleSearchItemHint", Say(grade.Grade)));
    }

    /// <summary>
    /// Where must stay a pair with the recipe second, since PartsOf takes it apart to reach the
    /// ingredients.
    /// </summary>
    private static IEnumerable<ItemSource> FromRecipes(ItemEnum item)
    {
        foreach (var station in CraftingPlace.Stations)
        foreach (var recipe in station.Recipes.Where(Makes))
            yield return new(SourceKind.Recipe, (station, recipe), station.PictureAt(recipe.recipeRequiredLevel),
                Say("tX_craftingSearchItemHint", station.ShownName, $"{recipe.recipeRequiredLevel}"), Ingredients(recipe));
        // Only the first dish that makes the thing is shown, unlike the stations above, which give
        // one source per recipe. A dish of level 0 gets a text without a level.
        if (itemData.cookingRecipes.FirstOrDefault(Makes) is { } dish)
            yield return new(SourceKind.Recipe, (CraftingPlace.Stove, dish), HintPictures.Cooking,
                dish.recipeRequiredLevel > 0 ? Say("tX_cookingSearchItemHint", $"{dish.recipeRequiredLevel}") : Say("tX_hintCookIt"),
                Ingredients(dish));

        bool Makes(craftingRecipe recipe) => recipe.recipeResults.Contains((int)item);
    }

    /// <summary>
    /// Equal ingredients are counted together: numbers 3, 3, 5 give the name of 3 with ×2 and the
    /// name of 5 with ×1.
    /// </summary>
    private static string Ingredients(craftingRecipe recipe) => Say("tX_ingredients") + string.Join(", ",
        recipe.recipeIngredients.CountBy(thing => thing).Select(part => $"{HintCell.NameOf(part.Key)}\u00A0×{part.Value}"));

    private static IEnumerable<ItemSource> InWaters(ItemEnum item)
    {
        foreach (var (water, _) in fishingHintMenu.Waters)
        {
            var place = TextDisplayHelper.DisplayFishingLocation(water);
            // LuckFor gives null when the table lacks the thing, so a water is skipped without a
            // special case. One level gives its own name; levels 1, 2, 3 give the name for "1–3".
            // The same water can also yield a treasure source below.
            if (LuckFor(item, itemData.FishIn(water)) is { } luck)
                yield return new(SourceKind.Fishing, water, Icons.Get("rod"), Say("tX_fishingSearchItemHint", place),
                    $"{luck} · {fishingHintMenu.Hours(Catch.HoursOf((int)item, water))}");
            if (LuckFor(item, itemData.TreasureIn(water)) is { } more)
                yield return new(SourceKind.Treasure, water, Icons.Get("treasure"), Say("tX_fishingSearchItemHint", place), more);
        }
    }

    private static IEnumerable<ItemSource> OnTheGround(ItemEnum item)
    {
        SearchGround[] far = [SearchGround.Village, SearchGround.Campus, SearchGround.Downtown];
        // An empty luck text still counts as found, only without a note; null means not here. So
        // the dry grass for the quest is listed in area06 even when the rubbish table does not
        // have it.
        foreach (var ground in SearchGround.Streets.Concat(far))
            if ((LuckFor(item, ground.Rubbish) ?? (IsLeftForTheGoat(item, ground) ? "" : null)) is { } luck)
                yield return new(SourceKind.Rubbish, ground.Scene, HintPictures.Rubbish,
                    Say("tX_scavengingSearchItemHint", ground.Name), luck);
        // Mounds are asked once for the town as a whole, not street by street as the rubbish is.
        foreach (var ground in far.Prepend(SearchGround.Town))
            if (LuckFor(item, ground.Mounds) is { } luck)
                yield return new(SourceKind.Mound, ground.Scene, HintPictures.Mound,
                    Say("tX_petScavengingSearchItemHint", ground.Name), luck);
    }

    private static bool IsLeftForTheGoat(ItemEnum item, SearchGround ground) => item == ItemEnum.rumputKering
        && ground.Scene == sceneName.area06 && QuestManager.isAnyCommonQuestTaken(CommonQuestType.IdulAdha2025Quest6);

    /// <summary>The levels of luck at which the table gives the thing; null when it never does.</summary>
    private static string? LuckFor(ItemEnum item, Randomizer.ProbItem<int>[] table) => LuckGroups.LevelsOf((int)item, table) switch
    {
        [] => null,
        [var only] => LuckGroups.Name(only),
        [var least, .., var most] => LuckGroups.Name($"{least}–{most}"),
    };

    /// <summary>
    /// A seed matches by the yield of its plant or by the extra pairs written out here, which the
    /// yield does not cover. For daunPisang, the seed benih_Pisang matches through its pair. The
    /// text key depends on the seed alone, so all things from one seed share it. The random seed is
    /// removed before its plant is looked up.
    /// </summary>
    private static IEnumerable<ItemSource> InTheGarden(ItemEnum item) =>
        from seed in Seeds.seedList
        where seed != ItemEnum.biji_random
        where plantLibrary.instance.ReferencePlantList[plantLibrary.GetPlantIndex((int)seed)].yieldID == (int)item
            || (seed, item) is (ItemEnum.benih_Pisang, ItemEnum.benih_Pisang or ItemEnum.jantungPisang or ItemEnum.daunPisang)
            or (ItemEnum.BibitTebu, ItemEnum.rumputKering)
        let key = seed switch
        {
            ItemEnum.benih_Pisang => "tX_hintBenihPisang2",
            ItemEnum.BibitTebu => "tX_hintBatangTebu",
            _ => "tX_hintGrowIt",
        }
        select new ItemSource(SourceKind.Garden, seed, HintPictures.Of(seed), Say(key),
            Say("tX_ingredients") + itemLibrary.GetItemName(seed));
}
