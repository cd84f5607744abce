/*
 * Checks which story scenes wait in the popup queue after a night, for a player married to Windy
 * in week 20. Each test sets the story state by hand, calls Sleep and compares the names that
 * Stories picks from the queue. Scenes are queued here but not played, so the tests write the
 * completion flags themselves before the next night.
 */
using CoreGame;

namespace Tirovan.Tests.Days;

/// <summary>Stories that nights set going.</summary>
public sealed class StoryMorningsTests : NightTest
{
    public StoryMorningsTests() =>
        (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN, GameData.money, GameData.CURRENT_WEEK) =
            (1, (int)NPCAlias.Windy, 3, 100_000, 20);

    /// <summary>
    /// The query is lazy and reads the live popup queue, which the next Sleep clears, so use up the
    /// result before sleeping again. A picture without a name becomes an empty string and is
    /// dropped, as are all other packets.
    /// </summary>
    private static IEnumerable<string> Stories(List<popupPacket> queue) => queue.Select(packet => packet switch
    {
        cutsceneInstantiatePacket cutscene => cutscene.cutsceneName,
        CGScenePacket picture => picture.CGname ?? "",
        _ => "",
    }).Where(name => name.Length > 0);

    [Fact]
    public void From_the_wish_for_a_baby_to_its_birth()
    {
        // ToList drives the four nights, and each morning is read before the next night begins.
        var stories = Enumerable.Range(0, 4).SelectMany(_ => Stories(Sleep())).ToList();
        Assert.Equal(["babyFurniture_Windy"], stories);
        GameData.WIFE_WANTTOHAVEBABY = true;
        GameData.BABY_ROOMREQLEVEL = [3, 5, 7];
        Assert.Empty(Stories(Sleep()));
        GameData.BABY_ROOMREQLEVEL = [4, 5, 8];
        Assert.Equal(["pregnant_Windy"], Stories(Sleep()));
        Assert.Single(QuestManager.AvailableNgidamQuest);
        (QuestManager.AvailableNgidamQuest, GameData.WIFE_PREGNANTLEVEL) = ([], 100);
        Assert.Equal(["baby_Windy"], Stories(Sleep()));
    }

    /// <summary>They wait for the next free day.</summary>
    [Theory]
    [InlineData("kakekSenMeninggal"), InlineData("LandLordIntro"), InlineData("baby_Windy")]
    [InlineData("babyFurniture_Windy"), InlineData("pregnant_Windy")]
    public void No_story_takes_the_sunday_of_a_honeymoon(string story)
    {
        // One night from Saturday leads to Sunday, so the first Sleep below tests the honeymoon
        // day and the second the Monday after it.
        GameData.DAY = (int)dayEnum.Saturday;
        var windy = NPCDataLibrary.getCharacter(NPCAlias.Windy)!;
        (windy.scheduledForHoneymoon, GameData.WIFE_WANTTOHAVEBABY, GameData.PLAYER_HAS_VISIT_PENTHOUSE) =
            (true, story != "babyFurniture_Windy", true);
        if (story == "babyFurniture_Windy") GameData.WIFE_WANTTOHAVEBABYALERTTOPLAYERCOUNT = GameData.wifeWantToHaveBabyAlertToPlayerMaxDay;
        if (story == "pregnant_Windy") GameData.BABY_ROOMREQLEVEL = [.. GameData.babyRoomReqMaxLevel];
        // In the other cases his death counts as seen, so it can't compete with the story under
        // test.
        if (story == "kakekSenMeninggal") GameData.COUNTDOWN_WEEK_KAKEKSEN = [1, 1];
        else GameData.Seen(cutsceneTitleEnum.KakekSenDieEvent) = 1;
        if (story == "LandLordIntro") GameData.KAKEKSEN_DEAD_TIME = [0, 1];
        if (story == "baby_Windy") (GameData.Seen(cutsceneTitleEnum.pregnant), GameData.WIFE_PREGNANTLEVEL) = (1, 100);
        Assert.Empty(Stories(Sleep()));
        windy.scheduledForHoneymoon = false;
        // Only the honeymoon flag has changed, so this shows that the story was held back and not
        // lost.
        Assert.Equal([story], Stories(Sleep()));
    }

    [Fact]
    public void One_great_scene_fills_a_morning_and_the_next_waits_for_tomorrow()
    {
        (GameData.WIFE_WANTTOHAVEBABY, GameData.Seen(cutsceneTitleEnum.pregnant), GameData.WIFE_PREGNANTLEVEL) = (true, 1, 100);
        (GameData.PLAYER_HAS_VISIT_PENTHOUSE, GameData.COUNTDOWN_WEEK_KAKEKSEN) = (true, [1, 1]);
        // ToArray keeps the first morning's name. A lazy query would read the refilled queue when
        // Except runs below.
        var first = Stories(Sleep()).ToArray();
        Assert.Single(first);
        GameData.Seen(cutsceneTitleEnum.baby) = 1;
        GameData.Seen(cutsceneTitleEnum.KakekSenDieEvent) = first[0] == "kakekSenMeninggal" ? 1 : 0;
        // Except removes a repeat of the first story, which would leave nothing and fail.
        Assert.Single(Stories(Sleep()).Except(first));
    }

    [Fact]
    public void An_old_man_dies_and_a_stranger_comes()
    {
        (GameData.PLAYER_HAS_VISIT_PENTHOUSE, GameData.currentCarProfile, GameData.WIFE_HASBABY) = (true, carProfileEnum.junkcar, true);
        Sleep();
        // With the night before and the one after, these six make eight: the death comes on the
        // eighth morning.
        for (var night = 0; night < 6; night++) Assert.Empty(Stories(Sleep()));
        Assert.Equal(["kakekSenMeninggal"], Stories(Sleep()));

        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.KakekSenDieEvent] = 1;
        // The order is day, then week. Counted from here, the first morning only sets the ghost
        // flag and the second brings the stranger.
        GameData.KAKEKSEN_DEAD_TIME = [GameData.DAY, GameData.CURRENT_WEEK];
        Assert.Empty(Stories(Sleep()));
        Assert.True(GameData.SPAWN_KAKEKSEN_GHOST);
        Assert.Equal(["LandLordIntro"], Stories(Sleep()));
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.LandLordEvent] = 1;
        Assert.Equal(["LandLordEvent_PlayerAccused"], Stories(Sleep()));
    }
}
