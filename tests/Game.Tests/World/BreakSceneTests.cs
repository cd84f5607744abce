/*
 * Tests the scene between two others: how long it stays, what sky it shows and what a training
 * does to the player. The scene reads its packets from GameData, so they are set before it is
 * loaded.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class BreakSceneTests : SceneTest
{
    /// <summary>Steps from the first frame of the intermission to the load of the next scene.</summary>
    private int StepsUntilNext(IHandOver? passed, IHandOver? game, string next)
    {
        Host.Run(0.1f);
        (GameData.passedData, GameData.minigameData) = (passed, game);
        App.Scenes.Load("breakScene");
        Host.Frame();
        // Counting begins after the first frame, so the load of the intermission itself is not
        // included.
        var start = App.Time.StepCount;
        Until(() => App.Scenes.Current!.Name == next);
        return (int)(App.Time.StepCount - start);
    }

    [Fact]
    public void Work_takes_a_second_and_a_mere_change_of_place_nothing()
    {
        // Fifty steps make the second that work takes, with one step of leeway. A story text stays
        // for 180 steps, and without any packet he ends up in inside_gudangPakRT.
        Assert.InRange(StepsUntilNext(new craftingResultPacket("area01", default, default, null, null), null, "area01"), 50, 51);
        Assert.InRange(StepsUntilNext(new generalBreakPacket("area01", default, default, breakEnum.loadingArea, null), null, "area01"), 1,
            2);
        Assert.InRange(StepsUntilNext(null, new shootingPacket { sceneToMoveTo = "area02" }, "area02"), 1, 2);
        Assert.InRange(StepsUntilNext(new generalBreakPacket(new[] { "Much later" }, "", "area01", default, default,
            breakEnum.skipingDayInfo, null), null, "area01"), 180, 181);
        Assert.InRange(StepsUntilNext(null, null, "inside_gudangPakRT"), 50, 51);
    }

    [Fact]
    public void A_day_of_a_story_ends_under_an_evening_sky()
    {
        Host.Run(0.1f);
        GameData.passedData = new generalBreakPacket(new[] { "Much later" }, "", "area01", default, default, breakEnum.skipingDayInfo, null);
        App.Scenes.Load("breakScene");
        Host.Run(1);
        Assert.Equal(dayPart.night, App.Scenes.Current!.All<DayLight>().Single().Shown);
    }

    [Theory]
    [InlineData(0, 5), InlineData(349, 354), InlineData(350, 350)]
    public void Training_teaches_up_to_the_highest_level_and_always_costs(int before, int after)
    {
        (GameData.BODY_PHYSIC_XP, GameData.money, GameData.energy) = (before + 150, 100, 4);
        // A lesson adds 5 as long as the value is below 350, so 349 still rises to 354 but 350
        // stays. Price and time are charged either way, and energy stops at 0 although 10 are
        // needed and only 4 are there.
        var lesson = new trainingPacket { type = skillType.strength, price = 30, timeNeeded = 60, energyNeeded = 10,
            sceneToMoveTo = "inside_gudangPakRT" };
        StepsUntilNext(lesson, null, "inside_gudangPakRT");
        Assert.Equal((after + 150, 70, 420, 0), (GameData.BODY_PHYSIC_XP, GameData.money, GameData.currentTime, GameData.energy));
    }
}
