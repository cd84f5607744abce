/*
 * Puts contradictory values into the static game state, lets DataLoader.conformData correct them
 * and checks what is left. The residents, pets, quests and item stores are static as well, so the
 * constructor resets the game before each case. The sound game shows the other side: a second
 * correction may change nothing. Some tests call a neighbouring step directly instead, such as the
 * review of one friendship, the forced sleep, the player's log or the history of coupons.
 */
using CoreGame;

namespace Tirovan.Tests;

public sealed class CorrectionTests : ContentTest
{
    /// <summary>
    /// xUnit makes a new instance for each test and each row of data, so no case sees what the one
    /// before it has set.
    /// </summary>
    public CorrectionTests() => DataLoader.resetData();

    /// <summary>
    /// One line of key and text for each kept value, so that a failed comparison names the value
    /// that has changed.
    /// </summary>
    private static string[] Everything() => [.. saveHelper.Kept.Select(value => $"{value.Key} {value.ToText()}")];

    /// <summary>
    /// Sets the home too, because a marriage in a smaller one is undone by the correction.
    /// </summary>
    private static void Marry(NPCAlias bride) => (GameData.KOSAN, GameData.MARRIED, GameData.WIFE_ID) = (3, 1, (int)bride);

    [Fact]
    public void A_sound_game_stays_as_it_is()
    {
        DataLoader.adjustTestingSceneData();
        Assert.Equal((10, true, false), (itemLibrary.getTotalItemCount(ItemEnum.friendshipToken),
            NPCDataLibrary.getPet("rusa01")!.hasHome, NPCDataLibrary.getPet("cat02")!.hasHome));
        Marry(NPCAlias.Isma);
        (GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.BABY_GENDER, GameData.WIFE_PREGNANTLEVEL) = (true, "Budi", 0, 100);
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.baby] = 1;
        // The first pass may still fill in what the test game lacks. Only the second one is
        // measured, and it must leave each value as it is.
        DataLoader.conformData();
        var before = Everything();
        DataLoader.conformData();
        Assert.Equal([], Everything().Except(before));
        Assert.Equal(("Budi", (int)NPCAlias.Isma, 100_000), (GameData.BABY_NAME, GameData.WIFE_ID, GameData.money));
        GameData.GAME_END = false;
    }

    /// <summary>
    /// Experience below the level is raised to fit it, as 30 becomes 99 at level 2. Experience
    /// above it raises the level instead, as 600 leads to level 5. Both end at level 5 and 500,
    /// even if the level was stored as 7.
    /// </summary>
    [Theory]
    [InlineData(0, 12, 0, 12)]
    [InlineData(2, 30, 2, 99)]
    [InlineData(2, 600, 5, 500)]
    [InlineData(7, 12, 5, 500)]
    public void Skills_fit_their_experience(int level, int xp, int levelAfter, int xpAfter)
    {
        (GameData.LUCK, GameData.LUCK_XP) = (level, xp);
        DataLoader.conformData();
        Assert.Equal((levelAfter, xpAfter), (GameData.LUCK, GameData.LUCK_XP));
    }

    /// <summary>
    /// Values are moved to the nearest end of their range: day 9 becomes 6, home 12 becomes 3 and
    /// week 0 becomes 1. Negative money becomes 0 without taking anything from the 300 in the bank.
    /// </summary>
    [Fact]
    public void Numbers_come_back_into_their_tables_and_debts_are_forgiven()
    {
        (GameData.CURRENT_WEEK, GameData.DAY, GameData.KOSAN, GameData.REFRIGATOR_UNIT) = (0, 9, 12, -1);
        (GameData.money, GameData.coupon, GameData.BANK_MONEY_SAVING) = (-5, -5, 300);
        DataLoader.conformData();
        Assert.Equal((1, 6, 3, 0), (GameData.CURRENT_WEEK, GameData.DAY, GameData.KOSAN, GameData.REFRIGATOR_UNIT));
        Assert.Equal((0, 0, 300), (GameData.money, GameData.coupon, GameData.BANK_MONEY_SAVING));
    }

    /// <summary>
    /// The first row is the only sound one. The others fail by the home or by the woman, and then
    /// both fields are cleared together, the wife to -1.
    /// </summary>
    [Theory]
    [InlineData(3, NPCAlias.Isma, true)]
    [InlineData(2, NPCAlias.Isma, false)]
    [InlineData(3, NPCAlias.Imas, false)]
    [InlineData(3, NPCAlias.none, false)]
    public void Only_a_house_and_a_possible_wife_make_a_marriage(int home, NPCAlias wife, bool isKept)
    {
        (GameData.KOSAN, GameData.MARRIED, GameData.WIFE_ID) = (home, 1, (int)wife);
        DataLoader.conformData();
        Assert.Equal(isKept, GameData.MARRIED == 1);
        Assert.Equal(isKept ? (int)wife : -1, GameData.WIFE_ID);
    }

    /// <summary>
    /// The recorded feast decides and not the stored ownership. Whoever gets the stall through the
    /// correction has already taken today's share; whoever had it before can still take his.
    /// </summary>
    [Theory]
    [InlineData(0, true, false, false)]
    [InlineData(2024, false, true, true)]
    [InlineData(2024, true, true, false)]
    public void The_kolak_stall_belongs_to_who_has_earned_it(int feast, bool owned, bool owns, bool hasTakenToday)
    {
        GameData.BIGEVENT[(int)BigEventTypeName.EidFitr] = feast;
        GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS = owned;
        DataLoader.conformData();
        Assert.Equal((owns, hasTakenToday),
            (GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS, GameData.PLAYER_GET_CANDIED_FRUITS_DAILY));
    }

    [Fact]
    public void Residents_remember_the_heart_events_that_were_played()
    {
        // Two events lift Isma to level 2 with matching experience. Imas has a similar name to
        // TehImas but must stay at 0, so events have to be matched to the exact resident.
        cutsceneTitleEnum[] played =
            [cutsceneTitleEnum.IsmaHeartEvent1, cutsceneTitleEnum.IsmaHeartEvent2, cutsceneTitleEnum.TehImasHeartEvent1];
        foreach (var title in played)
            GameData.EVENT_COMPLETED[(int)title] = 1;
        // A second date that was accepted counts as proof as well: Citra reaches level 4, and her
        // third heart event is marked as played.
        QuestManager.takenSecondDateQuest = [new() { owner = (int)NPCAlias.Citra }];
        DataLoader.conformData();
        NPCData Who(NPCAlias alias) => NPCDataLibrary.getCharacter(alias)!;
        var isma = Who(NPCAlias.Isma);
        Assert.Equal((2, 69, true), (isma.relationshipLevel, isma.relationshipXp, isma.firstMeetCutscenePlayed));
        Assert.False(Who(NPCAlias.TehImas).firstMeetCutscenePlayed);
        Assert.Equal((1, 0), (Who(NPCAlias.TehImas).relationshipLevel, Who(NPCAlias.Imas).relationshipLevel));
        Assert.Equal((4, 1), (Who(NPCAlias.Citra).relationshipLevel, GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.CitraHeartEvent3]));
    }

    /// <summary>Not even when he has married somebody else meanwhile.</summary>
    [Fact]
    public void Loading_does_not_give_a_deceived_woman_her_hearts_back()
    {
        var isma = NPCDataLibrary.getCharacter(NPCAlias.Isma)!;
        // Three events that were seen would normally raise her level again. The answer of -1 to
        // the second date has to outweigh them.
        for (var heart = 1; heart <= 3; heart++) GameData.Seen(Enum.Parse<cutsceneTitleEnum>($"IsmaHeartEvent{heart}")) = 1;
        (isma.relationshipLevel, isma.relationshipXp, isma.secondDateAnswer) = (1, GameData.m_requiredXP[0] + 1, -1);
        Marry(NPCAlias.Citra);
        // Run twice, because the first pass could leave values behind from which the second would
        // raise her after all.
        DataLoader.conformData();
        DataLoader.conformData();
        Assert.Equal(1, isma.relationshipLevel);
    }

    /// <summary>
    /// The limit depends on the resident and on the marriage. Tio stops at level 3 with 149 while
    /// the player is single, even if level 4 was stored, and at 5 with 499 once he is married. Joko
    /// keeps his 160 at level 3. A wife gets to level 7.
    /// </summary>
    [Theory]
    [InlineData(NPCAlias.Tio, false, 0, 160, 3, 149)]
    [InlineData(NPCAlias.Tio, false, 4, 0, 3, 149)]
    [InlineData(NPCAlias.Tio, true, 0, 600, 5, 499)]
    [InlineData(NPCAlias.Joko, false, 0, 160, 3, 160)]
    [InlineData(NPCAlias.Isma, false, 4, -5, 4, 149)]
    [InlineData(NPCAlias.Isma, true, 5, 2000, 7, 1499)]
    public void A_friendship_grows_as_far_as_its_kind_allows(NPCAlias who, bool isMarried, int level, int xp, int levelAfter, int xpAfter)
    {
        if (isMarried) Marry(NPCAlias.Isma);
        var resident = NPCDataLibrary.getCharacter(who)!;
        (resident.relationshipLevel, resident.relationshipXp) = (level, xp);
        // Called for one resident, so that the other corrections cannot influence the numbers.
        DataLoader.ReviewNPCRelationship(resident);
        Assert.Equal((levelAfter, xpAfter), (resident.relationshipLevel, resident.relationshipXp));
    }

    [Fact]
    public void A_birth_without_a_child_has_not_happened()
    {
        // The same flags as in the sound game, but without a name for the child. That is enough to
        // take back both the birth and its event, so that it can still happen.
        Marry(NPCAlias.Isma);
        (GameData.WIFE_HASBABY, GameData.WIFE_PREGNANTLEVEL) = (true, 100);
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.baby] = 1;
        DataLoader.conformData();
        Assert.False(GameData.WIFE_HASBABY);
        Assert.Equal(0, GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.baby]);
    }

    [Fact]
    public void Story_things_exist_once_and_tickets_end_with_the_wedding()
    {
        // Three copies in two places must shrink to one in all. The ticket is taken away because
        // the player is married.
        GameData.Backpack[1] = new((int)ItemEnum.TekaTeki);
        GameData.INVENTORY_ITEM[(int)ItemEnum.TekaTeki] = 2;
        GameData.Backpack[0] = new((int)ItemEnum.TiketFunPark);
        Marry(NPCAlias.Isma);
        DataLoader.conformData();
        Assert.Equal(1, itemLibrary.getTotalItemCount(ItemEnum.TekaTeki));
        Assert.Equal(0, itemLibrary.getTotalItemCount(ItemEnum.TiketFunPark));
    }

    [Fact]
    public void A_fridge_keeps_what_it_has_room_for()
    {
        // Two kinds more than the fridge has room for. The first fifteen of the list stay, and the
        // last two move to the cupboard with their number and days left.
        InventoryItemBase[] food = [.. itemLibrary.instance.ReferenceItemList.Where(item => item.type == itemTypeEnum.consumable).Take(17)];
        foreach (var item in food)
            (GameData.REFRIGATOR_ITEM[item.libraryIndex], GameData.REFRIGATOR_ITEM_EXPIRED[item.libraryIndex]) = (2, 3);
        // Marks the freshening of old food as done; the three days set above would otherwise not
        // be certain to last until the assertion.
        GameData.HAS_CONFORM_EXPIRED_FOOD = true;
        DataLoader.conformData();
        Assert.Equal(food[..15], food.Where(item => ItemStore.HomeFridge.Count(item) == 2));
        Assert.All(food[15..], item => Assert.Equal((2, 3), (ItemStore.Cupboard.Count(item), ItemStore.Cupboard.DaysLeft(item))));
    }

    [Fact]
    public void Alex_has_one_daily_quest_and_a_husband_no_dating_quest()
    {
        Quest First() => new() { owner = (int)NPCAlias.Alex };
        // Alex has two quests on offer and one taken, which is two too many. With the taken one
        // kept, Tio's is left on offer, so each list has one entry.
        QuestManager.AvailableDailyQuest = [First(), First(), new() { owner = (int)NPCAlias.Tio }];
        QuestManager.takenDailyQuest = [First()];
        QuestManager.takenGuidanceQuest = [new() { questType = GuidanceQuestType.DatingAnyGirls }];
        DataLoader.conformData();
        Assert.Single(QuestManager.AvailableDailyQuest);
        Assert.Single(QuestManager.takenDailyQuest);
        Assert.Single(QuestManager.takenGuidanceQuest);

        // The same dating quest was allowed a moment ago; only the wedding makes it go.
        Marry(NPCAlias.Isma);
        DataLoader.conformData();
        Assert.Empty(QuestManager.takenGuidanceQuest);
    }

    [Fact]
    public void Food_from_before_it_could_spoil_begins_fresh_once()
    {
        // Neither egg has been given any days, neither the one in the backpack nor the three in
        // store. Both places must get the full time of the item.
        var egg = itemLibrary.Get(ItemEnum.Telur);
        (GameData.Backpack[0], GameData.INVENTORY_ITEM[egg.libraryIndex]) = (new(egg.libraryIndex), 3);
        DataLoader.conformData();
        Assert.Equal((egg.expiredDay, egg.expiredDay), (GameData.Backpack[0].DaysLeft, ItemStore.Cupboard.DaysLeft(egg)));

        // An egg with one day left must not be freshened when the game is loaded again, or food
        // would last for ever.
        GameData.Backpack[0] = new(egg.libraryIndex, 1);
        DataLoader.conformData();
        Assert.Equal(1, GameData.Backpack[0].DaysLeft);
    }

    /// <summary>
    /// Six friends have given six tokens, and the two at level 5 a golden one each. What was spent
    /// is taken off: a fishery at 2 costs three tokens, at 3 also a golden one; a witness costs
    /// one; a room three and a golden one. The stock is filled up to the rest, so 2 become 6 and
    /// not 8, while a surplus of 10 stays.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 0, false, 6, 2)]
    [InlineData(10, 0, 0, false, 10, 2)]
    [InlineData(0, 2, 0, false, 3, 2)]
    [InlineData(0, 3, 0, false, 3, 1)]
    [InlineData(0, 0, 1, false, 5, 2)]
    [InlineData(0, 0, 0, true, 3, 1)]
    public void Friends_have_given_the_tokens_that_were_not_spent(
        int owned, int fishery, int witnesses, bool hasRoom, int tokens, int golden)
    {
        if (hasRoom) GameData.localApartments = [new() { RoomId = "1" }];
        // Marriage lets Tio keep level 5; for a single player he is held at 3, and his tokens
        // would be missing from the count.
        Marry(NPCAlias.Isma);
        NPCAlias[] friends = [NPCAlias.Alex, NPCAlias.Tio, NPCAlias.Lina, NPCAlias.Rara, NPCAlias.Arpat, NPCAlias.Nabila];
        foreach (var (i, friend) in friends.Index()) NPCDataLibrary.getCharacter(friend)!.relationshipLevel = i < 2 ? 5 : 4;
        (GameData.INVENTORY_ITEM[(int)ItemEnum.friendshipToken], GameData.unlockedVillageBuildings[2]) = (owned, fishery);
        GameData.BASKORO_ARRESTED_EVENT[3] = witnesses;
        DataLoader.conformData();
        Assert.Equal((tokens, golden),
            (itemLibrary.getTotalItemCount(ItemEnum.friendshipToken), itemLibrary.getTotalItemCount(ItemEnum.GoldenFriendshipToken)));
    }

    [Fact]
    public void Furniture_above_the_limit_goes_back_into_store()
    {
        // Three pieces more than the 200 that a room may hold. They are counted in the store under
        // their item id, 20, and are not lost.
        GameData.localApartments = [new() { Furnitures = [.. Enumerable.Range(0, 203).Select(_ => new ApartmentItems { itemId = 20 })] }];
        DataLoader.conformData();
        Assert.Equal((200, 3), (GameData.localApartments[0].Furnitures.Count, GameData.APARTMENT_INVENTORY[20]));
    }

    /// <summary>
    /// The first two rows stand on both sides of the limit: at 1559 the player may stay up, at 1560
    /// he may not. Without energy he must sleep at any time.
    /// </summary>
    [Theory]
    [InlineData(1559, 1, false)]
    [InlineData(1560, 1, true)]
    [InlineData(600, 0, true)]
    public void Night_and_weakness_send_the_player_to_bed(int time, int energy, bool mustSleep)
    {
        (GameData.currentTime, GameData.energy) = (time, energy);
        Assert.Equal(mustSleep, DataLoader.checkForcedSleep());
    }

    [Fact]
    public void The_log_counts_the_seconds_of_one_player_in_one_entry()
    {
        DataLoader.UpdatePlayerLogsList();
        // The session may already have a length when the log begins, so only the growth from here
        // on is compared.
        var start = GameData.PLAYER_LOGS.PlayerGameSession;
        Host.Run(30);
        DataLoader.UpdatePlayerLogsList();
        Host.Run(12);
        DataLoader.UpdatePlayerLogsList();
        // 30 and 12 seconds add up to 42 in the same entry; one second may be lost to rounding.
        // Counting only the last stretch would give 12.
        Assert.InRange(Assert.Single(GameData.PLAYER_LOGS_LIST).PlayerGameSession - start, 41, 42);
    }

    [Fact]
    public void Thirty_uses_of_coupons_are_remembered()
    {
        // Each use has a different price, so the texts show which one was dropped: the newest, 31,
        // stands first, and the oldest one left is 2.
        for (var i = 1; i <= 31; i++) Price.Coupons(i).Take("hint");
        Assert.Equal("31|||Coupon|||hint", GameData.USING_COUPON_HISTORY[0]);
        Assert.Equal("2|||Coupon|||hint", GameData.USING_COUPON_HISTORY[^1]);
        Assert.Equal(30, GameData.USING_COUPON_HISTORY.Count);
    }
}
