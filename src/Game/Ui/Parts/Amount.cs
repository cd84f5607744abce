/*
 * Shows a whole number beside an icon and rewrites the label only when the value changes.
 */
using System.Globalization;

namespace CoreGame;

/// A drawing with a number beside it: money, coupons, energy. As wide as both need.
public class Amount : Row
{
    private readonly Label label;
    /// <summary>
    /// Differs from ordinary values, so that even a first value of 0 is written to the label.
    /// </summary>
    private int shown = int.MinValue;

    public Amount(string icon, int value = 0, bool signed = false) : base(8)
    {
        (Name, Signed) = (icon, signed);
        Add(new Image(Icons.Get(icon)) { Size = new(46) });
        label = Add(new Label("", Style.Name));
        Value = value;
    }

    public bool Signed { get; init; }
    public Color? Color { get => label.Color; set => label.Color = value; }

    public int Value
    {
        get => shown;
        set
        {
            if (value == shown) return;
            shown = value;
            // With Signed, 12500 becomes "+12.500"; 0 gets no sign, and -300 keeps its own minus.
            label.Text = (Signed && value > 0 ? "+" : "") + value.ToString("N0", Numbers);
        }
    }

    internal static readonly NumberFormatInfo Numbers = new() { NumberGroupSeparator = ".", NumberGroupSizes = [3] };
}
