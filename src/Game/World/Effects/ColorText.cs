namespace CoreGame;

/// <summary>Words in a colour.</summary>
public static class ColorText
{
    public static string ToRed(string text) => $"<color=#FF0000>{text}</color>";
    public static string ToGreen(string text) => $"<color=#009709>{text}</color>";
    public static string ToBlue(string text) => $"<color=#0000ff>{text}</color>";
}
