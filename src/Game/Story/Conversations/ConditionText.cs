using System.Data;
using System.Globalization;

namespace CoreGame;

/// <summary>Conditions that a writer gives as text, such as "[money] > 100 AND [playerName] = 'Ujang'".
/// They only read the game's state.</summary>
public static class ConditionText
{
    /// <summary>The value of a variable of the game, written as in a condition. `match` is its name with the brackets around it.</summary>
    public static string GetValue(string match) => Read(match[1..^1]) switch
    {
        string text => $"'{text.Replace("'", "''", StringComparison.Ordinal)}'",
        var value => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };

    /// <summary>True when the condition holds; false also for a text that is no condition.</summary>
    public static bool evaluate(string value)
    {
        try
        {
            return new DataTable().Compute(value, "") is true;
        }
        catch (Exception e) when (e is DataException or FormatException or OverflowException)
        {
            return false;
        }
    }

    private static object? Read(string name) =>
        typeof(GameData).GetField(name)?.GetValue(null) ?? typeof(GameData).GetProperty(name)?.GetValue(null);
}
