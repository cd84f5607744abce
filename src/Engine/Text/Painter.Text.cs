using System.Numerics;
using SkiaSharp;

namespace Tirovan.Engine;

public sealed partial class Painter
{
    private Func<Color, SKColor>? faded;

    /// <summary>A text without a box: `at` is the middle of its height, and its left end, middle or right end as it is aligned.</summary>
    public void Text(string text, Vector2 at, TextStyle style) => Text(TextLayout.Of(text, style), at, style.Color);

    /// <summary>Around the middle of the layout's box. `letters` shows only so many, as if the text was being typed.</summary>
    public void Text(TextLayout layout, Vector2 at, Color color, int letters = int.MaxValue) =>
        layout.Draw(Canvas, fill, faded ??= tone => tone.Fade(alpha).ToSkia(), at, color, letters);
}
