namespace CoreGame;

/// <summary>Where a person or an animal is given a name: letters, digits and blanks, neither too few nor too many.</summary>
public sealed class NameField : TextField
{
    private const int Shortest = 3, Longest = 12;

    public NameField() : base(Style.Name with { Size = 46 }) =>
        (Name, Size, MaxLength, Filter) = ("name", new(560, 96), Longest, validateChar);

    /// <summary>The name without the blanks around it.</summary>
    public string Written => Text.Trim();
    public bool IsValid => Written.Length is >= Shortest and <= Longest;

    private static bool validateChar(char addedChar) => char.IsAsciiLetterOrDigit(addedChar) || addedChar == ' ';
}
