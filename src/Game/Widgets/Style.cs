/*
 * Holds the colours and text styles that the interface shares, looked up or built once when the
 * class is first used. The static constructor then hands some of these colours to the engine's
 * widgets and to the table of coloured words. Both go without them until some code touches a
 * member of Style.
 */
namespace CoreGame;

/// <summary>Colours and letters of the whole interface.</summary>
public static class Style
{
    /// <summary>
    /// Static fields are set in the order they are written, so the colours must stay above the text
    /// styles that take them.
    /// </summary>
    public static readonly Color Ink = Palette.Get("ink");
    public static readonly Color Soft = Palette.Get("stone4");
    public static readonly Color Faint = Palette.Get("stone3");
    public static readonly Color White = Palette.Get("white");
    public static readonly Color Gain = Palette.Get("leaf4");
    public static readonly Color Loss = Palette.Get("rose3");
    public static readonly Color Paper = Palette.Get("paper1");
    public static readonly Color Shadow = Palette.Get("shadow");

    /// <summary>For titles on ribbons.</summary>
    public static readonly TextStyle Title = new(44, FontWeight.ExtraBold, White, TextAlign.Center) { SmallestSize = 28, MaxLines = 1 };
    /// <summary>For names and prices.</summary>
    public static readonly TextStyle Name = new(38, FontWeight.ExtraBold, Ink);
    public static readonly TextStyle Button = new(36, FontWeight.ExtraBold, Ink, TextAlign.Center) { LineHeight = 1.05f };
    public static readonly TextStyle Text = new(34, FontWeight.Bold, Ink);
    public static readonly TextStyle Speech = new(40, FontWeight.SemiBold, Ink) { LineHeight = 1.35f };
    /// <summary>For explanations under a name.</summary>
    public static readonly TextStyle Note = new(28, FontWeight.SemiBold, Soft) { LineHeight = 1.2f };

    /// <summary>Gives the engine's own widgets and the coloured words the colours of the game.</summary>
    static Style()
    {
        KitColors.Current = new()
        {
            Focus = Palette.Get("sun2"), FocusEdge = Palette.Get("indigo4"), Track = Palette.Get("paper3"), Fill = Palette.Get("sun3"),
            On = Palette.Get("leaf3"), Knob = White, Field = White, Hint = Faint,
        };
        // A word and its hex spelling lead to one colour: both red and #FF0000 come out as Loss,
        // not as plain red.
        foreach (var name in (string[])["red", "#FF0000"]) ColorTags.Names[name] = Loss;
        foreach (var name in (string[])["green", "#009709"]) ColorTags.Names[name] = Gain;
        foreach (var name in (string[])["blue", "#0000ff"]) ColorTags.Names[name] = Palette.Get("indigo3");
    }
}
