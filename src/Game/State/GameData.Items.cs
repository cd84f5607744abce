using static CoreGame.SaveKind;

namespace CoreGame;

/// <summary>What the player keeps: the bag, the cupboard, the fridges, tools; and what shops have beside their usual goods.</summary>
public static partial class GameData
{
    public static int ITEM_LENGTH => PlacesFor<ItemEnum>.Count;

    public const int MAX_BACKPACK_SLOT = 15;
    private const int firstBagSlots = 5;
    [Saved("BACKPACK_SLOT", Least = 0, Most = MAX_BACKPACK_SLOT)] public static int BACKPACK_SLOT = firstBagSlots;
    public static BagSlot[] Backpack = BagSlot.Make(firstBagSlots, MAX_BACKPACK_SLOT);

    /// <summary>The items in the bag, place by place; to change one, change its place in Backpack.</summary>
    [Saved("BACKPACK_ITEM")]
    public static IReadOnlyList<int> BACKPACK_ITEM
    {
        get => [.. Backpack.Select(slot => slot.Item)];
        set => Backpack = BagSlot.WithItems(Backpack, value);
    }

    [Saved("BACKPACK_ITEM_EXPIRED")]
    public static IReadOnlyList<int> BACKPACK_ITEM_EXPIRED
    {
        get => [.. Backpack.Select(slot => slot.DaysLeft)];
        set => Backpack = BagSlot.WithDays(Backpack, value);
    }

    [Saved("BACKPACK_ITEM_PIECES")]
    public static IReadOnlyList<int> BACKPACK_ITEM_PIECES
    {
        get => [.. Backpack.Select(slot => slot.Pieces)];
        set => Backpack = BagSlot.WithPieces(Backpack, value);
    }

    /// <summary>The bag of the pet that walks with the player.</summary>
    public static BagSlot[] PetBackpack = BagSlot.Make(MAX_BACKPACK_SLOT, MAX_BACKPACK_SLOT);

    [Saved("PET_BACKPACK_ITEM")]
    public static IReadOnlyList<int> PET_BACKPACK_ITEM
    {
        get => [.. PetBackpack.Select(slot => slot.Item)];
        set => PetBackpack = BagSlot.WithItems(PetBackpack, value);
    }

    [Saved("PETBAG_ITEM_EXPIRED")]
    public static IReadOnlyList<int> PETBAG_ITEM_EXPIRED
    {
        get => [.. PetBackpack.Select(slot => slot.DaysLeft)];
        set => PetBackpack = BagSlot.WithDays(PetBackpack, value);
    }

    [Saved("PETBAG_ITEM_PIECES")]
    public static IReadOnlyList<int> PETBAG_ITEM_PIECES
    {
        get => [.. PetBackpack.Select(slot => slot.Pieces)];
        set => PetBackpack = BagSlot.WithPieces(PetBackpack, value);
    }

    // Cupboard and fridges count the pieces of each item of the catalogue
    [Saved("INVENTORY_ITEM", Least = 0)] public static int[] INVENTORY_ITEM = new int[ITEM_LENGTH];
    [Saved("INVENTORY_ITEM_EXPIRED")] public static int[] INVENTORY_ITEM_EXPIRED = new int[ITEM_LENGTH];
    /// <summary>True when food that was stored before it could spoil has been given its days.</summary>
    [Saved("HAS_CONFORM_EXPIRED_FOOD")] public static bool HAS_CONFORM_EXPIRED_FOOD;

    /// <summary>How many kinds of food each size of fridge takes.</summary>
    public static readonly int[] REFRIGATOR_SLOT_LIST = [15, 40, 100];
    [Saved("REFRIGATOR_UNIT", Least = 0, Most = 2)] public static int REFRIGATOR_UNIT;
    public static int MAX_REFRIGATOR_SLOT => REFRIGATOR_SLOT_LIST[Math.Clamp(REFRIGATOR_UNIT, 0, REFRIGATOR_SLOT_LIST.Length - 1)];
    [Saved("REFRIGATOR_ITEM", Least = 0)] public static int[] REFRIGATOR_ITEM = new int[ITEM_LENGTH];
    [Saved("REFRIGATOR_ITEM_EXPIRED")] public static int[] REFRIGATOR_ITEM_EXPIRED = new int[ITEM_LENGTH];
    /// <summary>Food from an earlier game that waits for a bigger fridge.</summary>
    [Saved("REFRIGATOR_ITEM_LOCKED", Least = 0)] public static int[] REFRIGATOR_ITEM_LOCKED = new int[ITEM_LENGTH];
    public static int CURRENT_CAPACITY_FRIDGE;

    // The fridge in the warung
    public const int MAX_REFRIGATOR_SLOT_WARUNG = 15;
    [Saved("GET_FRIDGE_ACCESS")] public static bool GET_FRIDGE_ACCESS;
    [Saved("REFRIGATOR_ITEM_WARUNG", Least = 0)] public static int[] REFRIGATOR_ITEM_WARUNG = new int[ITEM_LENGTH];
    [Saved("REFRIGATOR_ITEM_WARUNG_EXPIRED")] public static int[] REFRIGATOR_ITEM_WARUNG_EXPIRED = new int[ITEM_LENGTH];
    public static int CURRENT_CAPACITY_FRIDGE_WARUNG;

    // Uses left of each make of a tool, and the make in hand
    [Saved("GLOVEDATA", Least = 0)] public static int[] gloveData = new int[3];
    [Saved("CURRENTGLOVE", Least = 0, Most = 2)] public static int currentGlove;
    [Saved("FISHINGRODDATA", Least = 0)] public static int[] fishingRodData = new int[4];
    [Saved("CURRENTFISHROD", Least = 0, Most = 3)] public static int currentFishrod;
    [Saved("GARDENTOOLDATA", Least = 0)] public static int[] gardenToolData = new int[3];
    [Saved("CURRENTGARDENTOOL", Least = 0, Most = 2)] public static int currentGardenTool;
    [Saved("CRAFTINGTOOLDATA", Least = 0)] public static int[] craftingToolData = new int[3];
    [Saved("CURRENTCRAFTINGTOOL", Least = 0, Most = 2)] public static int currentCraftingTool;

    // Today's extra goods and how many there are of each
    public static readonly ItemEnum[] PossibleBuNoerItems =
    [
        ItemEnum.Brokoli, ItemEnum.Bayam, ItemEnum.Tomat, ItemEnum.Kol, ItemEnum.Kailan, ItemEnum.Terong, ItemEnum.Apel,
        ItemEnum.Semangka, ItemEnum.Melon, ItemEnum.Jeruk, ItemEnum.daging, ItemEnum.cabai, ItemEnum.tepung, ItemEnum.Nangka,
        ItemEnum.dagingAyam, ItemEnum.jengkol, ItemEnum.Beras,
    ];
    [Saved("BUNOEREXTRAINVENTORY", Today)] public static List<int> BuNoerExtraInventory = [];
    [Saved("BUNOEREXTRAINVENTORYAMOUNT", Today)] public static List<int> BuNoerExtraInventoryAmount = [];
    [Saved("PAKTATANGEXTRAINVENTORY", Today)] public static List<int> PakTatangExtraInventory = [];
    [Saved("PAKTATANGEXTRAINVENTORYAMOUNT", Today)] public static List<int> PakTatangExtraInventoryAmount = [];
    [Saved("BOOKSTOREEXTRAINVENTORY", Today)] public static List<int> BookstoreExtraInventory = [];
    [Saved("BOOKSTOREEXTRAINVENTORYAMOUNT", Today)] public static List<int> BookstoreExtraInventoryAmount = [];
    [Saved("SURPRISEEGGBOUGHT", Today)] public static bool surpriseEggBought;
}
