using System.Globalization;

namespace CoreGame;

/// <summary>A mark for something new, with a number or an exclamation mark.</summary>
public sealed class Badge : Widget
{
    private static readonly TextStyle style = new(28, FontWeight.ExtraBold, Style.White, TextAlign.Center);
    private string text = "!";

    public Badge() => Size = new(44);

    /// <summary>The number of new things; 0 shows an exclamation mark.</summary>
    public int Number
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            text = value switch { 0 => "!", > 99 => "99", _ => value.ToString(CultureInfo.InvariantCulture) };
        }
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Badge(Size.X), default);
        painter.Text(text, new(0, 3), style);
    }
}
