/*
 * Follows one life in order, from courtship and birth through growing up, school and the three
 * toys to the wife's business. Habits drives the interface for Courtship, Marriage, Childhood and
 * Visits, and Saving is handed the later stretches as steps to play. The stages share one player
 * and the static GameData, so each builds on what the one before has left there.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>A child grows up in the house.</summary>
public sealed class ChildhoodTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();

    public void Dispose() => player.Dispose();

    [Fact]
    public void From_the_first_meeting_to_the_school_days_and_the_wifes_business()
    {
        var he = new Habits(player);
        var (marriage, childhood) = (new Marriage(player, he), new Childhood(player, he));
        new Courtship(player, he, NPCAlias.Nabila).Whole();
        marriage.UntilBirth();

        var saves = new Saving(player, he).CatchUp();
        saves.Play(() => childhood.GrowTo(GameData.ChildtoddlerLevel), () => childhood.GrowTo(GameData.ChildsmallLevel));
        saves.Play(childhood.UntilSchool);
        Assert.Equal(5, childhood.Met.Count);

        saves.Play(() => childhood.HelpWithSchool(ways: 4));
        Assert.Equal(100, GameData.CHILD_SCHOOL_SCORE);

        saves.Play(() => childhood.PlayWith(itemToBuild.treasureToy, NPCOptionButtonFunctionsEnum.ChildTreasureHunt));
        // The treasure hunt may raise just the first of the three abilities. The plants and the
        // fishing must fill the other two, which gives [2, 2, 2] below.
        Assert.Equal([2, 0, 0], GameData.CHILD_ABILITY);
        Assert.Equal([0, 0, 0], GameData.TODAY_CHILD_ABILITY);
        saves.Play(() => childhood.PlayWith(itemToBuild.gardeningToy, NPCOptionButtonFunctionsEnum.ChildPlantCare));
        saves.Play(() => childhood.PlayWith(itemToBuild.fishingToy, NPCOptionButtonFunctionsEnum.ChildFishing));
        Assert.Equal([2, 2, 2], GameData.CHILD_ABILITY);
        Assert.Equal([0, 0, 0], GameData.TODAY_CHILD_ABILITY);

        var visits = new Visits(player, he);
        saves.Play(() => marriage.BuildBusiness(wifeBusinessRoom.Catering), () => visits.SleepUntil(dayEnum.Wednesday));
        // Read after Wednesday is reached, so that the 220 comes from one night and not from the
        // days slept through before.
        var before = GameData.revenue;
        visits.Sleep();
        Assert.Equal(220, GameData.revenue - before);
        Assert.Empty(player.Errors);
    }
}
