namespace CoreGame;

/// <summary>Scenes that share a rule. Their files tell it.</summary>
public static partial class GameData
{
    public static List<string> SCENE_OUTSIDE_TIROVAN => Places.OutOfTown;
    public static List<string> SCENE_OUTSIDE_EVENT => Places.Feasts;
    public static List<string> listOfBigEventScene => Places.FeastsInTown;
}
