using System.Globalization;

namespace CoreGame;

/// <summary>Tells which life a saved game belongs to, and on which day it goes on, as a running number.</summary>
internal readonly record struct LifeMark(string Id, string Name, int Day)
{
    private DateTime Saved { get; init; }
    private string Course { get; init; } = "";
    /// <summary>What a course has in common with those that parted from it by less than a week.</summary>
    public string Stem => Course.Split('/')[0];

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
    public bool Covers(LifeMark other) => Course == other.Course && Reaches(other);

    /// <summary>Like `Covers`, but for games that were moved to another slot: courses that parted by less than a week count as one.</summary>
    public bool Reaches(LifeMark other) =>
        IsSameLife(other) && Stem == other.Stem && Day >= other.Day && (IsNewer || !other.IsNewer);

    /// <summary>True when the other game is no longer needed. Compares the time of saving too, because a repeated week is saved later
    /// although its days are earlier.</summary>
    public bool Follows(LifeMark other) => Covers(other) && Saved >= other.Saved;

    /// <summary>By how many days this game is ahead of the player's next morning; 0 or less when he has not gone back. Of the courses that
    /// parted from his by less than a week, only those count that are a week ahead by now.</summary>
    public int Lead => IsSameLife(Now) && Stem == Now.Stem
        && Day - DayOf(GameData.DAY, GameData.CURRENT_WEEK, isOver: true) is var days
        && (Course == GameData.LIFE_COURSE || days >= timeTool.DaysPerWeek) ? days : 0;

    private static int DayOf(int day, int week, bool isOver) => timeTool.StoryDay(day, week) + (isOver ? 1 : 0);
}
