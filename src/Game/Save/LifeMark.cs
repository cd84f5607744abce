using System.Globalization;

namespace CoreGame;

/// <summary>Tells which life a saved game belongs to, and on which day it goes on, as a running number.</summary>
internal readonly record struct LifeMark(string Id, string Name, int Day)
{
    private DateTime Saved { get; init; }
    private string Course { get; init; } = "";

    public static LifeMark Now =>
        new(GameData.LIFE_ID, GameData.playerName, DayOf(GameData.DAY, GameData.CURRENT_WEEK, GameData.changingDay))
        {
            Course = GameData.LIFE_COURSE,
        };

    public int Week => Day / timeTool.DaysPerWeek;
    public dayEnum WeekDay => (dayEnum)(Day % timeTool.DaysPerWeek);
    /// <summary>The date in the game's calendar; empty for games of the first version, which had no calendar.</summary>
    public string Date => Week > 0 ? timeTool.convertWeekToTirovanDate((int)WeekDay, Week) : "";
    /// <summary>True when a newer version of the game has saved it, whose values this version may not know.</summary>
    public bool IsNewer { get; private init; }
    /// <summary>True for an automatic save, whose slot the player has not chosen.</summary>
    public bool HasSavedItself { get; private init; }
    /// <summary>The id of the player on whose computer it was saved.</summary>
    public string? Player { get; private init; }
    /// <summary>Identifies the life: its id or, for games from before there were ids, the player's name.</summary>
    public string Life => Id.Length > 0 ? Id : Name;

    public static LifeMark Of(List<saveObject> values)
    {
        string Find(string key) => values.Find(value => value.key == key).value ?? "";
        int Number(string key) => int.TryParse(Find(key), CultureInfo.InvariantCulture, out var number) ? number : 0;
        return new(Find("LIFE_ID"), Find("PLAYER_NAME"), DayOf(Number("DAY"), Number("CURRENT_WEEK"), Find("CHANGINGDAY") != "False"))
        {
            Saved = timeTool.convertSaveGameDateString(Find("SaveTime")), Course = Find("LIFE_COURSE"),
            IsNewer = GameManager.IsNewer(Find("GameVersion"), GameManager.Version),
            Player = Find("DeviceID"), HasSavedItself = Find("SAVE_TITLE") == saveHelper.AutoSaveTitle,
        };
    }

    public bool IsSameLife(LifeMark other) => Id == other.Id && Life == other.Life;

    /// <summary>True when this game may overwrite the other one without a question: both are of the same life and course, and the other is
    /// neither further on nor saved by a newer version.</summary>
    public bool Covers(LifeMark other) =>
        IsSameLife(other) && Course == other.Course && Day >= other.Day && (IsNewer || !other.IsNewer);

    /// <summary>True when the player has got further by now than the other game, if on another course.</summary>
    public bool IsPast(LifeMark other) => Id.Length > 0 && IsSameLife(other) && Day > other.Day && !other.IsNewer;

    /// <summary>True when the other game is no longer needed. Compares the time of saving too, because a repeated week is saved later
    /// although its days are earlier.</summary>
    public bool Follows(LifeMark other) => Covers(other) && Saved >= other.Saved;

    /// <summary>True when the player has gone back, and this game is further on the course that he is playing.</summary>
    public bool IsAhead => IsSameLife(Now) && Course == GameData.LIFE_COURSE
        && Day > DayOf(GameData.DAY, GameData.CURRENT_WEEK, isOver: true);

    private static int DayOf(int day, int week, bool isOver) => timeTool.StoryDay(day, week) + (isOver ? 1 : 0);
}
