using static CoreGame.SaveKind;

namespace CoreGame;

/// <summary>The game's time. A week is a month of the game's calendar.</summary>
public static partial class GameData
{
    /// <summary>Minutes since midnight; runs on past 1440 until the player sleeps.</summary>
    [Saved("CURRENTTIME", Today, Least = timeTool.DayBegins, Most = timeTool.DayEnds)] public static int currentTime = timeTool.DayBegins;
    /// <summary>0 is Monday.</summary>
    [Saved("DAY", Least = (int)dayEnum.Monday, Most = (int)dayEnum.Sunday)] public static int DAY;
    [Saved("CURRENT_WEEK", Least = 1, Most = 9999)] public static int CURRENT_WEEK = 1;
    public static dayPart daypart = dayPart.none;
    /// <summary>See `OnceADay`.</summary>
    [Saved("DONE_TODAY", Today)] public static List<string> DONE_TODAY = [];

    /// <summary>The running number of the last day that has had its morning. For older saved games, that is the present day.</summary>
    [Saved("LAST_DAY_BEGUN", Missing = 0, Least = 0)] public static int lastDayBegun = 1;

    /// <summary>True when the next scene begins a new day.</summary>
    [Saved("CHANGINGDAY")] public static bool changingDay = true;
    /// <summary>False when the date was moved on before the game was saved, as in older saved games. The next morning then keeps
    /// it.</summary>
    [Saved("USENEWDAYCHANGE", Missing = false)] public static bool useNewDaychange = true;
}
