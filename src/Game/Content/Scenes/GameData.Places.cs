namespace CoreGame;

/// <summary>Lists of scenes that share a rule, as their files say.</summary>
public static partial class GameData
{
    public static List<string> SCENE_OUTSIDE_TIROVAN => Places.OutOfTown;
    public static List<string> SCENE_OUTSIDE_EVENT => Places.Feasts;
    public static List<string> listOfBigEventScene => Places.FeastsInTown;
}
