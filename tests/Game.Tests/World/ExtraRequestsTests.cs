/*
 * Plays through the requests, presents and news of strangers as the player meets them: a figure is
 * summoned, used or offered an item, and the talk is clicked through before the bag is counted.
 * Progress is kept in static state such as unlistedExtraNPCQuests and the residents' records, so a
 * test can reach a later stage by writing it there. Where presence depends on such a change, the
 * scene is opened again or respawnNPC is called, so that it is decided anew.
 */
using CoreGame;

namespace Tirovan.Tests;

/// <summary>What strangers ask for, and what they give.</summary>
public sealed class ExtraRequestsTests : ExtraTest
{
    /// <summary>
    /// The items after the name are the rewards. A row without any still checks that the wish is
    /// taken and that the talk afterwards changes.
    /// </summary>
    [Theory]
    [InlineData("inside_hotelRusak", "kuntiSate")]
    [InlineData("area05", "dukunAkik", ItemEnum.batuJimat_questOnly)]
    [InlineData("area05", "dukunCincin", ItemEnum.cincinAneh_questOnly)]
    [InlineData("area06", "pemancingMalam", ItemEnum.Ghostfish)]
    [InlineData("area04", "pengumpulIkan", ItemEnum.IkanBlackghost)]
    [InlineData("area05", "PesulapPink", ItemEnum.batuMarmer)]
    [InlineData("area02", "tarikSemangka", ItemEnum.HandBag, ItemEnum.Kosmetik, ItemEnum.Parfum)]
    [InlineData("area06", "petaniKeladi", ItemEnum.tikus)]
    [InlineData("area04", "anakKerikil", ItemEnum.kerikilWarnaWarni)]
    [InlineData("area03", "supirTruk", ItemEnum.terpal)]
    [InlineData("area05", "nasiPakeMie", ItemEnum.VoucherDiscountBelanja)]
    [InlineData("area06", "Inoen", ItemEnum.benih_Pisang)]
    [InlineData("area06", "tukangBambu", ItemEnum.bambu)]
    [InlineData("area03", "AnakSombong", ItemEnum.WalkieTalkie)]
    [InlineData("area04", "PenagihHutang", ItemEnum.candyCane)]
    [InlineData("area02", "IbuHamil", ItemEnum.BibitTebu)]
    [InlineData("area04", "PremanPensiun", ItemEnum.kulitBinatang)]
    [InlineData("area04", "penjagaRahasia")]
    [InlineData("area03", "ibuArisan", ItemEnum.pena)]
    [InlineData("area03", "notaris", ItemEnum.tupperware)]
    public void A_request_is_fulfilled_and_pays_once(string scene, string name, params ItemEnum[] rewards)
    {
        var stranger = Summon(scene, name);
        // The wish is read from the role itself, so the table does not have to repeat it.
        var wish = stranger.Role.itemType;
        Give(stranger, wish);
        ClickThrough();
        Assert.Equal(0, Count(wish));
        Assert.All(rewards, reward => Assert.Equal(1, Count(reward)));

        stranger.Use();
        // Using him again has to start the talk meant for the time after the request.
        Assert.Equal(stranger.Role.AfterRequestDialogue[0].dialogueScript[0].TextByLanguage[0], Sentence);
        ClickThrough();
        Give(stranger, wish);
        // An empty result means that the second gift opened no popup at all. The item stays in the
        // bag, and no reward is found there, so nothing was paid twice.
        Assert.Empty(ClickThrough());
        Assert.Equal(1, Count(wish));
        Assert.All(rewards, reward => Assert.Equal(0, Count(reward)));
    }

    [Fact]
    public void Who_has_missed_the_date_with_Imas_can_earn_another_voucher()
    {
        var imas = NPCDataLibrary.getCharacter(NPCAlias.Imas)!;
        var cook = JsonConvertionHelper.GetExtraNPCfromResource("area05").First(extra => extra.name == "nasiPakeMie");
        (imas.relationshipLevel, imas.scheduledForDating) = (3, true);
        Open("area05", 12);
        // The request is completed through its check directly, without playing the exchange.
        NPCPlacer.extraNPCOnQuestCompleteCheck(cook.onMissionCompleteCheck);
        ClickThrough();
        itemLibrary.removeFirstItems(ItemEnum.VoucherDiscountBelanja, 1);
        Open("area05", 12);
        // While the date is still pending the request stays done, even though the voucher is gone.
        // Once scheduledForDating is false, the next visit has to make the cook due again and
        // reopen the request.
        Assert.True(NPCPlacer.IsDoneForGood(cook.onMissionCompleteCheck));
        imas.scheduledForDating = false;
        Open("area05", 12);
        Assert.True(ExtraPresence.IsDue(cook, "area05"));
        Assert.False(NPCPlacer.IsDoneForGood(cook.onMissionCompleteCheck));
    }

    /// <summary>
    /// Both sides are sorted and compared in full, so a key without a stranger, a stranger with an
    /// unknown key and a key used twice all fail.
    /// </summary>
    [Fact]
    public void Every_request_has_one_who_makes_it() => Assert.Equal(NPCPlacer.RequestKeys.Order(),
        ResourceLibrary.instance.ListExtraNPC.Values.SelectMany(list => list).Select(extra => extra.RequestMissionStatusCheck)
            .Where(key => key.Length > 0).Order());

    [Fact]
    public void A_wrong_thing_is_refused_in_words_only_by_somebody_who_has_asked()
    {
        var driver = Summon("area03", "supirTruk");
        // The child entity is there as long as he has not been spoken to, and goes with the first
        // talk.
        Assert.NotEmpty(driver.Entity.Children);
        Give(driver, ItemEnum.Paku);
        // Before he has asked, a wrong item gets no answer at all.
        Assert.Null(Popup);

        driver.Use();
        ClickThrough();
        Assert.Empty(driver.Entity.Children);
        // The respawned figure must still know that he has asked, so that is not kept on the
        // figure alone. He is looked up anew because the old one has been replaced.
        Controller.respawnNPC();
        Host.Frame();
        Give(Somebody("supirTruk")!, ItemEnum.Paku);
        Assert.Contains("Rope", Sentence);
        Assert.Equal(1, Count(ItemEnum.Paku));
    }

    [Fact]
    public void Satay_and_a_nail_turn_the_white_figure_into_Asih()
    {
        Open("inside_hotelRusak", 20);
        Assert.Null(Somebody("kuntiPaku"));
        Give(Somebody("kuntiSate")!, ItemEnum.sate);
        ClickThrough();

        // The second figure takes the first one's place on the next visit, so the scene is opened
        // again.
        Open("inside_hotelRusak", 20);
        Assert.Null(Somebody("kuntiSate"));
        Give(Somebody("kuntiPaku")!, ItemEnum.Paku);
        Assert.Contains(nameof(popupName.CGscene), ClickThrough());
        // This change needs no new visit: after the CG scene she has gone and Asih is there.
        Assert.Null(Somebody("kuntiPaku"));
        Assert.NotNull(Somebody("Asih"));
    }

    /// <summary>
    /// The last value lists the keys whose summon check passes, in the order of the array below. In
    /// the fourth row, four hearts, a first date and one finished request let in "dukunCincin" and
    /// "checkQuestGhostfish".
    /// </summary>
    [Theory]
    [InlineData(2, false, 0, "")]
    [InlineData(3, false, 0, "dukunAkik")]
    [InlineData(4, false, 1, "")]
    [InlineData(4, true, 1, "dukunCincin checkQuestGhostfish")]
    [InlineData(4, true, 2, "")]
    public void The_way_to_a_ghosts_heart_opens_step_by_step(int hearts, bool hasDated, int requestsDone, string there)
    {
        string[] keys = ["dukunAkik", "dukunCincin", "checkQuestGhostfish"];
        var asih = NPCDataLibrary.getCharacter(NPCAlias.Asih)!;
        (asih.relationshipLevel, asih.firstDateCompleted) = (hearts, hasDated);
        // Marks that many requests as done, counting up from dukunAkik, so it relies on the order
        // of the enum. With 0 nothing is written.
        Array.Fill(GameData.unlistedExtraNPCQuests, 1, (int)extraNPCQuests.dukunAkik, requestsDone);
        Assert.Equal(there, string.Join(' ', keys.Where(NPCPlacer.extraNPCSummonCheck)));
        // An engagement closes the way at whatever stage it was.
        GameData.ENGAGED = 1;
        Assert.DoesNotContain(keys, NPCPlacer.extraNPCSummonCheck);
    }

    [Fact]
    public void Who_has_lost_the_sugar_cane_is_asked_again()
    {
        // The mark alone does not keep her away: she is absent while the sugar cane is in the bag,
        // and comes back with an open request once it is lost.
        GameData.unlistedExtraNPCQuests[(int)extraNPCQuests.candyCaneToBibitTebu] = 1;
        Pack(ItemEnum.BibitTebu);
        Open("area02", 8);
        Assert.Null(Somebody("IbuHamil"));
        itemLibrary.removeFirstItems(ItemEnum.BibitTebu, 1);
        Controller.respawnNPC();
        Assert.False(Somebody("IbuHamil")!.RequestIsDone);
    }

    [Theory]
    [InlineData("area03", "pemberiTakjil", ItemEnum.takjil)]
    [InlineData("IdulAdhaScene", "pemberiKurban", ItemEnum.daging)]
    public void A_present_is_given_once_a_day(string scene, string name, ItemEnum present)
    {
        var giver = Summon(scene, name);
        // The first talk brings the present; the second must leave the count at 1.
        for (var talks = 0; talks < 2; talks++)
        {
            giver.Use();
            ClickThrough();
            Assert.Equal(1, Count(present));
        }
    }

    [Theory, InlineData("inside_parentHouse1", "Ibu"), InlineData("bojongLima_rumahOrangtua", "Ayah")]
    public void His_parents_speak_once_of_what_has_happened_in_the_family(string place, string parent)
    {
        // Seen returns a reference, which is why it can be assigned to here and below.
        GameData.Seen(cutsceneTitleEnum.bojongLimaIntro) = 1;
        var usual = Hear();
        (GameData.ENGAGED, GameData.WIFE_ID) = (1, (int)NPCAlias.Isma);
        var engagement = Hear();
        (GameData.MARRIED, GameData.Seen(cutsceneTitleEnum.pregnant), GameData.WIFE_PREGNANTLEVEL) = (1, 1, 50);
        var pregnancy = Hear();
        (GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.BABY_GENDER, GameData.Seen(cutsceneTitleEnum.baby)) = (true, "Sari", 0, 1);
        var birth = Hear();
        // Four different sentences show that each event has words of its own.
        Assert.Equal(4, new HashSet<string>([usual, engagement, pregnancy, birth]).Count);
        // A further talk must not repeat any of the news. The parent is summoned anew each time,
        // so what has been told is not remembered by the figure.
        Assert.DoesNotContain(Hear(), (string[])[engagement, pregnancy, birth]);

        string Hear()
        {
            Summon(place, parent).Use();
            var words = Sentence;
            ClickThrough();
            return words;
        }
    }

    [Fact]
    public void The_father_shares_from_a_full_coop_once_a_day()
    {
        var father = Summon("bojongLima_rumahOrangtua", "Ayah");
        father.Use();
        Assert.Equal([nameof(popupName.conversation)], ClickThrough());
        // Without hens he merely talks, and the day's present is not used up.
        Assert.False(GameData.PARENT_MEAT_DAILY_REWARDS);

        // Four of five hens are no full coop, but lay all the same
        GameData.CHICKEN_AMMOUNT = 4;
        // An egg need not come at the first try, so up to ten days are played, each begun by
        // clearing the daily mark.
        for (var days = 0; days < 10 && Count(ItemEnum.Telur) == 0; days++)
        {
            GameData.PARENT_MEAT_DAILY_REWARDS = false;
            father.Use();
            ClickThrough();
        }
        // Here the mark is not cleared, so this visit must add nothing to the counts.
        father.Use();
        ClickThrough();
        Assert.Equal((1, 1, 0), (Count(ItemEnum.Telur), Count(ItemEnum.dagingAyam), Count(ItemEnum.susu)));
    }
}
