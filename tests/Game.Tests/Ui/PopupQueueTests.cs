/*
 * Tests the order in which popups wait, open and close, and what keys, clicks, cutscenes and
 * changes of scene do to them. Packets go into the static GameData.popupQueue through
 * PopUpManager, while Popups opens and closes windows on the current stage, whose PopUpObject is
 * the window on show. The queue outlives a stage, so some tests queue a packet in one scene and
 * expect it in the next. Most checks come after a short Host.Run, because the queue moves on as
 * the game runs.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

public sealed class PopupQueueTests : PopupTest
{
    private static popupPacket Notice(string text)
    {
        var packet = new popupPacket();
        packet.initializePopup(popupName.generalNotice, new noticePacket(text));
        return packet;
    }

    /// <summary>Popups are queued, closed, pushed aside and left behind in any order; each queued one is seen exactly once.</summary>
    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void No_popup_is_lost_or_repeated(int seed)
    {
        // The same seed gives the same run of actions, so a failure can be repeated.
        var random = new Random(seed);
        var (queued, seen) = (new List<string>(), new List<string>());
        menuBase? last = null;
        while (queued.Count < 100)
        {
            switch (random.Next(8))
            {
                case 0 or 1:
                    // The number makes each text unique, so the comparison at the end finds
                    // losses, repeats and changes of order.
                    queued.Add($"notice {queued.Count}");
                    PopUpManager.queuePopup(Notice(queued[^1]), random.Next(2) == 0);
                    break;
                case 2:
                    Popups.InstantiatePopup(popupName.ModularConfirmation);
                    break;
                case 3:
                    Popups.InstantiatePopup(popupName.quickbelt);
                    break;
                case 4:
                    Popups.CloseCurrentPopup(true);
                    break;
                case 5:
                    Press(Key.Escape);
                    break;
                // Where the guard fails, a 6 falls through to the default branch. Thus the scene
                // changes in 1 of 24 turns on average, and the default gets 5 of 24.
                case 6 when random.Next(3) == 0:
                    // Popups that lead to another scene do the same
                    Stage.PopUpObject?.closeMenu();
                    Leave();
                    break;
                default:
                    if (Stage.PopUpObject is null or { IsQuickBelt: true }) Popups.gotoNextInQueue();
                    break;
            }
            Look();
        }
        // Empties what the random part has left. Each turn closes the open popup or, if none could
        // be closed, asks for the next one. The limit, 300 turns for 100 notices, turns a stuck
        // queue into a failure instead of an endless loop.
        for (var turns = 0; GameData.popupQueue.Count > 0; turns++)
        {
            Assert.True(turns < 3 * queued.Count, $"The queue stands still with {GameData.popupQueue.Count} popups");
            if (!Popups.CloseCurrentPopup(true)) Popups.gotoNextInQueue();
            Look();
        }
        Assert.Equal(queued, seen);

        void Look()
        {
            Host.Frame();
            // Compares objects, not texts: a notice that stays open over several looks counts
            // once, but one that is opened a second time counts again and fails the test.
            if (Stage.PopUpObject is generalNoticePopup notice && notice != last)
                seen.Add(notice.Tree().Select(widget => widget.VisibleText).OfType<string>().First(text => text.StartsWith("notice ")));
            last = Stage.PopUpObject;
        }
    }

    private void Leave()
    {
        Stage.GoToScene("area03", default);
        var left = Stage;
        // GoToScene does not replace the stage at once, so the old one is kept for comparison. The
        // flag below must be set on the new stage.
        Until(() => Stage != left);
        Stage.isDisableUI = true;
        Host.Run(1.1f);
    }

    [Fact]
    public void A_reward_that_a_new_scene_forestalls_is_shown_and_paid_there()
    {
        GameData.money = 0;
        var reward = new popupPacket { _popupName = popupName.generalReward, passedData = new RewardItem(300) };
        PopUpManager.queuePopup(reward, runImmediately: true);
        // Leaves before a single frame has run, so the reward had no chance to be seen. It must
        // still be unpaid then, and be paid just once, 300 in all, in the next scene.
        Stage.instantlyGoToScene("area04", default);
        Host.Frame();
        Assert.Equal(0, GameData.money);
        GoTo("area04");
        Popups.gotoNextInQueue();
        Host.Run(0.3f);
        Assert.Contains(Seen, text => text.Contains("300"));
        Tap("OK");
        Assert.Equal((300, 0), (GameData.money, GameData.popupQueue.Count));
    }

    [Fact]
    public void No_key_closes_what_he_could_not_see_in_the_dark()
    {
        App.Scenes.Load("area04");
        Host.Frame();
        Stage.isDisableUI = true;
        Popups.InstantiatePopup(popupName.generalNotice, new noticePacket("Home again"));
        // Presses E every tenth of a second until the scene is ready, and once more right after
        // that. The notice must outlast all of these presses and close only after it has been in
        // view for 0.3 seconds.
        for (; !Stage.gameIsReady; Host.Run(0.1f))
        {
            App.Input.KeyDown(Key.E);
            App.Input.KeyUp(Key.E);
        }
        Press(Key.E);
        Assert.NotNull(Stage.PopUpObject);

        Host.Run(0.3f);
        Press(Key.E);
        Assert.Null(Stage.PopUpObject);
    }

    /// <summary>A saved game holds no queue, so what waits must be seen before.</summary>
    [Theory]
    [InlineData(popupName.sleeping), InlineData(popupName.SaveConfirm), InlineData(popupName.savegame)]
    public void Nobody_saves_or_sleeps_before_he_has_seen_what_waits(popupName way)
    {
        GameData.money = 0;
        // The array only makes the loop run twice: two rewards of 150 give the 300 expected below.
        foreach (var _ in (bool[])[false, true]) PopUpManager.Queue(popupName.generalReward, new RewardItem(150));
        Popups.InstantiatePopup(way);
        foreach (var _ in (bool[])[false, true])
        {
            Host.Run(0.3f);
            Assert.IsAssignableFrom<RewardPopup>(Stage.PopUpObject);
            Tap("OK");
        }
        Host.Run(0.3f);
        Assert.Equal((300, $"{way}"), (GameData.money, Stage.PopUpObject?.Name));
        Stage.PopUpObject!.closeMenu();
        Assert.Empty(GameData.popupQueue);
    }

    /// <summary>If the player slept first, he would find the question in the morning, and saving then would end that day, too.</summary>
    [Theory, InlineData(popupName.SaveConfirm), InlineData(popupName.savegame)]
    public void The_bed_waits_for_whatever_is_to_be_saved(popupName question)
    {
        // The question is queued before the bed is used. It must come up first, and closing it
        // must bring the bed back without another request.
        PopUpManager.Queue(question);
        Popups.InstantiatePopup(popupName.sleeping);
        Host.Run(0.3f);
        Assert.Equal($"{question}", Stage.PopUpObject?.Name);
        Stage.PopUpObject!.closeMenu();
        Host.Run(0.3f);
        Assert.Equal(nameof(popupName.sleeping), Stage.PopUpObject?.Name);
    }

    [Fact]
    public void The_belt_does_not_hold_up_the_queue()
    {
        Stage.isDisableUI = false;
        Host.Run(0.3f);
        Assert.True(Stage.PopUpObject?.IsQuickBelt);

        PopUpManager.queuePopup(Notice("without a step"));
        Host.Run(0.3f);
        Assert.Contains("without a step", Seen);
    }

    /// <summary>The player was about to talk to somebody when a notice came up.</summary>
    [Theory]
    [InlineData(Key.E), InlineData(Key.Escape)]
    public void What_comes_by_itself_is_not_closed_by_a_press_that_meant_something_else(Key key)
    {
        Host.Run(1);
        PopUpManager.queuePopup(Notice("unforeseen"), runImmediately: true);
        Host.Run(0.1f);
        Press(key);
        Assert.Contains("unforeseen", Seen);
        Press(key);
        Assert.DoesNotContain("unforeseen", Seen);
    }

    [Fact]
    public void Nothing_opens_by_itself_while_the_game_is_filmed()
    {
        Stage.isDisableUI = false;
        GameData.isMakingPromotional = true;
        PopUpManager.queuePopup(Notice("after the shot"));
        Host.Run(0.3f);
        // Taken before the static flag is set back, and checked afterwards, so that a failed check
        // does not leave the flag on for other tests.
        var shot = Seen;
        GameData.isMakingPromotional = false;
        Assert.DoesNotContain("after the shot", shot);
        Host.Run(0.3f);
        Assert.Contains("after the shot", Seen);
    }

    [Fact]
    public void What_waits_holds_up_no_button_and_comes_afterwards()
    {
        Stage.isDisableUI = false;
        Host.Run(1);
        var bag = Stage.hud!.BagButton.ToCanvas(default);
        // The notice is queued between press and release. The click must still open the bag, and
        // the notice follows once the bag is closed.
        App.Input.PointerPress(bag);
        PopUpManager.queuePopup(Notice("afterwards"), runImmediately: true);
        Host.Run(0.3f);
        App.Input.PointerRelease(bag);
        Host.Run(0.3f);
        Assert.IsType<bagPopUp>(Stage.PopUpObject);
        Stage.PopUpObject.closeMenu();
        Host.Run(0.3f);
        Assert.Contains("afterwards", Seen);
    }

    /// <summary>A notice comes up while another window is being closed.</summary>
    [Fact]
    public void A_window_that_comes_up_while_another_closes_can_be_closed_too()
    {
        Popups.Show(new Leaving(() => Stage.summonNotice("just now")));
        Host.Frame();
        Stage.PopUpObject!.closeMenu();
        Host.Run(0.3f);
        // Searches the children of the layer, because a window left behind there need not be the
        // current Stage.PopUpObject.
        Assert.DoesNotContain(Stage.Scene.Interface.Popups.Children, widget => widget is menuBase { IsQuickBelt: false });
    }

    private sealed class Leaving(Action last) : menuBase
    {
        protected override void Removed()
        {
            base.Removed();
            last();
        }
    }

    [Fact]
    public void Illustrated_scenes_come_last_and_push_reminders_out()
    {
        foreach (var name in new[] { popupName.SaveConfirm, popupName.CGscene, popupName.reminderDailyReward, popupName.generalReward })
        {
            var packet = new popupPacket();
            packet.initializePopup(name);
            PopUpManager.queuePopup(packet);
        }

        // The reward came last and stands first, the question to save came first and stands last,
        // and the reminder is gone.
        Assert.Equal([popupName.generalReward, popupName.CGscene, popupName.SaveConfirm], GameData.popupQueue.Select(packet => packet._popupName));
    }

    [Fact]
    public void The_queue_waits_for_cutscenes_and_follows_into_the_next_scene()
    {
        // The flag belongs to the stage that is about to be left. Even runImmediately must not
        // open the notice while it is set.
        Stage.cutSceneIsRunning = true;
        PopUpManager.queuePopup(Notice("later"), runImmediately: true);
        Assert.Null(Stage.PopUpObject);

        GoTo("area04");
        Popups.gotoNextInQueue();
        Host.Run(0.3f);
        Assert.Contains("later", Seen);
    }

    [Fact]
    public void A_name_without_a_popup_leaves_the_open_one_alone()
    {
        LoggedErrors.Expect("There is no popup");
        Popups.InstantiatePopup(popupName.generalNotice, "still here");
        Popups.InstantiatePopup(popupName.openingWarung);
        Host.Run(0.3f);

        Assert.Contains("still here", Seen);
    }
}
