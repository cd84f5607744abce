/*
 * Checks the popup through which the player and a walking pet exchange food. The tests fill
 * GameData.Backpack or GameData.PetBackpack before the popup is opened, since it is meant to show
 * what those arrays hold at that moment. They then act on widgets by name and compare the arrays
 * or the visible text.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class PetBagTests : PetTest
{
    private static readonly BagSlot
        bread = new((int)ItemEnum.Roti, 2), apple = new((int)ItemEnum.Apel, 1), egg = new((int)ItemEnum.Telur, 4);

    /// <summary>
    /// Walks with dog01 whatever alias is passed, so another alias asks for the bag of a pet that
    /// stayed behind. The 0.4 seconds give the popup time to open before widgets are looked up.
    /// </summary>
    private void OpenBag(petAlias alias)
    {
        WalkWith(petAlias.dog01, "area02");
        Controller.InstantiatePopup(popupName.petInventory, Tame(alias));
        Host.Run(0.4f);
    }

    private void Drag(string from, string to)
    {
        // Only visible widgets of the popup count, and First throws if the name is missing. Both
        // points are computed before the press, so a tile that moves along with the pointer cannot
        // shift the target.
        Widget Named(string name) => Controller.PopUpObject!.Tree().First(widget => widget.Name == name && widget.VisibleInTree);
        var (start, end) = (Named(from).ToCanvas(default), Named(to).ToCanvas(default));
        App.Input.PointerPress(start);
        // Five moves with a frame after each, at 0.2, 0.4 and so on up to 1.0 of the way, so the
        // pointer travels and reaches the target before it is released.
        for (var i = 1; i <= 5; i++)
        {
            App.Input.PointerMove(System.Numerics.Vector2.Lerp(start, end, i / 5f));
            Host.Frame();
        }
        App.Input.PointerRelease(end);
        Host.Run(0.1f);
    }

    /// <summary>
    /// The start is bread and apple against egg. A free place takes the thing, a filled one swaps,
    /// within one bag too, and "tray" appends the egg to the player's things.
    /// </summary>
    [Theory]
    [InlineData("Bread", "empty", "apple", "egg bread")]
    [InlineData("Bread", "Egg", "egg apple", "bread")]
    [InlineData("Egg", "Apple", "bread egg", "apple")]
    [InlineData("Egg", "tray", "bread apple egg", "")]
    [InlineData("Bread", "Apple", "apple bread", "egg")]
    public void Dragged_things_keep_their_days(string from, string to, string mine, string its)
    {
        (GameData.Backpack[0], GameData.Backpack[1], GameData.PetBackpack[0]) = (bread, apple, egg);
        OpenBag(petAlias.dog01);
        Drag(from, to);
        // Slots are compared by value, so a thing whose days had changed would match no name and
        // be printed as itself, which fails the comparison.
        static string Holds(BagSlot[] bag) => string.Join(' ', bag.Where(place => place.HasItem)
            .Select(thing => thing == bread ? "bread" : thing == apple ? "apple" : thing == egg ? "egg" : $"{thing}"));
        Assert.Equal((mine, its), (Holds(GameData.Backpack), Holds(GameData.PetBackpack)));
    }

    [Fact]
    public void A_full_bag_takes_nothing_more()
    {
        for (var i = 0; i < 5; i++) (GameData.Backpack[i], GameData.PetBackpack[i]) = (bread with { }, egg with { });
        OpenBag(petAlias.dog01);
        Click("Bread", "Egg");
        Assert.Equal((5, 5, 5), (GameData.Backpack.Count(bread.Equals), GameData.PetBackpack.Count(egg.Equals), GameData.BACKPACK_SLOT));
    }

    [Fact]
    public void What_a_smaller_bag_has_no_place_for_is_named()
    {
        // Places 0 to 4 get eggs, 5 and 6 bread. The two breads beyond the fifth place must move
        // to INVENTORY_ITEM and be named in the message.
        for (var i = 0; i < 7; i++) GameData.PetBackpack[i] = i < 5 ? egg : bread;
        OpenBag(petAlias.dog01);
        Assert.Contains("This bag holds less. The rest is in my cupboard: Bread x2.", Seen);
        Assert.Equal(2, GameData.INVENTORY_ITEM[(int)ItemEnum.Roti]);
    }

    [Fact]
    public void The_bag_is_on_the_pet_that_walks()
    {
        OpenBag(petAlias.rusa01);
        Assert.Contains(Controller.PopUpObject!.Tree(), part => part.VisibleText == TextLibrary.showText("tX_petItem_bagIsInAnotherPet"));
    }

    /// <summary>The reindeer comes from the cold, and its bag works like a fridge.</summary>
    [Theory]
    [InlineData(petAlias.dog01, false), InlineData(petAlias.rusa02, true)]
    public void Food_keeps_in_the_reindeers_bag_and_looks_it(petAlias alias, bool isCold)
    {
        WalkWith(alias, "area02");
        GameData.PetBackpack[0] = egg;
        Controller.InstantiatePopup(popupName.petInventory, Tame(alias));
        Host.Run(0.4f);
        Assert.Equal(isCold, Controller.PopUpObject!.Tree().OfType<ItemTile>().First(tile => tile.Name == "Egg").IsCold);
        Spoilage.SpoilFood();
        // One round of spoiling must change the egg's days with the dog and leave them alone with
        // the reindeer.
        Assert.Equal(isCold, GameData.PetBackpack[0].DaysLeft == egg.DaysLeft);
    }
}
