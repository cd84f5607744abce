/*
 * Plays the turning points of the long stories, where a scene or quest could be dropped, repeated
 * or started too early. A case opens a place, sets friendship and the step arrays in GameData,
 * then calls a story's check or answer method. Queued popups and scenes move on only when the host
 * runs frames, so the order of checks and frames is part of what is tested.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Cases in which the long stories must not be lost or skipped. Their normal course is played in FirstStoriesTests.</summary>
public sealed class ChainTests : ExtraTest
{
    private static NPCData Resident(NPCAlias alias) => NPCDataLibrary.getCharacter(alias)!;

    private static void Befriend(NPCAlias alias, int hearts) =>
        (Resident(alias).friendshipStatus, Resident(alias).relationshipLevel) = (1, hearts);

    /// <summary>
    /// The first stepsDone entries become 1 and the rest keep their value, so 3 gives 1, 1, 1, 0 in
    /// a new game.
    /// </summary>
    private static void BeginJokosStory(int stepsDone)
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Nabila);
        // Mark returns an action, and the second pair of brackets runs it; without them nothing
        // would be marked.
        Chain.Mark(cutsceneTitleEnum.KakekSenDieEvent)();
        Befriend(NPCAlias.Joko, 5);
        Array.Fill(GameData.STORY_JOKOASIH, 1, 0, stepsDone);
    }

    [Fact]
    public void A_scene_that_is_refused_or_lost_in_the_queue_comes_again()
    {
        Open("area02", 20);
        Befriend(NPCAlias.Julia, 1);
        GameData.JULIA_HEARTQUESTSTATUS[0] = 1;
        Assert.False(JuliasStory.CheckHeartQuestJulia());
        Open("area06", 20);
        Assert.True(JuliasStory.CheckHeartQuestJulia());
        // Drops the waiting scene before a frame can show it. The scene must count as seen only
        // once it has begun, not when it is queued, or it would be lost here for good.
        GameData.popupQueue.Clear();
        Host.Frame();
        Assert.False(Chain.Seen(cutsceneTitleEnum.JuliaHeartEvent1));
        Assert.True(JuliasStory.CheckHeartQuestJulia());
        Host.Frame();
        Assert.True(Chain.Seen(cutsceneTitleEnum.JuliaHeartEvent1));
    }

    [Fact]
    public void Julia_waits_for_the_uniform_and_digs_only_by_night()
    {
        Open("area06", 12);
        Befriend(NPCAlias.Julia, 5);
        Array.Fill(GameData.JULIA_HEARTQUESTSTATUS, 1, 0, 2);
        Assert.False(JuliasStory.Answers(NPCAlias.Julia));
        // With two steps done she has nothing to say, with nine she does. As it is day, she only
        // speaks the daytime sentence.
        Array.Fill(GameData.JULIA_HEARTQUESTSTATUS, 1, 0, 9);
        Assert.True(JuliasStory.Answers(NPCAlias.Julia));
        Assert.Equal(TextLibrary.showText("tX_questJuliaSekopDay"), Sentence);
    }

    [Fact]
    public void Julia_at_her_table_does_not_send_the_player_away_to_dig()
    {
        Array.Fill(GameData.BRANDON_ARRESTED_EVENT, 1, 0, 2);
        Open("inside_joysteak", 12);
        Befriend(NPCAlias.Julia, 5);
        // These are the same nine steps that make her speak of digging elsewhere. At this table
        // the quest to meet her has to win.
        Array.Fill(GameData.JULIA_HEARTQUESTSTATUS, 1, 0, 9);
        QuestManager.Give(GuidanceQuestType.MeetJuliaInJoysteak);
        Controller.interactWithNPC(Resident(NPCAlias.Julia));
        Assert.False(Chain.Taken(GuidanceQuestType.MeetJuliaInJoysteak));
        Until(() => CutsceneManager.instance?.Playing == "04_MenemuiJulia");
        // Breaking off the scene must still lead to the end of the quest, or the player would miss
        // it.
        CutsceneManager.instance!.forceQuit();
        Until(() => Popup == nameof(popupName.endQuest));
    }

    [Fact]
    public void Joko_confides_only_in_his_own_street()
    {
        Open("area02", 20);
        BeginJokosStory(0);
        Assert.False(JokoAndAsih.Answers(NPCAlias.Joko));
        // A refusal must not use up the step, so that he can still confide later.
        Assert.Equal(0, GameData.STORY_JOKOASIH[0]);
    }

    [Fact]
    public void No_wedding_is_held_while_the_wife_is_missing()
    {
        Open("inside_rumah", 6);
        BeginJokosStory(9);
        (GameData.DAY, GameData.BASKORO_ARRESTED_EVENT[5]) = ((int)dayEnum.Sunday, 1);
        JokoAndAsih.CheckStoryJokoAsih();
        Assert.False(Chain.IsSceneWaiting);
        // Entry 5 alone blocks the wedding and entry 10 lifts the block, while the day and the
        // steps done stay the same.
        GameData.BASKORO_ARRESTED_EVENT[10] = 1;
        JokoAndAsih.CheckStoryJokoAsih();
        Assert.True(Chain.IsSceneWaiting);
    }

    [Theory]
    [InlineData(3, GuidanceQuestType.RenovasiHotel), InlineData(7, GuidanceQuestType.RitualPamungkas)]
    public void A_load_does_not_pass_over_the_healer(int stepsDone, GuidanceQuestType step)
    {
        Open("area02", 12);
        BeginJokosStory(stepsDone);
        if (step == GuidanceQuestType.RitualPamungkas) Chain.Mark(cutsceneTitleEnum.JokoAsih_RenovasiHotel)();
        QuestManager.Give(step);
        // Taking up the story again must keep the step already taken, add no common quest and move
        // no step forward. The entries are 0 or 1, so their sum is the number of steps done.
        JokoAndAsih.StartJokoAsihQuest(showReminder: false);
        Assert.True(Chain.Taken(step));
        Assert.Empty(QuestManager.takenCommonQuest);
        Assert.Equal(stepsDone, GameData.STORY_JOKOASIH.Sum());
    }

    [Fact]
    public void The_healer_calls_from_afar_only_while_he_waits()
    {
        Open("area02", 12);
        BeginJokosStory(8);
        Befriend(NPCAlias.Asih, 0);
        // False means that no talk begins, yet a message has been put in the queue, which the next
        // lines bring up.
        Assert.False(JokoAndAsih.Answers(NPCAlias.Asih));
        Controller._popupmanager.gotoNextInQueue();
        Host.Frame();
        Assert.Equal(TextLibrary.showText("tX_notifikasiStartRitual"), Sentence);
        ClickThrough();
        // Once this step is done, the same call must leave the queue empty.
        GameData.STORY_JOKOASIH[8] = 1;
        JokoAndAsih.Answers(NPCAlias.Asih);
        Assert.Empty(GameData.popupQueue);
    }

    [Fact]
    public void Before_the_orphans_cook_the_player_may_save_his_big_day()
    {
        Open("area02", 12);
        GameData.IDUL_ADHA_2025_EVENT = [1, 1, 1, 1, 1, 1, 1, 0];
        // The notice is queued first and must be shown first. The question about saving waits
        // behind it, and the scene begins only after the player chooses to continue.
        PopUpManager.Queue(popupName.generalNotice, new noticePacket("News of the morning"));
        Assert.True(OrphansFeast.HearPakSoleh());
        Host.Frame();
        Assert.Equal(nameof(popupName.generalNotice), Popup);
        Controller.PopUpObject!.closeMenu();
        Host.Frame();
        Assert.Contains(Controller.PopUpObject!.Tree().OfType<Label>(), label => label.Text == TextLibrary.showText("tX_SaveConfirmInfo3"));
        Controller.PopUpObject!.Tree().Single(widget => widget.Name == "continue").Click();
        Assert.Equal("02_MasakBersama", Assert.IsType<CutScene>(GameData.passedData).name);
    }

    [Fact]
    public void The_studio_shows_the_room_of_its_scene_and_keeps_it()
    {
        const string studio = nameof(sceneName.StudioCutscene), hotel = $"{studio}+RoomHotelTempoDulu";
        GameData.passedData = CutsceneLibrary.GetCustsceneFromList("JokoAsih_Story1_NoWife");
        Assert.Equal(hotel, StoryLook.Of(studio));
        // The scene's data is gone before the place is opened, so the room can only come from what
        // StoryLook.Of found earlier.
        GameData.passedData = null;
        Open(studio);
        Assert.Equal(hotel, App.Scenes.Current!.First<SceneLayout>()!.File.Like);
    }
}
