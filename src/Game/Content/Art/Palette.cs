namespace CoreGame;

/// <summary>Every colour of the game by name: "ink", or a family with its tone, from "sun1" (light) to "sun4" (deep).</summary>
public static class Palette
{
    private static readonly Dictionary<string, Color> colors = [];

    static Palette() => ContentFile.ReadOne("art/palette.json", record =>
    {
        record.Inner("families", families =>
        {
            foreach (var family in families.Fields)
            foreach (var (tone, colour) in families.Words(family).Index()) Add(families, family, $"{family}{tone + 1}", colour);
            return families;
        });
        record.Inner("single", single =>
        {
            foreach (var name in single.Fields) Add(single, name, name, single.Text(name));
            return single;
        });
        return record;
    });

    public static bool Has(string name) => colors.ContainsKey(name);
    public static Color Get(string name) => colors[name];

    /// <summary>Finds a colour without making a new string, for what is painted in every frame.</summary>
    public static Color Get(string family, int tone)
    {
        Span<char> name = stackalloc char[family.Length + 1];
        family.CopyTo(name);
        name[^1] = (char)('0' + tone);
        return colors.GetAlternateLookup<ReadOnlySpan<char>>()[name];
    }

    private static void Add(ContentRecord record, string field, string name, string text)
    {
        if (!Color.TryHex(text, out var colour)) record.Complain(field, $"\"{text}\" is no colour: #RRGGBB is wanted");
        colors[name] = colour;
    }
}
