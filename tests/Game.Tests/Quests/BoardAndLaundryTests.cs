/*
 * Covers the mission board, where the player pays for buildings, and the laundry, where lost quest
 * things turn up again. The board tests use Stock to hand over exactly what a mission costs and
 * Visit to open the popup. Most laundry tests ask LostThings.First directly: it names a thing that
 * a running story needs and the player lacks, or null. They change one fact at a time and ask
 * again.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Phone;

namespace Tirovan.Tests.Quests;

/// <summary>What the town builds, and what the laundry finds.</summary>
public sealed class BoardAndLaundryTests : PhoneTest
{
    /// <summary>
    /// Adds to what is there, so stocking two missions gives the sum of both.
    /// </summary>
    private static void Stock(missionBoardQuest mission)
    {
        foreach (var (item, count) in mission.Materials.Things) GameData.INVENTORY_ITEM[(int)item] += count;
        GameData.money += mission.Price;
    }

    private void Visit(popupName popup)
    {
        Popups.InstantiatePopup(popup);
        Host.Run(0.4f);
    }

    [Fact]
    public void Everything_is_built_one_after_the_other_for_exactly_its_price()
    {
        GameData.MARRIED = 1;
        Assert.Equal(4, Missions.Open.Length);
        // The list is read anew each round and loses the mission just built, which is what ends
        // the loop.
        while (Missions.Open is [var next, ..])
        {
            Stock(next);
            Visit(popupName.missionBoard);
            Tap("build");
            Tap("no");
            // Answering no must cost nothing, so the money still equals the price.
            Assert.Equal(next.Price, GameData.money);
            Tap("build");
            Tap("yes");
            // Only the price was in the bag, so zero money and an empty inventory prove that
            // neither too much nor too little was taken.
            Assert.Equal((true, 0, 0), (next.isDone(), GameData.money, GameData.INVENTORY_ITEM.Sum()));
        }
        Assert.Equal([0, 1, 3, 1, 1], GameData.unlockedVillageBuildings);
        Visit(popupName.missionBoard);
        Assert.Contains(TextLibrary.showText("tX_missionBoard_noMission"), Seen);
    }

    [Fact]
    public void A_mission_that_cannot_begin_says_why_and_takes_nothing()
    {
        var (dayCare, petShop) = (Missions.Open[0], Missions.Open[1]);
        // The player is unmarried here, so this mission fails for want of a family although all
        // its things are there.
        Stock(dayCare);
        Visit(popupName.missionBoard);
        Assert.Contains(TextLibrary.showText("tX_missionNeedsFamily"), Seen);
        Tap("next page");
        Assert.Contains(TextLibrary.showText("tX_missionNeedsThings"), Seen);
        Stock(petShop);
        // One coin short, so money alone stands in the way of the second mission.
        GameData.money = petShop.Price - 1;
        // The second Build runs only after the first has returned false, so both are tried and
        // both must refuse.
        Assert.False(dayCare.Build() || petShop.Build());
        Assert.True(petShop.Materials.AreThere);
    }

    [Fact]
    public void The_laundry_gives_back_one_lost_thing_a_visit()
    {
        (GameData.MARRIED, GameData.WIFE_WANTTOHAVEBABY) = (1, true);
        // The hammer is already handed over, with one of one active. The crib therefore no longer
        // waits for it, and the laundry must find other things.
        var hammer = new QuestRequirement(itemLibrary.Get(ItemEnum.Palu_questOnly), 1, false);
        hammer.item.countActive = 1;
        QuestManager.takenFurnitureQuest.Add(new() { id = "BabyEquipmentBaby_TempatTidur", requirement = [hammer] });
        QuestManager.AvailableFurnitureQuest.Add(new() { id = "BabyEquipmentBaby_Gergaji" });
        // Two things are missing, so the bag holds 1, 2 and again 2 after the three visits.
        for (var visit = 1; visit <= 3; visit++)
        {
            Visit(popupName.itemRetrieval);
            // Enter leads through the dialogue until the popup is gone. The limit of 20 keeps a
            // popup that never closes from hanging the test.
            for (var i = 0; i < 20 && Stage.PopUpObject != null; i++) Press(Key.Enter);
            Assert.Equal(Math.Min(visit, 2), itemLibrary.countBackpackItem());
        }
        Assert.True(itemLibrary.checkBackpackItem(ItemEnum.PapanKayuSuper_questOnly));
        Assert.True(itemLibrary.checkBackpackItem(ItemEnum.Pahat_questOnly));
    }

    [Fact]
    public void A_bachelor_gets_the_healers_things_back_while_he_needs_them()
    {
        Assert.Null(LostThings.First());
        Array.Fill(GameData.unlistedExtraNPCQuests, 1);
        Assert.Equal(ItemEnum.batuJimat_questOnly, LostThings.First());
        // The date moves the story on, so the ring takes the place of the charm until the
        // engagement ends the search.
        NPCDataLibrary.getCharacter(NPCAlias.Asih)!.scheduledForDating = true;
        Assert.Equal(ItemEnum.cincinAneh_questOnly, LostThings.First());
        GameData.ENGAGED = 1;
        Assert.Null(LostThings.First());
    }

    [Fact]
    public void What_a_partner_waits_for_is_found_once_her_helper_has_paid()
    {
        SecondDates.Begin(NPCAlias.Nabila);
        Assert.Null(LostThings.First());
        // An empty list of offers means that the helper's errand is over; only then can the saddle
        // be found.
        QuestManager.AvailableSecondDateQuest.Clear();
        Assert.Equal(ItemEnum.SadelSepeda_questOnly, LostThings.First());
        GameData.INVENTORY_ITEM[(int)ItemEnum.SadelSepeda_questOnly] = 1;
        Assert.Null(LostThings.First());
    }

    [Fact]
    public void As_many_letters_are_found_as_neighbours_wait_for_one()
    {
        CitizenLetters.Begin(isShowReminder: false);
        Assert.Null(LostThings.First());
        // At first letters and waiting neighbours are equal in number. One letter less leaves one
        // neighbour without, so one can be found.
        GameData.INVENTORY_ITEM[(int)ItemEnum.SuratWarga]--;
        Assert.Equal(ItemEnum.SuratWarga, LostThings.First());
    }

    [Fact]
    public void Envelopes_are_found_that_the_player_has_earned_and_not_handed_over()
    {
        GameData.IDUL_ADHA_2025_EVENT = [1, 0, 1, 1, 0, 0, 0, 0];
        var errand = QuestManager.Give(CommonQuestType.IdulAdha2025Quest1)!;
        // One envelope is earned and none is in the bag, and that difference is what the laundry
        // returns.
        errand.reqItemsAmount[OrphansFeast.Envelope] = 1;
        Assert.Equal(OrphansFeast.Envelope, LostThings.First());
        GameData.INVENTORY_ITEM[(int)OrphansFeast.Envelope] = 1;
        Assert.Null(LostThings.First());
    }

    [Theory]
    [InlineData(GuidanceQuestType.VisitBojongLimaParent, ItemEnum.LaporanDNAForensik_questonly)]
    [InlineData(GuidanceQuestType.FindOlderSenDocument, ItemEnum.KunciBrankas_questonly)]
    public void What_a_step_of_a_story_is_about_is_found_until_it_is_over(GuidanceQuestType step, ItemEnum thing)
    {
        GameData.MARRIED = 1;
        QuestManager.Give(step);
        Assert.Equal(thing, LostThings.First());
        // The hints must name the laundry as a source as well, so that the player knows where to
        // look.
        Assert.Contains(ItemSources.Of(thing), source => source.Where is sceneName.inside_laundry);
        QuestManager.RemoveGuidanceQuest(step);
        Assert.Null(LostThings.First());
    }

    [Fact]
    public void The_police_get_his_papers_even_when_he_has_thrown_them_away()
    {
        (GameData.MARRIED, GameData.PLAYER_ACCUSED_CLEAN) = (1, true);
        Assert.Equal(ItemEnum.suratKelakuanBaik_questOnly, LostThings.First());
        // Once the evidence step is done the papers have served, and they are not found again.
        GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Evidence] = 1;
        Assert.Null(LostThings.First());
    }
}
