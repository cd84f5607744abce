using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// A child grows up in the house.
public sealed class ChildhoodTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();

    public void Dispose() => player.Dispose();

    [Fact]
    public void From_the_first_meeting_to_the_school_days_and_the_wifes_business()
    {
        var he = new Habits(player);
        var (marriage, childhood) = (new Marriage(player, he), new Childhood(player));
        new Courtship(player, he, NPCAlias.Nabila).Whole();
        marriage.UntilBirth();

        childhood.GrowTo(GameData.ChildsmallLevel);
        player.SaveAndRestart();
        childhood.UntilSchool();
        Assert.Equal(5, childhood.Met.Count);

        childhood.HelpWithSchool(ways: 4);
        Assert.Equal(100, GameData.CHILD_SCHOOL_SCORE);

        childhood.BuildTreasureChest();
        Assert.Equal([2, 0, 0], GameData.CHILD_ABILITY);
        Assert.Equal([0, 0, 0], GameData.TODAY_CHILD_ABILITY);

        marriage.BuildBusiness(default);
        for (var day = 0; day < 4 && GameData.WIFE_BUSINESS_INCOME.Sum() == 0; day++) childhood.NextMorning();
        Assert.True(GameData.WIFE_BUSINESS_INCOME.Sum() > 0);
        Assert.Empty(player.Errors);
    }
}
