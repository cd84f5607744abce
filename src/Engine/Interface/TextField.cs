using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A field in which the player types one line or a few.</summary>
public class TextField(TextStyle style) : Widget
{
    private const float Padding = 24;
    private readonly TextStyle style = style with { IsTyped = true };
    private int caret;
    private double touched;

    public string Text
    {
        get;
        set
        {
            field = value;
            caret = value.Length;
        }
    } = "";

    /// <summary>Shown while nothing is written.</summary>
    public string Hint { get; set; } = "";
    public int MaxLength { get; set; } = 100;
    /// <summary>True when a long text goes on in the next line, false when it moves left.</summary>
    public bool Wraps { get; init; }
    public Func<char, bool>? Filter { get; set; }
    public bool DigitsOnly { init => Filter = value ? char.IsAsciiDigit : null; }

    public event Action<string>? Changed;
    /// <summary>Called with the text when the player presses Enter.</summary>
    public event Action<string>? Submitted;

    public override string? VisibleText => Text.Length > 0 ? Text : Hint.Length > 0 ? Hint : null;
    protected internal override bool TakesPointer => Enabled;
    protected internal override bool TakesFocus => Enabled;

    protected internal override void Typed(string text)
    {
        // A sign such as an emoji takes two places in the string, and is added whole or not at all. Blanks at the beginning would fill
        // the field unseen
        foreach (var sign in text.EnumerateRunes().Select(sign => sign.ToString()))
            if ((caret > 0 || sign != " ") && Text.Length + sign.Length <= MaxLength && !char.IsControl(sign[0]) && Filter?.Invoke(sign[0]) != false)
                Write(Text.Insert(caret, sign), caret + sign.Length);
    }

    /// <summary>While the player types, the letter keys must not make his figure walk.</summary>
    protected internal override bool Key(Key key)
    {
        if (!IsFocused) return false;
        switch (key)
        {
            case Engine.Key.Backspace when caret > 0:
                var before = Before(caret);
                Write(Text.Remove(before, caret - before), before);
                break;
            case Engine.Key.Delete when caret < Text.Length:
                Write(Text.Remove(caret, After(caret) - caret), caret);
                break;
            case Engine.Key.Left:
                MoveTo(Before(caret));
                break;
            case Engine.Key.Right:
                MoveTo(After(caret));
                break;
            case Engine.Key.Home:
                MoveTo(0);
                break;
            case Engine.Key.End:
                MoveTo(Text.Length);
                break;
            case Engine.Key.Enter when Submitted != null:
                Submitted(Text);
                break;
            case Engine.Key.Enter or Engine.Key.Escape or Engine.Key.Tab or Engine.Key.Up or Engine.Key.Down:
                return false;
        }
        return true;
    }

    protected internal override void PressedAt(Vector2 at)
    {
        var layout = Layout(Text);
        var spot = at - Start(layout);
        var places = new List<int> { 0 };
        while (places[^1] < Text.Length) places.Add(After(places[^1]));
        // The right line first, then the nearest letter in it
        var place = places.MinBy(place => Vector2.Abs(layout.Before(place) - spot) is var away ? away.X + away.Y * Size.X : 0);
        MoveTo(place);
    }

    protected override void Paint(Painter painter)
    {
        var colors = KitColors.Current;
        painter.Fill(Box, IsFocused ? colors.Focus : colors.Track, 18);
        painter.Fill(Box.Grow(-4), colors.Field, 15);
        painter.Push();
        painter.Clip(Rect.Around(Vector2.Zero, Size - new Vector2(Padding * 1.4f, 8)));
        // The hint leaves room for the caret in front of it
        if (Text.Length == 0 && Layout(Hint) is var hint) painter.Text(hint, Start(hint) + new Vector2(8, 0), colors.Hint);
        var layout = Layout(Text);
        var start = Start(layout);
        painter.Text(layout, start, style.Color);
        if (IsFocused && (App.Time.Seconds - touched) % 1 < 0.55)
        {
            var (middle, half) = (start + layout.Before(caret) + new Vector2(2, 0), new Vector2(0, style.Size * 0.5f));
            painter.Line(middle + half, middle - half, style.Color, 4);
        }
        painter.Pop();
    }

    /// <summary>The field changes its own colour when it has the focus, so it needs no further mark.</summary>
    protected override void PaintFocus(Painter painter) { }

    private TextLayout Layout(string text) => TextLayout.Of(text, style, Wraps ? new(Size.X - Padding * 2, 0) : default);

    /// <summary>Where the layout's middle stands. A long line moves left, so that the caret stays in sight.</summary>
    private Vector2 Start(TextLayout layout)
    {
        if (Wraps) return new(0, (Size.Y - layout.Size.Y) / 2 - Padding);
        var room = Size.X - Padding * 2;
        return new(-Size.X / 2 + Padding - Math.Max(0, layout.Before(caret).X - room), 0);
    }

    private void Write(string text, int place)
    {
        Text = text;
        MoveTo(place);
        Changed?.Invoke(text);
    }

    private void MoveTo(int place) => (caret, touched) = (place, App.Time.Seconds);

    private int Before(int place) => Math.Max(0, place - (place > 1 && char.IsLowSurrogate(Text[place - 1]) ? 2 : 1));
    private int After(int place) => Math.Min(Text.Length, place + (place < Text.Length && char.IsHighSurrogate(Text[place]) ? 2 : 1));
}
