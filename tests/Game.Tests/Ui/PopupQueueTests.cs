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

    /// Popups are queued, closed and pushed aside by buttons in any order; each queued one is seen exactly once.
    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void No_popup_is_lost_or_repeated(int seed)
    {
        var random = new Random(seed);
        var (queued, seen) = (new List<string>(), new List<string>());
        menuBase? last = null;
        for (var i = 0; i < 300; i++)
        {
            switch (random.Next(6))
            {
                case 0 or 1 when queued.Count < 100:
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
                default:
                    if (Stage.PopUpObject is null or { IsQuickBelt: true }) Popups.gotoNextInQueue();
                    break;
            }
            Look();
        }
        while (GameData.popupQueue.Count > 0)
        {
            if (!Popups.CloseCurrentPopup(true)) Popups.gotoNextInQueue();
            Look();
        }
        Assert.Equal(queued, seen);

        void Look()
        {
            Host.Frame();
            if (Stage.PopUpObject is generalNoticePopup notice && notice != last)
                seen.Add(notice.Tree().Select(widget => widget.VisibleText).OfType<string>().First(text => text.StartsWith("notice ")));
            last = Stage.PopUpObject;
        }
    }

    [Fact]
    public void Illustrated_scenes_come_last_and_push_reminders_out()
    {
        foreach (var name in new[] { popupName.CGscene, popupName.reminderDailyReward, popupName.generalReward })
        {
            var packet = new popupPacket();
            packet.initializePopup(name);
            PopUpManager.queuePopup(packet);
        }

        Assert.Equal([popupName.generalReward, popupName.CGscene], GameData.popupQueue.Select(packet => packet._popupName));
    }

    [Fact]
    public void The_queue_waits_for_cutscenes_and_follows_into_the_next_scene()
    {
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
        Popups.InstantiatePopup(popupName.generalNotice, "still here");
        Popups.InstantiatePopup(popupName.openingWarung);
        Host.Run(0.3f);

        Assert.Contains("still here", Seen);
    }
}
