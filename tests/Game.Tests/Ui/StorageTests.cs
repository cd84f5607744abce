using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

public sealed class StorageTests : BagTest
{
    private static readonly int bread = (int)ItemEnum.Roti, egg = (int)ItemEnum.Telur, cement = (int)ItemEnum.SakSemen;

    public StorageTests() => GameData.KOSAN = 2;

    /// Old and fresh food keep for the days that they have on average, with the fraction dropped.
    [Theory]
    [InlineData(3, 4, 8, 5), InlineData(2, 5, 2, 4), InlineData(0, 0, 6, 6)]
    public void Food_that_joins_a_stack_shares_its_days(int stored, int storedDays, int days, int expected)
    {
        (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]) = (stored, storedDays);
        Fill(new BagSlot(bread, days));
        Open(popupName.cupboard);

        Drag(Slot(0), Stage.PopUpObject!.Tree().First(widget => widget.Name == "shelf"));

        Assert.Equal((stored + 1, expected), (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]));
        Assert.Empty(Bag);
    }

    [Fact]
    public void What_is_taken_out_keeps_its_days_until_the_bag_is_full()
    {
        (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]) = (7, 3);
        Open(popupName.cupboard);

        for (var i = 0; i < 6; i++) Tap(itemLibrary.GetItemName(ItemEnum.Roti));

        // The last tap meets the one in the bag or the full bag
        Assert.Equal(7, GameData.INVENTORY_ITEM[bread] + Bag.Length);
        Assert.All(Bag, slot => Assert.Equal(new(bread, 3), slot));
    }

    [Fact]
    public void Dragging_in_the_bag_swaps_two_items_or_moves_one_to_the_end()
    {
        Fill(new(bread, 4), new(egg, 9), new(cement));
        Open(popupName.cupboard);

        Drag(Slot(0), Slot(1));
        Assert.Equal([new(egg, 9), new(bread, 4), new(cement)], Bag);

        Drag(Slot(0), Slot(4));
        Assert.Equal([new(bread, 4), new(cement), new(egg, 9)], Bag);
    }

    [Fact]
    public void A_full_fridge_refuses_new_kinds_of_food_only()
    {
        var otherFood = itemLibrary.instance.ReferenceItemList
            .Where(item => item.type == itemTypeEnum.consumable && item.libraryIndex != egg);
        foreach (var food in otherFood.Take(15))
            GameData.REFRIGATOR_ITEM[food.libraryIndex] = 1;
        Fill(new(egg, 5), new(bread, 5), new(cement));
        Assert.Equal(1, GameData.REFRIGATOR_ITEM[bread]);
        Open(popupName.CupboardInstant);
        ((CupboardInstantPopup)Stage.PopUpObject!).showRefrigeratorItem();

        var shelf = Stage.PopUpObject.Tree().First(widget => widget.Name == "shelf");
        Drag(Slot(2), shelf);
        Drag(Slot(1), shelf);
        Assert.Null(Stage.noticeObject);
        Drag(Slot(0), shelf);

        Assert.NotNull(Stage.noticeObject);
        Assert.Equal([new(egg, 5), new(cement)], Bag);
        Assert.Equal(2, GameData.REFRIGATOR_ITEM[bread]);
    }

    /// A whole stack from the cupboard counts as one newcomer in the fridge's days, and comes back with them.
    [Fact]
    public void Whole_stacks_go_between_cupboard_and_fridge()
    {
        (GameData.REFRIGATOR_ITEM[bread], GameData.REFRIGATOR_ITEM_EXPIRED[bread]) = (2, 10);
        (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]) = (4, 2);
        Open(popupName.refrigatorPopUp);
        ((refrigatorPopUp)Stage.PopUpObject!).showCupboardItem();

        Stored("cupboard").Click();
        Assert.Equal((6, 7, 0), (GameData.REFRIGATOR_ITEM[bread], GameData.REFRIGATOR_ITEM_EXPIRED[bread], GameData.INVENTORY_ITEM[bread]));
        Stored("grid").Click();
        Assert.Equal((0, 6, 7), (GameData.REFRIGATOR_ITEM[bread], GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]));

        StoredItem Stored(string store) => Named(store).Tree().OfType<StoredItem>().First(item => item.Name == itemLibrary.GetItemName(ItemEnum.Roti));
    }
}
