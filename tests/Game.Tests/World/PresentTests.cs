/*
 * Hands things to residents through the controller and checks what follows: affection points, date
 * and wedding flags, quests and the sentence in the popup. The constructor lays one baseline under
 * each test, in which Sarah would accept a ring, and tests then spoil or extend it. Nearly all go
 * through Takes, which puts the resident beside the player, packs a single thing, gives it and
 * reports whether it left the backpack; Refuses adds a check of the spoken reason. The state lives
 * in static game data, so changed birthdays are put back by hand.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>How residents react to the things that they are given.</summary>
public sealed class PresentTests : ExtraTest
{
    /// <summary>
    /// Looked up at each use instead of being held in a field, so it is the library's current
    /// record, also after the reset in the constructor.
    /// </summary>
    private static NPCData Sarah => NPCDataLibrary.getCharacter(NPCAlias.Sarah)!;

    public PresentTests()
    {
        // The reset comes first, so that the values given to Sarah below are laid over it.
        NPCDataLibrary.resetNPCData(NPCAlias.none);
        (GameData.DAY, GameData.KOSAN) = ((int)dayEnum.Tuesday, 3);
        // Level 4, a completed first date and KOSAN at 3 are what the ring test shows to be needed
        // for a yes. The 300 points are the base of the sums below.
        Open("inside_gudangPakRT", 12);
        (Sarah.friendshipStatus, Sarah.relationshipLevel, Sarah.relationshipXp, Sarah.firstDateCompleted) = (1, 4, 300, true);
    }

    /// <summary>
    /// From 300 points the four tastes lead to 298, 303, 305 and 308. Hearts rise only when the
    /// change is positive.
    /// </summary>
    [Theory]
    [InlineData(reactionEnum.benci, -2), InlineData(reactionEnum.suka, 3)]
    [InlineData(reactionEnum.favorit, 5), InlineData(reactionEnum.spesial, 8)]
    public void One_present_a_day_counts_by_her_taste(reactionEnum taste, int change)
    {
        // The first gift or piece of trash for which Sarah has this taste. First throws when there
        // is none, so the test also needs the library to hold one for each taste.
        var thing = (ItemEnum)itemLibrary.instance.ReferenceItemList.First(item => item.type is itemTypeEnum.gift or itemTypeEnum.trash
            && item.NPCReaction.Any(entry => entry.NPCName == NPCAlias.Sarah && entry.NPCReaction == taste)).libraryIndex;
        Assert.True(Takes(Sarah, thing));
        Assert.Equal((300 + change, change > 0), (Sarah.relationshipXp, Controller.PopUpObject!.Tree().OfType<RisingHearts>().Any()));
        // Takes packs a fresh copy, so this refusal comes from the present already given today and
        // not from an empty backpack.
        Refuses(Sarah, thing, "tX_haveGivenGift");
    }

    [Theory, InlineData(300, true), InlineData(int.MaxValue, false)]
    public void A_letter_promises_no_joy_that_has_no_room(int friendship, bool grows)
    {
        QuestManager.Give(GuidanceQuestType.CitizenLetters02);
        // Math.Min turns int.MaxValue into Sarah's present limit, which leaves no room for another
        // point. The other case starts from 300, or from the limit if that is lower.
        Sarah.relationshipXp = Math.Min(friendship, DataLoader.findNPCXPlimit(Sarah));
        Takes(Sarah, ItemEnum.SuratWarga);
        var news = Controller.Scene.Interface.Notices.Children.OfType<CanvasTextEffect>();
        // Only the floating notice is checked here, not the points themselves.
        Assert.Equal(grows, news.Any(words => words.Text == "Sarah +1"));
    }

    [Fact]
    public void A_birthday_triples_the_joy_but_not_the_prayer()
    {
        var birthday = Sarah.birthDate;
        // The birthday is set to the game's own current date, and prayer effect 1 is switched on
        // with a reward of 2.
        var (day, month) = timeTool.getTirovanDate();
        (Sarah.birthDate, GameData.prayerEffectActive[1], GameData.prayerEffectActiveRewards[1]) = ([day, month], 1, 2);
        Takes(Sarah, ItemEnum.parcelHadiahIstimewa);
        // Put back before the assertions, so that a failed one does not leave the false birthday
        // behind.
        Sarah.birthDate = birthday;
        // The gain of 47 is three times 15 plus the prayer's 2; tripling both would give 51. The
        // prayer effect is used up by this one present and falls back to 0.
        Assert.Equal((347, 0), (Sarah.relationshipXp, GameData.prayerEffectActive[1]));
        Assert.True(Assert.IsAssignableFrom<DialogueSystem>(Controller.PopUpObject).StarParticle.Visible);
    }

    [Theory, InlineData(reactionEnum.benci), InlineData(reactionEnum.suka)]
    public void On_a_birthday_everybody_thanks_in_words_of_his_own(reactionEnum taste)
    {
        // The tests' date lies in Ramadan, when some residents do not taste presents by day
        GameData.daypart = dayPart.night;
        var (day, month) = timeTool.getTirovanDate();
        // Collects the sentences across all residents, so that two of them sharing one will show.
        var heard = new HashSet<string>();
        foreach (var resident in NPCDataLibrary.NPCDataList.Where(resident => resident.alias != NPCAlias.none))
        {
            var birthday = resident.birthDate;
            (resident.birthDate, resident.friendshipStatus, resident.relationshipLevel) = ([day, month], 1, 1);
            // Each resident needs at least one thing of this taste among gifts, trash and
            // consumables, or First throws.
            var thing = itemLibrary.instance.ReferenceItemList.First(item =>
                item.type is itemTypeEnum.gift or itemTypeEnum.trash or itemTypeEnum.consumable
                && item.NPCReaction.Any(entry => entry.NPCName == resident.alias && entry.NPCReaction == taste));
            Assert.True(Takes(resident, (ItemEnum)thing.libraryIndex));
            resident.birthDate = birthday;
            // A hated present is answered from birthdayOhWell, a liked one from birthdayThanks.
            var words = taste == reactionEnum.benci ? resident.birthdayOhWell : resident.birthdayThanks;
            Assert.Equal(TextLibrary.showText(words.TextByLanguage), Sentence);
            // Add returns false for a sentence already in the set, so a repeated one fails here.
            Assert.True(heard.Add(Sentence));
        }
    }

    [Fact]
    public void While_the_player_s_wife_is_missing_nobody_jokes_about_a_present()
    {
        TownNews.Listen();
        (GameData.MARRIED, GameData.WIFE_ID, GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped]) = (1, (int)NPCAlias.Isma, 1);
        Assert.True(Takes(Sarah, ItemEnum.Gorengan));
        // Contains and not Equal, so other words may stand around this text.
        Assert.Contains(TextLibrary.showText("tX_wifeMissing_present"), Sentence);
    }

    /// <summary>The tests' date lies in Ramadan.</summary>
    [Theory]
    [InlineData(NPCAlias.UstadzDidi, 12, "I'll put it beside the drum"), InlineData(NPCAlias.Tio, 12, "A fast is like fresh glue")]
    [InlineData(NPCAlias.BangTigor, 12, null), InlineData(NPCAlias.UstadzDidi, 19, null)]
    public void Whoever_fasts_keeps_food_for_the_evening(NPCAlias alias, int hour, string? words)
    {
        // Opens the scene again at the hour of the case, in place of the constructor's 12.
        Open("inside_gudangPakRT", hour);
        var resident = NPCDataLibrary.getCharacter(alias)!;
        resident.friendshipStatus = 1;
        Assert.True(Takes(resident, ItemEnum.Gorengan));
        // Null marks a case without the fasting answer: Bang Tigor at noon, or Ustadz Didi at 19.
        // The food is accepted in all four cases; only the words differ.
        if (words == null) Assert.DoesNotContain("sunset", Sentence);
        else Assert.Contains(words, Sentence);
    }

    [Fact]
    public void On_his_birthday_he_says_so_too()
    {
        Open("inside_gudangPakRT", 12);
        var (tio, (day, month)) = (NPCDataLibrary.getCharacter(NPCAlias.Tio)!, timeTool.getTirovanDate());
        var birthday = tio.birthDate;
        (tio.friendshipStatus, tio.birthDate) = (1, [day, month]);
        Assert.True(Takes(tio, ItemEnum.Gorengan));
        tio.birthDate = birthday;
        // Kept now, because Sentence will give another text once the dialogue has moved on.
        var first = Sentence;
        var talk = (DialogueSystem)Controller.PopUpObject!;
        // Two steps lead from the birthday words to those about the evening.
        talk.DisplayNextSentence();
        talk.DisplayNextSentence();
        Assert.Contains("my birthday", first);
        Assert.Contains("sunset", Sentence);
    }

    [Fact]
    public void Whoever_fasts_does_not_thank_in_the_same_words_every_day()
    {
        Open("inside_gudangPakRT", 12);
        var isma = NPCDataLibrary.getCharacter(NPCAlias.Isma)!;
        isma.friendshipStatus = 1;
        var heard = new HashSet<string>();
        // Clearing hasReceivedGift stands in for a new day; the game's date does not move. Without
        // it the second round would be refused as a second present.
        for (var day = 0; day < 4; day++, isma.hasReceivedGift = false)
        {
            Assert.True(Takes(isma, ItemEnum.Gorengan));
            Assert.True(heard.Add(Sentence));
        }
    }

    [Fact]
    public void A_neighbour_with_three_hearts_keeps_a_single_mans_present_and_stays_as_he_is()
    {
        var alex = NPCDataLibrary.getCharacter(NPCAlias.Alex)!;
        // Refused before friendshipStatus is set, so the same parcel shows both answers.
        Refuses(alex, ItemEnum.parcelHadiah, "tX_notIntroduced");
        (alex.friendshipStatus, alex.relationshipLevel, alex.relationshipXp) = (1, 3, 148);
        Assert.True(Takes(alex, ItemEnum.parcelHadiah));
        // The present is taken and counts as today's, yet the 148 points stay as they were.
        Assert.Equal((148, true), (alex.relationshipXp, alex.hasReceivedGift));
        // Today's present is already given, but the ticket and the ring still get reasons of their
        // own instead of the one about the daily limit.
        Refuses(alex, ItemEnum.TiketBioskop, "tX_notDateableChar");
        Refuses(alex, ItemEnum.CincinNikah, "tX_specialGift");
    }

    [Fact]
    public void A_stranger_takes_what_he_has_asked_for()
    {
        QuestManager.Give(CommonQuestType.IdulAdha2025Quest3);
        // Alex's friendshipStatus is left alone here. The quest alone lets the cloth through,
        // where an ordinary parcel meets "tX_notIntroduced".
        Assert.True(Takes(NPCDataLibrary.getCharacter(NPCAlias.Alex)!, ItemEnum.kainKatunTwill));
        Assert.False(QuestManager.isAnyCommonQuestTaken(CommonQuestType.IdulAdha2025Quest3));
    }

    /// <summary>
    /// A ticket accepted on Saturday books the coming Sunday; on Sunday itself the date moves to
    /// the next week.
    /// </summary>
    [Theory, InlineData(dayEnum.Saturday, false), InlineData(dayEnum.Sunday, true)]
    public void Only_her_own_ticket_gets_a_date(dayEnum day, bool isNextWeek)
    {
        GameData.DAY = (int)day;
        Refuses(Sarah, ItemEnum.TiketBioskop, "tX_DontKnowDateType");
        // The wrong ticket stays with the player but costs five points, 300 to 295. It does not
        // use up the chance, as the right one is accepted next.
        Assert.Equal(295, Sarah.relationshipXp);
        Assert.True(Takes(Sarah, ItemEnum.TiketRomanticDinner));
        Assert.Equal((!isNextWeek, isNextWeek), (Sarah.scheduledForDating, Sarah.scheduledForDatingNextWeek));
        Refuses(Sarah, ItemEnum.TiketRomanticDinner, "tX_alreadyAskedDate");
        // An open date also stands in the way of a ring, although the baseline would otherwise
        // allow it.
        Refuses(Sarah, ItemEnum.CincinNikah, "tX_haveASecondDate_shouldNotMaried");
    }

    /// <summary>Sarah's answer comes first, then the player's own thought.</summary>
    [Fact]
    public void Who_promises_one_sunday_twice_knows_it_at_once()
    {
        NPCDataLibrary.getCharacter(NPCAlias.Isma)!.scheduledForDating = true;
        Assert.True(Takes(Sarah, ItemEnum.TiketRomanticDinner));
        Assert.Equal(TextLibrary.showText(Sarah.dateYes.TextByLanguage), Sentence);
        // Enter is held again and again until the thought appears. The cast with "as" yields null
        // while there is no dialogue, so the comparison is merely false and the loop goes on.
        Until(() =>
        {
            Hold(Key.Enter);
            return (Controller.PopUpObject as DialogueSystem)?.currentSentence == TextLibrary.showText("tX_twoDates");
        });
    }

    [Fact]
    public void A_ring_needs_hearts_a_date_a_house_and_nothing_left_undone()
    {
        (Sarah.relationshipLevel, Sarah.firstDateCompleted, GameData.KOSAN) = (3, false, 2);
        // Level, first date and KOSAN all fall short here. Each is then mended in turn, so the
        // reasons also fix the order in which they are checked.
        Refuses(Sarah, ItemEnum.CincinNikah, "tX_hugeDecision");
        Sarah.relationshipLevel = 4;
        Refuses(Sarah, ItemEnum.CincinNikah, "tX_shouldTakeDate");
        Sarah.firstDateCompleted = true;
        Refuses(Sarah, ItemEnum.CincinNikah, "tX_shouldHaveHouse");
        GameData.KOSAN = 3;
        Refuses(Sarah, ItemEnum.cincinAneh_questOnly, "tX_wrongWeddingRing");
        QuestManager.startSecondDateQuest(NPCAlias.Sarah);
        Refuses(Sarah, ItemEnum.CincinNikah, "tX_secondDateQuest_wedingFilter");
        // Clears away the open second date, the last obstacle before the yes.
        QuestManager.takenSecondDateQuest.Clear();

        var windy = NPCDataLibrary.getCharacter(NPCAlias.Windy)!;
        windy.scheduledForDating = true;
        QuestManager.Give(GuidanceQuestType.MarriedAnyGirls);
        Assert.True(Takes(Sarah, ItemEnum.CincinNikah));
        // The yes to Sarah also cancels the date that was promised to Windy.
        Assert.False(Invitation.HasDate(windy));
        // Half a second of game time comes before the popups are clicked through, among which the
        // quest's reward must appear.
        Host.Run(0.5f);
        Assert.Contains(nameof(popupName.questReward), ClickThrough());
        Assert.False(QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.MarriedAnyGirls));
        // Once engaged, the player is refused even by Sarah herself.
        Refuses(Sarah, ItemEnum.CincinNikah, "tX_haveSomeoneSpecial");
    }

    [Theory, InlineData(dayEnum.Saturday), InlineData(dayEnum.Sunday)]
    public void Each_partner_answers_the_ring_in_her_own_words_and_is_a_bride_from_then_on(dayEnum day)
    {
        (GameData.DAY, GameData.IS_TEH_IMAS_BECOME_BACHELOR) = ((int)day, true);
        var answers = new HashSet<string>();
        foreach (var bride in NPCDataLibrary.NPCDataList.Where(resident => resident.isWifeCandidate))
        {
            // Undoes the engagement of the round before; otherwise the next bride would refuse a
            // man who is already promised.
            GameData.ENGAGED = GameData.SCHEDULED_FOR_MARRIED = GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK = 0;
            (bride.friendshipStatus, bride.relationshipLevel, bride.firstDateCompleted) = (1, 4, true);
            Assert.True(Takes(bride, Proposal.RingFor(bride.alias)), $"{bride.alias}");
            // On Sunday she answers from ringLater, on Saturday from ringYes.
            Assert.Equal(TextLibrary.showText((day == dayEnum.Sunday ? bride.ringLater : bride.ringYes).TextByLanguage), Sentence);
            Assert.True(answers.Add(Sentence));
            // The two calls are held to different rules: the first must give the engaged greeting,
            // the next one any of the "again" versions.
            Assert.Equal(bride.greetings.engaged, Greeting.Of(bride));
            Assert.Contains(Greeting.Of(bride), bride.greetings.again.Versions);
        }
        // Each answer was new to the set, so this also means that exactly twelve candidates were
        // asked, and that the loop was not empty.
        Assert.Equal(12, answers.Count);
    }

    [Fact]
    public void An_engaged_man_is_not_asked_for_a_second_date_and_the_helpers_errand_goes_too()
    {
        var nabila = NPCDataLibrary.getCharacter(NPCAlias.Nabila)!;
        QuestManager.startSecondDateQuest(NPCAlias.Nabila);
        SecondDates.AskForSecondDate(NPCAlias.Nabila);
        Assert.True(SecondDates.WaitsForAnswer(nabila));
        GameData.ENGAGED = 1;
        // The engagement alone ends the waiting, before any answer is given.
        Assert.False(SecondDates.WaitsForAnswer(nabila));
        QuestManager.SecondDateGiveOption(NPCAlias.Nabila);
        Assert.Equal(2, nabila.secondDateAnswer);
        // Both lists are checked together, so the errand may be neither taken nor still on offer.
        Assert.Empty(QuestManager.takenSecondDateQuest.Concat(QuestManager.AvailableSecondDateQuest));
    }

    [Theory]
    [InlineData(NPCAlias.Isma, "WeddingScene", "bride_Isma family_ustadzDidi", "UstadzDidi")]
    [InlineData(NPCAlias.Indah, "WeddingScene", "bride_Indah family_ayahIndahNissa family_ibuIndahNissa family_Nissa", "Nissa")]
    [InlineData(NPCAlias.Milah, "WeddingSceneKampung", "bride_Milah family_adikMilah", "Imas")]
    [InlineData(NPCAlias.Imas, "WeddingSceneGarden", "bride_Imas", "Milah")]
    [InlineData(NPCAlias.Asih, "WeddingSceneKunti", "bride_Asih", "band01")]
    public void A_wedding_has_one_bride_and_her_own_family(NPCAlias bride, string scene, string party, string absent)
    {
        (GameData.MARRIED, GameData.WIFE_ID, Sarah.relationshipXp) = (1, (int)bride, 500);
        // Opening the scene is enough to play the wedding's effects; the points and the clock
        // checked below change with it.
        Open(scene, 8);
        var guests = App.Scenes.Current!.WithTag("extraNPC").Select(guest => guest.Name).ToArray();
        // An underscore in the name marks the wedding party, and other guests are left out of the
        // comparison. Both sides are sorted, as their order in the scene does not matter.
        Assert.Equal(party.Split(' ').Order(), guests.Where(name => name.Contains('_')).Order());
        // The bride must not also stand among the guests under her plain name, nor may the one
        // named as absent.
        Assert.Empty(guests.Intersect([$"{bride}", absent]));
        Assert.Equal(("player/groom", 299), (Player.Get<PersonFigure>()!.Look, Sarah.relationshipXp));
        // The clock counts minutes from midnight: 1260 is 21:00 and 1350 is 22:30.
        Assert.Equal(bride == NPCAlias.Asih ? 1260 : 1350, GameData.currentTime);
    }

    /// <summary>
    /// The backpack is emptied first, so that the thing lands in slot 0, the slot given from, and
    /// no older copy can hide that it was taken.
    /// </summary>
    private static bool Takes(NPCData resident, ItemEnum thing)
    {
        NPCPlacer.instantiateNPC(new(resident.alias, Player.WorldPosition, Direction.front));
        while (itemLibrary.getBackpackItem(0) != null) DataLoader.removeBackpackItemFromIndex(0);
        Pack(thing);
        Controller.GiveItemToNPC($"{resident.alias}", itemLibrary.getBackpackItem(0)!, 0);
        // Acceptance is read from the backpack alone: the thing is gone when the resident took it.
        return !itemLibrary.checkBackpackItem(thing);
    }

    /// <summary>
    /// The thing must stay with the player, and the popup must show exactly the text of this key.
    /// </summary>
    private static void Refuses(NPCData resident, ItemEnum thing, string reason)
    {
        Assert.False(Takes(resident, thing));
        Assert.Equal(TextLibrary.showText(reason), Sentence);
    }
}
