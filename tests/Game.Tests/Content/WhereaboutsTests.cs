/*
 * Checks where NPCScheduleLibrary puts the residents. The big test walks through a whole week by
 * setting the static day, day part and time in GameData, asks for each resident's place and tests
 * the spot against the built scene and the people placed before. Smaller tests cover opening
 * hours, dates, marriage and the search for the nearest resident. The schedule reads its answer
 * from GameData, so the state must be set before each question.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class WhereaboutsTests : ContentTest
{
    /// <summary>
    /// The least distance between two people in scene units; exactly 0.8 is enough, since the
    /// checks use a strict less-than.
    /// </summary>
    private const float elbowRoom = 0.8f;
    /// <summary>
    /// Start and end of the day parts in minutes since midnight, indexed by the number of the day
    /// part, so the order must follow the enum. The last one runs past midnight: 1560 is two
    /// o'clock in the night.
    /// </summary>
    private static readonly (int From, int To)[] hours = [(360, 660), (660, 900), (900, 1080), (1080, 1320), (1320, 1560)];
    /// <summary>
    /// Filled once before the week begins, as building a scene anew for each person and day part
    /// would be wasteful. FaultInPlaceOf relies on finding each scheduled scene here.
    /// </summary>
    private readonly Dictionary<sceneName, Scene> scenes = [];

    /// <summary>Teh Imas becomes Imas in the course of the story; the town must have room for either.</summary>
    [Theory]
    [InlineData(NPCAlias.Imas)]
    [InlineData(NPCAlias.TehImas)]
    public void Everybody_has_a_place_of_her_own_all_week(NPCAlias absent)
    {
        // Residents whom the player has not met may be hidden from him, so all are made
        // acquaintances first.
        foreach (var resident in NPCDataLibrary.NPCDataList) (resident.friendshipStatus, resident.firstMeetCutscenePlayed) = (1, true);
        GameData.CURRENT_WEEK = 2;
        var entries = NPCScheduleLibrary.ReferenceNPCLocationList.SelectMany(week => week.schedule);
        foreach (var scene in entries.Select(entry => entry.scene).Distinct())
            scenes[scene] = SceneBuilder.Build(scene.ToString());
        // While the faults and the people met add up over the week, the list of taken places below
        // starts empty in each day part.
        var (faults, met) = (new List<string>(), new HashSet<NPCAlias>());
        // The static fields themselves are the loop variables, because the schedule reads them: 7
        // days with 5 parts make 35 rounds.
        for (GameData.DAY = 0; GameData.DAY < 7; GameData.DAY++)
        for (GameData.daypart = dayPart.morning; GameData.daypart <= dayPart.midnight; GameData.daypart++)
        {
            var taken = new List<NPCScheduleBase>();
            foreach (var who in NPCDataLibrary.NPCDataList.Select(resident => resident.alias).Where(who => who != absent))
                if (FaultInPlaceOf(who, taken, met) is { } fault)
                    faults.Add($"{who} on {(dayEnum)GameData.DAY}, {GameData.daypart}: {fault}");
        }
        Faults.None(faults);
        // Two are only heard, and Julia comes with her story
        Assert.Equal(new HashSet<NPCAlias> { NPCAlias.none, NPCAlias.GengGosip, NPCAlias.Anak_Magang, NPCAlias.Julia, absent },
            Enum.GetValues<NPCAlias>().Except(met).ToHashSet());
    }

    /// <summary>Before the player has met the ghost, it may turn up on any evening.</summary>
    [Fact]
    public void The_ghost_stands_in_nobody()
    {
        var weeks = NPCScheduleLibrary.ReferenceNPCLocationList;
        // Single throws unless exactly one week belongs to Joko, so a missing or doubled schedule
        // fails the test, too.
        var haunts = weeks.Single(week => week.alias == NPCAlias.Joko).schedule;
        Faults.None([.. from week in weeks where week.alias != NPCAlias.Joko
            from entry in week.schedule
            where entry.NPCStatus == NPCstatus.normal && haunts.Any(haunt => (haunt.scene, haunt.day, haunt.daypart)
                == (entry.scene, entry.day, entry.daypart) && Vector2.Distance(haunt.GetLocation(), entry.GetLocation()) < elbowRoom)
            select $"{week.alias}: {entry.scheduleName}"]);
    }

    /// <summary>The place must be open in the middle of the day part.</summary>
    private string? FaultInPlaceOf(NPCAlias who, List<NPCScheduleBase> taken, HashSet<NPCAlias> met)
    {
        // The middle of the part is used: 360 to 660 gives 510, half past eight, and 1320 to 1560
        // gives 1440, midnight.
        var (from, to) = hours[(int)GameData.daypart];
        GameData.currentTime = (from + to) / 2;
        var place = Place(who.ToString());
        // Somebody who is nowhere at this time is no fault, but does not count as met either. Who
        // is nowhere all week therefore shows up in the final comparison of aliases.
        if (place == sceneName.any) return null;
        if (place == sceneName.none) return "the door is closed";
        var entry = NPCScheduleLibrary.GetCurrentSchedule(who)!;
        var spot = entry.GetLocation();
        // This must be worked out before the entry joins the list, or everybody would crowd
        // himself at distance 0.
        var isCrowded = taken.Any(other => other.scene == place && Vector2.Distance(other.GetLocation(), spot) < elbowRoom);
        // The entry is added even if a fault follows, so that later residents are still measured
        // against it.
        taken.Add(entry);
        met.Add(who);
        var ground = scenes[place].Paths!;
        return entry.scene != place ? "two places at once"
            : isCrowded ? $"somebody stands there already ({entry.scheduleName})"
            : ground.IsBlocked(spot) ? $"blocked ground ({entry.scheduleName}); {ground.Nearest(spot)} is free"
            : WhatHides(spot, scenes[place]) is { } cover ? $"a click at {spot} in {place} ({entry.scheduleName}) takes {cover}"
            : null;
    }

    /// <summary>The things in front that take every click on the middle of a person at this spot;
    /// null when a click can reach him.</summary>
    private static string? WhatHides(Vector2 spot, Scene scene)
    {
        // A smaller Y is nearer to the viewer. Each tappable thing in front is expected to have a
        // Zone, which is read below without a null check.
        var inFront = scene.Entities.Where(thing => thing.WorldPosition.Y < spot.Y && thing.Get<ITappable>() != null).ToArray();
        // Three points are tried, 0.85 above the feet and 0.3 to either side of the middle. A
        // point that no zone contains gives null, and one such point is enough to reach the
        // person.
        string?[] covers = [.. new[] { -0.3f, 0, 0.3f }.Select(side => spot + new Vector2(side, 0.85f))
            .Select(place => Array.Find(inFront, thing => thing.Get<Zone>()!.Contains(place))?.Name)];
        return covers.Contains(null) ? null : string.Join(" and ", covers.Distinct());
    }

    /// <summary>
    /// Times are minutes since midnight and both ends belong to the opening hours: the clinic is
    /// open from 420 to 1260 and closed at 419 and 1261. Day 6 is Sunday, when the gym opens only
    /// for the married player, and 1500 is one o'clock in the night.
    /// </summary>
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
        // Before the first meeting even the search that includes strangers finds nothing. Once
        // that scene has played she is found by it, but still not by the ordinary one.
        Assert.Equal(sceneName.none, Place("Nabila", true));
        nabila.firstMeetCutscenePlayed = true;
        Assert.Equal((sceneName.none, sceneName.area04), (Place("Nabila"), Place("Nabila", true)));

        (GameData.DAY, GameData.daypart, nabila.friendshipStatus) = (0, dayPart.day, 1);
        Assert.Equal(sceneName.inside_tokoBuku, Place("Nabila"));
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Nabila);
        // Marriage outweighs the plan: with day and day part unchanged, she is now at home and not
        // in the bookshop.
        Assert.Equal(sceneName.inside_rumah, Place("Nabila"));
    }

    [Theory]
    [InlineData(NPCAlias.Sarah, dayPart.morning, sceneName.area04)]
    [InlineData(NPCAlias.Milah, dayPart.morning, sceneName.area04)]
    [InlineData(NPCAlias.Imas, dayPart.morning, sceneName.area05)]
    [InlineData(NPCAlias.Asih, dayPart.afternoon, sceneName.inside_hotelRusak)]
    [InlineData(NPCAlias.Asih, dayPart.morning, sceneName.any)]
    public void A_first_date_waits_on_Sunday(NPCAlias who, dayPart part, sceneName place)
    {
        var partner = NPCDataLibrary.getCharacter(who)!;
        (partner.friendshipStatus, partner.firstMeetCutscenePlayed, partner.scheduledForDating) = (1, true, true);
        (GameData.DAY, GameData.daypart) = (6, part);
        // Asih's rows show that the day part matters: she waits in the afternoon and is nowhere in
        // the morning.
        Assert.Equal(place, Place(who.ToString()));
    }

    [Fact]
    public void The_nearest_resident_may_be_in_the_next_area()
    {
        (GameData.DAY, GameData.daypart, GameData.currentTime) = (0, dayPart.midnight, 1400);
        foreach (var resident in NPCDataLibrary.NPCDataList) resident.friendshipStatus = 1;
        // With Joko on the list of people to leave out nobody remains; with an empty list the same
        // search finds him.
        Assert.Equal(NPCAlias.none, NPCScheduleLibrary.FindingNPCFrom(sceneName.inside_laundry, [NPCAlias.Joko], false));
        Assert.Equal(NPCAlias.Joko, NPCScheduleLibrary.FindingNPCFrom(sceneName.inside_laundry, [], false));
        Assert.Equal(NPCAlias.Joko, NPCScheduleLibrary.FindingNPCFrom(sceneName.area02, [], true));
    }

    /// <summary>The week of every wife, once she lives with the player.</summary>
    [Fact]
    public void A_wife_is_somewhere_at_home_at_every_hour() => Assert.All(Enum.GetValues<WifeAlias>().Except([WifeAlias.none]), wife =>
    {
        // Entries whose status is not normal make up the week of a wife. Each of the 35 pairs of
        // day and day part needs one of them at home, or she would be missing then.
        var week = NPCScheduleLibrary.getSchedule(wife.ToString())!.schedule.Where(entry => entry.NPCStatus != NPCstatus.normal).ToArray();
        for (var day = 0; day < 7; day++)
            for (var part = dayPart.morning; part <= dayPart.midnight; part++)
                Assert.Contains(week, entry => (int)entry.day == day && entry.daypart == part && entry.scene == sceneName.inside_rumah);
    });

    private static sceneName Place(string name, bool strangers = false) => NPCScheduleLibrary.checkCurrentLocation(name, strangers);
}
