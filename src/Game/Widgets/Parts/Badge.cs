using System.Globalization;

namespace CoreGame;

/// <summary>Something new waits here: how many things, or only that it does.</summary>
public sealed class Badge : Widget
{
    private static readonly TextStyle style = new(28, FontWeight.ExtraBold, Style.White, TextAlign.Center);
    private string text = "!";

    public Badge() => Size = new(44);

    /// <summary>0 for what is not counted.</summary>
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
