/*
 * Checks the stores for things: the bag, the pet's bag, the cupboard and the two fridges. Each
 * test fills the slots and counts in GameData, calls itemLibrary, DataLoader or ItemStore, and
 * reads the stores back. Bags are rows of slots that are used, free or locked, while the other
 * stores hold a count for each item, and the cupboard one number of days for all pieces of it.
 */
using CoreGame;

namespace Tirovan.Tests;

public class ItemStoreTests : ContentTest
{
    private const int egg = (int)ItemEnum.Telur, bread = (int)ItemEnum.Roti;

    [Fact]
    public void The_bag_closes_its_gaps_and_food_keeps_its_days()
    {
        GameData.BACKPACK_SLOT = 4;
        // Four places are open. Item 999 is dropped, the rest moves up in order, and the fifth
        // place is locked.
        GameData.Backpack = [new(egg, 3), BagSlot.Free, new(999), new(bread, 7), BagSlot.Free];
        itemLibrary.arrangeBackpack();
        Assert.Equal([new(egg, 3), new(bread, 7), BagSlot.Free, BagSlot.Free, BagSlot.Locked], GameData.Backpack);
        Assert.Equal((2, -1), (itemLibrary.getAvailableBackpackSlotIndex(), itemLibrary.GetIndexBackpack(ItemEnum.Kopi)));
    }

    /// <summary>There are 26 letters, and a bag has five places at first.</summary>
    [Fact]
    public void Letters_lie_in_one_heap_also_those_of_a_game_that_had_them_singly()
    {
        const int letter = (int)ItemEnum.SuratWarga;
        var item = itemLibrary.instance.ReferenceItemList[letter];
        // Two single letters are read from the text; arranging puts both into the place of the
        // first.
        GameData.All.First(value => value.Key == "BACKPACK_ITEM").FromText($"{egg},{letter},{bread},{letter},{bread}");
        itemLibrary.arrangeBackpack();
        Assert.Equal([egg, letter, bread, bread, -1], GameData.BACKPACK_ITEM.Take(5));

        // The bag is now full, yet more letters still fit because their heap is already there.
        DataLoader.addItem(itemLibrary.instance.ReferenceItemList[bread]);
        GameData.INVENTORY_ITEM[letter] = 23;
        Assert.True(ItemStore.Cupboard.Take(item));
        DataLoader.addItem(item);
        DataLoader.removeBackpackItemFromIndex(1);
        // The heap has gone from 2 to 25 with Take, to 26 with addItem and back to 25; two less
        // leaves 23.
        Assert.True(itemLibrary.removeFirstItems(letter, 2));
        Assert.Equal((23, 23), (GameData.BACKPACK_ITEM_PIECES[1], itemLibrary.getTotalItemCount(letter)));

        Assert.True(ItemStore.Cupboard.Put(1));
        Assert.Equal((false, 23), (itemLibrary.checkBackpackItem(ItemEnum.SuratWarga), ItemStore.Cupboard.Count(item)));
    }

    /// <summary>Bag, pet's bag, cupboard, fridge at home, fridge in the warung: how many of each before and after.</summary>
    [Theory]
    [InlineData(petAlias.rusa01, 2, true, new[] { 1, 1, 5, 0, 0 }, new[] { 0, 0, 5, 0, 0 })]
    [InlineData(petAlias.none, 2, true, new[] { 1, 1, 5, 0, 0 }, new[] { 0, 1, 4, 0, 0 })]
    [InlineData(petAlias.none, 5, true, new[] { 0, 0, 2, 4, 1 }, new[] { 0, 0, 0, 1, 1 })]
    [InlineData(petAlias.none, 3, true, new[] { 1, 1, 1, 0, 0 }, new[] { 0, 0, 0, 0, 0 })]
    [InlineData(petAlias.none, 3, false, new[] { 1, 0, 0, 1, 0 }, new[] { 0, 0, 0, 0, 0 })]
    public void Things_are_paid_from_the_nearest_store(petAlias follower, int amount, bool enough, int[] before, int[] after)
    {
        // A pet that follows pays right after the bag, while the cupboard goes before a pet that
        // does not. When there is too little, as with 3 wanted and 2 there, the answer is false
        // but the stores are emptied all the same.
        GameData.currentBigPetAlias = follower;
        for (var i = 0; i < before[0]; i++) GameData.Backpack[i] = new(egg, 3);
        for (var i = 0; i < before[1]; i++) GameData.PetBackpack[i] = new(egg, 3);
        (GameData.INVENTORY_ITEM[egg], GameData.REFRIGATOR_ITEM[egg], GameData.REFRIGATOR_ITEM_WARUNG[egg]) =
            (before[2], before[3], before[4]);
        GameData.INVENTORY_ITEM_EXPIRED[egg] = 5;

        Assert.Equal(before.Sum(), itemLibrary.getTotalItemCount(egg));
        Assert.Equal(enough, itemLibrary.removeFirstItems(egg, amount));
        Assert.Equal(after, new[] { itemLibrary.getTotalBackPackItem(ItemEnum.Telur), itemLibrary.countPetInventoryItem(),
            GameData.INVENTORY_ITEM[egg], GameData.REFRIGATOR_ITEM[egg], GameData.REFRIGATOR_ITEM_WARUNG[egg] });
        Assert.Equal(after[2] > 0 ? 5 : 0, GameData.INVENTORY_ITEM_EXPIRED[egg]);
    }

    [Fact]
    public void A_smaller_pet_leaves_the_rest_in_the_cupboard()
    {
        for (var i = 0; i < 7; i++) GameData.PetBackpack[i] = new(egg, 4);
        (GameData.INVENTORY_ITEM[egg], GameData.INVENTORY_ITEM_EXPIRED[egg]) = (3, 10);
        // The dog has five places, so two of the seven eggs move to the cupboard.
        itemLibrary.arrangePetInventory(NPCDataLibrary.getPet("dog01"));
        Assert.Equal((5, 5), (itemLibrary.countPetInventoryItem(), GameData.INVENTORY_ITEM[egg]));
        Assert.Equal(BagSlot.Locked, GameData.PetBackpack[5]);
        // (10 x 3 + 4) / 4 = 8, then (8 x 4 + 4) / 5 = 7
        Assert.Equal(7, GameData.INVENTORY_ITEM_EXPIRED[egg]);
    }

    /// <summary>The deer at home could carry more.</summary>
    [Fact]
    public void What_is_taken_from_the_dogs_bag_leaves_it_a_dogs_bag()
    {
        // Arranging for the dog sets five places. The deer becomes the follower only afterwards,
        // and taking the egg must close the gap without opening more places.
        itemLibrary.arrangePetInventory(NPCDataLibrary.getPet("dog01"));
        (GameData.PetBackpack[0], GameData.PetBackpack[1], GameData.currentBigPetAlias) = (new(egg, 4), new(bread, 2), petAlias.rusa01);
        Assert.True(itemLibrary.removeFirstItems(egg, 1));
        Assert.Equal([new(bread, 2), .. BagSlot.Make(4, 14)], GameData.PetBackpack);
    }
}
