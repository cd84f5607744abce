/*
 * Draws the day as a strip that slides under a fixed pointer in the middle, so that the present
 * minute is always at x = 0. `clock` gives that minute at each painting, and the inner `Paint`
 * places the sky, the shift and the hours by their distance from it. The `Imprint` that does the
 * drawing belongs to this widget and is disposed of with it.
 */
namespace CoreGame;

/// <summary>The hours of the day, which move past a pointer. Those of the shift are marked.</summary>
internal sealed class DayStrip : Widget
{
    /// <summary>The distance from the line of an hour to the middle of its number. A number that does not fit completely is not
    /// shown.</summary>
    private const float Middle = 42;
    /// <summary>
    /// One minute is 2.2 units wide, so an hour takes 132.
    /// </summary>
    private const float Minute = 2.2f, Knob = 11;
    private const int Hour = 60, Shade = 10, Dawn = timeTool.DayBegins, Dusk = 18 * Hour, End = timeTool.DayEnds;
    private static readonly TextStyle byDay = Style.Note.Centered with { Size = 26, Color = Style.Ink };
    private static readonly TextStyle byNight = byDay with { Color = Style.White };

    private readonly int starts, ends;
    private readonly Func<int> clock;
    private readonly Imprint<int> minuteShown;

    public DayStrip(int starts, int ends, Func<int> clock) =>
        (this.starts, this.ends, this.clock, minuteShown) = (starts, ends, clock, new(Paint));

    /// <summary>
    /// The area is larger than the box because the pointer sticks out: its knob reaches 6 + 11 = 17
    /// units above the edge, and 22 are allowed.
    /// </summary>
    protected override void Paint(Painter painter) => minuteShown.Draw(painter, Box.Grow(Knob * 2), clock());

    protected override void Removed() => minuteShown.Dispose();

    private void Paint(Painter painter, int now)
    {
        // With `now` at 600, minute 630 lies at 30 * 2.2 = 66, to the right of the pointer; past
        // minutes are negative.
        float At(int minute) => (minute - now) * Minute;
        painter.Push();
        painter.Clip(Box, Size.Y / 2);
        // The loop below colours only Dawn to End, so this is the colour of what the strip shows
        // beyond them.
        painter.Fill(Box, SkyDial.SkyAt(End));
        for (var minute = Dawn; minute < End; minute += Shade)
            if (Math.Abs(At(minute)) < Size.X / 2 + Shade * Minute)
                painter.Fill(Box with { Left = At(minute), Right = At(minute + Shade) + 1 }, SkyDial.SkyAt(minute));
        // Still inside the clip, so the mark of the shift is cut off at the rounded ends.
        painter.Fill(new(At(starts), Box.Bottom, At(ends), Box.Bottom + 15), Palette.Get("leaf", 3));
        for (var hour = Dawn; hour < End; hour += Hour)
        {
            var style = hour < Dusk ? byDay : byNight;
            if (Math.Abs(At(hour)) > Size.X / 2) continue;
            painter.Line(new(At(hour), Size.Y / 2), new(At(hour), -Size.Y / 2), style.Color.Fade(0.3f), 3);
            var number = At(hour) + Middle;
            if (Math.Abs(number) < Size.X / 2 - Middle) painter.Text(timeTool.showClock(hour), new(number, 7), style);
        }
        // Ends the clip; the outline and the pointer reach beyond the box and would be cut.
        painter.Pop();
        painter.Outline(Box, Palette.Get("indigo", 3), 5, Size.Y / 2);
        painter.Line(new(0, Size.Y / 2 + 6), new(0, -Size.Y / 2 - 6), Palette.Get("rose", 3), 7);
        painter.Circle(new(0, Size.Y / 2 + 6), Knob, Palette.Get("rose", 3));
        painter.Circle(new(0, Size.Y / 2 + 8), 7, Palette.Get("rose", 2));
    }
}
