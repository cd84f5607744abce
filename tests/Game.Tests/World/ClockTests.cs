/*
 * Checks how game time advances and what hangs on it: parts of the day with their light and music,
 * the late warning, the bicycle loan and the debt. Time is kept in GameData.currentTime as minutes
 * since midnight and runs on past 1440 after midnight. The scene tests set it shortly before a
 * limit, open a scene and let Host.Run or Until carry it across. The others set GameData and ask a
 * function directly.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class ClockTests : SceneTest
{
    [Fact]
    public void A_minute_passes_each_second_outdoors_while_nothing_holds_the_player_up()
    {
        Open("area01");
        var before = GameData.currentTime;
        Host.Run(4);
        Assert.Equal(before + 4, GameData.currentTime);
        // An open notice stops the clock, so four more seconds leave it at before + 4.
        Controller.summonNotice("Wait");
        Host.Run(4);
        Assert.Equal(before + 4, GameData.currentTime);
        // The time is read again after the change of scene, so only the stay indoors is measured.
        Open("inside_gudangPakRT");
        var indoors = GameData.currentTime;
        Host.Run(4);
        Assert.Equal(indoors, GameData.currentTime);
    }

    /// <summary>
    /// Each part begins exactly on its minute: 659 is still morning and 660, eleven o'clock, is
    /// day. Before 360 there is no part, and 1559 is 1:59 of the following night.
    /// </summary>
    [Theory]
    [InlineData(359, null), InlineData(360, dayPart.morning), InlineData(659, dayPart.morning), InlineData(660, dayPart.day)]
    [InlineData(900, dayPart.afternoon), InlineData(1080, dayPart.night), InlineData(1320, dayPart.midnight),
        InlineData(1559, dayPart.midnight)]
    public void The_hour_decides_the_part_of_the_day(int minutes, dayPart? part) => Assert.Equal(part, timeTool.DayPartAt(minutes));

    [Fact]
    public void A_new_part_of_the_day_is_told_once_and_one_who_fails_keeps_nobody_else_from_it()
    {
        LoggedErrors.Expect("as expected");
        GameData.currentTime = 658;
        Open("area01");
        var heard = 0;
        // The failing listener is added first, so the second is reached only if its exception is
        // caught.
        Controller.onDaytimeChangeDelegate += () => throw new InvalidOperationException("as expected");
        Controller.onDaytimeChangeDelegate += () => heard++;
        // Runs three minutes beyond the change at 660, so that a second call would be counted.
        Until(() => GameData.currentTime == 663);
        Assert.Equal((1, dayPart.day), (heard, GameData.daypart));
    }

    [Theory]
    [InlineData(659, dayPart.day, "TownTheme", false), InlineData(899, dayPart.afternoon, "TownTheme", false)]
    [InlineData(1079, dayPart.night, "NightTheme", true), InlineData(1319, dayPart.midnight, "NightTheme", true)]
    public void A_new_part_of_the_day_brings_its_light_and_music_and_holds_nobody_up(int time, dayPart part, string music, bool lamps)
    {
        // Each row names the last minute before a change; 659 starts at 657 and crosses 660 three
        // seconds later.
        GameData.currentTime = time - 2;
        Open("area01");
        var scenery = App.Scenes.Current!.View.Scenery;
        var before = scenery.Light;
        Until(() => Popup == "daychange");
        var stand = Player.WorldPosition;
        // The click comes while the announcement is still open and must set the player walking all
        // the same.
        Controller.ClickGameFunction(new(2, -5));
        Host.Run(1);
        Assert.NotEqual(stand, Player.WorldPosition);
        Assert.Equal((part, music, lamps), (GameData.daypart, App.Sound.Music, scenery.Light.LampsOn));
        Assert.NotEqual(before.Sky, scenery.Light.Sky);
    }

    [Fact]
    public void The_clock_stands_on_the_first_way_to_town_and_in_gardens()
    {
        foreach (var scene in (string[])["kampungHalaman", "bojongLima_outdoorKiri", "garden_gudang"])
        {
            Open(scene);
            var time = GameData.currentTime;
            Host.Run(3);
            Assert.Equal(time, GameData.currentTime);
        }
    }

    [Fact]
    public void At_one_in_the_morning_the_player_is_told_once()
    {
        // Four minutes before 1500, which is 25 times 60 and so one in the morning.
        GameData.currentTime = 1496;
        Open("area01");
        Until(() => Popup != null);
        Assert.Equal(1500, GameData.currentTime);
        Controller._popupmanager.CloseCurrentPopup(true);
        // Three more minutes pass after closing, in which the warning must not return.
        Host.Run(3);
        Assert.Null(Popup);
    }

    [Theory]
    [InlineData(1, 0, 3, true)] // lent on Monday of week 1, today is Thursday: gone
    [InlineData(1, 0, 2, false)]
    public void The_lent_bicycle_goes_back_after_three_days(int week, int day, int today, bool isOver)
    {
        (GameData.BIKE_TRIAL_STATUS, GameData.BIKE_TRIAL_VALID, GameData.LAST_TIME_BIKE_RENTED, GameData.DAY) =
            (true, true, [day, week], today);
        // The ability is given by hand because IsBikeTrialActive does more than answer: once the
        // loan is over it also takes the ability away. It therefore has to be called before the
        // ability is read.
        GameData.ABILITIES_DATA[(int)AbilityId.bicycle] = 1;
        Assert.Equal(!isOver, gameBase.IsBikeTrialActive());
        Assert.Equal(isOver ? 0 : 1, GameData.ABILITIES_DATA[(int)AbilityId.bicycle]);
    }

    [Theory]
    [InlineData(AbilityId.bicycle, false), InlineData(AbilityId.horse, true)]
    public void The_end_of_the_loan_unseats_only_the_cyclist(AbilityId ridden, bool ridesOn)
    {
        (GameData.BIKE_TRIAL_STATUS, GameData.BIKE_TRIAL_VALID, GameData.LAST_TIME_BIKE_RENTED, GameData.DAY) = (true, true, [0, 1], 3);
        (GameData.currentVehicle, GameData.usingVehicle) = ((int)ridden, true);
        // Tuples are evaluated from left to right, so usingVehicle is read after the call that may
        // unseat the rider.
        Assert.Equal((false, ridesOn), (gameBase.IsBikeTrialActive(), GameData.usingVehicle));
    }

    /// <summary>
    /// In week 3 the debt rises from 400 to 700 on day 6, the Sunday; by week 40 it stands at 5200.
    /// </summary>
    [Theory]
    [InlineData(3, 2, 400), InlineData(3, 6, 700), InlineData(40, 6, 5200)]
    public void The_debt_grows_by_an_instalment_each_Sunday_until_all_ten_are_due(int week, int day, int debt)
    {
        (GameData.CURRENT_WEEK, GameData.DAY) = (week, day);
        Assert.Equal(debt, gameBase.GetTotalDebtPaid());
    }
}
