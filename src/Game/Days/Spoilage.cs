/*
 * Ages food by one day and turns what has run out into the spoiled item. SpoilFood goes through
 * the backpack, the cupboard and, unless IsPetBagCold, the pet's bag. Bags count days per slot,
 * while the cupboard keeps one count for all pieces of an item.
 */
namespace CoreGame;

internal static class Spoilage
{
    private const int Spoiled = (int)ItemEnum.makananBasi;

    /// <summary>Takes a day from all food, except in fridges and in the bag of the reindeer, which keeps it cold.</summary>
    public static void SpoilFood()
    {
        SpoilIn(GameData.Backpack);
        SpoilInCupboard();
        // Must come before IsPetBagCold is read, because it can change the alias that decides the
        // answer.
        if (GameData.currentBigPetAlias == petAlias.none
            && NPCDataLibrary.checkCurrentWalkPetType(GameData.currentWalkPetAlias, petType.big))
            GameData.currentBigPetAlias = GameData.currentWalkPetAlias;
        if (!IsPetBagCold) SpoilIn(GameData.PetBackpack);
    }

    public static bool IsPetBagCold => GameData.currentBigPetAlias == petAlias.rusa02;

    private static void SpoilIn(BagSlot[] bag)
    {
        for (var i = 0; i < bag.Length; i++)
            if (IsFood(bag[i].Item))
                bag[i] = bag[i].DaysLeft > 1 ? bag[i] with { DaysLeft = bag[i].DaysLeft - 1 } : new(Spoiled);
    }

    private static void SpoilInCupboard()
    {
        var (pieces, days) = (GameData.INVENTORY_ITEM, GameData.INVENTORY_ITEM_EXPIRED);
        for (var item = 0; item < pieces.Length; item++)
        {
            if (pieces[item] < 1 || !IsFood(item)) continue;
            if (--days[item] > 0) continue;
            // The whole stock spoils together: 5 pieces on their last day add 5 to the spoiled
            // ones.
            pieces[Spoiled] += pieces[item];
            (pieces[item], days[item]) = (0, 0);
        }
    }

    private static bool IsFood(int item) =>
        item != Spoiled && itemLibrary.instance.ReferenceItemList.ElementAtOrDefault(item) is { type: itemTypeEnum.consumable };
}
