using SkiaSharp;

namespace Tirovan.Engine;

public enum FontWeight { Regular = 400, SemiBold = 600, Bold = 700, ExtraBold = 800 }

/// <summary>The fonts that texts are set in: those that come with the program, then the system's.
/// A missing family is passed over.</summary>
public static class Fonts
{
    /// <summary>Players get the files of our families, named as their makers name them; a checkout has none.</summary>
    private const string Folder = "fonts";
    private static readonly Lock gate = new();
    private static readonly Dictionary<(string Family, FontWeight Weight), FontFace?> faces = [];
    private static readonly Dictionary<(string Cluster, FontWeight Weight), FontFace> strangers = [];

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

    /// <summary>Skia looks through all fonts of the computer before it does anything; by the first picture it should be done.</summary>
    internal static void Begin() => Task.Run(static () => SKFontManager.Default);

    /// <summary>This computer has no font at all, so that no word can be seen. Skia then speaks of one without a name.</summary>
    public static bool AreMissing => !Assets.List(Folder).Any() && SKFontManager.Default.FontFamilies.All(static name => name.Length == 0);

    internal static FontFace? ForWord(ReadOnlySpan<char> word, FontWeight weight)
    {
        foreach (var family in Families)
            if (Face(family, weight) is { } face && face.Has(word)) return face;
        return null;
    }

    /// <summary>A sign that none of our families has may be in any other font of the system.</summary>
    internal static FontFace ForCluster(ReadOnlySpan<char> cluster, FontWeight weight)
    {
        if (ForWord(cluster, weight) is { } known) return known;
        var key = (cluster.ToString(), weight);
        lock (gate)
        {
            if (strangers.TryGetValue(key, out var face)) return face;
        }
        var found = SKFontManager.Default.FontFamilies.Select(family => Face(family, weight))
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
        Assets.List(Folder, $"{family.Replace(" ", "")}-*")
            .Select(static file => SKTypeface.FromData(SKData.CreateCopy(Assets.Read(file))))
            .OfType<SKTypeface>()
            .MinBy(typeface => Math.Abs(typeface.FontWeight - (int)weight))
        ?? Match(family, weight);

    /// <summary>Some systems answer with another family when the one asked for is missing; that is no match.</summary>
    private static SKTypeface? Match(string family, FontWeight weight)
    {
        using var style = new SKFontStyle((int)weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        return SKFontManager.Default.MatchFamily(family, style) is { } typeface && typeface.FamilyName == family ? typeface : null;
    }
}
