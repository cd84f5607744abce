/*
 * Checks the daily present over two mornings: the first brings one, doubled by a commercial, and
 * the second must bring none. The date is fixed when the player is made, and the list of popups
 * that Habits has read is cleared in between, so that the last check sees only the second morning.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

public class PresentTests
{
    [Fact]
    public void The_morning_brings_a_present_that_a_commercial_doubles_and_the_next_morning_none()
    {
        using var player = Habits.AfterTheOpening(new() { Date = new(2026, 3, 4, 10, 0, 0) });
        var habits = new Habits(player);
        habits.Sleep();
        habits.ReadOn(() => Habits.Popup is dailyRewardMenu);
        player.Wait(0.5f);
        var before = GameData.money;
        habits.Press("twice");
        // Waits up to 120 times half a second for the reward to be booked, and presses Enter
        // whenever the commercial's scene is showing.
        for (var i = 0; i < 120 && GameData.loginRewardsDay == 0; i++)
        {
            player.Wait(0.5f);
            if (player.Scene.Name == nameof(sceneName.breakScene)) player.Press(nameof(Key.Enter), 0.1f);
        }
        Assert.Equal(before + 50, GameData.money);
        player.Wait(1);
        habits.Press("ok");
        habits.ReadOn();
        Assert.DoesNotContain(gameBase.instance!.Scene.Interface.All, widget => widget is { Name: "free", Visible: true });

        habits.Read.Clear();
        habits.Sleep();
        habits.ReadOn();
        Assert.DoesNotContain(nameof(popupName.dailyRewards), habits.Read);
        Assert.Empty(player.Errors);
    }
}
