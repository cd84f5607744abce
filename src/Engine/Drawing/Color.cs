/*
 * Holds a colour as four bytes with straight alpha, reads and writes it as hex text, and derives
 * new colours from it. ToString gives a form that TryHex reads back.
 */
using System.Globalization;

namespace Tirovan.Engine;

public readonly record struct Color(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Color White = new(255, 255, 255);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>From "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Color Hex(string text)
    {
        if (!TryHex(text, out var color))
            throw new FormatException($"\"{text}\" is no colour: #RRGGBB is wanted");
        return color;
    }

    public static bool TryHex(ReadOnlySpan<char> text, out Color color)
    {
        color = default;
        // AllowHexSpecifier alone admits neither signs nor spaces, so only hex digits may follow
        // the #.
        if (text.Length is not (7 or 9) || text[0] != '#'
            || !uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var n))
            return false;
        // Six digits carry no alpha, so full alpha is shifted in: 0x102030 becomes 0x102030FF.
        if (text.Length == 7)
            n = n << 8 | 0xFF;
        color = new((byte)(n >> 24), (byte)(n >> 16), (byte)(n >> 8), (byte)n);
        return true;
    }

    /// <summary>
    /// The cast cuts off fractions: 255 at 0.5 gives 127.
    /// </summary>
    public Color Fade(float alpha) => this with { A = (byte)Math.Clamp(A * alpha, 0, 255) };

    public Color Mix(Color other, float share)
    {
        byte Between(byte from, byte to) => (byte)MathF.Round(from + (to - from) * share);
        return new(Between(R, other.R), Between(G, other.G), Between(B, other.B), Between(A, other.A));
    }

    /// <summary>
    /// White light changes nothing, and alpha stays that of this colour: 200 under 128 gives 100.
    /// </summary>
    public Color Times(Color light) => new((byte)(R * light.R / 255), (byte)(G * light.G / 255), (byte)(B * light.B / 255), A);

    public override string ToString() => A == 255 ? $"#{R:X2}{G:X2}{B:X2}" : $"#{R:X2}{G:X2}{B:X2}{A:X2}";
}
