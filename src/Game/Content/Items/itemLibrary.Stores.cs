namespace CoreGame;

/// <summary>Everything the player owns: the bags, the cupboard and both fridges.</summary>
public sealed partial class itemLibrary
{
    public static int getTotalItemCount(int itemIndex) => Find(itemIndex) == null ? 0
        : GameData.Backpack.Concat(GameData.PetBackpack).Sum(slot => slot.Count(itemIndex))
        + Stores.Sum(store => store.Items[itemIndex]);

    public static int getTotalItemCount(ItemEnum item) => getTotalItemCount((int)item);

    public static bool checkInventoryItem(ItemEnum item) => GameData.INVENTORY_ITEM.ElementAtOrDefault((int)item) >= 1;

    /// <summary>Takes up to this many pieces, from the bag first; true when there were enough.</summary>
    public static bool removeFirstItems(int itemIndex, int amountToRemove)
    {
        if (Find(itemIndex) == null) return amountToRemove == 0;
        var left = amountToRemove;
        TakeFrom(GameData.Backpack, itemIndex, ref left);
        arrangeBackpack();

        var isPetAtHand = GameData.currentBigPetAlias != petAlias.none;
        if (isPetAtHand) TakeFromPet(itemIndex, ref left);
        foreach (var (items, days) in Stores)
        {
            var taken = Math.Clamp(left, 0, items[itemIndex]);
            items[itemIndex] -= taken;
            left -= taken;
            if (items[itemIndex] < 1) days[itemIndex] = 0;
        }
        // What a pet at home keeps is owned too, so it must be possible to pay with it
        if (!isPetAtHand) TakeFromPet(itemIndex, ref left);
        return left == 0;
    }

    public static bool removeFirstItems(ItemEnum item, int amountToRemove) => removeFirstItems((int)item, amountToRemove);

    /// <summary>Takes the whole amount, or nothing when there are too few pieces; false then.</summary>
    public static bool TakeItems(ItemEnum item, int amount) => getTotalItemCount(item) >= amount && removeFirstItems(item, amount);

    /// <summary>Cupboard and fridges.</summary>
    internal static (int[] Items, int[] Days)[] Stores =>
    [
        (GameData.INVENTORY_ITEM, GameData.INVENTORY_ITEM_EXPIRED),
        (GameData.REFRIGATOR_ITEM, GameData.REFRIGATOR_ITEM_EXPIRED),
        (GameData.REFRIGATOR_ITEM_WARUNG, GameData.REFRIGATOR_ITEM_WARUNG_EXPIRED),
    ];

    /// <summary>Takes pieces out of the pet's bag. The bag keeps its size, since another pet may carry it next time.</summary>
    private static void TakeFromPet(int itemIndex, ref int left)
    {
        TakeFrom(GameData.PetBackpack, itemIndex, ref left);
        GameData.PetBackpack = Pack(GameData.PetBackpack, GameData.PetBackpack.Count(slot => slot != BagSlot.Locked));
    }

    private static void TakeFrom(BagSlot[] bag, int itemIndex, ref int left)
    {
        for (var i = 0; i < bag.Length; i++)
            for (; left > 0 && bag[i].Item == itemIndex; left--) TakeOne(bag, i);
    }
}
