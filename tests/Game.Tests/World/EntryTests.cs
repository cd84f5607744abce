/*
 * Checks what entering a scene does with the state handed over to it: the day, the player's place,
 * and what he still has to be told. GameData carries the hand-over, so a test fills passedData,
 * afterSave or a similar field before the scene loads. It then looks at what the entry has used
 * up, changed or announced. The day starts at 0 unless a test sets it.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class EntryTests : SceneTest
{
    [Fact]
    public void A_night_begins_one_new_day_also_for_a_player_who_wakes_elsewhere()
    {
        (GameData.passedData, GameData.changingDay, GameData.energy) = (new wakingUpPacket { message = "Not saved online" }, true, 3);
        // The storeroom is only passed through, because afterSave names another scene and a spot
        // in it.
        GameData.afterSave = new("area01", new(4, -5));
        Open("inside_gudangPakRT");
        UntilIn("area01");
        // Two scenes are entered in this one night, so a day counted at both entries would give 2.
        Assert.Equal((1, 100), (GameData.DAY, GameData.energy));
        // The waking message is not shown at once but waits in the queue as the first line of a
        // conversation.
        Assert.Contains(GameData.popupQueue, waiting => waiting is ConversationPacket { newSceneDialogues: [var line, ..] }
            && TextsByLanguage.Current(line.TextByLanguage) == "Not saved online");
        Assert.True(Vector2.Distance(new(4, -5), Player.WorldPosition) < 0.3f);
    }

    [Fact]
    public void A_story_that_waited_for_the_night_goes_on_in_its_scene()
    {
        (GameData.passedData, GameData.afterSave) = (new wakingUpPacket(), new("bojongLima_outdoorKiri", Story: "intro05"));
        Open("inside_gudangPakRT");
        UntilIn("area01");
        // The story decides where he ends up, here area01 instead of the scene named in afterSave,
        // which must be null once it has been used.
        Assert.Equal(("intro05", null), (CutsceneManager.instance!.Playing, GameData.afterSave));
    }

    /// <summary>Also when the game was loaded and would go on in the lost room.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_loses_his_room_wakes_up_in_the_storeroom(bool isLoaded)
    {
        (GameData.DAY, GameData.KOSAN, GameData.money, GameData.changingDay) = (6, 1, 50, true);
        GameData.passedData = isLoaded ? new gameSavePacket("") : new wakingUpPacket();
        // The saved scene is the lost room itself, so going on from the save must not lead back
        // there.
        GameData.cachedLastSceneSaved = "inside_kosan01";
        App.Scenes.Load("inside_kosan01");
        Host.Frame();
        UntilIn("inside_gudangPakRT");
        // Day 6 is the last of the week, so the next is 0 and not 7. The room is given up, and the
        // 50 in money stays untouched.
        Assert.Equal((0, 0, 50), (GameData.DAY, GameData.KOSAN, GameData.money));
        Assert.True(Vector2.Distance(gameBase.findWakingPosition(), Player.WorldPosition) < 0.3f);
    }

    [Fact]
    public void A_slot_that_was_saved_in_the_day_goes_on_in_that_day()
    {
        (GameData.passedData, GameData.changingDay, GameData.currentTime) = (new gameSavePacket(""), false, 800);
        Open("inside_gudangPakRT");
        // With changingDay false, the loaded slot keeps both its day and its 800 minutes, that is
        // 13:20.
        Assert.Equal((0, 800), (GameData.DAY, GameData.currentTime));
        Assert.True(Vector2.Distance(gameBase.findWakingPosition(), Player.WorldPosition) < 0.3f);
    }

    [Fact]
    public void What_work_has_brought_is_told_where_the_player_stands()
    {
        GameData.passedData = new trainingPacket { playerPosition = new(-4, 5), playerDirection = Direction.back,
            thingsToAnnounce = ["Strength +5", "Tired"] };
        Open("inside_gudangPakRT");
        Assert.Null(GameData.passedData);
        Assert.Equal((new(-4, 5), Direction.back), (Player.WorldPosition, Player.Get<MoveAndAnimateCharacter>()!.CurrentDirection));
        Assert.Contains(App.Scenes.Current!.Interface.All, widget => widget.VisibleText == "Strength +5");
        // The announcements come one after another: the first is on screen at once, the second has
        // to follow shortly.
        Until(() => App.Scenes.Current!.Interface.All.Any(widget => widget.VisibleText == "Tired"), 1);
    }

    [Fact]
    public void An_investigation_keeps_its_packet_until_the_player_comes_back()
    {
        var packet = new HiddenObjectPacket(HiddenObjectName.Area01, "area01", new(3, -5));
        GameData.minigameData = packet;
        Open("inside_gudangPakRT");
        // Entering a scene other than the packet's own must leave it running; the entry into
        // area01 then clears it and puts the player at its position.
        Assert.True(packet.isRunning);
        Open("area01");
        Assert.Null(GameData.minigameData);
        Assert.Equal(new(3, -5), Player.WorldPosition);
    }

    [Fact]
    public void A_quest_that_nobody_has_told_of_is_announced_in_the_next_scene()
    {
        // No scene has been opened yet, so the content is loaded to its end before a quest is
        // given.
        Finish(ContentLibraries.LoadAll());
        GameData.questsToAnnounce.Add(QuestManager.Give(GuidanceQuestType.MeetWithGirls)!);
        Open("inside_gudangPakRT");
        Until(() => Popup == "remindQuest");
        Assert.Empty(GameData.questsToAnnounce);
    }

    [Fact]
    public void Nobody_is_put_into_a_wall()
    {
        GameData.playerPosition = new(-2.5f, 1);
        Open("area01");
        // The test asks for free ground, not for a certain spot, so the entry may move him away
        // from the position he was given.
        Assert.False(App.Scenes.Current!.Paths!.IsBlocked(Player.WorldPosition));
    }
}
