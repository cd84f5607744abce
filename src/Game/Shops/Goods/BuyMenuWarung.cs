using static CoreGame.CommonQuestType;

namespace CoreGame;

/// <summary>Bu Noer's shop. It has eggs, noodles and two goods that change every day. She also sells, for coupons, things that the player
/// needs for a quest.</summary>
[Popup(popupName.buyWarung)]
public sealed class BuyMenuWarung() : BuyMenuItem("inside_warung", itemData.warungMainInventory)
{
    private const int AlmostBorn = 99;
    private static readonly CommonQuestType[] unhelped =
    [
        PlayerAccused, JuliaQuest04, JuliaQuest07, JuliaQuest09, JuliaQuest10, BaskoroQuest1, BaskoroQuest2,
        IdulAdha2025Quest1, IdulAdha2025Quest5, IdulAdha2025Quest6,
    ];

    protected override DayStock? Today => DayStock.Warung;

    public override void Start()
    {
        base.Start();
        AddSchedule("tX_SeeWarungSellSchedule", "Noer");
    }

    /// <summary>Flour always costs money here.</summary>
    protected override Price? PriceOf(InventoryItemBase item) =>
        item.libraryIndex == (int)ItemEnum.tepung ? Price.Money(item.GetBuyPrice()) : base.PriceOf(item);

    protected override IEnumerable<(ItemEnum Item, int Coupons)> listCustomInventory() => OnRequest();

    /// <summary>The things that Bu Noer sells now because a quest needs them, with their prices in coupons.</summary>
    public static IEnumerable<(ItemEnum Item, int Coupons)> OnRequest()
    {
        var goods = Cravings().ToList();
        foreach (var good in ForTheChild().Concat(ForStories()))
            // The first quest that asks for a thing sets its price
            if (!goods.Exists(other => other.Item == good.Item)) goods.Add(good);
        return goods.Select(good => good.Item == ItemEnum.tepung ? (good.Item, 0) : good);
    }

    /// <summary>The things that the pregnant wife wishes for and the player does not have yet.</summary>
    private static IEnumerable<(ItemEnum Item, int Coupons)> Cravings()
    {
        var isExpecting = GameData.MARRIED > 0 && !GameData.WIFE_HASBABY && GameData.WIFE_PREGNANTLEVEL <= AlmostBorn
            && GameData.HasSeen(cutsceneTitleEnum.pregnant) && GameData.Seen(cutsceneTitleEnum.baby) == 0;
        if (!isExpecting) yield break;
        foreach (var quest in QuestManager.takenNgidamQuest)
        foreach (var wish in quest.requirement.Where(wish => wish.item.itemID >= 0))
        {
            var item = (ItemEnum)wish.item.itemID;
            if (itemLibrary.getTotalItemCount(item) < quest.requirement.Count(other => other.item.itemID == wish.item.itemID))
                yield return (item, Worth(item, 0.5f));
        }
    }

    private static IEnumerable<(ItemEnum Item, int Coupons)> ForTheChild()
    {
        var (item, factor) = QuestManager.takenChildGrowthQuest.FirstOrDefault() switch
        {
            { questType: ChildGrowthQuestType.findRegularItem } quest => ((ItemEnum)quest.itemToGet, 2f),
            { questType: ChildGrowthQuestType.huntShoppingItem, itemShopDone: false } quest => ((ItemEnum)quest.itemToShop, 1 / 3f),
            // A schoolchild needs the thing on the same day, so it has its usual price
            _ => (QuestManager.takenChildSchoolQuest.Select(SchoolWishes.WishOf).FirstOrDefault(ItemEnum.none), 0),
        };
        if (item >= 0 && !itemLibrary.checkInventoryItem(item) && !itemLibrary.checkBackpackItem(item))
            yield return (item, Worth(item, factor));
    }

    private static IEnumerable<(ItemEnum Item, int Coupons)> ForStories()
    {
        IEnumerable<StoryQuest> helped =
            QuestManager.takenGuidanceQuest.Where(quest => quest.questType == GuidanceQuestType.FindOlderSenDocument);
        foreach (var quest in helped.Concat(QuestManager.takenCommonQuest.Where(quest => !unhelped.Contains(quest.questType))))
        foreach (var item in quest.ItemToGet.Where(item => !HasToBeFound(quest, item)))
        {
            var target = quest.reqItemsAmountTarget.GetValueOrDefault(item);
            if (quest.reqItemsAmount.GetValueOrDefault(item) >= target || itemLibrary.getTotalItemCount(item) >= target) continue;
            var coupons = itemLibrary.Get(item).couponBuyPrice;
            yield return (item, coupons > 0 ? coupons : Worth(item, 1 / 3f));
        }
    }

    /// <summary>True for things that the player must find himself, because the story is about finding them.</summary>
    private static bool HasToBeFound(StoryQuest quest, ItemEnum item) => (quest as CommonQuest)?.questType switch
    {
        null => item is ItemEnum.KunciBrankas_questonly or ItemEnum.HintWarisanJoko,
        BaskoroQuest3 or BaskoroQuest4 => item == ItemEnum.friendshipToken,
        BaskoroQuest5 => item == ItemEnum.nameTagGedung_questOnly,
        BaskoroQuest7 => item is ItemEnum.memoryCard_questOnly or ItemEnum.invoiceKabin_questOnly,
        _ => false,
    };

    /// <summary>The price in coupons: `factor` times the price in money.</summary>
    private static int Worth(ItemEnum item, float factor) =>
        (int)MathF.Round(itemLibrary.Get(item).buyPrice * factor);
}
