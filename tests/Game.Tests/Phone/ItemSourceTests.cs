/*
 * Compares what ItemSources promises with what the game hands out. For each kind of source,
 * GivenBy runs the real shop, draw, recipe or request behind a place, and a promised item that
 * never comes out is a fault. Other tests go the opposite way, from what quests and buildings want
 * to whether it can be had, with WithinReach following the chains of recipes, seeds and swaps. The
 * helpers change GameData and QuestManager as they go and are mostly lazy sequences, so that work
 * happens only while a caller enumerates them.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Phone;

/// <summary>What the search promises is tried out with the shops, draws and requests of the game.</summary>
public sealed class ItemSourceTests : PhoneTest
{
    /// <summary>
    /// Leaves out the items of type unused, so neither the promises nor the gaps of those are
    /// looked at.
    /// </summary>
    private static IEnumerable<ItemEnum> Items =>
        itemLibrary.instance.ReferenceItemList.Where(item => item.type != itemTypeEnum.unused).Select(item => (ItemEnum)item.libraryIndex);

    /// <summary>
    /// Checks one direction only: a promised item must be given, but an item that is given without
    /// being promised is not reported.
    /// </summary>
    [Theory]
    [InlineData(SourceKind.Shop), InlineData(SourceKind.Recycling), InlineData(SourceKind.Recipe), InlineData(SourceKind.Fishing)]
    [InlineData(SourceKind.Treasure), InlineData(SourceKind.Rubbish), InlineData(SourceKind.Mound), InlineData(SourceKind.Garden)]
    [InlineData(SourceKind.Errand), InlineData(SourceKind.Friendship), InlineData(SourceKind.Farm), InlineData(SourceKind.Child)]
    [InlineData(SourceKind.Wife), InlineData(SourceKind.Business), InlineData(SourceKind.Swap), InlineData(SourceKind.Quest)]
    public void Every_source_gives_what_it_is_named_for(SourceKind kind)
    {
        // Grouped by place, so that a costly trial runs once for all items of that place. The
        // lookup is built at once, before any trial changes the game's state, and it accepts null
        // as a key for sources without a place.
        var promises = Items.SelectMany(item => ItemSources.Of(item).Where(source => source.Kind == kind).Select(source => (item, source)))
            .ToLookup(promise => promise.source.Where);
        // Without this, a kind that no item has any more would pass with nothing tried.
        Assert.NotEmpty(promises);
        Faults.None(promises.SelectMany(place =>
        {
            // The set runs the lazy trial to its end here, before the next place is tried.
            var given = GivenBy(kind, place.Key).ToHashSet();
            return place.Where(promise => !given.Contains((int)promise.item)).Select(lie => $"{lie.item}: {lie.source.Text}");
        }));
    }

    /// <summary>No place in the game hands out the diplomas.</summary>
    [Fact]
    public void Next_to_nothing_is_without_an_answer() => Faults.None(Items.Where(item => ItemSources.Of(item).Length == 0)
        .Except([ItemEnum.IjasahPlayer_questOnly, ItemEnum.IjasahIstri_questOnly])
        .Select(item => $"{item} can be got nowhere: no shop, find, recipe, plant or quest of the tables gives it"));

    [Fact]
    public void One_answer_leads_from_a_wire_down_to_the_charcoal()
    {
        // The wire's own parts have parts in turn; the list must reach down to them and name none
        // twice.
        var parts = ItemSources.PartsOf(ItemEnum.kawat).Select(one => one.Part).ToArray();
        Assert.Contains(ItemEnum.PlatBaja, parts);
        Assert.Contains(ItemEnum.briketArang, parts);
        Assert.Equal(parts.Distinct(), parts);
    }

    [Fact]
    public void Whatever_a_quest_can_ask_for_has_a_source()
    {
        // Tables from which quests draw what they ask for; each row's objValue is the number of an
        // item.
        Randomizer.ProbItem<int>[][] drawn =
        [
            itemData.itemQuestProb, itemData.fishProbQuest, itemData.fishProbQuestNoRare, itemData.vegetableProbNgidam, itemData.craftedToy,
            itemData.thingsOfBeginners, itemData.fishOfBeginners, itemData.huntItemBaby, itemData.huntItemChild,
        ];
        ItemEnum[] wanted =
        [
            .. Enum.GetValues<CommonQuestType>().SelectMany(quest => QuestLibrary.instance.Find(quest).Wants.Keys),
            .. Enum.GetValues<GuidanceQuestType>().SelectMany(quest => QuestLibrary.instance.Find(quest).Wants.Keys),
            .. drawn.SelectMany(table => table).Select(row => (ItemEnum)row.objValue),
            .. itemData.JokoAsihQuestItemMarried.Concat(itemData.JokoAsihQuestItemNoMarried).Concat(itemData.Lunar2025QuestItem)
                .SelectMany(step => step),
            .. itemData.CookingItemsList.Values, .. itemData.StationaryItemsList.Values, .. itemData.ListTehImasGrievingItem,
            .. ResourceLibrary.instance.ListExtraNPC.Values.SelectMany(people => people).Select(stranger => stranger.itemType),
            // Nobody asks for the diplomas
            .. Items.Where(item => $"{item}".EndsWith("_questOnly", StringComparison.OrdinalIgnoreCase))
                .Except([ItemEnum.IjasahPlayer_questOnly, ItemEnum.IjasahIstri_questOnly]),
        ];
        // Negative numbers stand for groups or for nothing in particular, not for one item, and
        // are passed over. Except also drops duplicates, so an item wanted by five quests is
        // reported once.
        Faults.None(wanted.Where(item => item >= 0).Except(WithinReach()).Select(item => $"{item} is asked for but can be got nowhere"));
    }

    /// <summary>Two buildings once wanted the same token, and there was only one.</summary>
    [Fact]
    public void What_stories_give_is_enough_for_everybody_who_builds_with_it()
    {
        // Kinds that give a thing once and not again. An item that has only such sources must not
        // be building material at all, since even 1 is more than the 0 allowed; loveToken alone
        // may be wanted up to Honeymoon.Tokens times.
        SourceKind[] once = [SourceKind.Told, SourceKind.Quest, SourceKind.Swap, SourceKind.Present];
        // Adds up the counts per item over all buildings and open missions together, since each of
        // them uses up its own share. OfType drops the targets that have no construction.
        var wanted = Enum.GetValues<itemToBuild>().Select(target => Construction.Of(target)?.Materials)
            .Concat(Missions.Open.Select(mission => mission.Materials)).OfType<Materials>().SelectMany(materials => materials.Things)
            .GroupBy(thing => thing.Item, thing => thing.Count);
        Faults.None(wanted.Where(thing => ItemSources.Of(thing.Key).All(source => once.Contains(source.Kind)))
            .Where(thing => thing.Sum() > (thing.Key == ItemEnum.loveToken ? Honeymoon.Tokens : 0))
            .Select(thing => $"{thing.Sum()} times {thing.Key} are wanted"));
    }

    [Theory]
    [InlineData(CommonQuestType.LunarQuest04, ItemEnum.Petasan), InlineData(CommonQuestType.IdulAdha2025Quest4, ItemEnum.keranAir)]
    public void Bu_Noer_is_named_while_she_helps_with_a_story(CommonQuestType story, ItemEnum item)
    {
        // Tried before and after the story is given, since the promise must appear with it; the
        // shop's own rows then have to agree.
        Assert.DoesNotContain(ItemSources.Of(item), source => source.Where is popupName.buyWarung);
        QuestManager.Give(story, showReminder: false);
        Assert.Contains(ItemSources.Of(item), source => source.Where is popupName.buyWarung);
        Assert.Contains((int)item, OnSale(popupName.buyWarung, 0));
    }

    [Fact]
    public void A_husband_is_not_sent_to_buy_tickets_for_a_date()
    {
        Assert.NotEmpty(ItemSources.Of(ItemEnum.TiketBioskop));
        GameData.MARRIED = 1;
        Assert.Empty(ItemSources.Of(ItemEnum.TiketBioskop));
    }

    /// <summary>
    /// Compares the tables by reference: both scenes must lead to the very same table, not to two
    /// equal ones.
    /// </summary>
    [Theory]
    [InlineData(sceneName.bojongLima_outdoorKiri, sceneName.bojongLima_outdoorKanan)]
    [InlineData(sceneName.outdoor_downtown, sceneName.inside_bank), InlineData(sceneName.outdoor_downtown, sceneName.inside_lobby)]
    public void Pets_dig_up_the_same_in_all_of_a_part_of_the_world(sceneName named, sceneName other) =>
        Assert.Same(itemData.MoundIn($"{named}"), itemData.MoundIn($"{other}"));

    [Fact]
    public void A_swap_that_is_over_is_no_longer_promised()
    {
        Assert.Contains(ItemSources.Of(ItemEnum.terpal), source => source.Kind == SourceKind.Swap);
        NPCPlacer.extraNPCOnQuestCompleteCheck("questTerpal");
        Assert.DoesNotContain(ItemSources.Of(ItemEnum.terpal), source => source.Kind == SourceKind.Swap);
    }

    /// <summary>A recipe, a seed or a swap counts only when what it takes can be had too.</summary>
    private static HashSet<ItemEnum> WithinReach()
    {
        // Asked once for all items, since the rounds below go through them again and again.
        var sources = Items.ToDictionary(item => item, ItemSources.Of);
        // Grows in rounds. The first takes each item with a source that needs nothing, the next
        // what can be made from those, and so on until a round adds nothing. Two recipes that only
        // feed each other never get in. Each round is finished into an array before the set grows,
        // so it sees only earlier rounds.
        HashSet<ItemEnum> had = [];
        while (sources.Keys.Except(had).Where(CanBeHad).ToArray() is [_, ..] more) had.UnionWith(more);
        return had;

        // One source is enough, but all that this source needs must be in reach already.
        bool CanBeHad(ItemEnum item) => sources[item].Any(source => Needs(source).All(had.Contains));

        // A recipe needs all its ingredients, a harvest its seed and a swap the thing handed over.
        // Whatever falls through to the last case needs nothing and is in reach from the first
        // round.
        static IEnumerable<ItemEnum> Needs(ItemSource source) => source.Where switch
        {
            (CraftingPlace, craftingRecipe recipe) => recipe.recipeIngredients.Select(thing => (ItemEnum)OneOf(thing)),
            ItemEnum seed => [seed],
            extraNPC stranger => [stranger.itemType],
            _ => [],
        };
    }

    /// <summary>
    /// Recipes may name a group by a negative number; the first item that fits stands for it. First
    /// throws if no item does.
    /// </summary>
    private static int OneOf(int thing) => thing >= 0 ? thing : (int)Items.First(item => itemData.validateItemGroup((int)item, thing));

    /// <summary>
    /// Chooses the trial by kind and place, and draws often enough for rare items to turn up. A
    /// pair that no case matches gives nothing, so its promises become faults; this also happens to
    /// rubbish and mounds in a scene that has none of the places listed in GameData. The warung
    /// gets 150 days instead of 7, which is at least 21 rounds for each day of the week.
    /// </summary>
    private IEnumerable<int> GivenBy(SourceKind kind, object? where) => (kind, where) switch
    {
        (SourceKind.Shop, popupName shop) =>
            Enumerable.Range(0, shop == popupName.buyWarung ? 150 : 7).SelectMany(day => OnSale(shop, day)),
        (SourceKind.Recycling, string grade) =>
            recycleManMenu.For(grade switch { "tX_low" => 3, "tX_medium" => 90, _ => 900 }).Prizes.Select(item => (int)item),
        (SourceKind.Recipe, (CraftingPlace station, craftingRecipe recipe)) =>
            RecipeBook.Find(station.Recipes, [.. recipe.recipeIngredients.Select(OneOf)], recipe.recipeRequiredLevel)?.recipeResults ?? [],
        (SourceKind.Fishing, fishingLocation water) => Often(10_000, turn =>
        {
            // The part of the day runs through five values and the level through 4 and 5, so ten
            // turns meet each pair once: turn 7 is the third part with level 5.
            GameData.daypart = dayPart.morning + turn % 5;
            return [Catch.generateFish(water, 4 + turn % 2)!.libraryIndex];
        }),
        (SourceKind.Treasure, fishingLocation water) => Drawn(itemData.TreasureIn(water)),
        (SourceKind.Rubbish, sceneName scene) when SceneFile.Load($"{scene}").Rubbish.Keys.Intersect(GameData.garbagePlaces).Any() =>
            Often(30_000, turn => [new Finds($"{scene}").generateItemIndex(4 + turn % 2)]),
        (SourceKind.Mound, sceneName scene) when SceneFile.Load($"{scene}").Mounds.Keys.Intersect(GameData.petTreasurePlaces).Any() =>
            Drawn(itemData.MoundIn($"{scene}")),
        (SourceKind.Garden, ItemEnum seed) => Often(20, _ => Rewards(
            Yield.OfHarvest(plantLibrary.instance.ReferencePlantList[plantLibrary.getPlantIDFromSeedIndex((int)seed, Seeds.Tree)]))),
        (SourceKind.Errand, _) => Often(2000, _ => ForAnErrand()),
        (SourceKind.Friendship, _) => Often(6, ForFriendship),
        (SourceKind.Farm, _) => [Livestock.Chickens.Product.libraryIndex, Livestock.Cows.Product.libraryIndex],
        (SourceKind.Child, NPCAlias giver) => ForAToy(giver),
        (SourceKind.Child, _) => Often(40, ForShopping),
        (SourceKind.Wife, _) => Often(2000, turn => GameData.WIFE_SKILL.Index().ToArray().Select(skill =>
        {
            // Each skill stands at 0 on even turns and at 1 on odd ones, and is set right before
            // its request is drawn.
            GameData.WIFE_SKILL[skill.Index] = turn % 2;
            return itemLibrary.getHusbandRequestItem(skill.Index);
        })),
        (SourceKind.Business, _) => Often(1000, _ => itemData.wifeBusinessBigItems.Keys.SelectMany(room =>
        {
            // Leaves its draw in GameData, which has to be read before the next room is drawn.
            itemLibrary.setRandomWifeItemBusiness(room);
            return GameData.WIFE_BUSINESS_ITEMS_WILL_GET;
        })),
        (SourceKind.Swap, extraNPC stranger) => ForASwap(stranger),
        (SourceKind.Quest, CommonQuestType quest) => new CommonQuest { questType = quest }.Plan.Reward.Items.Select(item => (int)item),
        _ => [],
    };

    private static IEnumerable<int> Often(int times, Func<int, IEnumerable<int>> draw) => Enumerable.Range(0, times).SelectMany(draw);

    /// <summary>
    /// With 30,000 draws, a find with a chance of one in 3,000 is still expected ten times.
    /// </summary>
    private static IEnumerable<int> Drawn(Randomizer.ProbItem<int>[] table) =>
        Often(30_000, turn => [itemLibrary.GetRandomItem(4 + turn % 2, GameData.MAX_STAT_LEVEL, table, false, false)]);

    private static IEnumerable<int> Rewards(IEnumerable<QuestReward> rewards) => rewards.Select(reward => reward.itemID);

    private IEnumerable<int> OnSale(popupName shop, int day)
    {
        // Must come before the stocks are generated and the shop is opened, so that both belong to
        // the same day. Day 9 counts as 2.
        GameData.DAY = day % 7;
        DataLoader.generateBuNoerInventory();
        DataLoader.generateBookstoreInventory();
        DataLoader.generatePakTatangInventory();
        Popups.InstantiatePopup(shop);
        Host.Frame();
        var names = Stage.PopUpObject!.Tree().OfType<ShopRow>().Select(row => row.Name).ToHashSet();
        // The rows carry only names, so they are matched back to items by name; items that share a
        // name would all count as on sale.
        return Items.Where(item => names.Contains(itemLibrary.GetItemName(item))).Select(item => (int)item);
    }

    private static IEnumerable<int> ForAnErrand()
    {
        var tio = NPCDataLibrary.getCharacter(NPCAlias.Tio)!;
        (tio.friendshipStatus, tio.relationshipLevel) = (1, 1);
        // Runs thousands of times over; without clearing, the errands would pile up and Single
        // would throw.
        QuestManager.AvailableDailyQuest.Clear();
        QuestManager.startNewDailyQuest(QuestCategory.GatherItem, NPCAlias.Tio);
        return Rewards(QuestManager.AvailableDailyQuest.Single().rewards);
    }

    /// <summary>
    /// The level is the turn of Often, so levels 0 to 5 are tried, each with a conversation of its
    /// own.
    /// </summary>
    private IEnumerable<int> ForFriendship(int level)
    {
        var tio = NPCDataLibrary.getCharacter(NPCAlias.Tio)!;
        tio.relationshipLevel = level;
        return Received(() => new RelationshipIncreasePacket(tio).startConversation(Stage));
    }

    private IEnumerable<int> ForASwap(extraNPC stranger) =>
        Received(() => NPCPlacer.extraNPCOnQuestCompleteCheck(stranger.onMissionCompleteCheck));

    /// <summary>The items of which the player has more after he has read everything to its end.</summary>
    private IEnumerable<int> Received(Action begin)
    {
        var before = Items.ToDictionary(item => item, itemLibrary.getTotalItemCount);
        begin();
        // Goes on until no popup but the quick belt is open. The limit of 30 keeps a conversation
        // that never closes from hanging the test.
        for (var i = 0; i < 30 && Stage.PopUpObject is { IsQuickBelt: false }; i++)
        {
            Host.Run(0.4f);
            Press(Key.Enter);
        }
        // Counted now and not lazily, because the next trial changes the bag again.
        return [.. Items.Where(item => itemLibrary.getTotalItemCount(item) > before[item]).Select(item => (int)item)];
    }

    private static IEnumerable<int> ForAToy(NPCAlias giver)
    {
        QuestManager.checkChildAbilityToysQuests();
        return Rewards(QuestManager.AvailableAbilityToyQuest.Single(quest => quest.owner == (int)giver).rewards);
    }

    /// <summary>
    /// Even turns have the child's room complete and odd ones do not, so 40 turns try each state 20
    /// times. PlanShopping fills in itemToShop, which is read afterwards.
    /// </summary>
    private static IEnumerable<int> ForShopping(int turn)
    {
        (GameData.CHILD_GROWTHLEVEL, GameData.CHILDROOM_COMPLETE) = (GameData.ChildsmallLevel, turn % 2 == 0);
        var quest = new ChildGrowthQuest();
        ChildNeeds.PlanShopping(quest);
        return [quest.itemToShop];
    }
}
