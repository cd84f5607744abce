using System.Runtime.CompilerServices;

namespace CoreGame;

/// <summary>What shops stock and what stories, families and holidays ask for or give.</summary>
public static partial class itemData
{
    /// <summary>Goods that a shop always has.</summary>
    public static readonly ItemEnum[]
        bangunanMainInventory = Items(), ganormalMainInventory = Items(), indomarketMainInventory = Items(),
        joysteakMainInventory = Items(), kakilimaMainInventory = Items(), keefsiMainInventory = Items(), klinikMainInventory = Items(),
        mekdiMainInventory = Items(), omegamartMainInventory = Items(), petshopMainInventory = Items(),
        secretStoreMainInventory = Items(), dateTicketInventory = Items(), bookstoreMainInventory = Items(), sateMainInventory = Items(),
        warnetMainInventory = Items(), warungMainInventory = Items(), pakTatangMainInventory = Items(), warungNasiInventory = Items(),
        HoneymoonItems = Items();

    /// <summary>Goods that change with the weekday, from Monday.</summary>
    public static readonly ItemEnum[][] pakTatangExtraInventory = Lists(), bookstoreExtraInventory = Lists();

    /// <summary>Tokens of residents, products of the farm, shopping for a growing child.</summary>
    public static readonly ItemEnum[] npcRewardItem = Items(), animalProduct = Items(), babyQuestGrowth = Items();

    /// <summary>What the recycle man gives, by the worth of what he got.</summary>
    public static readonly ItemEnum[]
        lowValueRecycleResult = Items(), mediumValueRecycleResult = Items(), highValueRecycleResult = Items();

    /// <summary>Presents for a mourning Teh Imas, in the order she needs them.</summary>
    public static readonly ItemEnum[] ListTehImasGrievingItem = Items();

    /// <summary>The residents whom the player can ask for the child's furniture and toys.</summary>
    public static readonly (ItemEnum Item, NPCAlias Resident)[]
        babyQuestFurniture = ItemTables.Givers(nameof(babyQuestFurniture)),
        babyQuestAbility = ItemTables.Givers(nameof(babyQuestAbility));

    /// <summary>The mother's dishes at the two higher levels of the parents' house.</summary>
    public static readonly ItemEnum[] masakanIbu_rumahOrtuLvl2 = Items(), masakanIbu_rumahOrtuLvl3 = Items();

    /// <summary>Goods of the wife's business.</summary>
    public static readonly Dictionary<wifeBusinessRoom, ItemEnum[]>
        wifeBusinessSmallItems = ItemTables.Lists<wifeBusinessRoom>(nameof(wifeBusinessSmallItems)),
        wifeBusinessBigItems = ItemTables.Lists<wifeBusinessRoom>(nameof(wifeBusinessBigItems));

    /// <summary>What the wife makes on request: as a beginner, with practice, and when it goes wrong.</summary>
    public static readonly Dictionary<wifeSkillType, ItemEnum[]>
        husbandRequestLowSkill = ItemTables.Lists<wifeSkillType>(nameof(husbandRequestLowSkill)),
        husbandRequestHighSkill = ItemTables.Lists<wifeSkillType>(nameof(husbandRequestHighSkill)),
        husbandRequestZonk = ItemTables.Lists<wifeSkillType>(nameof(husbandRequestZonk));

    /// <summary>Prizes of the holidays and the shooting gallery, by the result.</summary>
    public static readonly ItemEnum[][] BigEventRewards = Lists(), ShootingRewards = Lists();

    /// <summary>What the stories of Joko and Asih and of the Lunar New Year want, step by step.</summary>
    public static readonly ItemEnum[][]
        JokoAsihQuestItemNoMarried = Lists(), JokoAsihQuestItemMarried = Lists(), Lunar2025QuestItem = Lists();

    /// <summary>The lowest and the highest selling price of a mini-game's prize, by the result.</summary>
    public static readonly int[][] independenceDayRewards = [[0, 10], [10, 30], [25, 200]];

    /// <summary>What a school child can wish for: the items of the same names.</summary>
    public static readonly Dictionary<cookingItems, ItemEnum> CookingItemsList = SameNames<cookingItems>();
    public static readonly Dictionary<stationaryItems, ItemEnum> StationaryItemsList = SameNames<stationaryItems>();

    private static Dictionary<T, ItemEnum> SameNames<T>() where T : struct, Enum =>
        Enum.GetValues<T>().ToDictionary(wish => wish, wish => Enum.Parse<ItemEnum>(wish.ToString(), ignoreCase: true));

    private static ItemEnum[] Items([CallerMemberName] string table = "") => ItemTables.Items(table);
    private static ItemEnum[][] Lists([CallerMemberName] string table = "") => ItemTables.Lists(table);
}
