namespace CoreGame;

/// <summary>What three shops have today beside their usual goods, one of each.</summary>
internal static class ShopStock
{
    private const int GreengrocersGoods = 2;

    /// <summary>Chooses the greengrocer's special goods, but never what the child's garden toy asks for.</summary>
    public static void FillGreengrocers()
    {
        var wanted = QuestManager.takenAbilityToyQuest.Where(quest => quest.id == "ChildAbilityToy_Gardening")
            .SelectMany(quest => quest.requirement).Select(wish => (ItemEnum)wish.item.itemID);
        var choices = GameData.PossibleBuNoerItems.Except(wanted).ToList();
        var goods = new List<int>();
        while (goods.Count < GreengrocersGoods && choices.Count > 0)
        {
            GameData.WIFE_PREGNANTQUESTSEED = itemLibrary.getNextRandomSeed(GameData.WIFE_PREGNANTQUESTSEED);
            var item = choices[Randomizer.FromSeed(GameData.WIFE_PREGNANTQUESTSEED).Next(choices.Count)];
            choices.Remove(item);
            goods.Add((int)item);
        }
        (GameData.BuNoerExtraInventory, GameData.BuNoerExtraInventoryAmount) = OneOfEach(goods);
    }

    public static void FillBookstore() =>
        (GameData.BookstoreExtraInventory, GameData.BookstoreExtraInventoryAmount) =
            OneOfEach(TodaysGoods(itemData.bookstoreExtraInventory));

    /// <summary>Chooses Pak Tatang's special goods. On Sundays there are none.</summary>
    public static void FillPakTatangs() =>
        (GameData.PakTatangExtraInventory, GameData.PakTatangExtraInventoryAmount) =
            OneOfEach(TodaysGoods(itemData.pakTatangExtraInventory));

    private static IEnumerable<int> TodaysGoods(ItemEnum[][] week) =>
        (week.ElementAtOrDefault(GameData.DAY) ?? []).Select(item => (int)item);

    private static (List<int> Items, List<int> Amounts) OneOfEach(IEnumerable<int> items)
    {
        List<int> goods = [.. items];
        return (goods, [.. goods.Select(_ => 1)]);
    }
}
