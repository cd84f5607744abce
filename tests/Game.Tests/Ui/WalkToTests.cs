using CoreGame;

namespace Tirovan.Tests.Ui;

public sealed class WalkToTests : GameTest
{
    /// Buildings that the town has not built yet, garages and secrets are no places to send the player to.
    [Theory]
    [InlineData("area03", false, 12), InlineData("area04", true, 11), InlineData("area06", false, 4), InlineData("area06", true, 8)]
    [InlineData("outdoor_downtown", false, 5), InlineData("outdoor_downtown", true, 6), InlineData("inside_gym", true, 0)]
    public void The_map_names_what_the_player_can_reach(string scene, bool grown, int places)
    {
        if (grown) (GameData.unlockedVillageBuildings, GameData.KOSAN, GameData.GARAGE_COMPLETE) = ([1, 1, 1, 1, 1], 3, true);
        Assert.Equal(places, pathfinderPopup.Places(scene).Count());
    }
}
