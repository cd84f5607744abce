/*
 * Redraws a still boat at a height that follows a sine of the clock, with its X as phase, so boats
 * side by side rise at different moments.
 */
namespace CoreGame;

/// <summary>A boat that the water lifts a little.</summary>
public sealed class Rocking(Still boat) : Visual
{
    public static bool Floats(Still still) => still.Name.StartsWith("street/boat", StringComparison.Ordinal) || still.Name == "street/raft";

    public override Rect Bounds => boat.Bounds.Grow(0.1f);

    public override void Created() => Lift = boat.Lift;

    public override void Draw(Painter painter) => painter.DrawInWorld(boat.Picture!,
        Position + new Vector2(0, MathF.Sin((float)App.Time.Seconds * 1.3f + Position.X) * 0.035f), boat.Scale, boat.Mirrored);
}
