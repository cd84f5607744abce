/*
 * Tests DataLoader.conformData, which brings a loaded game into a state from which its stories can
 * go on. Each test sets events, items and quests directly in the game data, runs conformData and
 * compares what is owned, taken or flagged afterwards. Play, Own and Count are the short forms for
 * setting up and checking. Where the correction runs twice in a row, the second run must not give
 * anything again.
 */
using CoreGame;
using static CoreGame.cutsceneTitleEnum;

namespace Tirovan.Tests;

/// <summary>No loaded game is stuck in a story.</summary>
public sealed class StoryCorrectionTests : ContentTest
{
    public StoryCorrectionTests()
    {
        // The reset has to come first, or it would wipe out the married state that the next line
        // sets up for the tests.
        DataLoader.resetData();
        (GameData.KOSAN, GameData.MARRIED, GameData.WIFE_ID) = (3, 1, (int)NPCAlias.Isma);
    }

    private static int Count(ItemEnum item) => itemLibrary.getTotalItemCount(item);
    /// <summary>
    /// Sets the number owned and does not add to it.
    /// </summary>
    private static void Own(ItemEnum item, int count = 1) => GameData.INVENTORY_ITEM[(int)item] = count;

    /// <summary>
    /// Marks the scenes as seen without running them, so nothing that a scene would have given is
    /// there.
    /// </summary>
    private static void Play(params cutsceneTitleEnum[] titles)
    {
        foreach (var title in titles) GameData.EVENT_COMPLETED[(int)title] = 1;
    }

    [Fact]
    public void Joko_is_still_there_and_so_is_his_evidence()
    {
        Play(KakekSenDieEvent, JokoHeartEvent5);
        (GameData.KAKEKSEN_DEAD_TIME, GameData.CURRENT_WEEK) = ([0, 20], 21);
        // Three are owned so that the expected 1 shows the surplus being taken away. The evidence
        // is not set up, so its 1 comes from the correction.
        Own(ItemEnum.biji_Aneh, 3);
        DataLoader.conformData();
        Assert.Equal((true, 1, 1), (GameData.SPAWN_KAKEKSEN_GHOST, Count(ItemEnum.BarangBukti), Count(ItemEnum.biji_Aneh)));
    }

    [Fact]
    public void The_accusation_goes_on_from_wherever_it_stands()
    {
        // Gives whether the accusation quest is taken, then the number of letters and of pieces of
        // evidence. The steps below build on each other, since nothing is reset between them.
        static (bool, int, int) Defence() => (QuestManager.isAnyCommonQuestTaken(CommonQuestType.PlayerAccused),
            Count(ItemEnum.unGuiltyLetter1_questOnly), Count(ItemEnum.BarangBukti));
        Play(KakekSenDieEvent, JokoHeartEvent5, LandLordEvent);
        // While this flag is set, the evidence is given but the quest has to wait.
        GameData.LANDLORD_EVENT_SECONDDAY = true;
        DataLoader.conformData();
        Assert.Equal((false, 0, 1), Defence());

        GameData.LANDLORD_EVENT_SECONDDAY = false;
        // The letter is owned too early here, so the correction takes it away as it gives the
        // quest.
        Own(ItemEnum.unGuiltyLetter1_questOnly);
        DataLoader.conformData();
        Assert.Equal((true, 0, 1), Defence());

        // The lawyer waits for the evidence, and it is gone
        GameData.LAWYER_QUEST_COMPLETE = [1, 0];
        // Taking the evidence away first makes sure that the 1 below was given anew and is not
        // left from the step before.
        StoryThings.TakeAll(ItemEnum.BarangBukti);
        DataLoader.conformData();
        Assert.Equal((true, 0, 1), Defence());

        // At 2 the exchange has happened: the letter is there and the evidence is gone.
        GameData.LAWYER_QUEST_COMPLETE = [2, 0];
        DataLoader.conformData();
        Assert.Equal((true, 1, 0), Defence());

        // This item ends the accusation: the quest, the letter and the evidence all go, and
        // PLAYER_ACCUSED_CLEAN is set.
        Own(ItemEnum.suratKelakuanBaik_questOnly);
        DataLoader.conformData();
        Assert.Equal((false, 0, 0), Defence());
        Assert.True(GameData.PLAYER_ACCUSED_CLEAN);
    }

    /// <summary>
    /// A level that still needs a quest stays only if that quest is taken; otherwise it jumps to 8.
    /// Level 4 with PetiMainan alone becomes 8, and with PolaJahitBoneka as well it stays 4. The
    /// two puppets are kept at the stored levels 7 and 8 only.
    /// </summary>
    [Theory]
    [InlineData(1, "", 1, 0)]
    [InlineData(2, "", 8, 0)]
    [InlineData(4, "PetiMainan", 8, 0)]
    [InlineData(4, "PetiMainan PolaJahitBoneka", 4, 0)]
    [InlineData(6, "PetiMainan BonekaTangan", 6, 0)]
    [InlineData(7, "PetiMainan", 7, 2)]
    [InlineData(8, "PetiMainan", 8, 2)]
    public void The_toy_chest_can_be_finished(int level, string quests, int levelAfter, int puppets)
    {
        (GameData.WIFE_WANTTOHAVEBABY, GameData.BABY_ROOMREQLEVEL[2]) = (true, level);
        QuestManager.takenFurnitureQuest = [.. quests.Split(' ').Select(name => new Quest { id = "BabyEquipmentBaby_" + name })];
        Own(ItemEnum.BonekaTangan_questOnly, 2);
        DataLoader.conformData();
        // Puppets that are not kept come back as the same number of BonekaPerca, so the two counts
        // always add up to the 2 owned at the start.
        Assert.Equal((levelAfter, puppets, 2 - puppets),
            (GameData.BABY_ROOMREQLEVEL[2], Count(ItemEnum.BonekaTangan_questOnly), Count(ItemEnum.BonekaPerca)));
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 1)]
    public void Alex_asks_for_his_sweater_while_Milah_waits_for_the_voucher(int vouchers, int quests)
    {
        // This quest of Milah is counted too: 2 means that one was added, and 1 that none was.
        QuestManager.takenSecondDateQuest = [new() { owner = (int)NPCAlias.Milah }];
        Own(ItemEnum.VoucherAYCEResto_questOnly, vouchers);
        DataLoader.conformData();
        // The second run would show a third quest if the correction did not notice the one it had
        // added.
        DataLoader.conformData();
        Assert.Equal(quests, QuestManager.takenSecondDateQuest.Count);
    }

    [Theory]
    [InlineData(false, 1, 0)]
    [InlineData(true, 2, 2)]
    public void The_travel_package_is_wanted_until_the_honeymoon(bool isOver, int state, int loveTokens)
    {
        QuestManager.Give(CommonQuestType.QuestTravelPaket, showReminder: false);
        if (isOver) Play(HoneyMoon_Isma);
        DataLoader.conformData();
        // Once the honeymoon is over the quest is replaced by two love tokens; a second run must
        // not make them four.
        DataLoader.conformData();
        Assert.Equal((state, !isOver, loveTokens),
            (GameData.honeyMoonItemQuestState, QuestManager.takenCommonQuest.Count == 1, Count(ItemEnum.loveToken)));
    }

    /// <summary>
    /// Week 10 is the last in which the letters and their quest stay, and week 11 the first in
    /// which both are gone.
    /// </summary>
    [Theory]
    [InlineData(10, 5)]
    [InlineData(11, 0)]
    public void After_ten_weeks_no_letters_are_left_to_carry(int week, int letters)
    {
        (GameData.MARRIED, GameData.CURRENT_WEEK) = (0, week);
        QuestManager.Give(GuidanceQuestType.CitizenLetters02);
        Own(ItemEnum.SuratWarga, 5);
        DataLoader.conformData();
        Assert.Equal((letters, letters > 0), (Count(ItemEnum.SuratWarga), QuestManager.takenGuidanceQuest.Count > 0));
        // The notice is queued only when the quest was taken away, so the player learns why it
        // vanished.
        Assert.Equal(letters == 0, PopUpManager.isPopupQueueExist(popupName.endQuest));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 2)]
    public void Julia_is_a_stranger_until_her_letter(bool hasWritten, int level)
    {
        // The level starts at 2 in both cases. Without the letter it falls to 0, and with it the 2
        // must be left alone.
        Play(KakekSenDieEvent, LandLordEvent);
        (GameData.JULIA_UNKNOWN_LETTER_STATE, NPCDataLibrary.getCharacter(NPCAlias.Julia)!.relationshipLevel) = (hasWritten, 2);
        DataLoader.conformData();
        Assert.Equal(level, NPCDataLibrary.getCharacter(NPCAlias.Julia)!.relationshipLevel);
    }

    [Fact]
    public void What_the_ends_of_stories_gave_comes_back()
    {
        // Only the marks of the finished stories are set here, not the two items and the costume,
        // so each 1 below was given by the correction.
        Play(AsihStories6);
        (GameData.JULIA_HEARTQUESTSTATUS[^1], GameData.STORY_JOKOASIH[^1], GameData.BIGEVENT[(int)BigEventTypeName.EidFitr]) = (1, 1, 2024);
        DataLoader.conformData();
        Assert.Equal((1, 1, 1),
            (Count(ItemEnum.BuktiKejahatan), Count(ItemEnum.HintWarisanJoko), GameData.OWNED_COSTUME[(int)costume.KokoUngu]));
    }

    [Fact]
    public void Evidence_that_the_police_have_does_not_come_back()
    {
        // The same ending gives BuktiKejahatan in the test above. Here the quest already counts
        // one as handed over, and that must hold the gift back.
        GameData.JULIA_HEARTQUESTSTATUS[^1] = 1;
        QuestManager.Give(CommonQuestType.BaskoroQuest1, showReminder: false)!.reqItemsAmount[ItemEnum.BuktiKejahatan] = 1;
        DataLoader.conformData();
        Assert.Equal(0, Count(ItemEnum.BuktiKejahatan));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void The_goat_leaves_the_record_of_the_deer(int stable, bool deerStays)
    {
        // The goat takes over home and name in both cases. With 1 in petHouses[1] the deer keeps
        // its home and one name tag is given; with 0 the deer loses its home and there is no tag.
        var (deer, goat) = (NPCDataLibrary.getPet("rusa01")!, NPCDataLibrary.getPet("kambing01")!);
        (deer.hasHome, deer.userGivenPetName, GameData.GOAT_IDUL_ADHA) = (true, "Mbek", true);
        (GameData.petHouses[1], GameData.ABILITIES_DATA[(int)AbilityId.eliteCar]) = (stable, 1);
        DataLoader.conformData();
        Assert.Equal((true, "Mbek"), (goat.hasHome, goat.userGivenPetName));
        Assert.Equal((deerStays, deerStays), (deer.hasHome, Count(ItemEnum.petNametag) == 1));
    }
}
