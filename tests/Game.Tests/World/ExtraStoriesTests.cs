/*
 * Checks shopkeepers who open their windows, and strangers who play a part in court cases, grief,
 * holidays and family life. A test brings the static GameData, the quests or the date to the stage
 * it needs, then uses a figure and compares the sentence, the popup or the bag. Hear covers one
 * such talk from opening to end, so a row of Hear calls is a story told in order. Guest builds
 * plain visitors for the tests that place a crowd themselves.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Shopkeepers at work, and the parts that strangers play in stories and on holidays.</summary>
public sealed class ExtraStoriesTests : ExtraTest
{
    [Fact]
    public void A_keeper_opens_his_shop_with_his_own_words_and_on_Sunday_offers_the_rent()
    {
        var intern = Summon("inside_tokoBuku", "anakMagang");
        intern.Use();
        Assert.Equal(nameof(popupName.buyTokobuku), Popup);
        // The greeting in the shop window has to be one of the keeper's own talks, not a text kept
        // apart.
        Assert.Contains(Shopkeepers.GreetingOf("Anak_Magang"), intern.ConversationList.Select(talk => talk.Texts[0]));
        GameData.ENGAGED = 1;
        var news = NPCDataLibrary.getCharacter(NPCAlias.Anak_Magang)!.news["engaged"];
        // News takes the place of the usual greeting as soon as the engagement is set.
        Assert.Equal(TextLibrary.showText(news.TextByLanguage), Shopkeepers.GreetingOf("Anak_Magang"));

        (GameData.BRANDON_ARRESTED_EVENT[8], GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.BrandonArrested10]) = (1, 1);
        GameData.DAY = (int)dayEnum.Sunday;
        gameBase.AddDayToRentalShop();
        // The same use that opened the shop before now has to offer a choice, since it is Sunday
        // and the rental day has been added.
        intern.Use();
        Assert.Equal(nameof(popupName.NPCOption), Popup);
    }

    [Fact]
    public void A_keeper_whose_window_has_no_greeting_says_it_first()
    {
        Summon("area06", "tukangRongsok").Use();
        Assert.StartsWith("Three things", Sentence);
        ((DialogueSystem)Controller.PopUpObject!).EndDialogue();
        // The shop window follows from the talk, so it opens when the dialogue ends and not when
        // the keeper is used.
        Assert.Equal(nameof(popupName.recycleMan), Popup);
    }

    [Theory]
    [InlineData(sceneName.area01), InlineData(sceneName.area02), InlineData(sceneName.area03)]
    [InlineData(sceneName.area04), InlineData(sceneName.area05)]
    public void The_delivery_man_hands_over_the_parcel_and_goes_his_way(sceneName street)
    {
        var parcel = new ChildGrowthQuest
        {
            questType = ChildGrowthQuestType.deliveryMan, deliveryLocation = street,
            deliveryCoordinate = WaypointLibrary.GetData(street, "delivery1")!.Position,
        };
        // The quest has to be taken before the scene opens, since the man is there on account of
        // it. His place comes from the waypoint "delivery1" of the same street.
        QuestManager.takenChildGrowthQuest.Add(parcel);
        Open($"{street}", 12);
        // The entity is held because Somebody no longer finds him after the handover, although he
        // is still alive and walking to his goal.
        var man = Somebody("deliveryMan")!.Entity;
        Somebody("deliveryMan")!.Use();
        // Opening the talk is not enough; the quest succeeds when it has been clicked through.
        Assert.False(parcel.isDone);
        ClickThrough();
        Assert.Equal(QuestStatus.Success, parcel.status);
        Assert.Null(Somebody("deliveryMan"));
        Assert.True(man.IsAlive && man.Get<Walker>()!.HasGoal);
    }

    [Fact]
    public void The_first_lawyer_wants_a_diploma_and_then_the_evidence()
    {
        var lawyer = Summon("inside_kantorPengacara", "pengacara1");
        // The accusation is what the lawyer responds to, so it is taken before the first talk. The
        // three sentences then depend on order: the diploma unlocks the start, and the start turns
        // the next talk into a reminder.
        QuestManager.takenCommonQuest.Add(new() { questType = CommonQuestType.PlayerAccused });
        Hear(lawyer, "tX_lawyer1_unGraduated");
        GameData.GRADUATION_COMPLETE[0] = 1;
        Hear(lawyer, "tX_lawyer1_questStart");
        Hear(lawyer, "tX_lawyer1_questReminder");
        Give(lawyer, ItemEnum.BarangBukti);
        ClickThrough();
        Assert.Equal((0, 1), (Count(ItemEnum.BarangBukti), Count(ItemEnum.unGuiltyLetter1_questOnly)));
        // A second piece of evidence is not accepted and brings no second letter.
        Give(lawyer, ItemEnum.BarangBukti);
        ClickThrough();
        Assert.Equal((1, 0), (Count(ItemEnum.BarangBukti), Count(ItemEnum.unGuiltyLetter1_questOnly)));
    }

    [Fact]
    public void The_second_lawyer_wants_the_dog_and_the_family()
    {
        var lawyer = Summon("inside_kantorPengacara", "pengacara2");
        QuestManager.takenCommonQuest.Add(new() { questType = CommonQuestType.PlayerAccused });
        (GameData.GRADUATION_COMPLETE[1], GameData.LAWYER_QUEST_COMPLETE[1], GameData.currentWalkPetAlias) = (1, 1, petAlias.dog01);
        // The dog being walked has a home, trust and both kinds of training, so the talk records
        // it as the bloodhound. The family is still missing, hence the reminder and not the end.
        var dog = NPCDataLibrary.getPet("dog01")!;
        (dog.hasHome, dog.trustLevel, dog.training_FollowPlayerXP, dog.training_carryItemXP) = (true, 1, 20, 20);
        Hear(lawyer, "tX_lawyer2_questReminder");
        Assert.Equal((int)petAlias.dog01, GameData.CURRENT_BLOODHOUND);
        GameData.BRING_FAMILY[0] = 1;
        Hear(lawyer, "tX_lawyer2_questComplete");
        // The quest value moves from 1 to 2 with the completing talk, which also hands over the
        // letter.
        Assert.Equal((2, 1), (GameData.LAWYER_QUEST_COMPLETE[1], Count(ItemEnum.unGuiltyLetter2_questOnly)));
    }

    [Fact]
    public void The_desk_officer_takes_what_the_case_needs()
    {
        var officer = Summon("Inside_Police", "police");
        // With no case open, a nail is declined in words and stays in the bag.
        Give(officer, ItemEnum.Paku);
        Assert.Equal((TextLibrary.showText("tX_extraDeclines"), 1), (Sentence, Count(ItemEnum.Paku)));
        // The reminder is suppressed so that its popup does not get in the way of the talk.
        var quest = QuestManager.Give(CommonQuestType.BaskoroQuest1, showReminder: false)!;
        Hear(officer, "tX_questBaskoroArrested1QuestReminder");
        Give(officer, quest.ItemToGet[0]);
        // The item goes from the bag into the quest's own count, so the two figures change
        // together.
        Assert.Equal((1, 0), (quest.reqItemsAmount[quest.ItemToGet[0]], Count(quest.ItemToGet[0])));
    }

    [Fact]
    public void The_widow_takes_her_presents_in_their_order_and_one_a_day()
    {
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.KakekSenDieEvent] = 1;
        (GameData.CURRENT_WEEK, GameData.KAKEKSEN_DEAD_TIME) = (20, [GameData.DAY, 20]);
        Open("inside_pentHouse", 12);
        var (widow, record) = (Somebody("TehImas")!, NPCDataLibrary.getCharacter(NPCAlias.TehImas)!);
        // Bakso is second in the order, so it is refused as long as the first present has not been
        // given.
        Give(widow, ItemEnum.Bakso);
        Assert.Equal(TextLibrary.showText("tX_tehImasItemtReject"), Sentence);
        foreach (var present in (ItemEnum[])[ItemEnum.PenyedapMasakan, ItemEnum.Bakso])
        {
            // Clearing the mark stands for a new day; without it the next present would be turned
            // away.
            record.hasReceivedGift = false;
            Give(widow, present);
            ClickThrough();
        }
        // The flower is the right item but comes on the same day as the last present, so the third
        // entry stays 0.
        Give(widow, ItemEnum.Bunga);
        Assert.Equal([1, 1, 0], GameData.TEH_IMAS_GRIEVING_GIFT_OWNED);
        Assert.Equal(TextLibrary.showText("tX_haveGivenGift"), Sentence);
        record.hasReceivedGift = false;
        Give(widow, ItemEnum.Bunga);
        // The last present is checked while its talk is still open, because the scene to come
        // hangs on the dialogue as its follow-up.
        Assert.Equal("Imas", Assert.IsType<CGScenePacket>(((DialogueSystem)Controller.PopUpObject!).FollowUpPacket)._NPCAlias);
    }

    [Fact]
    public void Thirty_cups_buy_the_stall_and_leave_this_years_feast_kept()
    {
        var seller = Summon("area03", "penjualKolak");
        // The year in which the feast was kept is set beforehand, to show that buying the stall
        // does not overwrite it.
        GameData.BIGEVENT[(int)BigEventTypeName.EidFitr] = 2025;
        // Starting at 1 packs one cup fewer than the target: 29 for a target of 30. The first use
        // must therefore fail, and one more cup makes the second succeed and takes them all.
        for (var cups = 1; cups < GameData.CANDIED_FRUIT_CUP_TARGET; cups++) Pack(ItemEnum.KolakCup);
        seller.Use();
        Assert.False(GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS);
        ClickThrough();
        Pack(ItemEnum.KolakCup);
        seller.Use();
        Assert.Equal((true, 0, 2025),
            (GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS, Count(ItemEnum.KolakCup), GameData.BIGEVENT[(int)BigEventTypeName.EidFitr]));
    }

    [Fact]
    public void A_holiday_is_joined_once_a_year()
    {
        var host = Summon("IdulFitriScene", "anakLebaran");
        host.Use();
        Assert.Equal(nameof(popupName.NPCOption), Popup);
        // Keep records the feast for this year, after which the same host no longer offers the
        // choice but speaks from NPCDialogueAfterEvent.
        Feast.Keep(BigEventTypeName.EidFitr);
        host.Use();
        Assert.Contains(Sentence, host.Role.NPCDialogueAfterEvent.SelectMany(talk => Talk.Of(talk.dialogueScript).Texts));
    }

    /// <summary>At Eid nobody waits for the sunset any more.</summary>
    [Theory]
    [InlineData("2026-03-10", 2, true)]
    [InlineData("2026-03-21", 2, false)]
    [InlineData("2026-06-01", 1, false)]
    public void The_neighbours_with_the_sweets_know_when_the_fast_is_over(string date, int there, bool isFast)
    {
        // The date is set before the scene opens, as it decides who is placed and what they say.
        // The first row lies within the fast, where both speak of the sunset; in the second both
        // are there without mentioning it, and in the third one is left.
        App.Clock.Start = DateTime.Parse(date);
        GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS = true;
        Open("area03", 16);
        var words = App.Scenes.Current!.WithTag("extraNPC").Where(extra => extra.Name is "penjualKolak" or "pemberiTakjil")
            .Select(extra => extra.Get<NPCInteraction>()!.NextTalk().Texts[0]).ToArray();
        // The number is checked first, since Assert.All would pass on an empty array.
        Assert.Equal(there, words.Length);
        Assert.All(words, said => Assert.Equal(isFast, said.Contains("sunset", StringComparison.Ordinal)));
    }

    [Fact]
    public void Santa_comes_at_midnight_until_he_has_given_his_present()
    {
        // The shift is counted from today and is negative if Christmas of that year has passed.
        // The date is shared by other tests, so the same number of days is taken back in the
        // finally block, even after a failure.
        var untilChristmas = (new DateTime(2025, 12, 25) - RealDate.Now.Date).Days;
        RealDate.Move(untilChristmas);
        try
        {
            Open("area02", 20);
            Assert.Null(Somebody("Santa"));
            Open("area02", 23);
            Hear(Somebody("Santa")!, "tX_Santa_GiftNotReceived");
            // The second talk must give nothing, which the single candy cane at the end confirms.
            Hear(Somebody("Santa")!, "tX_Santa_GiftAlreadyReceived");
            // He is still there right after the present; the respawn decides anew and leaves him
            // out.
            Controller.respawnNPC();
            Assert.Equal((null, 1), (Somebody("Santa"), Count(ItemEnum.candyCane)));
        }
        finally
        {
            RealDate.Move(-untilChristmas);
        }
    }

    [Fact]
    public void The_wife_leaves_the_crowd_for_a_place_of_her_own_beside_the_child()
    {
        // The scene is opened before the family exists, so the wife and child seen below come from
        // PlaceExtras.
        Open("IdulFitriScene", 12);
        (GameData.MARRIED, GameData.WIFE_ID, GameData.WIFE_HASBABY, GameData.BABY_NAME) = (1, (int)NPCAlias.Nabila, true, "Sekar");
        (GameData.BABY_GENDER, GameData.CHILD_GROWTHLEVEL) = (0, GameData.ChildbigLevel);
        NPCPlacer.PlaceExtras(App.Scenes.Current!, [Guest("Nabila"), Guest("Tio")]);
        // As his wife, Nabila is dropped from the guests and appears under the name "1. Istri"
        // with her own caption, while Tio stays an ordinary guest.
        Assert.Equal((null, "Tio", "Nabila"), (Somebody("Nabila"), Somebody("Tio")!.Caption, Somebody("1. Istri")!.Caption));
        Assert.Equal(TextLibrary.showText("tX_idulFitriChildGrown", "Sekar"), Somebody("2. Anak")!.NextTalk().Texts[0]);
    }

    [Fact]
    public void A_baby_comes_to_the_feast_in_its_pushchair()
    {
        Open("IdulFitriScene", 12);
        (GameData.MARRIED, GameData.WIFE_ID, GameData.WIFE_HASBABY, GameData.BABY_NAME) = (1, (int)NPCAlias.Nabila, true, "Sekar");
        (GameData.BABY_GENDER, GameData.CHILD_GROWTHLEVEL) = (0, 0);
        NPCPlacer.PlaceExtras(App.Scenes.Current!, [Guest("Nabila")]);
        // The look is put together from the pushchair, the gender, where 0 gives "female", and the
        // mother's name.
        Assert.Equal("child/strollerfemale+Nabila", Somebody("2. Anak")!.Entity.Get<PersonFigure>()!.Look);
    }

    [Fact]
    public void Only_his_guests_are_there_when_the_leader_is_celebrated()
    {
        Open("area03", 12);
        (GameData.BRANDON_ARRESTED_EVENT[8], GameData.MARRIED, GameData.WIFE_ID) = (1, 1, (int)NPCAlias.Nabila);
        // The people placed at opening came before the arrest was set, so they are cleared by a
        // respawn before the guests are added.
        Controller.respawnNPC();
        NPCPlacer.PlaceExtras(App.Scenes.Current!, [Guest("Leader_Nabila"), Guest("Leader_Tio"), Guest("Arpat")]);
        var there = App.Scenes.Current!.WithTag("extraNPC").Select(guest => guest.Name).ToArray();
        // Of the three, Leader_Nabila is left out as his wife and Arpat for lacking the prefix.
        // The next check holds the rest of the crowd to that prefix as well.
        Assert.Equal(["Leader_Tio"], there.Intersect(["Leader_Nabila", "Leader_Tio", "Arpat"]));
        Assert.All(there, guest => Assert.StartsWith("Leader_", guest));
    }

    [Fact]
    public void Julia_walks_by_night_once_she_is_known()
    {
        Open("area06", 19);
        Assert.Null(Somebody("Julia"));
        NPCDataLibrary.getCharacter(NPCAlias.Julia)!.friendshipStatus = 1;
        Controller.respawnNPC();
        // She carries the tag of a resident and not "extraNPC", so a search by the strangers' tag
        // does not find her.
        Assert.Equal("NPC", Somebody("Julia")!.Entity.Tag);
        Assert.NotEmpty(Somebody("Julia")!.NextTalk().Texts);
        // Being known is not enough: at 23 she has gone again.
        Open("area06", 23);
        Assert.Null(Somebody("Julia"));
    }

    /// <summary>
    /// The same person dresses by place and hour: Isma wears work clothes in one shop but not in
    /// the other, and Citra changes between 20 and 23.
    /// </summary>
    [Theory]
    [InlineData("inside_indomarket", 12, NPCAlias.Isma, "Isma/work")]
    [InlineData("inside_omegamart", 12, NPCAlias.Isma, "Isma")]
    [InlineData("area06", 12, NPCAlias.Nissa, "Nissa/work")]
    [InlineData("inside_rumah", 20, NPCAlias.Citra, "Citra")]
    [InlineData("inside_rumah", 23, NPCAlias.Citra, "Citra/night")]
    public void Residents_dress_for_work_and_for_the_night(string scene, int hour, NPCAlias who, string look)
    {
        Open(scene, hour);
        // The position is left at its default, because just the look is examined.
        Assert.Equal(look, NPCPlacer.instantiateNPC(new(who, default, Direction.front)).Get<PersonFigure>()!.Look);
    }

    /// <summary>
    /// Compares the sentence before clicking on, since the talk is over afterwards and the next
    /// call needs a free screen.
    /// </summary>
    private void Hear(NPCInteraction extra, string textKey)
    {
        extra.Use();
        Assert.Equal(TextLibrary.showText(textKey), Sentence);
        ClickThrough();
    }

    /// <summary>
    /// Open to any day and hour, so a guest who is missing was left out because of the family or
    /// the feast and not because of the time.
    /// </summary>
    private static extraNPC Guest(string name) =>
        new() { name = name, characterObject = name, days = [DayOption.Any], dayparts = [dayPart.any] };
}
