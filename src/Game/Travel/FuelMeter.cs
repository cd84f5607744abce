/*
 * Draws a half-circle scale with a needle and writes the figures below it. Update reads the car in
 * each frame, so a change of its fuel or of the car itself needs no call from outside. The needle
 * eases towards Angle, while the label is rewritten only when the figures differ from those shown.
 */
namespace CoreGame;

/// <summary>The gauge of a car's tank. Its needle swings softly to what is left.</summary>
public sealed class FuelMeter : Widget
{
    private const float Radius = 92, Reserve = 0.2f;
    private const int Marks = 10;
    private static readonly Vector2 hub = new(0, -18);
    private readonly Label fuelText;
    /// <summary>
    /// The figures last written. A fuel of -1 matches no real car, so the first Update fills the
    /// label.
    /// </summary>
    private (int Fuel, int Tank) shown = (-1, 0);
    private float needle;

    public FuelMeter(Car car)
    {
        (Car, Name, Size) = (car, "fuel", new(280, 220));
        fuelText = Add(new Label("", Style.Name.Centered with { Size = 32, MaxLines = 1, SmallestSize = 22 })
        {
            Size = new(250, 46), Position = new(0, -66),
        });
        // Starts at the true value, so the needle does not swing up from empty on opening.
        needle = Angle;
    }

    public Car Car { get; set; }
    /// <summary>From 0 for an empty tank to 180 degrees for a full one.</summary>
    private float Angle => 180f * Math.Max(0, Car.Fuel) / Car.Tank;

    protected override void Update()
    {
        // Covers a share of the gap in each frame, a tenth at 60 frames a second. The limit of 1
        // keeps a frame longer than 1/6 second from overshooting. This stands before the early
        // return because the needle still moves when the figures no longer change.
        needle += (Angle - needle) * Math.Min(1, App.Time.Delta * 6);
        if (shown == (Car.Fuel, Car.Tank)) return;
        shown = (Car.Fuel, Car.Tank);
        fuelText.Text = $"{TextLibrary.showText("tX_Gasoline")} {Car.Fuel} / {Car.Tank}";
    }

    protected override void Paint(Painter painter)
    {
        painter.Fill(Box, Palette.Get("indigo", 4), 30);
        painter.Fill(Box.Grow(-6), Style.Paper, 25);
        for (var mark = 0; mark <= Marks; mark++)
        {
            var share = mark / (float)Marks;
            // Marks 0 to 2 are rose, 3 and 4 sun, and 5 to 10 leaf.
            var color = Palette.Get(share <= Reserve ? "rose" : share < 0.5f ? "sun" : "leaf", 3);
            painter.Line(At(180 * share, Radius - (mark % 5 == 0 ? 16 : 4)), At(180 * share, Radius + 10), color, 11);
        }
        painter.Line(hub, At(needle, Radius - 14), Style.Ink, 9);
        painter.Circle(hub, 15, Style.Ink);
        painter.Circle(hub, 6, Style.Paper);
    }

    /// <summary>
    /// 0 degrees lies on the negative x side, 90 on positive y and 180 on the positive x side.
    /// </summary>
    private static Vector2 At(float degrees, float reach) =>
        hub + reach * new Vector2(-MathF.Cos(float.DegreesToRadians(degrees)), MathF.Sin(float.DegreesToRadians(degrees)));
}
