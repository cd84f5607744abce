using System.Text.Json;

namespace CoreGame;

/// <summary>Every colour of the game by name: "ink", or a family with its tone, from "sun1" (light) to "sun4" (deep).</summary>
public static class Palette
{
    private static readonly Dictionary<string, Color> colors = Load();

    public static bool Has(string name) => colors.ContainsKey(name);
    public static Color Get(string name) => colors[name];

    /// <summary>Makes no new name, for what is painted in every frame.</summary>
    public static Color Get(string family, int tone)
    {
        Span<char> name = stackalloc char[family.Length + 1];
        family.CopyTo(name);
        name[^1] = (char)('0' + tone);
        return colors.GetAlternateLookup<ReadOnlySpan<char>>()[name];
    }

    private static Dictionary<string, Color> Load()
    {
        using var file = JsonDocument.Parse(Assets.ReadText("art/palette.json"));
        var found = new Dictionary<string, Color>();
        foreach (var family in file.RootElement.GetProperty("families").EnumerateObject())
            for (var tone = 0; tone < family.Value.GetArrayLength(); tone++)
                found[family.Name + (tone + 1)] = Color.Hex(family.Value[tone].GetString()!);
        foreach (var single in file.RootElement.GetProperty("single").EnumerateObject())
            found[single.Name] = Color.Hex(single.Value.GetString()!);
        return found;
    }
}
