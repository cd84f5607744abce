using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// A child grows up in the house.
public sealed class ChildhoodTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();

    public void Dispose() => player.Dispose();

    [Fact]
    public void From_the_crib_to_the_school_days()
    {
        (GameData.KOSAN, GameData.CURRENT_WEEK, GameData.MARRIED, GameData.WIFE_ID) = (3, 20, 1, (int)NPCAlias.Nabila);
        (GameData.WIFE_WANTTOHAVEBABY, GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.BABY_GENDER) = (true, true, "Sari", 0);
        GameData.WIFE_PREGNANTLEVEL = 100;
        GameData.BABY_ROOMREQLEVEL = [3, 5, 8];
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.pregnant] = GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.baby] = 1;
        NPCDataLibrary.getCharacter(NPCAlias.Nabila)!.friendshipStatus = 1;
        NPCDataLibrary.getCharacter(NPCAlias.PakTatang)!.friendshipStatus = 1;
        var childhood = new Childhood(player);
        childhood.NextMorning();

        childhood.GrowTo(GameData.ChildsmallLevel);
        player.SaveAndRestart();
        childhood.UntilSchool();
        Assert.Equal(5, childhood.Met.Count);

        childhood.HelpWithSchool(ways: 4);
        Assert.Equal(100, GameData.CHILD_SCHOOL_SCORE);

        childhood.BuildTreasureChest();
        Assert.Equal([2, 0, 0], GameData.CHILD_ABILITY);
        Assert.Equal([0, 0, 0], GameData.TODAY_CHILD_ABILITY);
        Assert.Empty(player.Errors);
    }
}
