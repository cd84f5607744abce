using System.Text.RegularExpressions;

namespace CoreGame;

/// <summary>Words in a colour.</summary>
public static partial class ColorText
{
    public static string ToRed(string text) => $"<color=#FF0000>{text}</color>";
    public static string ToGreen(string text) => $"<color=#009709>{text}</color>";
    public static string ToBlue(string text) => $"<color=#0000ff>{text}</color>";

    /// <summary>Shows names in colour, which texts of quests put in brackets.</summary>
    public static string WithNames(string text) => BracketedName.Replace(text, ToBlue("$1"));

    [GeneratedRegex(@"\[(\p{L}[^\[\]]*)\]")]
    private static partial Regex BracketedName { get; }
}
