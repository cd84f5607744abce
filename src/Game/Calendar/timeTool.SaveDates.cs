using System.Globalization;

namespace CoreGame;

public static partial class timeTool
{
    /// <summary>The time of a save as it stands in the file, the same in every country.</summary>
    public static string ToSaveDateString(DateTime date) => date.ToString("s", CultureInfo.InvariantCulture);

    /// <summary>Also reads texts in a local format: dots in the time, or the day before the month. An unreadable text counts as the oldest
    /// save, so that it never wins over a good one.</summary>
    public static DateTime convertSaveGameDateString(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return DateTime.MinValue;
        if (TryRead(text, out var date)) return date;

        text = text.Replace('.', ':');
        if (TryRead(text, out date)) return date;

        var parts = text.Split('/');
        return parts.Length >= 3 && TryRead($"{parts[1]}/{parts[0]}/{parts[2]}", out date) ? date : DateTime.MinValue;
    }

    /// <summary>Reads when something was last taken. An unreadable date, or one in the future, counts as long ago.</summary>
    public static DateTime ReadDay(string date) =>
        NotedDay(date) is { } day && !RealDate.IsAhead(day) ? day : RealDate.Now.AddDays(-60);

    /// <summary>Reads ticks, or a date as older games wrote it, with the day first if possible. Null when the text is unreadable.</summary>
    private static DateTime? NotedDay(string date)
    {
        var invariant = CultureInfo.InvariantCulture;
        if (long.TryParse(date, invariant, out var ticks) && ticks >= 0 && ticks <= DateTime.MaxValue.Ticks) return new(ticks);
        string[] forms = ["d/M/yyyy H:m:s", "d/M/yyyy h:m:s tt", "M/d/yyyy H:m:s", "M/d/yyyy h:m:s tt"];
        return DateTime.TryParseExact(date.Replace('.', ':'), forms, invariant, DateTimeStyles.None, out var day) && day.Year > 1
            ? day
            : null;
    }

    private static bool TryRead(string text, out DateTime date) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out date);
}
