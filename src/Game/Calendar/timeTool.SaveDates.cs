using System.Globalization;

namespace CoreGame;

public static partial class timeTool
{
    /// The time of a save as it stands in the file, the same in every country.
    public static string ToSaveDateString(DateTime date) => date.ToString("s", CultureInfo.InvariantCulture);

    /// Also reads texts that were written with a local custom: dots in the time, or the day before the month. An unreadable
    /// text counts as the oldest save, so that it never wins over a good one.
    public static DateTime convertSaveGameDateString(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return DateTime.MinValue;
        if (TryRead(text, out var date)) return date;

        text = text.Replace('.', ':');
        if (TryRead(text, out date)) return date;

        var parts = text.Split('/');
        return parts.Length >= 3 && TryRead($"{parts[1]}/{parts[0]}/{parts[2]}", out date) ? date : DateTime.MinValue;
    }

    private static bool TryRead(string text, out DateTime date) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out date);
}
