/*
 * Lays out one answer as a card: a numbered disc on the left, the words beside it and a sign on
 * the right for news. AnswerList sets the number from the answer's place, starting at 1, and
 * presses the button on that digit key.
 */
using System.Globalization;

namespace CoreGame;

/// <summary>Something to say or to do, with the number of its key.</summary>
public class AnswerButton : CardButton
{
    private static readonly TextStyle words = Style.Text with { LineHeight = 1.05f, SmallestSize = 24 };
    private static readonly TextStyle digit = (Style.Text with { Size = 30, Weight = FontWeight.ExtraBold, Color = Style.White }).Centered;
    private readonly Label text, number;
    private readonly Image notifSign;

    public AnswerButton(string text, Action? pressed = null) : base(new(690, 82), pressed)
    {
        Name = text;
        this.text = Add(new Label(text, words) { Size = new(576, 72), Position = new(26, 2) });
        number = Add(new Label("", digit) { Position = new(42 - Size.X / 2, 2) });
        notifSign = Add(new Image(Icons.Get("notice")) { Size = new(44), Position = new(Size.X / 2 - 34, 2), Visible = false });
    }

    public string Text => text.Text;
    public bool Fits => text.Layout.Fits;
    /// <summary>The number of the key that chooses the answer.</summary>
    public int Number { set => number.Text = value.ToString(CultureInfo.InvariantCulture); }
    /// <summary>True when the answer is marked as new.</summary>
    public bool HasNews
    {
        // Positions are centres, so the words start at -262 either way (26 - 288 or 8 - 270); with
        // news they end at 278, short of the sign's left edge at 289.
        set => (notifSign.Visible, text.Size, text.Position) = (value, new(value ? 540 : 576, 72), new(value ? 8 : 26, 2));
    }

    protected override void Paint(Painter painter)
    {
        // Painted before the card, so that only a strip 5 units high shows below it.
        painter.Fill(Box.Move(new(0, -5)), Palette.Get("indigo4"), 20);
        base.Paint(painter);
        var isLit = IsHovered || (IsFocused && Interface.ShowsFocus);
        painter.Circle(number.Position + ContentOffset, 21, Palette.Get(isLit ? "rose2" : "indigo2"));
    }
}
