/*
 * Checks how a day ends for a player who stays out: by lateness, by exhaustion, or by the lesson
 * of the first evening. A test writes the static GameData, opens a scene and lets frames run until
 * a popup or another scene shows the outcome. Times are minutes since midnight and run on past
 * 1440, so 1560 is two in the morning.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class EndOfDayTests : SceneTest
{
    /// <summary>
    /// The first row stands one minute short of 1560 with energy to spare, so lateness alone can
    /// strike; the second is at 15:00 with energy 0.
    /// </summary>
    [Theory]
    [InlineData(1559, 50, true, false)]
    [InlineData(900, 0, false, true)]
    public void Whoever_is_too_late_or_too_tired_is_taken_home_and_has_to_sleep(int time, int energy, bool isLate, bool isTired)
    {
        Open("area01");
        (GameData.currentTime, GameData.energy, GameData.lateWarningIssued) = (time, energy, true);
        Until(() => Popup == "sleeping");
        Host.Run(1.5f);
        var menu = Controller.PopUpObject!;
        Assert.Equal("inside_gudangPakRT", App.Scenes.Current!.Name);
        Assert.Equal((isLate, isTired), (GameData.IS_WAKEUP_SLEEPLESS, GameData.IS_WAKEUP_TIRED));
        // Escape must leave the very same menu open, and with "save" disabled Enter has to lead
        // into the night.
        Press(Key.Escape);
        Assert.Same(menu, Controller.PopUpObject);
        Assert.False(menu.Tree().Single(widget => widget.Name == "save").Enabled);
        Press(Key.Enter);
        Until(() => App.Scenes.Current!.Name == "breakScene");
        UntilIn("inside_gudangPakRT");
        Assert.Equal((1, 690, 100), (GameData.DAY, GameData.currentTime, GameData.energy));
    }

    [Fact]
    public void Whoever_has_to_sleep_first_receives_what_waits_for_him()
    {
        Open("area01");
        PopUpManager.Queue(popupName.generalReward, new RewardItem(300));
        GameData.currentTime = 1560;
        GameData.lateWarningIssued = true;
        Until(() => Popup != null);
        Assert.Equal("generalReward", Popup);
        // The sleeping menu has to wait until the reward is closed, although 1560 is already
        // reached.
        Controller.PopUpObject!.closeMenu();
        Until(() => Popup == "sleeping");
    }

    private void Press(Key key)
    {
        // The key is held for one frame and released for another; without them, press and release
        // would fall between two updates.
        App.Input.KeyDown(key);
        Host.Frame();
        App.Input.KeyUp(key);
        Host.Frame();
    }

    [Fact]
    public void The_way_home_from_afar_costs_fuel_once()
    {
        (GameData.currentCarProfile, GameData.currentGasolineValue[2], GameData.energy) = (carProfileEnum.normalcar, 55, 0);
        Open("outdoor_kampus");
        UntilIn("inside_gudangPakRT");
        // One trip takes 20 of the 55; a second charge would leave 15.
        Assert.Equal(35, GameData.currentGasolineValue[2]);
    }

    [Fact]
    public void On_the_first_evening_the_player_is_sent_to_bed_at_nine()
    {
        GameData.TUTORIAL_SLEEP = [0, 0];
        GameData.currentTime = 1259;
        Open("area01");
        Until(() => Popup == "generalNotice");
        Controller.PopUpObject!.closeMenu();
        UntilIn("inside_gudangPakRT");
        Assert.Equal(1, GameData.TUTORIAL_SLEEP[0]);
        // The extra run shows that the notice does not come back in the room.
        Host.Run(2);
        Assert.Null(Popup);
    }

    /// <summary>Neither at one in the morning nor on the evening on which he learns when to go to bed.</summary>
    [Theory]
    [InlineData(1499, 1)]
    [InlineData(1259, 0)]
    public void The_hour_stops_nobody_on_his_way(int time, int isTaught)
    {
        GameData.TUTORIAL_SLEEP = [isTaught, isTaught];
        Open("area01");
        // Holding D keeps him walking while the clock passes the mark; the message may come once
        // the key is up.
        App.Input.KeyDown(Key.D);
        Host.Frame();
        GameData.currentTime = time;
        Host.Run(1.5f);
        Assert.NotEqual(time, GameData.currentTime);
        Assert.Null(Popup);
        App.Input.KeyUp(Key.D);
        Until(() => Popup is "conversation" or "generalNotice");
    }
}
