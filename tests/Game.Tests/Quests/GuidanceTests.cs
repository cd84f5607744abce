using CoreGame;
using Tirovan.Engine;
using static CoreGame.GuidanceQuestType;

namespace Tirovan.Tests.Quests;

/// <summary>When the guidance quests are given, and how things reach the residents who wait for them.</summary>
public sealed class GuidanceTests : SceneTest
{
    public GuidanceTests() => NPCDataLibrary.resetNPCData(NPCAlias.none);

    private static NPCData Resident(NPCAlias alias) => NPCDataLibrary.getCharacter(alias)!;

    /// <summary>The quests that are given now, in addition to those that the player already has.</summary>
    private static GuidanceQuestType[] News()
    {
        var before = QuestManager.takenGuidanceQuest.ToArray();
        QuestManager.checkAddGuidanceQuest();
        return [.. QuestManager.takenGuidanceQuest.Except(before).Select(quest => quest.questType)];
    }

    private static void Hold(ItemEnum item, NPCAlias to)
    {
        if (!itemLibrary.checkBackpackItem(item)) DataLoader.addItem(itemLibrary.Get(item));
        Controller.GiveItemToNPC(to.ToString(), itemLibrary.Get(item), itemLibrary.GetIndexBackpack(item));
    }

    [Fact]
    public void One_step_leads_to_the_next_from_the_debt_to_the_toys()
    {
        (QuestManager.hasBroughtBread, Resident(NPCAlias.Isma).firstMeetCutscenePlayed, GameData.DAY) = (false, true, 1);
        Assert.Equal([PayingOffDebt, MeetWithGirls], News());

        // The player has met none of the three yet, but he is not sent for bread a second time
        QuestManager.CheckQuestItem((int)ItemEnum.Roti, Resident(NPCAlias.Tio), out _);
        Assert.Equal([CitizenLetters01], News());
        Assert.Equal(26, itemLibrary.getTotalItemCount(ItemEnum.SuratWarga));

        QuestManager.CheckQuestItem((int)ItemEnum.SuratWarga, Resident(NPCAlias.Tio), out _);
        Assert.True(QuestManager.isAnyGuidanceQuestTaken(CitizenLetters02));
        Assert.Equal([LevelUpTatangHeart], News());

        NPCDataLibrary.SetAllCitizenHasMeet();
        Assert.Equal([DatingAnyGirls], News());
        Resident(NPCAlias.Isma).secondDateCompleted = true;
        Assert.Equal([BuyingHouse], News());
        GameData.KOSAN = 3;
        Assert.Empty(News());
        QuestManager.RemoveGuidanceQuest(BuyingHouse);
        Assert.Equal([MarriedAnyGirls], News());

        (GameData.MARRIED, GameData.WIFE_WANTTOHAVEBABY) = (1, true);
        Assert.Equal([GuidanceTempatTidurBayi, GuidanceRakBajuBayi, GuidancePetiMainanBayi_SurpriseEgg], News());
        (GameData.BABY_ROOMREQLEVEL[2], GameData.CHILD_GROWTHLEVEL, GameData.CHILD_ABILITY) = (2, GameData.ChildbigLevel, [0, 1, 2]);
        Assert.Equal([GuidancePetiMainanBayi, GuidanceMainanAnakHartaKarun, GuidanceBuildMainanAnakPancing], News());
    }

    /// <summary>Otherwise Pak Tatang would ring up right after she has found the player out, glad that the date went well.</summary>
    [Theory, InlineData(0, "4"), InlineData(-1, "3")]
    public void A_first_date_with_a_woman_deceived_does_not_count(int answer, string hearts)
    {
        (Resident(NPCAlias.Isma).firstDateCompleted, Resident(NPCAlias.Isma).secondDateAnswer) = (true, answer);
        Assert.Contains(TextLibrary.showText("tX_heartTo", hearts), QuestManager.Give(DatingAnyGirls)!.reminderDialogue);
    }

    [Theory, InlineData(0, 0), InlineData(13, 250), InlineData(26, 500)]
    public void Letters_that_are_left_when_everybody_knows_him_end_with_other_words_and_pay_nothing(int delivered, int money)
    {
        QuestManager.Give(CitizenLetters02);
        var round = QuestManager.GetGuidanceQuest(CitizenLetters02)!;
        var readers = GameData.CITIZEN_LETTERS_NPC.Index().Where(letter => letter.Item == 0).Select(letter => letter.Index).ToArray();
        Assert.Equal(26, readers.Length);
        foreach (var reader in readers[..delivered]) GameData.CITIZEN_LETTERS_NPC[reader] = 1;
        GameData.CURRENT_WEEK = 11;
        QuestRepairs.CheckCitizenLetters();
        Assert.False(QuestManager.isAnyGuidanceQuestTaken(CitizenLetters02));
        Assert.Equal((delivered < 26, money), (round.finishDialogue == TextLibrary.showText("tX_lettersOvertaken"), round.rewardMoney.Sum()));
    }

    [Theory]
    [InlineData(9, 6, true), InlineData(10, 5, true), InlineData(10, 6, false), InlineData(11, 0, false)]
    public void The_debt_is_a_quest_until_its_last_Sunday(int week, int day, bool isGiven)
    {
        (GameData.CURRENT_WEEK, GameData.DAY) = (week, day);
        Assert.Equal(isGiven, News().Contains(PayingOffDebt));
    }

    [Fact]
    public void Only_what_is_waited_for_leaves_the_belt()
    {
        Open("area01");
        Resident(NPCAlias.Isma).firstMeetCutscenePlayed = true;
        var bread = QuestManager.Give(MeetWithGirls)!;
        // Or he would take the apple as a present
        Resident(NPCAlias.Tio).hasReceivedGift = true;
        Hold(ItemEnum.Roti, NPCAlias.Sarah);
        Hold(ItemEnum.Apel, NPCAlias.Tio);
        Assert.Equal((false, 2), (bread.isDone, itemLibrary.countBackpackItem()));
        Controller._popupmanager.CloseCurrentPopup(true);

        Hold(ItemEnum.Roti, NPCAlias.Tio);
        Assert.Equal((true, 1), (bread.isDone, itemLibrary.countBackpackItem()));
        Until(() => Popup == nameof(popupName.endQuest));
    }

    [Fact]
    public void From_the_second_week_on_every_reader_can_be_met_within_seven_days_and_the_last_letter_pays()
    {
        GameData.CURRENT_WEEK = 2;
        foreach (var resident in NPCDataLibrary.NPCDataList) resident.firstMeetCutscenePlayed = true;
        (GameData.CITIZEN_LETTERS_QUEST, Resident(NPCAlias.PakTatang).relationshipLevel) = ([1, 0], 2);
        GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.CitizensLetter] = 1;
        QuestManager.StartCitizenLettersQuest(isShowReminder: false);
        for (var day = 0; day < 7; day++)
            foreach (var (hour, part) in (ReadOnlySpan<(int, dayPart)>)[(9, dayPart.morning), (13, dayPart.day), (16, dayPart.afternoon)])
                foreach (var reader in LetterGuide.Waiting.ToArray())
                {
                    (GameData.DAY, GameData.currentTime, GameData.daypart) = (day, hour * 60, part);
                    if (NPCScheduleLibrary.GetCurrentSchedule(reader)?.scene is not { } place || !IsOpenToNewcomers(place)) continue;
                    if (App.Scenes.Current?.Find($"/characters/{reader}") == null) Open(place.ToString());
                    if (App.Scenes.Current!.Find($"/characters/{reader}") is { Tag: "NPC" }) Hold(ItemEnum.SuratWarga, reader);
                }
        Assert.Empty(LetterGuide.Waiting);
        for (var i = 0; i < 40 && Popup != null; i++)
        {
            App.Input.KeyDown(Key.Enter);
            App.Input.KeyUp(Key.Enter);
            Host.Run(0.3f);
        }
        Assert.Equal((500, 10), (GameData.money, GameData.coupon));

        static bool IsOpenToNewcomers(sceneName place) => OpeningHours.IsOpen(place.ToString()) && place is not
            (sceneName.inside_pentHouse or sceneName.inside_balaiDesa or sceneName.inside_daycare or sceneName.inside_petshop)
            && !GameData.SCENE_OUTSIDE_TIROVAN.Contains(place.ToString());
    }

    [Fact]
    public void The_player_says_once_why_no_arrow_leads_him_to_a_reader()
    {
        GameData.CITIZEN_LETTERS_QUEST = [1, 0];
        QuestManager.StartCitizenLettersQuest(isShowReminder: false);
        DataLoader.addItem(itemLibrary.Get(ItemEnum.SuratWarga));
        (GameData.currentTime, GameData.daypart) = (2 * 60, dayPart.midnight);
        Assert.Equal(1, ThoughtsIn("inside_gudangPakRT"));
        Assert.Equal(0, ThoughtsIn("area01"));

        int ThoughtsIn(string scene)
        {
            GameData.popupQueue.Clear();
            Open(scene);
            return GameData.popupQueue.Count(packet => packet is ConversationPacket { newSceneDialogues: [var thought] }
                && thought.TextByLanguage.Contains(TextLibrary.showText("tX_letterNobodyAbout")));
        }
    }

    /// <summary>The school opens at eight, and Nissa comes back to it in the second week.</summary>
    [Theory]
    [InlineData(NPCAlias.Tasya, 1, dayEnum.Tuesday, 7, "11:00"), InlineData(NPCAlias.Tasya, 1, dayEnum.Tuesday, 19, "tX_letterLastOff")]
    [InlineData(NPCAlias.Tasya, 1, dayEnum.Wednesday, 7, "tX_letterLastOff"), InlineData(NPCAlias.Citra, 1, dayEnum.Saturday, 7, "18:00")]
    [InlineData(NPCAlias.Nissa, 1, dayEnum.Thursday, 6, "tX_letterLastAway"), InlineData(NPCAlias.Nissa, 2, dayEnum.Thursday, 6, "08:00")]
    public void He_knows_when_the_last_reader_comes_to_work(NPCAlias reader, int week, dayEnum day, int hour, string says)
    {
        GameData.CITIZEN_LETTERS_NPC = [.. GameData.CITIZEN_LETTERS_NPC.Select((letter, who) => who == (int)reader ? 0 : letter | 1)];
        Open("area01");
        (GameData.CURRENT_WEEK, GameData.DAY, GameData.currentTime) = (week, (int)day, hour * 60);
        DataLoader.addItem(itemLibrary.Get(ItemEnum.SuratWarga));
        LetterGuide.ShowTheWay(gameBase.instance!);
        var thought = Assert.IsType<DialogueSystem>(gameBase.instance!.PopUpObject).currentSentence;
        Assert.Contains(says.StartsWith("tX_") ? TextLibrary.showText(says, NPCDataLibrary.getNPCName(reader)) : says, thought);
    }

    [Fact]
    public void A_stranger_takes_the_last_thing_only_at_the_right_hour()
    {
        Open("area01");
        var quest = QuestManager.Give(CommonQuestType.BrandonQuest2, showReminder: false)!;
        int Left(ItemEnum thing, dayPart part)
        {
            var item = itemLibrary.Get(thing);
            if (!itemLibrary.checkBackpackItem(thing)) DataLoader.addItem(item);
            GameData.daypart = part;
            QuestManager.CheckAndFinishCommonQuest(quest.questType, item, itemLibrary.GetIndexBackpack(thing), "ayahBrandon");
            return itemLibrary.getTotalItemCount(thing);
        }
        Assert.Equal((0, 1), (Left(ItemEnum.LampuSenter, dayPart.morning), Left(ItemEnum.LampuSenter, dayPart.morning)));
        Assert.Equal((1, false), (Left(ItemEnum.teropong, dayPart.morning), quest.isDone));
        Assert.Equal((0, 1), (Left(ItemEnum.teropong, dayPart.afternoon), GameData.BRANDON_ARRESTED_EVENT[5]));
    }

    [Fact]
    public void Signs_stand_over_those_who_have_the_next_step()
    {
        Assert.True(QuestManager.IsNotifQuestInNPC("BuNoer"));
        QuestManager.KulkasBuNoerCommonQuest();
        Assert.False(QuestManager.IsNotifQuestInNPC("BuNoer"));

        string[] town = ["anakYatim", "PakSoleh", "Nopandi", "Alex", "BuTuti", "penjualKurban"];
        string[] Signed() => Array.FindAll(town, name => QuestManager.CheckNPCSignBigEvent(BigEventTypeName.EidAdha, name));
        App.Clock.Start = new(2026, 1, 10);
        Assert.Empty(Signed());
        App.Clock.Start = new(2026, 5, 20);
        Assert.Equal(["anakYatim"], Signed());
        GameData.IDUL_ADHA_2025_EVENT[0] = 1;
        Assert.Equal(["PakSoleh"], Signed());
        QuestManager.Give(CommonQuestType.IdulAdha2025Quest1);
        QuestManager.Give(CommonQuestType.IdulAdha2025Quest2);
        GameData.IDUL_ADHA_2025_EVENT[4] = 1;
        Assert.Equal(["Alex"], Signed());
    }
}
