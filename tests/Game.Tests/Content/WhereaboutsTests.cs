using System.Numerics;
using CoreGame;

namespace Tirovan.Tests;

public class WhereaboutsTests : ContentTest
{
    private static readonly (int From, int To)[] hours = [(360, 660), (660, 900), (900, 1080), (1080, 1320), (1320, 1560)];

    /// Everybody stands in a scene that is open most of that time, and nobody stands in anybody's place.
    [Fact]
    public void Everybody_has_a_place_of_her_own_all_week()
    {
        foreach (var resident in NPCDataLibrary.NPCDataList) (resident.friendshipStatus, resident.firstMeetCutscenePlayed) = (1, true);
        for (GameData.DAY = 0; GameData.DAY < 7; GameData.DAY++)
            for (GameData.daypart = dayPart.morning; GameData.daypart <= dayPart.midnight; GameData.daypart++)
            {
                var (from, to) = hours[(int)GameData.daypart];
                var taken = new HashSet<(sceneName, Vector2)>();
                foreach (var resident in NPCDataLibrary.NPCDataList)
                {
                    // Before and after Kakek Sen's death she is the same woman
                    if (resident.alias == NPCAlias.Imas) continue;
                    GameData.currentTime = (from + to) / 2;
                    var when = $"{resident.alias} on {(dayEnum)GameData.DAY}, {GameData.daypart}";
                    var place = NPCScheduleLibrary.checkCurrentLocation(resident.alias.ToString(), false);
                    if (place == sceneName.any) continue;
                    Assert.True(place != sceneName.none, $"{when}, stands before a closed door");
                    Assert.Contains(place.ToString(), SceneFile.Names);
                    var entry = NPCScheduleLibrary.GetCurrentSchedule(resident.alias)!;
                    Assert.Equal(place, entry.scene);
                    Assert.True(taken.Add((place, entry.GetLocation())), $"{when}, stands in somebody's place in {place}");
                }
            }
    }

    [Theory]
    [InlineData("inside_klinik", 0, 419, 0, true)]
    [InlineData("inside_klinik", 0, 420, 0, false)]
    [InlineData("inside_klinik", 0, 1260, 0, false)]
    [InlineData("inside_klinik", 0, 1261, 0, true)]
    [InlineData("inside_klinik", 6, 600, 0, true)]
    [InlineData("inside_gym", 6, 600, 0, true)]
    [InlineData("inside_gym", 6, 600, 1, false)]
    [InlineData("inside_warnet", 0, 1500, 0, false)]
    [InlineData("inside_gudangPakRT", 6, 1500, 0, false)]
    public void Places_keep_their_hours(string place, int day, int time, int married, bool closed)
    {
        (GameData.DAY, GameData.currentTime, GameData.MARRIED) = (day, time, married);
        Assert.Equal(closed, NPCScheduleLibrary.checkIsPlaceClosed(place));
    }

    [Fact]
    public void Love_comes_before_the_weekly_plan()
    {
        var nabila = NPCDataLibrary.getCharacter("Nabila")!;
        (GameData.DAY, GameData.daypart, GameData.currentTime) = (6, dayPart.morning, 600);
        Assert.Equal(sceneName.none, Place("Nabila", true));
        nabila.firstMeetCutscenePlayed = true;
        Assert.Equal((sceneName.none, sceneName.area04), (Place("Nabila"), Place("Nabila", true)));

        (GameData.DAY, GameData.daypart, nabila.friendshipStatus) = (0, dayPart.day, 1);
        Assert.Equal(sceneName.inside_tokoBuku, Place("Nabila"));
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Nabila);
        Assert.Equal(sceneName.inside_rumah, Place("Nabila"));
    }

    [Fact]
    public void The_nearest_resident_may_be_in_the_next_area()
    {
        (GameData.DAY, GameData.daypart, GameData.currentTime) = (0, dayPart.midnight, 1400);
        foreach (var resident in NPCDataLibrary.NPCDataList) resident.friendshipStatus = 1;
        Assert.Equal(NPCAlias.none, NPCScheduleLibrary.FindingNPCFrom(sceneName.inside_laundry, [NPCAlias.Joko], false));
        Assert.Equal(NPCAlias.Joko, NPCScheduleLibrary.FindingNPCFrom(sceneName.inside_laundry, [], false));
        Assert.Equal(NPCAlias.Joko, NPCScheduleLibrary.FindingNPCFrom(sceneName.area02, [], true));
    }

    /// The week of every wife, once she lives with the player.
    [Fact]
    public void A_wife_is_somewhere_at_home_at_every_hour() => Assert.All(Enum.GetValues<WifeAlias>().Where(wife => wife != WifeAlias.none), wife =>
    {
        var week = NPCScheduleLibrary.getSchedule(wife.ToString())!.schedule.Where(entry => entry.NPCStatus != NPCstatus.normal).ToArray();
        for (var day = 0; day < 7; day++)
            for (var part = dayPart.morning; part <= dayPart.midnight; part++)
                Assert.Contains(week, entry => (int)entry.day == day && entry.daypart == part && entry.scene == sceneName.inside_rumah);
    });

    private static sceneName Place(string name, bool strangers = false) => NPCScheduleLibrary.checkCurrentLocation(name, strangers);
}
