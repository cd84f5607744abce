/*
 * Plays single nights and checks what the morning brings in money, home, garden, food, dates and
 * words. A test writes the evening's state into static GameData, calls the inherited Sleep and
 * reads the texts of the resulting popups through Said; a few call DataLoader.dayStartCheck,
 * Moving, Dates or NewDay directly. The day that is set is the evening before, so a Sunday rule is
 * tested from Saturday. Where TownNews.Listen is called, its place among the assignments matters,
 * because it takes note of the state at that moment.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Days;

/// <summary>Single rules of the night.</summary>
public sealed class MorningTests : NightTest
{
    /// <summary>Day, week, money and home of the evening;
    /// then what is said in the morning, and the money and the home that are left.</summary>
    [Theory]
    [InlineData(4, 3, 5000, 0, "tX_payTomorrow", 5000, 0)]
    [InlineData(0, 3, 299, 0, "tX_workHard", 299, 0)]
    [InlineData(0, 3, 300, 0, "tX_debtReady", 300, 0)]
    [InlineData(4, 11, 0, 0, null, 0, 0)]
    [InlineData(6, 20, 150, 2, "tX_kickedFromDorm", 150, 0)]
    [InlineData(6, 20, 200, 2, "tX_dormPayment_BuTuti", 0, 2)]
    [InlineData(6, 20, -5, 3, null, -5, 3)]
    [InlineData(6, 20, 100, 1, "tX_dormPayment_Lela", 0, 1)]
    [InlineData(6, 2, 350, 1, "tX_dormPayment_Lela", 250, 1)]
    public void Debts_and_rent(int day, int week, int money, int home, string? text, int left, int homeAfter)
    {
        (GameData.DAY, GameData.CURRENT_WEEK, GameData.money, GameData.KOSAN, GameData.MORNING_CALL_WEEK) = (day, week, money, home, week + 1);
        // By the rows, home 1 costs 100 and home 2 costs 200. So 350 leaves 250, while 150 falls
        // short of 200: nothing is taken, but the home is lost and becomes 0.
        var said = Said(Sleep());
        // The text is compared up to its first VAR, where the game puts in a value. Single also
        // makes sure that nothing else is said that morning.
        if (text == null) Assert.Empty(said);
        else Assert.StartsWith(TextLibrary.showText(text).Split("VAR")[0], Assert.Single(said));
        Assert.Equal((left, homeAfter), (GameData.money, GameData.KOSAN));
        // The scene is looked at after one more frame. Who was thrown out wakes up in the
        // storeroom, anyone else at home.
        Host.Frame();
        Assert.Equal(text == "tX_kickedFromDorm" ? "inside_gudangPakRT" : "inside_rumah", App.Scenes.Current!.Name);
    }

    /// <summary>
    /// The rent is 200 and the purse holds 150, so 50 are missing. Savings of 50 just cover that,
    /// 500 leave 450, and 49 are not enough: then neither savings nor purse are touched and the
    /// home is lost.
    /// </summary>
    [Theory, InlineData(50, 2, 0, 0), InlineData(49, 0, 150, 49), InlineData(500, 2, 0, 450)]
    public void Savings_pay_what_the_purse_lacks_for_the_rent(int savings, int home, int money, int saved)
    {
        (GameData.DAY, GameData.CURRENT_WEEK, GameData.money, GameData.KOSAN) = ((int)dayEnum.Sunday, 20, 150, 2);
        GameData.BANK_MONEY_SAVING = savings;
        Assert.Equal(home > 0, Said(Sleep()).Contains(TextLibrary.showText("tX_rentFromSavings", "50")));
        Assert.Equal((home, money, saved), (GameData.KOSAN, GameData.money, GameData.BANK_MONEY_SAVING));
    }

    /// <summary>The room costs 100. The evening's notice waits until the open one is closed, so pay that comes meanwhile counts.</summary>
    [Theory, InlineData(40, 59, 0, true), InlineData(40, 60, 0, false), InlineData(40, 0, 60, false)]
    public void On_Sunday_evening_he_notices_once_that_the_rent_is_not_there(int money, int savings, int pay, bool isShort)
    {
        (GameData.DAY, GameData.KOSAN, GameData.money, GameData.BANK_MONEY_SAVING) = ((int)dayEnum.Sunday, 1, money, savings);
        // This notice is open before the evening begins, so that the one about the rent has to
        // wait behind it.
        Stage.summonNotice("At work");
        var work = Stage.PopUpObject!;
        // Evening begins twice to show that a second call adds no second notice.
        for (var i = 0; i < 2; i++) new DaySystem().EveningBegan();
        Assert.Same(work, Stage.PopUpObject);
        // The pay arrives while the first notice is still open. With 40 in the purse, 60 more
        // reach the rent of 100, whether they are pay or savings.
        GameData.money += pay;
        work.closeMenu();
        Host.Frame();
        // 40 and 59 make 99, and the notice names this sum. With 100 no such notice may open.
        Assert.Equal(isShort, (Stage.PopUpObject as DialogueSystem)?.currentSentence.Contains("Rv 99") == true);
        // Closing the notice must leave none behind, which is where a doubled one would show.
        Stage.PopUpObject?.closeMenu();
        Assert.Null(Stage.PopUpObject);
    }

    /// <summary>The player owes 300, and a shift as a sweeper pays 54.</summary>
    [Theory]
    [InlineData(300, true, "tX_payTomorrow"), InlineData(246, true, "tX_payTomorrow_shift")]
    [InlineData(245, true, "tX_payTomorrow_short"), InlineData(299, false, "tX_payTomorrow_short")]
    public void Saturday_s_words_fit_the_money(int money, bool hasJob, string text)
    {
        (GameData.DAY, GameData.CURRENT_WEEK, GameData.money) = ((int)dayEnum.Friday, 3, money);
        (GameData.selectedJob, GameData.JOB_EXPERIENCE_DATA[(int)jobType.TukangSapu]) = ((int)jobType.TukangSapu, hasJob ? 1 : 0);
        // Friday's sleep leads to Saturday. 300 pays the debt at once, 246 with the 54 of a shift
        // makes exactly 300, and 245 makes only 299. Without the job even 299 is too little, as no
        // shift can add to it.
        Assert.Equal([TextLibrary.showText(text, "300", $"{money}")], Said(Sleep()));
    }

    [Fact]
    public void One_quiet_morning_a_week_begins_with_the_street_or_with_somebody_whom_he_knows()
    {
        // The expected callers of nine weeks in a row. Noises of the street alternate with
        // residents, and after eight weeks the Rooster comes round again.
        string[] order = ["Rooster", "BuNoer", "Kettle", "Lina", "Vegetables", "GengGosip", "Broom", "Rara", "Rooster"];
        // The three residents must be known to the player before they can have their turn.
        foreach (var friend in (NPCAlias[])[NPCAlias.BuNoer, NPCAlias.Lina, NPCAlias.Rara]) HeardTalks.SkipIntroduction(friend);
        GameData.KOSAN = 3;
        foreach (var (week, name) in order.Index())
        {
            (GameData.DAY, GameData.CURRENT_WEEK, GameData.utilityBillIsPaid) = ((int)dayEnum.Sunday, 20 + week, true);
            // The daily reward is in the queue every morning
            GameData.popupQueue = [new() { _popupName = popupName.dailyRewards }];
            DataLoader.dayStartCheck();
            // The count of earlier entries with the same name picks the dialogue: the Rooster has
            // his first one in week 0 of the list and his second one in week 8.
            var talk = ExtraDialogueLibrary.instance.Find("Mornings", name)!.NPCDialogue[order[..week].Count(earlier => earlier == name)];
            // The whole script is compared in order, so the reward packet that was already waiting
            // may add no text of its own.
            Assert.Equal(talk.dialogueScript.Select(line => TextLibrary.showText(line.TextByLanguage)), Said(GameData.popupQueue));
            (GameData.DAY, GameData.UtilitybillToBePaid) = ((int)dayEnum.Wednesday, 0);
            // The same week's Thursday stays silent: one talk a week is the rule at this point of
            // the game. The bill is set to 0 so that it has nothing to say either.
            Assert.Empty(Said(Sleep()));
        }
    }

    /// <summary>In the player's first month these talks come twice a week.</summary>
    [Theory]
    [InlineData(1, dayEnum.Thursday, false), InlineData(2, dayEnum.Wednesday, false), InlineData(2, dayEnum.Thursday, true)]
    [InlineData(4, dayEnum.Thursday, true), InlineData(5, dayEnum.Thursday, false)]
    public void A_newcomer_hears_the_street_more_often(int week, dayEnum day, bool hears)
    {
        (GameData.DAY, GameData.CURRENT_WEEK, GameData.MORNING_CALL_WEEK) = ((int)day - 1, week, week);
        (GameData.KOSAN, GameData.money, GameData.utilityBillIsPaid) = (3, 5000, true);
        HeardTalks.Note($"debtReady/{week}");
        DataLoader.dayStartCheck();
        // Recency is negative for a talk that has not been heard, so zero or more means that the
        // Rooster crowed. The rows expect him on Thursdays in weeks 2 and 4, but not in weeks 1
        // and 5.
        Assert.Equal(hears, HeardTalks.Recency("mornings/Rooster") >= 0);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void On_his_second_Monday_he_is_told_what_Townsfolk_is_good_for_unless_the_town_mourns(bool mourns)
    {
        (GameData.DAY, GameData.CURRENT_WEEK, NPCDataLibrary.getCharacter(NPCAlias.PakSoleh)!.friendshipStatus) = ((int)dayEnum.Sunday, 1, 1);
        // Mourning needs both the event seen and the time of death, here the same evening as day
        // and week.
        if (mourns) (GameData.Seen(cutsceneTitleEnum.KakekSenDieEvent), GameData.KAKEKSEN_DEAD_TIME) = (1, [GameData.DAY, 1]);
        Assert.Equal(!mourns, Said(Sleep()).Contains(TextLibrary.showText("tX_newcomer_townsfolk")));
    }

    /// <summary>With a little of every skill the player could be a shop assistant, and Cempaka Street has that job on its board.</summary>
    [Theory]
    [InlineData(1, jobType.PenjagaWarnet, true), InlineData(0, jobType.PenjagaWarnet, false), InlineData(1, jobType.PenjagaToko, false)]
    [InlineData(1, null, false)]
    public void Tio_tells_a_newcomer_of_better_paid_work(int skills, jobType? job, bool tells)
    {
        (GameData.DAY, GameData.CURRENT_WEEK, NPCDataLibrary.getCharacter(NPCAlias.Tio)!.friendshipStatus) = ((int)dayEnum.Tuesday, 2, 1);
        // One value goes to all three skills, so the row with 0 lacks each of them.
        GameData.INTELLIGENCE = GameData.COMMUNICATION_SKILL = GameData.BODY_PHYSIC = skills;
        // Experience stands for the job he has had. With none he is not told, and neither is he
        // when he already knows the shop assistant's work.
        if (job is { } known) GameData.JOB_EXPERIENCE_DATA[(int)known] = 1;
        Assert.Equal(tells, Said(Sleep()).Any(text => text.Contains("Shop Assistant") && text.Contains("Cempaka Street")));
    }

    [Theory]
    [InlineData(2, 0, "Bicycle Shop"), InlineData(2, 1, null), InlineData(3, 1, "Cinema")]
    public void Neighbours_tell_a_newcomer_of_shops_that_help_him(int week, int hasRidden, string? shop)
    {
        (GameData.DAY, GameData.CURRENT_WEEK) = ((int)dayEnum.Friday, week);
        foreach (var caller in (NPCAlias[])[NPCAlias.PakSoleh, NPCAlias.Tio]) NPCDataLibrary.getCharacter(caller)!.friendshipStatus = 1;
        // Whether he has been through the bicycle lesson decides the row of week 2: the Bicycle
        // Shop is recommended only to someone who has not.
        GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.sepedaTutorial] = hasRidden;
        // For a null shop the search is for ", Cempaka Street" alone, so no shop in that street
        // may be named at all.
        Assert.Equal(shop != null, Said(Sleep()).Any(text => text.Contains($"{shop}, Cempaka Street")));
    }

    [Theory, InlineData(-1, 0, true), InlineData(1, 0, false), InlineData(-1, 1, false)]
    public void A_newcomer_with_nothing_left_to_sow_gets_seeds_once(int plant, int seeds, bool getsSome)
    {
        (GameData.DAY, GameData.CURRENT_WEEK, NPCDataLibrary.getCharacter(NPCAlias.PakSoleh)!.friendshipStatus) = ((int)dayEnum.Monday, 2, 1);
        (GameData.TUTORIAL_COMPLETED[GardeningLesson.Flag], GameData.INVENTORY_ITEM[(int)ItemEnum.benih_bayam]) = (1, seeds);
        // A plantID of -1 is a pot with nothing growing in it. A growing plant or a single seed in
        // the inventory is enough to go without the gift.
        plantLibrary.instance.plantSlotList = [new() { plantID = plant, plantCondition = 5 }];
        var words = TextLibrary.showText("tX_newcomer_seeds");
        Assert.Equal(getsSome, Said(Sleep()).Contains(words));
        // The second night has the same empty pot, yet the words do not come again.
        Assert.DoesNotContain(words, Said(Sleep()));
    }

    [Theory, InlineData(30, "tX_paySchoolBillsWife"), InlineData(0, "tX_schoolWithoutFee")]
    public void School_begins_for_whatever_the_purse_holds(int money, string words)
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN, GameData.money) = (1, (int)NPCAlias.Sarah, 3, money);
        // The child must have reached this level before school can begin.
        GameData.CHILD_GROWTHLEVEL = GameData.ChildbigLevel;
        Assert.Contains(TextLibrary.showText(words, $"{money}"), Said(Sleep()));
        // The fee takes what there is: 30 becomes 0, and with an empty purse school starts all the
        // same, only with other words.
        Assert.Equal((0, true), (GameData.money, GameData.CHILD_SCHOOL_STATUS));
    }

    [Fact]
    public void The_gossips_come_to_the_door_as_soon_as_there_is_something_to_tell()
    {
        // Listening comes before the engagement is set, so that it counts as something new on the
        // next morning.
        TownNews.Listen();
        (GameData.KOSAN, GameData.DAY, GameData.CURRENT_WEEK, GameData.ENGAGED) = (3, (int)dayEnum.Sunday, 20, 1);
        var news = NPCDataLibrary.getCharacter(NPCAlias.GengGosip)!.news["engaged"];
        Assert.Contains(TextLibrary.showText(news.TextByLanguage), Said(Sleep()));
    }

    /// <summary>What he owes on Monday evening, whether he pays on Tuesday, and whether he could: not when the street was driven
    /// out.</summary>
    [Theory]
    [InlineData(0, true, true, true), InlineData(0, false, true, false), InlineData(50, false, true, false), InlineData(0, false, false, true)]
    public void Power_is_cut_only_after_a_word(int owed, bool pays, bool could, bool hasPower)
    {
        (GameData.KOSAN, GameData.DAY, GameData.UtilitybillToBePaid) = (3, (int)dayEnum.Monday, owed);
        GameData.CURRENT_WEEK = GameData.MORNING_CALL_WEEK = 20;
        // Monday's sleep leads to Tuesday, which brings the reminder whether 0 or 50 was owed the
        // evening before.
        Assert.Equal([TextLibrary.showText("tX_payBillsAlone")], Said(Sleep()));
        if (pays) GameData.UtilitybillToBePaid = 0;
        // With the street driven out he could not pay, so an unpaid bill does not cost him his
        // power in the last row.
        if (!could) GameData.Seen(cutsceneTitleEnum.LandLordEvent) = 1;
        TownNews.Listen();
        // The second night leads to Wednesday. An unpaid bill that he could have paid brings one
        // text and the cut; otherwise the morning is silent.
        Assert.Equal(hasPower ? [] : [TextLibrary.showText("tX_powerCut")], Said(Sleep()));
        Assert.Equal(hasPower, GameData.utilityBillIsPaid);
    }

    /// <summary>Six pots stand in the old garden, and some food lies in its fridge.</summary>
    [Theory]
    [InlineData(1, 2, 6), InlineData(2, 1, 6), InlineData(2, 0, 4), InlineData(1, 3, 0)]
    public void Whoever_moves_takes_his_garden_along(int from, int to, int standing)
    {
        (GameData.KOSAN, GameData.REFRIGATOR_ITEM[(int)ItemEnum.Roti]) = (from, from == 2 ? 3 : 0);
        // Where the six places of the old garden begin in the common list: 4 to 9 belong to home 1
        // and 10 to 15 to home 2. The places before them are filled with empty slots.
        var first = from == 1 ? 4 : 10;
        plantLibrary.instance.plantSlotList =
            [.. Enumerable.Range(0, first + 6).Select(place => place < first ? new plantSlot() : Planted())];
        Moving.To(to);
        var garden = plantLibrary.instance.plantSlotList;
        // A pot still stands if condition and plant came through unchanged. Homes 1 and 2 have
        // room for all six, home 0 takes four and home 3 none.
        Assert.Equal(standing, garden.Count(slot => slot is { potCondition: 3, plantID: 9 }));
        // The old places must be cleared to -1, or the garden would exist twice.
        Assert.All(garden.Skip(first).Take(6), slot => Assert.Equal(-1, slot.potType));
        // The planter of type 2 at condition 3, as an item: this is what a pot like the planted
        // ones turns into when it finds no place.
        var newPot = plantLibrary.instance.planterList[2].ItemAt(3);
        // What does not fit goes into the inventory as pot and seed. Moving from home 2 to 0
        // leaves four standing and gives two of each. The 3 breads are counted in bag and fridge
        // together, since only their loss would be wrong.
        Assert.Equal((6 - standing, 6 - standing, from == 2 ? 3 : 0),
            (GameData.INVENTORY_ITEM[(int)newPot], GameData.INVENTORY_ITEM[(int)ItemEnum.benih_jeruk], GameData.INVENTORY_ITEM[(int)ItemEnum.Roti] + GameData.REFRIGATOR_ITEM[(int)ItemEnum.Roti]));
        // Something is said when pots had to be packed or when the fridge of home 2 held food.
        Assert.Equal(standing < 6 || from == 2, Said(GameData.popupQueue).Any());

        static plantSlot Planted() => new() { potType = 2, potCondition = 3, plantID = 9, plantCondition = 5 };
    }

    [Fact]
    public void Income_stops_at_the_limit_and_says_so_after_the_summary()
    {
        (GameData.DAY, GameData.CURRENT_WEEK, GameData.money, GameData.BANK_MONEY_SAVING) = (5, 2, 1_999_999_900, 50_000);
        // Saturday's sleep leads to Sunday, when the weekly income arrives and would carry the
        // purse past the limit.
        var queue = Sleep();
        Assert.Equal(GameData.MONEY_LIMIT, GameData.money);
        // The order counts as well: first the summary of the week, then the notice about the
        // limit.
        Assert.Equal([popupName.weeklySummary, popupName.generalNotice], queue.Select(packet => packet._popupName));
    }

    /// <summary>A plant that ripens at 3 days: age, condition, weeds and water of the evening and of the morning.</summary>
    [Theory]
    [InlineData(0, 9, 3, false, 1, 1, false)]
    [InlineData(0, 1, 0, true, 1, 1, false)]
    [InlineData(0, 1, 0, false, 1, 0, false)]
    [InlineData(0, 0, 2, true, 0, 0, false)]
    [InlineData(99, 5, 0, false, 99, 5, true)]
    public void Plants_need_water_and_no_weeds(
        int age, int condition, int weeds, bool isWatered, int ageAfter, int conditionAfter, bool isWateredAfter)
    {
        var slot = new plantSlot
        {
            potType = 0, potCondition = 3, plantID = 9,
            plantAge = age, plantCondition = condition, weedCondition = weeds, isWatered = isWatered,
        };
        plantLibrary.instance.plantSlotList = [slot];
        // Without water a condition of 1 falls to 0, and with water it stays at 1. A plant already
        // at 0 no longer ages. A ripe one, here with age 99 against 3 days, keeps age and
        // condition and is watered in the morning although it was dry.
        Sleep();
        Assert.Equal((ageAfter, conditionAfter, isWateredAfter), (slot.plantAge, slot.plantCondition, slot.isWatered));
        // Only the range of the weeds is checked; the rows do not fix their exact number.
        Assert.InRange(slot.weedCondition, 0, 3);
    }

    /// <summary>From one Sunday to the next, with a dry apple tree at home.</summary>
    [Fact]
    public void A_week_away_lets_the_garden_grow_and_brings_one_income()
    {
        var tree = new plantSlot { potType = 4, potCondition = 1, plantID = 8, plantAge = 1, plantCondition = 1 };
        plantLibrary.instance.plantSlotList = [tree];
        (GameData.DAY, GameData.CURRENT_WEEK, GameData.BANK_MONEY_SAVING) = ((int)dayEnum.Sunday, 21, 50_000);
        (GameData.lastDayBegun, GameData.money) = (timeTool.getTotalDay(week: 19), 0);
        // Called twice on purpose: the first call makes up for the days away, and the second must
        // find nothing left to do.
        NewDay.MakeUpForLeap();
        NewDay.MakeUpForLeap();
        // Seven days take the tree from age 1 to 8, and although nobody watered it, its condition
        // stays at 1. The purse holds the bank's interest a single time.
        Assert.Equal((8, 1, HouseholdMoney.BankInterest), (tree.plantAge, tree.plantCondition, GameData.money));
    }

    [Fact]
    public void Food_spoils_in_the_bag_and_the_cupboard_but_not_in_the_fridge()
    {
        // The number beside the food is the nights it has left: bread with 1 spoils in the first
        // night, bread with 2 in the second. The mug in between shows that other things keep their
        // place.
        const int bread = (int)ItemEnum.Roti, spoiled = (int)ItemEnum.makananBasi;
        (GameData.Backpack[0], GameData.Backpack[1], GameData.Backpack[2]) = (new(bread, 2), new((int)ItemEnum.Mug), new(bread, 1));
        (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]) = (5, 2);
        (GameData.REFRIGATOR_ITEM[bread], GameData.REFRIGATOR_ITEM_EXPIRED[bread]) = (4, 1);
        GameData.INVENTORY_ITEM[spoiled] = 2;

        Sleep();
        Assert.Equal([bread, (int)ItemEnum.Mug, spoiled], GameData.BACKPACK_ITEM.Take(3));
        // After one night the 5 stored breads are still good, and the 2 spoiled ones were there
        // before.
        Assert.Equal((5, 2), (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM[spoiled]));
        Sleep();
        Assert.Equal([spoiled, (int)ItemEnum.Mug, spoiled], GameData.BACKPACK_ITEM.Take(3));
        // Now the stored breads turn as one lot: 5 and the earlier 2 make 7 spoiled. The fridge
        // keeps its 4, even though their number was down to 1.
        Assert.Equal((0, 7, 4), (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM[spoiled], GameData.REFRIGATOR_ITEM[bread]));
    }

    [Fact]
    public void What_was_new_yesterday_is_old_today_wherever_it_is()
    {
        var (before, after) = ((int)ItemEnum.MainanKekinian, (int)ItemEnum.MainanLama);
        // One toy in each of the two bags and 4 in the inventory make 6; with the old one already
        // there the total is 7.
        GameData.Backpack[0] = GameData.PetBackpack[0] = new(before);
        (GameData.INVENTORY_ITEM[before], GameData.INVENTORY_ITEM[after]) = (4, 1);
        Sleep();
        Assert.Equal((0, 7), (itemLibrary.getTotalItemCount(before), itemLibrary.getTotalItemCount(after)));
    }

    [Fact]
    public void Late_and_tired_players_sleep_longer()
    {
        (GameData.IS_FORCEDTOSLEEP, GameData.IS_WAKEUP_TIRED, GameData.CURRENT_WEEK) = (true, true, 20);
        Assert.Equal([TextLibrary.showText("tX_tooTired")], Said(Sleep()));
        // Minutes since midnight: half past eleven after the late and tired night, then six
        // o'clock again. The flags must therefore be used up by the first night.
        Assert.Equal(690, GameData.currentTime);
        Sleep();
        Assert.Equal(360, GameData.currentTime);
    }

    [Fact]
    public void Of_two_dates_on_one_sunday_the_second_waits_a_week()
    {
        var (nabila, isma) = (NPCDataLibrary.getCharacter(NPCAlias.Nabila)!, NPCDataLibrary.getCharacter(NPCAlias.Isma)!);
        (nabila.scheduledForDating, isma.scheduledForDating_SecondDate, isma.relationshipXp) = (true, true, 500);
        (GameData.DAY, GameData.CURRENT_WEEK) = ((int)dayEnum.Saturday, 20);
        // Both dates fall on the coming Sunday. Nabila's first date stays and Isma's second date
        // is moved, so the words name Isma.
        Assert.Contains(TextLibrary.showText("tX_datePutOff", "Isma"), Said(Sleep()));
        Assert.Equal((true, false), (nabila.scheduledForDating, isma.scheduledForDating_SecondDate));
        // With Nabila's date out of the way, the next night gives Isma's back for the following
        // Sunday. Her 500 points show that being put off costs her nothing.
        nabila.scheduledForDating = false;
        Sleep();
        Assert.Equal((500, true), (isma.relationshipXp, isma.scheduledForDating_SecondDate));
    }

    [Fact]
    public void Whoever_oversleeps_a_date_is_told_at_once_and_a_honeymoon_waits_a_week()
    {
        var (nabila, asih) = (NPCDataLibrary.getCharacter(NPCAlias.Nabila)!, NPCDataLibrary.getCharacter(NPCAlias.Asih)!);
        (nabila.relationshipLevel, nabila.relationshipXp) = (3, 250);
        // Asih's date is not until the afternoon, so oversleeping the morning costs only Nabila's.
        nabila.scheduledForDating = asih.scheduledForDating = true;
        OversleepSunday(20);
        Assert.Contains(TextLibrary.showText("tX_datingOverslept", "Nabila"), Said(GameData.popupQueue));
        // The missed date takes 15 points from Nabila's 250, and it is struck off at once.
        Assert.Equal((235, false, true), (nabila.relationshipXp, nabila.scheduledForDating, asih.scheduledForDating));

        (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN, nabila.scheduledForHoneymoon) = (1, (int)NPCAlias.Nabila, 3, true);
        asih.scheduledForDating = false;
        OversleepSunday(21);
        Sleep();
        // After the oversleeping and one more night the honeymoon is planned again and the 235
        // points are untouched, unlike with a missed date.
        Assert.Equal((235, true), (nabila.relationshipXp, nabila.scheduledForHoneymoon));

        // Goes to bed on Saturday, day 5, forced and sleepless, so that he wakes up late on
        // Sunday.
        static void OversleepSunday(int week)
        {
            (GameData.DAY, GameData.CURRENT_WEEK, GameData.IS_FORCEDTOSLEEP, GameData.IS_WAKEUP_SLEEPLESS) = (5, week, true, true);
            Sleep();
        }
    }

    [Fact]
    public void A_honeymoon_waits_for_a_baby_that_came_the_day_before()
    {
        var nabila = NPCDataLibrary.getCharacter(NPCAlias.Nabila)!;
        (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN, nabila.scheduledForHoneymoon) = (1, (int)NPCAlias.Nabila, 3, true);
        (nabila.relationshipXp, GameData.DAY, GameData.CURRENT_WEEK) = (250, (int)dayEnum.Saturday, 20);
        // The state is noted while there is no baby yet, so that the birth counts as news of this
        // very day.
        TownNews.Listen();
        GameData.WIFE_HASBABY = true;
        Assert.Contains(TextLibrary.showText("tX_honeymoonLater"), Said(Sleep()));
        Sleep();
        // One night after the missed Sunday she has lost no points and the trip is still planned.
        Assert.Equal((250, true), (nabila.relationshipXp, nabila.scheduledForHoneymoon));
    }

    /// <summary>Nabila has been asked; Windy and Isma are still waiting for their dates.</summary>
    [Fact]
    public void A_ring_ends_all_other_dates()
    {
        var (windy, isma) = (NPCDataLibrary.getCharacter(NPCAlias.Windy)!, NPCDataLibrary.getCharacter(NPCAlias.Isma)!);
        // One date for this week and one second date for the next, to show that both kinds are
        // called off.
        windy.scheduledForDating = isma.scheduledForDatingNextWeek_SecondDate = true;
        // Without a wedding ahead the call must change nothing.
        Dates.CallOff();
        Assert.True(Invitation.HasDate(windy));
        (GameData.WIFE_ID, GameData.SCHEDULED_FOR_MARRIED) = ((int)NPCAlias.Nabila, 1);
        Dates.CallOff();
        // The repeated call finds no dates any more, so the notice below is there once.
        Dates.CallOff();
        Assert.False(Invitation.HasDate(windy) || Invitation.HasDate(isma));
        Assert.Equal([TextLibrary.showText("tX_datesCalledOff")], Said(GameData.popupQueue));
    }

    [Fact]
    public void A_leap_over_a_week_brings_its_income_and_a_fresh_day_once()
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN, GameData.CURRENT_WEEK, GameData.DAY) = (1, (int)NPCAlias.Windy, 3, 20, 5);
        Sleep();
        (GameData.money, GameData.BANK_MONEY_SAVING, GameData.energy) = (0, 10_000, 1);
        var friend = NPCDataLibrary.NPCDataList[0];
        friend.hasTalkedToday = true;
        GameData.popupQueue.Clear();
        // Two weeks are added to the clock without any sleep, so nothing that belongs to a morning
        // has happened yet.
        timeTool.timeAdd(2, 0, 0, 0, true);
        for (var visit = 0; visit < 2; visit++)
        {
            GoTo("area03");
            // On the first way out the purse is still empty; the missed morning is made up for on
            // coming home. In the second round the 200 are there already and must not grow.
            Assert.Equal(visit == 1, GameData.money > 0);
            GoTo("inside_rumah");
            Assert.Equal((200, GameData.maxEnergy, false), (GameData.money, GameData.energy, friend.hasTalkedToday));
        }
        Sleep();
        // The leap went from week 20 to week 22, and the night from Sunday to Monday begins week
        // 23.
        Assert.Equal(((int)dayEnum.Monday, 23), (GameData.DAY, GameData.CURRENT_WEEK));
    }

    [Fact]
    public void A_forgotten_date_hurts_but_costs_no_heart()
    {
        var nabila = NPCDataLibrary.getCharacter(NPCAlias.Nabila)!;
        (nabila.relationshipLevel, nabila.relationshipXp, nabila.scheduledForDatingNextWeek) = (3, 160, true);
        (GameData.DAY, GameData.money) = (4, 1000);
        Sleep();
        // In the night to Saturday the date moves from next week's flag to this week's.
        Assert.True(nabila.scheduledForDating);
        // Each Sleep is one more morning: on Sunday he is reminded, and on Monday he regrets that
        // he did not go.
        Assert.Contains(Said(Sleep()), text => text.Contains("date with Nabila is this morning"));
        Assert.Contains(Said(Sleep()), text => text.Contains("forgot my date with Nabila"));
        // 160 falls to 150, a loss of 10, where oversleeping takes 15 from 250 in the test above.
        Assert.Equal((150, false), (nabila.relationshipXp, nabila.scheduledForDating));
    }

    /// <summary>Once, and before anything cheerful. A wife without a dress for the honeymoon could not have left.</summary>
    [Theory, InlineData(false, 0, true), InlineData(true, 1, true), InlineData(true, 0, false)]
    public void Whoever_has_waited_for_him_in_vain_begins_with_that(bool isWife, int dresses, bool hasWaited)
    {
        var nabila = NPCDataLibrary.getCharacter(NPCAlias.Nabila)!;
        (nabila.scheduledForDating, nabila.scheduledForHoneymoon) = (!isWife, isWife);
        if (isWife) (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN) = (1, (int)nabila.alias, 3);
        GameData.WIFE_COSTUMES[(int)WifeAlias.Nabila, 6] = dresses;
        (GameData.DAY, GameData.CURRENT_WEEK) = ((int)dayEnum.Saturday, 20);
        // Sunday morning is too early for a reproach, and on Monday it comes. The third greeting
        // is asked for without a night in between and is a normal one again, so the words are
        // spent once said; the fourth, a day later, stays normal, too.
        Assert.Equal([false, hasWaited, false, false], Enumerable.Range(0, 4).Select(day =>
        {
            if (day != 2) Sleep();
            return nabila.greetings.stoodUp.Versions.Contains(Greeting.Of(nabila));
        }));
        // Without a dress the honeymoon was not missed and remains planned. In the other rows
        // nothing is left.
        Assert.Equal(!hasWaited, nabila.scheduledForHoneymoon);
    }

    /// <summary>From then on nothing is planned any more.</summary>
    [Theory]
    [InlineData(NPCAlias.Nabila, "date", dayPart.morning, false), InlineData(NPCAlias.Nabila, "date", dayPart.day, true)]
    [InlineData(NPCAlias.Nabila, "honeymoon", dayPart.morning, false), InlineData(NPCAlias.Nabila, "honeymoon", dayPart.night, true)]
    [InlineData(NPCAlias.Asih, "date", dayPart.afternoon, false), InlineData(NPCAlias.Asih, "date", dayPart.night, true)]
    [InlineData(NPCAlias.Asih, "second date", dayPart.midnight, false)]
    public void On_the_Sunday_itself_she_says_so_when_it_is_too_late(NPCAlias name, string plan, dayPart now, bool isTooLate)
    {
        var her = NPCDataLibrary.getCharacter(name)!;
        (her.scheduledForDating, her.scheduledForDating_SecondDate, her.scheduledForHoneymoon) =
            (plan == "date", plan == "second date", plan == "honeymoon");
        if (her.scheduledForHoneymoon) (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN) = (1, (int)name, 3);
        (GameData.DAY, GameData.CURRENT_WEEK, GameData.daypart) = ((int)dayEnum.Sunday, 20, now);
        // The Sunday is still running, so the day part alone decides. Nabila's plans are lost once
        // the morning is over, Asih's date only after the afternoon, and her second date can still
        // be kept at midnight.
        Assert.Equal(isTooLate, her.greetings.stoodUp.Versions.Contains(Greeting.Of(her)));
        // The same limit must hold for the plan itself, or the greeting and the date would
        // contradict each other.
        Assert.Equal(!isTooLate, Dates.ThisSunday == her);
    }

    [Fact]
    public void The_first_bill_after_the_wedding_comes_with_love()
    {
        var isma = NPCDataLibrary.getCharacter(NPCAlias.Isma)!;
        (GameData.WIFE_ID, GameData.ENGAGED, GameData.KOSAN, GameData.SCHEDULED_FOR_MARRIED, GameData.DAY, GameData.CURRENT_WEEK) =
            ((int)isma.alias, 1, 3, 1, (int)dayEnum.Saturday, 20);
        TownNews.Listen();
        // The numbers count mornings from 0: Sunday is the wedding, Monday is 1 and Tuesday, the
        // day of the bill, is 2. In two weeks her words come on that one morning.
        Assert.Equal([2], Enumerable.Range(0, 14).Where(_ => Said(Sleep()).Contains(TextLibrary.showText(isma.firstBill.TextByLanguage))));
    }

    [Theory]
    [InlineData(NPCAlias.Windy, 2, false, 0), InlineData(NPCAlias.Windy, 3, false, 1), InlineData(NPCAlias.Windy, 3, true, 0)]
    [InlineData(NPCAlias.Asih, 3, false, 0)]
    public void After_the_third_heart_he_thinks_of_tickets_if_nobody_has_told_him(NPCAlias name, int hearts, bool isTold, int times)
    {
        var girl = NPCDataLibrary.getCharacter(name)!;
        girl.relationshipLevel = hearts;
        // Whoever has the quest about dating has been told already and needs no thought of his
        // own.
        if (isTold) QuestManager.Give(GuidanceQuestType.DatingAnyGirls);
        var thought = TextLibrary.showText("tX_thirdHeart", girl.GetName);
        // Five nights are played to show that the thought comes once and does not return.
        Assert.Equal(times, Enumerable.Range(0, 5).Count(_ => Said(Sleep()).Contains(thought)));
    }

    /// <summary>When the player has had a house and a car for two weeks, but not on his wedding day.</summary>
    [Theory]
    [InlineData(18, dayEnum.Sunday, "", true), InlineData(19, dayEnum.Monday, "", false)]
    [InlineData(18, dayEnum.Sunday, "visited", false), InlineData(18, dayEnum.Sunday, "marries", false)]
    public void Kakek_Sen_rings_up_whoever_does_not_come_to_see_him(int week, dayEnum day, string what, bool calls)
    {
        // Noted before and after house and car are set, so that the change gets the date of the
        // row. Sunday of week 18 lies 14 days before the morning that follows, Monday of week 19
        // only 13.
        TownNews.Listen();
        (GameData.CURRENT_WEEK, GameData.DAY, GameData.KOSAN, GameData.ABILITIES_DATA[(int)AbilityId.normalCar]) = (week, (int)day, 3, 1);
        TownNews.Listen();
        (GameData.CURRENT_WEEK, GameData.DAY, GameData.PLAYER_HAS_VISIT_PENTHOUSE) = (20, (int)dayEnum.Saturday, what == "visited");
        if (what == "marries") (GameData.ENGAGED, GameData.SCHEDULED_FOR_MARRIED, GameData.WIFE_ID) = (1, 1, (int)NPCAlias.Windy);
        // The call has several versions and which one has its turn is left open, so any of them
        // counts.
        Assert.Equal(calls, Said(Sleep()).Intersect(Turns.VersionsOf("tX_penthouseCall").Select(key => TextLibrary.showText(key))).Any());
    }

    [Fact]
    public void The_wedding_waits_for_sunday_follows_the_summary_and_cools_old_flames()
    {
        var (isma, windy) = (NPCDataLibrary.getCharacter(NPCAlias.Isma)!, NPCDataLibrary.getCharacter(NPCAlias.Windy)!);
        foreach (var flame in (NPCData[])[isma, windy]) (flame.relationshipLevel, flame.relationshipXp) = (5, 480);
        (GameData.WIFE_ID, GameData.ENGAGED, GameData.KOSAN, GameData.SCHEDULED_FOR_MARRIED, GameData.DAY) =
            ((int)NPCAlias.Isma, 1, 3, 1, 4);

        Sleep();
        // Friday's sleep leads to Saturday, which is too early for the wedding.
        Assert.Equal(0, GameData.MARRIED);
        Assert.Equal([popupName.weeklySummary, popupName.CGscene], Sleep().Select(packet => packet._popupName));
        // The bride keeps her five hearts. Windy drops to four, and her 480 points fall to 299.
        Assert.Equal((1, 5, 4, 299), (GameData.MARRIED, isma.relationshipLevel, windy.relationshipLevel, windy.relationshipXp));
        Assert.Contains(NPCAlias.Windy, GameData.downgradeNPCHeartRewards.Keys);
    }

    [Theory, InlineData(250, 125), InlineData(0, 0)]
    public void A_wife_who_goes_out_at_noon_never_earns_more_by_it(int income, int left)
    {
        OpenSalon();
        (GameData.WIFE_BUSINESS_INCOME[GameData.DAY], GameData.WIFE_BUSINESS_LEAVE_WORK) = (income, [1, 0]);
        FamilyOutings.CutWifeBusinessIncome();
        // Half is left of a good day, 250 becoming 125, and a day without income stays at 0 and
        // does not turn into a gain or a debt.
        Assert.Equal(left, GameData.WIFE_BUSINESS_INCOME[GameData.DAY]);
    }

    [Theory, InlineData(false, 250), InlineData(true, 0)]
    public void A_kidnapped_wife_earns_nothing(bool isMissing, int income)
    {
        OpenSalon();
        GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped] = isMissing ? 1 : 0;
        Sleep();
        // Sleep has moved the day on, so this reads the income of the new day: the salon's 250, or
        // nothing while she is missing.
        Assert.Equal(income, GameData.WIFE_BUSINESS_INCOME[GameData.DAY]);
    }

    [Fact]
    public void The_wife_brings_home_what_she_earned_the_day_before()
    {
        OpenSalon();
        (GameData.money, GameData.DAY) = (10_000, (int)dayEnum.Sunday);
        GameData.WIFE_BUSINESS_ITEMS_HAVE_REWARDS = true;
        GameData.WIFE_BUSINESS_ITEMS_REMAIND_DAY = 3;

        // Monday brings nothing, as the salon had not earned anything the day before; Tuesday
        // hands over what Monday made.
        Assert.Empty(Sleep().OfType<ConversationPacket_WifeRewards>());
        Assert.Single(Sleep().OfType<ConversationPacket_WifeRewards>());
        Assert.Equal("WIFE_BUSINESS_MONEY", GameData.WIFE_BUSINESS_PASS_STRING);
        Sleep();
        // On the third morning the 3 days for the items are over and they join the money, behind
        // the separator and in this order.
        Assert.Equal("WIFE_BUSINESS_MONEY|||WIFE_BUSINESS_ITEMS", GameData.WIFE_BUSINESS_PASS_STRING);
        Assert.Equal([250, 250, 0], GameData.WIFE_BUSINESS_INCOME.Take(3));
    }

    [Fact]
    public void A_neighbour_tells_once_that_there_is_a_feast()
    {
        // The clock is set to the day of the feast, because the news depends on the real calendar
        // and not on the game's week.
        App.Clock.Start = new(2026, 5, 27);
        GameData.CURRENT_WEEK = 20;
        var news = TextLibrary.showText("tX_feastNews_EidAdha");
        Assert.DoesNotContain(news, Said(Sleep()));
        // The first night was silent because the player did not know the neighbour yet; from here
        // on he does.
        HeardTalks.SkipIntroduction(NPCAlias.PakSoleh);
        // The news is heard even when much else waits in the queue
        GameData.popupQueue = [.. Enumerable.Repeat(new popupPacket { _popupName = popupName.dailyRewards }, 5)];
        DataLoader.dayStartCheck();
        Assert.Contains(news, Said(GameData.popupQueue));
        // Once told, the news stays away, although the date has not changed.
        Assert.DoesNotContain(news, Said(Sleep()));
    }

    /// <summary>Gives the player a wife with a salon, which earns 250 a day.</summary>
    private static void OpenSalon()
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN) = (1, (int)NPCAlias.Citra, 3);
        (GameData.WIFEROOM_COMPLETE, GameData.WIFEROOM_TYPE, GameData.WIFEROOM_LEVEL) = (true, (int)wifeBusinessRoom.Salon, 1);
    }
}
