/*
 * Turns presses, pulls and the Left and Right keys into a number between two ends. They all go
 * through Set, which rounds, limits and stores it. Paint then places the knob from the stored
 * value.
 */
using System.Numerics;

namespace Tirovan.Engine;

/// A value to pull from one end to the other.
public class Slider : Widget
{
    public float Lowest { get; set; }
    public float Highest { get; set; } = 1;
    /// Values lie this far apart; 0 allows all.
    public float Step { get; set; }
    public float Value { get; private set; }

    public event Action<float>? Changed;

    protected internal override bool TakesPointer => Enabled;
    protected internal override bool TakesFocus => Enabled;
    private float Share => Highest > Lowest ? (Value - Lowest) / (Highest - Lowest) : 0;
    /// <summary>
    /// The knob's middle stays half a height away from both ends: a size of 200 by 40 gives 160,
    /// from -80 to 80.
    /// </summary>
    private float Reach => Size.X - Size.Y;

    public void Set(float value, bool tell = false)
    {
        // Steps count from Lowest, and the limit comes after the rounding: from 0 to 11 in steps
        // of 4, 11 rounds to 12 and ends at 11.
        if (Step > 0) value = Lowest + MathF.Round((value - Lowest) / Step) * Step;
        value = Math.Clamp(value, Lowest, Highest);
        if (value == Value) return;
        Value = value;
        if (tell) Changed?.Invoke(value);
    }

    protected internal override void PressedAt(Vector2 at)
    {
        // Undoes the knob's placing in Paint: with a Reach of 160, an x of 40 gives 0.75 of the
        // range.
        if (Enabled) Set(Lowest + (Highest - Lowest) * (at.X / Reach + 0.5f), tell: true);
    }

    protected internal override bool Pulled(Vector2 from, Vector2 to)
    {
        PressedAt(to);
        return true;
    }

    protected internal override bool Key(Key key)
    {
        if (!IsFocused || key is not (Engine.Key.Left or Engine.Key.Right)) return false;
        var by = Step > 0 ? Step : (Highest - Lowest) / 20;
        Set(Value + (key == Engine.Key.Right ? by : -by), tell: true);
        return true;
    }

    protected override void Paint(Painter painter)
    {
        var colors = KitColors.Current;
        var track = Rect.Around(Vector2.Zero, new(Size.X, Size.Y * 0.4f));
        var knob = new Vector2((Share - 0.5f) * Reach, 0);
        painter.Fill(track, colors.Track, track.Height / 2);
        painter.Fill(track with { Right = knob.X }, colors.Fill, track.Height / 2);
        painter.Circle(knob, Size.Y / 2, colors.Fill);
        painter.Circle(knob + new Vector2(0, 2), Size.Y / 2 - 5, colors.Knob);
    }
}
