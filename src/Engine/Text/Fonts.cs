using SkiaSharp;

namespace Tirovan.Engine;

public enum FontWeight { Regular = 400, SemiBold = 600, Bold = 700, ExtraBold = 800 }

/// <summary>The fonts that texts are set in: those that come with the program, then the system's.
/// A missing family is passed over.</summary>
public static class Fonts
{
    /// <summary>The folder with the fonts that players get with the game. A checkout has none.</summary>
    private const string Folder = "fonts";
    private static readonly Lock gate = new();
    private static readonly Dictionary<(string Family, FontWeight Weight), FontFace?> faces = [];
    private static readonly Dictionary<(string Cluster, FontWeight Weight), FontFace> strangers = [];

    /// <summary>Fonts that somebody without the rights of an administrator has installed, by family. On Linux, Skia knows only those in
    /// /usr/share/fonts.</summary>
    private static readonly Lazy<ILookup<string, SKTypeface>> own = new(() =>
        ((string[])
        [
            Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), Folder),
            Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".fonts"),
            "/usr/local/share/fonts",
        ]).Where(Directory.Exists)
        .SelectMany(static folder =>
            Directory.EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true, MaxRecursionDepth = 8 }))
        .Select(static file => SKTypeface.FromFile(file))
        .Where(static typeface => typeface is { FontSlant: SKFontStyleSlant.Upright, FontWidth: (int)SKFontStyleWidth.Normal })
        .ToLookup(static typeface => typeface.FamilyName));

    /// <summary>Every word is set in the first family that has all its letters.</summary>
    public static IReadOnlyList<string> Families
    {
        get;
        set
        {
            if (value.SequenceEqual(field)) return;
            field = value;
            Version++;
            TextLayout.ForgetAll();
        }
    } = ["Dosis", "Noto Sans", "Noto Sans Thai"];

    /// <summary>Grows with every change, so that texts on the screen are laid out anew.</summary>
    internal static int Version { get; private set; }

    /// <summary>Makes Skia look through all fonts of the computer now, which is slow, so that it is ready for the first picture.</summary>
    internal static void Begin() => Task.Run(static () => SKFontManager.Default);

    /// <summary>True when the computer has no font at all, so that no text can be seen. Skia then lists one font without a name.</summary>
    public static bool AreMissing => !Assets.List(Folder).Any() && SKFontManager.Default.FontFamilies.All(static name => name.Length == 0)
        && own.Value.Count == 0;

    internal static FontFace? ForWord(ReadOnlySpan<char> word, FontWeight weight)
    {
        foreach (var family in Families)
            if (Face(family, weight) is { } face && face.Has(word)) return face;
        return null;
    }

    /// <summary>The font for one sign. If none of the game's families has it, any other font of the system may.</summary>
    internal static FontFace ForCluster(ReadOnlySpan<char> cluster, FontWeight weight)
    {
        if (ForWord(cluster, weight) is { } known) return known;
        var key = (cluster.ToString(), weight);
        lock (gate)
        {
            if (strangers.TryGetValue(key, out var face)) return face;
        }
        var found = SKFontManager.Default.FontFamilies.Concat(own.Value.Select(fonts => fonts.Key)).Select(family => Face(family, weight))
                .FirstOrDefault(face => face?.Has(key.Item1) == true)
            ?? Families.Select(family => Face(family, weight)).FirstOrDefault(face => face != null)
            ?? new FontFace(SKTypeface.Default, false);
        lock (gate) return strangers[key] = found;
    }

    private static FontFace? Face(string family, FontWeight weight)
    {
        lock (gate)
        {
            if (faces.TryGetValue((family, weight), out var face)) return face;
            var typeface = Find(family, weight);
            // Many families have nothing between regular and bold; bold is too heavy for whole sentences
            var thicken = weight == FontWeight.SemiBold && typeface?.FontWeight >= (int)FontWeight.Bold;
            if (thicken) typeface = Find(family, FontWeight.Regular);
            return faces[(family, weight)] = typeface == null ? null : new(typeface, thicken);
        }
    }

    private static SKTypeface? Find(string family, FontWeight weight) =>
        Nearest(weight, Assets.List(Folder, $"{family.Replace(" ", "")}-*")
            .Select(static file => SKTypeface.FromData(SKData.CreateCopy(Assets.Read(file))))
            .OfType<SKTypeface>())
        ?? Match(family, weight)
        ?? Nearest(weight, own.Value[family]);

    private static SKTypeface? Nearest(FontWeight weight, IEnumerable<SKTypeface> typefaces) =>
        typefaces.MinBy(typeface => Math.Abs(typeface.FontWeight - (int)weight));

    /// <summary>Some systems answer with another family when the one asked for is missing; that is no match.</summary>
    private static SKTypeface? Match(string family, FontWeight weight)
    {
        using var style = new SKFontStyle((int)weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        return SKFontManager.Default.MatchFamily(family, style) is { } typeface && typeface.FamilyName == family ? typeface : null;
    }
}
