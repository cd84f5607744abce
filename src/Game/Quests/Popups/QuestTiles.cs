/*
 * Turns a quest into a caption with a row of tiles for what it asks or gives. Needed and Reward
 * create the group and choose by the quest's runtime type which fields to read; a type without a
 * case gives an empty group. Ask and Give sort out what to show, Show looks up an item, and they
 * end in Tile, which adds the slot and widens the caption. Rows lays out finished groups, so they
 * must be filled before it is enumerated.
 */
namespace CoreGame;

/// <summary>What a quest asks for or gives, tile by tile under a heading.</summary>
public sealed class QuestTiles : Column
{
    private static readonly TextStyle heading = Style.Note.Centered with { Size = 30, Weight = FontWeight.ExtraBold, MaxLines = 1 };
    private const int MostInRow = 4;
    private const float LeastWidth = 220;
    private readonly Label caption;
    private readonly Row grid;

    private QuestTiles(string caption) : base(2)
    {
        Name = caption;
        this.caption = Add(new Label(caption, heading) { Size = new(LeastWidth, 40) });
        grid = Add(new Row(0));
    }

    private int Count => grid.Children.Count;
    /// <summary>True when there is nothing to show. Other code may have added a line of its own below the tiles.</summary>
    private bool IsEmpty => Count == 0 && Children[^1] == grid;

    /// <summary>Arranges the groups side by side as long as there is room. Empty groups are left out.</summary>
    public static IEnumerable<Row> Rows(params QuestTiles[] groups)
    {
        var shown = Array.FindAll(groups, group => !group.IsEmpty);
        // The limit is for the tiles of all shown groups together. Groups of 2 and 2 make 4 and
        // share one row; 3 and 2 make 5, so the chunk size is 1 and each group gets its own row.
        foreach (var together in shown.Chunk(shown.Sum(group => group.Count) > MostInRow ? 1 : groups.Length))
        {
            var row = new Row(36) { Side = 1 };
            foreach (var group in together) row.Add(group);
            yield return row;
        }
    }

    /// <summary>Progress is shown only for a quest that has been taken.</summary>
    public static QuestTiles Needed(object quest, bool isTaken)
    {
        var findsCourier = quest is ChildGrowthQuest { questType: ChildGrowthQuestType.deliveryMan };
        var tiles = new QuestTiles(TextLibrary.showText(findsCourier ? "tX_findCharacter" : "tX_requirements"));
        if (findsCourier) tiles.Tile().displayQuestSlot(FigureArt.Clip("player/Ojol", "stand", Direction.front)[0], false);
        else tiles.Ask(quest, isTaken);
        return tiles;
    }

    public static QuestTiles Reward(object quest)
    {
        var tiles = new QuestTiles(TextLibrary.showText("tX_rewards"));
        switch (quest)
        {
            case Quest errand:
                foreach (var reward in errand.rewards) tiles.Give(reward.money, reward.itemID, reward.coupon);
                break;
            case SecondDateQuest wish:
                foreach (var reward in wish.questReward) tiles.Give(reward.rewardMoney, (int)reward.rewardItem, reward.rewardCoupon);
                break;
            case StoryQuest step:
                // Money, items and coupons are separate lists here, so each tile comes from its
                // own call. The item is -1 because Give would show 0 as an item.
                foreach (var money in step.rewardMoney) tiles.Give(money, -1, 0);
                foreach (var item in step.rewardItems) tiles.Show((int)item);
                foreach (var coupons in step.rewardCoupon) tiles.Give(0, -1, coupons);
                if (step is CommonQuest { rewardType: RewardType.RefrigatorAccess })
                    tiles.Tile().displayQuestSlot(RewardType.RefrigatorAccess, false);
                break;
        }
        return tiles;
    }

    private void Ask(object quest, bool isTaken)
    {
        switch (quest)
        {
            case Quest errand:
                foreach (var wish in errand.requirement) Ask(wish, isTaken);
                break;
            case ChildGrowthQuest need:
                // The larger id wins, so a field that is -1 drops out: -1 and 12 show item 12.
                Show(Math.Max(need.itemToShop, need.itemToGet));
                break;
            case ChildSchoolQuest help:
                Show((int)SchoolWishes.WishOf(help));
                break;
            case SecondDateQuest wish:
                // The amounts are passed on, but the tile is never marked complete, even for a
                // taken quest.
                Ask(wish.ItemToGet, wish.ItemsAmount, wish.ItemsAmountTarget, showsProgress: false);
                break;
            // Has to come before StoryQuest, which matches this step too and would read its items
            // and prices instead of the costume.
            case GuidanceQuest { questType: GuidanceQuestType.Lunar2025NewYear04 }:
                Tile().displayQuestSlot(CostumeLibrary.instance.ReferenceCostumeList[(int)costume.BajuLunar], false);
                break;
            case StoryQuest step:
                Ask(step.ItemToGet, step.reqItemsAmount, step.reqItemsAmountTarget, isTaken);
                // The player's money decides, whether the quest is taken or not: a price of 50 is
                // met with exactly 50. A price of 0 or null gets no tile.
                if (step.Plan.Price is > 0 and var price) Tile().displayQuestSlot(price, GameData.money >= price);
                if (step.Plan.CouponPrice is > 0 and var coupons) Tile().displayQuestSlot(coupons, "coupon", GameData.coupon >= coupons);
                break;
        }
    }

    private void Ask(QuestRequirement wish, bool showsProgress)
    {
        var isComplete = showsProgress && wish.OnValidate();
        // Only the first thing found gets a tile, in the order money, job, item, resident. A wish
        // with both money and an item shows the money alone.
        if (wish.money.moneyAmount >= 1) Tile().displayQuestSlot(wish.money.moneyAmount, isComplete);
        else if (JobLibrary.instance.ReferenceJobList.ElementAtOrDefault(wish.job.jobID) is { } job)
            Tile().displayQuestSlot(job, isComplete);
        else if (wish.item.itemID >= 0) Show(wish.item.itemID, wish.item.countMax, wish.item.countActive, isComplete, wish.item.hiddenItem);
        else if (wish.talkedNPC.npcID != NPCAlias.none) Tile().displayQuestSlot(wish.talkedNPC.npcID, isComplete);
    }

    private void Ask(List<ItemEnum> items, Dictionary<ItemEnum, int> given, Dictionary<ItemEnum, int> wanted, bool showsProgress)
    {
        foreach (var item in items)
        {
            // An item without an entry counts as 0. With 2 given of 3 wanted the tile stays
            // incomplete.
            var (has, needs) = (given.GetValueOrDefault(item), wanted.GetValueOrDefault(item));
            Show((int)item, needs, has, showsProgress && has >= needs);
        }
    }

    /// <summary>Leaves out what is 0 or none.</summary>
    private void Give(int money, int item, int coupons)
    {
        if (money > 0) Tile().displayQuestSlot(money, false);
        if (item >= 0) Show(item);
        if (coupons > 0) Tile().displayQuestSlot(coupons, "coupon", false);
    }

    private void Show(int item, int wanted = 1, int given = 1, bool isComplete = false, bool isHidden = false)
    {
        // An id outside the list, such as -1, adds no tile.
        if (itemLibrary.instance.ReferenceItemList.ElementAtOrDefault(item) is { } record)
            Tile().displayQuestSlot(record, wanted, given, isHidden, isComplete, showItemDescription: true);
    }

    private questSlotScript Tile()
    {
        // Added before the caption is measured, so that Count includes it. With tiles 100 wide,
        // two need 200 and the caption keeps 220; three widen it to 300. The caller still has to
        // fill the returned tile.
        var tile = grid.Add(new questSlotScript());
        caption.Size = caption.Size with { X = Math.Max(LeastWidth, Count * tile.Size.X) };
        return tile;
    }
}
