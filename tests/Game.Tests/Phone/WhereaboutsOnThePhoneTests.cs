/*
 * Builds the truth by walking through the scenes, then holds the town book, the map and the calls
 * against it. For each day and part of the day, WalkThroughAllScenes loads the open scenes and
 * notes who stands where, and Faults names each app that says something else about a resident.
 * GameData is the shared input of both sides, so day, part and time must be set before either is
 * asked.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Phone;

/// <summary>Compares what the phone says with the scenes themselves.</summary>
public sealed class WhereaboutsOnThePhoneTests : PhoneTest
{
    /// <summary>
    /// One hour stands for each part of the day. Part and hour are set together and must agree,
    /// since schedules and opening hours may look at either.
    /// </summary>
    private static readonly (dayPart Part, int Hour)[] hours =
        [(dayPart.morning, 10), (dayPart.day, 13), (dayPart.afternoon, 16), (dayPart.night, 19), (dayPart.midnight, 23)];

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Calls_map_and_town_book_name_the_place_where_somebody_stands(bool isLate)
    {
        LateGame.MeetEverybody();
        // The two cases exclude each other: the late game has a wife and Julia's quest, the early
        // one a date with Sarah and the meeting with the girls.
        if (isLate)
        {
            LateGame.Begin();
            (GameData.WIFEROOM_COMPLETE, GameData.BRANDON_ARRESTED_EVENT[0], GameData.BRANDON_ARRESTED_EVENT[1]) = (true, 1, 1);
            QuestManager.takenGuidanceQuest.Add(new() { questType = GuidanceQuestType.MeetJuliaInJoysteak });
        }
        else
        {
            NPCDataLibrary.getCharacter(NPCAlias.Sarah)!.scheduledForDating = true;
            QuestManager.takenGuidanceQuest.Add(new() { questType = GuidanceQuestType.MeetWithGirls });
        }
        var (faults, found) = (new List<string>(), 0);
        // The loop counts in the game's own day, so each round changes what the scenes and the
        // phone see. Seven days of five parts make 35 walks.
        for (GameData.DAY = 0; GameData.DAY < 7; GameData.DAY++)
            foreach (var (part, hour) in hours)
            {
                (GameData.daypart, GameData.currentTime) = (part, hour * 60);
                var standing = WalkThroughAllScenes();
                // ToDictionary throws on a repeated key, so nobody may have two pins at once.
                var pins = Gathering.Now().SelectMany(some => some.People).ToDictionary(one => one.Who.alias, one => one.Place);
                foreach (var resident in TownRoster.Residents)
                {
                    // The cast to a nullable scene makes an absent resident null instead of the
                    // first scene of the enum. Somebody standing in two scenes makes
                    // SingleOrDefault throw.
                    var place = standing[resident.alias].Cast<sceneName?>().SingleOrDefault();
                    found += place == null ? 0 : 1;
                    faults.AddRange(Faults(resident, place, pins)
                        .Select(app => $"{app}: {resident.alias}, {GameData.DAY} {part}, {place}"));
                }
            }
        // Faults are gathered over the whole week first, so one run reports all of them.
        Tests.Faults.None(faults);
        // Guards against a walk that finds nobody and so agrees with everything. More than 500 in
        // 35 walks means over 14 residents each time.
        Assert.True(found > 500, $"Only {found} were found");
    }

    [Fact]
    public void Julias_pin_is_where_she_takes_her_walk()
    {
        NPCDataLibrary.getCharacter(NPCAlias.Julia)!.friendshipStatus = 1;
        (GameData.daypart, GameData.currentTime) = (dayPart.night, 19 * 60);
        // Single also demands that no other gathering is on the map at that hour.
        Assert.Equal(TownPlan.Locate(sceneName.area06, SceneFile.Load("area06").Points["Julia"]), Gathering.Now().Single().Spot);
    }

    /// <summary>
    /// Yields the name of each app that disagrees, so a resident gives between none and three
    /// faults.
    /// </summary>
    private static IEnumerable<string> Faults(NPCData resident, sceneName? place, Dictionary<NPCAlias, sceneName> pins)
    {
        var name = place == null ? null : TextDisplayHelper.DisplaySceneName($"{place}");
        if (ResidentPage.PlaceText(resident) != (name ?? TextLibrary.showText("tX_blankNPCLocation"))) yield return "book";
        // Scenes outside the town have no pin, so there the map must leave the resident out, just
        // as when he is nowhere.
        var isInTown = place != null && !GameData.SCENE_OUTSIDE_TIROVAN.Contains($"{place}");
        if (isInTown ? pins.GetValueOrDefault(resident.alias) != place : pins.ContainsKey(resident.alias)) yield return "map";
        // The order decides: a wife at midnight is asleep wherever she stands, a date on the
        // morning of day 6 comes next, and only then the name of the place.
        var expected = StoryFacts.IsWife(resident.alias) && GameData.daypart == dayPart.midnight ? "asleep"
            : resident.scheduledForDating && (GameData.DAY, GameData.daypart) == (6, dayPart.morning) ? "waiting for you"
            : name ?? "doesn't answer";
        if (!CallAnswer.Of(resident, false).Text.Contains(expected, StringComparison.Ordinal)) yield return "call";
    }

    /// <summary>Loads every scene whose door is open, and notes who is there.</summary>
    private ILookup<NPCAlias, sceneName> WalkThroughAllScenes()
    {
        // Bare scenes are enough here, because the people are placed by hand below.
        App.Scenes.Build = name => new Scene(name);
        List<(NPCAlias Who, sceneName Place)> seen = [];
        var scenes = NPCScheduleLibrary.ReferenceNPCLocationList.SelectMany(week => week.schedule).Select(entry => entry.scene).Distinct();
        foreach (var scene in scenes.Where(scene => OpeningHours.IsOpen($"{scene}")))
        {
            App.Scenes.Load($"{scene}");
            Host.Frame();
            NPCPlacer.generateNPCandPets();
            // Extras are placed only where one of them bears a resident's name; just those scenes
            // need their layout as well.
            if (JsonConvertionHelper.GetExtraNPCfromResource($"{scene}").Any(extra => Enum.IsDefined(typeof(NPCAlias), extra.name)))
            {
                App.Scenes.Current!.Add("layout", default).Add(new SceneLayout(SceneFile.Load($"{scene}")));
                NPCPlacer.generateExtraNPC();
            }
            seen.AddRange(Enum.GetValues<NPCAlias>().Where(who => App.Scenes.Current!.Find($"/characters/{who}") != null)
                .Select(who => (who, scene)));
        }
        // Leaves the last scene visited, so the phone is always read from the same place.
        App.Scenes.Load("inside_gudangPakRT");
        Host.Frame();
        return seen.ToLookup(one => one.Who, one => one.Place);
    }
}
