namespace CoreGame.Locations;

/// <summary>A room of a boarding house shows the furniture that the player has bought for it.</summary>
public abstract class RentedRoom(int home) : localScriptBase
{
    /// <summary>The drawing of the player's fridge, which he takes along when he moves.</summary>
    public static string Fridge => $"furniture/fridge-{GameData.REFRIGATOR_UNIT + 1}";

    public override void executeLocalScript()
    {
        Exchange("currentFitnessItem", PieceOf(furnitureUpgradeType.fitness));
        Exchange("currentStudyItem", PieceOf(furnitureUpgradeType.study));
    }

    private string PieceOf(furnitureUpgradeType kind) => $"upgrades/{kind}-{GameData.FURNITURE_LEVEL[home, (int)kind] + 1}";
}
