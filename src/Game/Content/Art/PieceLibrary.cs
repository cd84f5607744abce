using System.Text.Json;

namespace CoreGame;

/// <summary>All drawings of the world by name, such as "plants/banyan", and what pieces.json knows about them.</summary>
public static class PieceLibrary
{
    private static readonly string[] houses = ["art/outdoor", "art/indoor"];
    private static readonly Dictionary<string, (string House, Piece Piece)> pieces = Load();
    private static readonly Recolour litWindows = new(new Dictionary<Color, Color>
    {
        [Color.Hex("#7FCBD0")] = Color.Hex("#FFD27A"),
        [Color.Hex("#B9E6DF")] = Color.Hex("#FFE6A6"),
        [Color.Hex("#FFF3CF")] = Color.Hex("#FFF6D8"),
    });

    public static IEnumerable<string> Names => pieces.Keys;

    public static bool Has(string name) => pieces.ContainsKey(name);

    public static Piece Find(string name) =>
        pieces.TryGetValue(name, out var found) ? found.Piece : throw new FormatException($"there is no piece \"{name}\"");

    public static Picture Picture(string name, string? swap = null)
    {
        var piece = Find(name);
        return Tirovan.Engine.Picture.Load(PathOf(name, piece.File), Swap(swap));
    }

    /// <summary>The piece as it looks after dark: in its drawing for the night, if it has one, and with light behind the windows.</summary>
    public static Picture AfterDark(string name, string? swap = null)
    {
        var piece = Find(name);
        var colours = Swap(swap) is { } other ? other.Then(litWindows) : litWindows;
        return Tirovan.Engine.Picture.Load(PathOf(name, piece.Night ?? piece.File), colours);
    }

    /// <summary>Reads a rule such as "clay>indigo,teal>pink", which exchanges whole families of colours. Null without a rule.</summary>
    public static Recolour? Swap(string? rule)
    {
        if (string.IsNullOrEmpty(rule)) return null;
        var colours = new Dictionary<Color, Color>();
        foreach (var pair in rule.Split(','))
        {
            if (pair.Split('>') is not [var from, var to] || !Palette.Has(from + 1) || !Palette.Has(to + 1))
                throw new FormatException($"swap={rule} is no exchange of colours");
            for (var tone = 1; tone <= 4; tone++) colours[Palette.Get(from + tone)] = Palette.Get(to + tone);
        }
        return new(colours);
    }

    private static string PathOf(string name, string? file) => $"{pieces[name].House}/{file ?? name + ".svg"}";

    private static Dictionary<string, (string, Piece)> Load()
    {
        var all = new Dictionary<string, (string, Piece)>();
        foreach (var house in houses)
        {
            try
            {
                var found = JsonSerializer.Deserialize(Assets.Read($"{house}/pieces.json"), WorldJson.Default.DictionaryStringPiece) ?? [];
                foreach (var (name, piece) in found) all[name] = (house, piece);
            }
            catch (JsonException e)
            {
                Log.Error($"{house}/pieces.json: line {e.LineNumber + 1}, {e.Path}: {e.Message}");
            }
        }
        return all;
    }
}
