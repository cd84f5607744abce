/*
 * Sets up the family, the day and the hour in the static game data, opens a scene outside and
 * checks what the arrival or the departure has changed. The state has to be there before the scene
 * opens, since opening it is what sets off the loss of income, the complaint or the day of the
 * eviction.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>What being away from town means for the family, and days that end with leaving.</summary>
public sealed class JourneyTests : SceneTest
{
    /// <summary>
    /// Times are minutes since midnight: on Friday one half is lost at 700, which is 11:40, and
    /// both at 950, which is 15:50. On Saturday nothing is lost.
    /// </summary>
    [Theory]
    [InlineData(dayEnum.Friday, 700, 1), InlineData(dayEnum.Friday, 950, 2), InlineData(dayEnum.Saturday, 950, 0)]
    public void Each_working_part_of_the_day_away_costs_the_wife_half_of_her_income(dayEnum day, int time, int halvesLost)
    {
        (GameData.DAY, GameData.currentTime, GameData.BRING_FAMILY[0]) = ((int)day, time, 1);
        (GameData.WIFEROOM_COMPLETE, GameData.WIFEROOM_TYPE, GameData.WIFEROOM_LEVEL) = (true, 0, 1);
        GameData.WIFE_BUSINESS_START_LEAVE_DAYPART = (int)dayPart.morning;
        var full = GameData.WIFE_BUSINESS_INCOME[(int)day] = GameData.WifeRoomIncomeBase[0][1];
        Open("outdoor_kampus");
        // With an income of zero the three cases could not be told apart.
        Assert.True(full > 0);
        Assert.Equal(new[] { full, full / 2, 0 }[halvesLost], GameData.WIFE_BUSINESS_INCOME[(int)day]);
    }

    [Fact]
    public void A_wife_who_is_kept_out_late_complains_once()
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.BRING_FAMILY[0], GameData.currentTime) = (1, (int)NPCAlias.Isma, 1, 1330);
        Open("outdoor_kampus");
        Until(() => Popup == "conversation");
        Controller._popupmanager.CloseCurrentPopup(true);
        // Gives a second complaint the time to appear after the first was closed.
        Host.Run(2);
        Assert.Equal((true, null), (GameData.WIFE_LATE_COMPLAIN_NOTICE, Popup));
    }

    /// <summary>This also holds when the player has slept late.</summary>
    [Theory, InlineData(360, 540), InlineData(690, 690)]
    public void The_day_of_the_eviction_stands_still_and_ends_at_home_when_the_player_leaves(int morning, int during)
    {
        // A morning before 9:00 is moved up to 540, while 690 stays as it is. The three seconds of
        // play below must not move the clock any further.
        GameData.currentTime = morning;
        (GameData.LANDLORD_EVENT_FIRSTDAY, GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.LandLordEvent]) = (true, 1);
        Open("area01");
        Host.Run(3);
        Assert.Equal((during, false), (GameData.currentTime, Controller.ShowsHud));
        Assert.True(Find<enterBuilding>("/objects/pintuLaundry").IsLocked && Find<PopupCaller>("/objects/papanPengumuman").IsLocked);
        Assert.True(App.Scenes.Current!.Find("/groups/showEvictionEventObject")!.Active);
        Put(App.Scenes.Current!.Find("/portals/to area03")!.WorldPosition);
        // The portal to area03 does not lead there on this day but home, at 23:00 and with the
        // mark of the day taken away.
        UntilIn("inside_gudangPakRT");
        Assert.Equal((0, 23 * 60, false), (GameData.DAY, GameData.currentTime, GameData.LANDLORD_EVENT_FIRSTDAY));
    }
}
