using System.Globalization;

namespace CoreGame;

/// <summary>Whose life a game tells, and on which morning or day it goes on, as a running number.</summary>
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
    /// <summary>As the game's own calendar writes it. The first version had none.</summary>
    public string Date => Week > 0 ? timeTool.convertWeekToTirovanDate((int)WeekDay, Week) : "";
    /// <summary>A newer version of the game has saved it, which may know more than this one.</summary>
    public bool IsNewer { get; private init; }
    /// <summary>Saved automatically, so the player has not chosen the slot.</summary>
    public bool HasSavedItself { get; private init; }
    /// <summary>On whose computer it was saved.</summary>
    public string? Player { get; private init; }
    /// <summary>Lives from before they had an id are told by their names.</summary>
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

    /// <summary>The one rule for what may be written over without a question: a game of the same life and course that has not come
    /// further, and was not saved by a version that knows more.</summary>
    public bool Covers(LifeMark other) => Course == other.Course && Reaches(other);

    /// <summary>The rule for games that were put aside: whichever course of the life has come furthest stays.</summary>
    public bool Reaches(LifeMark other) => IsSameLife(other) && Day >= other.Day && (IsNewer || !other.IsNewer);

    /// <summary>The other game is no longer needed. The time of saving counts, too: a week that is lived once more is saved later, though
    /// its days are earlier.</summary>
    public bool Follows(LifeMark other) => Covers(other) && Saved >= other.Saved;

    private static int DayOf(int day, int week, bool isOver) => timeTool.StoryDay(day, week) + (isOver ? 1 : 0);
}
