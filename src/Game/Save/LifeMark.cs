using System.Globalization;

namespace CoreGame;

/// <summary>Whose life a game tells, and on which morning or day it goes on, as a running number.</summary>
internal readonly record struct LifeMark(string Id, string Name, int Day)
{
    public static LifeMark Now => new(GameData.LIFE_ID, GameData.playerName, DayOf(GameData.CURRENT_WEEK, GameData.DAY, GameData.changingDay));

    public int Week => Day / timeTool.DaysPerWeek;
    public bool IsSunday => Day % timeTool.DaysPerWeek == (int)dayEnum.Sunday;

    public static LifeMark Of(List<saveObject> values)
    {
        string Find(string key) => values.Find(value => value.key == key).value ?? "";
        int Number(string key) => int.TryParse(Find(key), CultureInfo.InvariantCulture, out var number) ? number : 0;
        return new(Find("LIFE_ID"), Find("PLAYER_NAME"), DayOf(Number("CURRENT_WEEK"), Number("DAY"), Find("CHANGINGDAY") != "False"));
    }

    /// <summary>Lives from before they had an id are told by their names.</summary>
    public bool IsSameLife(LifeMark other) => Id == other.Id && (Id.Length > 0 || Name == other.Name);

    private static int DayOf(int week, int day, bool isOver) => week * timeTool.DaysPerWeek + day + (isOver ? 1 : 0);
}
