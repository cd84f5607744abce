namespace CoreGame;

/// <summary>The themes, and two commands for the music: pause and stop.</summary>
public enum musicEnum
{
    pause = -2, stop, none, TownTheme, SteppingPebbles, Bazaar, FunnyTheme, NormalTheme, RomanticTheme, SadTheme, DatingTheme,
    GameOverTheme = 9, IntroTheme, WorkTheme, NightTheme, MarriageTheme, mainMenuTheme, gardenTheme, shopTheme, kampungKampus,
    outdoorDownTown = 18, indoorDownTown, crowdTalking, mysteryTheme, LunarNewYearTheme,
}
