using System.Numerics;

namespace Tirovan.Engine;

/// A line that the player writes.
public class TextField(TextStyle style) : Widget
{
    private const float Padding = 24;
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

    /// Shown while nothing is written.
    public string Hint { get; set; } = "";
    public int MaxLength { get; set; } = 100;
    public Func<char, bool>? Filter { get; set; }
    public bool DigitsOnly { init => Filter = value ? char.IsAsciiDigit : null; }

    public event Action<string>? Changed;
    /// Enter was pressed.
    public event Action<string>? Submitted;

    public override string? VisibleText => Text.Length > 0 ? Text : Hint.Length > 0 ? Hint : null;
    protected internal override bool TakesPointer => Enabled;
    protected internal override bool TakesFocus => Enabled;

    protected internal override void Typed(string text)
    {
        // A sign such as an emoji takes two places, and comes in whole or not at all
        foreach (var sign in text.EnumerateRunes().Select(sign => sign.ToString()))
            if (Text.Length + sign.Length <= MaxLength && !char.IsControl(sign[0]) && Filter?.Invoke(sign[0]) != false)
                Write(Text.Insert(caret, sign), caret + sign.Length);
    }

    /// While somebody writes, letters must not make the player walk.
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
        var layout = TextLayout.Of(Text, style);
        var x = at.X - Start(layout);
        var place = 0;
        while (place < Text.Length && (layout.Before(place) + layout.Before(After(place))) / 2 < x) place = After(place);
        MoveTo(place);
    }

    protected override void Paint(Painter painter)
    {
        var colors = KitColors.Current;
        painter.Fill(Box, IsFocused ? colors.Focus : colors.Track, 18);
        painter.Fill(Box.Grow(-4), colors.Field, 15);
        painter.Push();
        painter.Clip(Rect.Around(Vector2.Zero, Size - new Vector2(Padding * 1.4f, 8)));
        if (Text.Length == 0) painter.Text(TextLayout.Of(Hint, style), new(Padding - Size.X / 2, 0), colors.Hint);
        var layout = TextLayout.Of(Text, style);
        var start = Start(layout);
        painter.Text(layout, new(start, 0), style.Color);
        if (IsFocused && (App.Time.Seconds - touched) % 1 < 0.55)
        {
            var x = start + layout.Before(caret) + 2;
            painter.Line(new(x, style.Size * 0.5f), new(x, -style.Size * 0.5f), style.Color, 4);
        }
        painter.Pop();
    }

    /// The field marks itself.
    protected override void PaintFocus(Painter painter) { }

    /// A long text moves left, so that the caret stays in sight.
    private float Start(TextLayout layout)
    {
        var room = Size.X - Padding * 2;
        return -Size.X / 2 + Padding - Math.Max(0, layout.Before(caret) - room);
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
