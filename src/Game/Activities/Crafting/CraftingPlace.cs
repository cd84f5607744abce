/*
 * Describes the places where things are made: their recipes, work clothes, drawings and building
 * costs. The records are fixed and shared, while the level reached is kept elsewhere and passed in
 * by the caller. Stations in the yard use it to pick their drawing, and the recipe popup uses it
 * for its picture and recipes.
 */
namespace CoreGame;

/// <summary>Somewhere to make things out of other things.</summary>
public sealed record CraftingPlace(string Name, string Title, craftingRecipe[] Recipes, costume Clothes)
{
    /// <summary>
    /// Sets neither drawings nor costs, so it has the two default stoves and an empty list of
    /// costs.
    /// </summary>
    public static readonly CraftingPlace Stove = new("CookingMenu", "tX_Kitchen", itemData.cookingRecipes, costume.Koki);

    /// <summary>In the order of `GameData.CRAFTING_PLACE`.</summary>
    public static readonly CraftingPlace[] Stations =
    [
        new("CraftingTable", "tX_craftingTable", itemData.craftingRecipesWorkbench, costume.Bengkel)
        {
            // One more entry than the costs below: the first cost leads from drawing 0 to drawing
            // 1, the second from 1 to 2.
            Pieces = ["yard/build-place", "yard/workbench-1", "yard/workbench-2"],
            Costs =
            [
                new((ItemEnum.TumpukanBata, 2), (ItemEnum.SakSemen, 1)),
                new((ItemEnum.PlatBaja, 2), (ItemEnum.tripleks, 1), (ItemEnum.kaca, 2)),
            ],
        },
        new("Smelter", "tX_Smelter", itemData.craftingRecipesSmelter, costume.Bengkel)
        {
            Pieces = ["yard/build-place", "yard/smelter-1", "yard/smelter-2"],
            Costs =
            [
                new((ItemEnum.TumpukanBata, 3), (ItemEnum.serpihanLogam, 2), (ItemEnum.SakSemen, 1)),
                new((ItemEnum.PlatBaja, 3), (ItemEnum.kawat, 4), (ItemEnum.batuHias, 1)),
            ],
        },
        new("Seedbed", "tX_Seedbed", itemData.craftingRecipesSeedbed, costume.Bengkel)
        {
            Pieces = ["yard/build-place", "yard/seedbed-1", "yard/seedbed-2"],
            Costs =
            [
                new((ItemEnum.tripleks, 2), (ItemEnum.kayuGelondongan, 1), (ItemEnum.lakban, 1)),
                new((ItemEnum.kawat, 3), (ItemEnum.batuHias, 1), (ItemEnum.kaca, 1)),
            ],
        },
    ];

    /// <summary>The drawings of the place, by level; 0 is not built yet.</summary>
    public string[] Pieces { get; private init; } = ["kitchen/stove-3", "kitchen/stove-4"];
    /// <summary>The materials that it takes to build the place, and then to improve it.</summary>
    public Materials[] Costs { get; private init; } = [];

    public string ShownName => TextLibrary.showText(Title);

    /// <summary>
    /// A level outside the list gets the nearest drawing: with three pieces, 5 gives the last and
    /// -1 the first. The list must not be empty, or Clamp throws.
    /// </summary>
    public string PieceAt(int level) => Pieces[Math.Clamp(level, 0, Pieces.Length - 1)];
    public Picture PictureAt(int level) => PieceLibrary.Picture(PieceAt(level));
}
