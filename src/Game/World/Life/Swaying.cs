/*
 * Draws a plant by choosing, from time and position, one of several pictures slanted beforehand.
 * Plants that show the same source picture share one set, recorded when the first of them is
 * constructed, so the plant's picture must exist by then.
 */
using System.Runtime.CompilerServices;

namespace CoreGame;

/// <summary>A small plant that bends in the wind.</summary>
public sealed class Swaying(Still plant) : Visual
{
    private const int Leanings = 5;
    private static readonly ConditionalWeakTable<Picture, Picture[]> leaning = [];
    private readonly Picture[] pictures = leaning.GetValue(plant.Picture!, Lean);

    private static readonly string[] kinds =
    [
        "plants/tall-grass", "plants/reeds", "plants/tuft", "plants/flowers-lily", "plants/flowers-mixed", "plants/flowers-marigold",
        "plants/flowers-heliconia", "plants/flowers", "fishing/weed", "fishing/fern",
    ];

    public static bool Bends(Still still) => kinds.Contains(still.Name);

    public override Rect Bounds => plant.Bounds.Grow(0.1f);

    public override void Created() => Lift = plant.Lift;

    public override void Draw(Painter painter)
    {
        // Gusts run over the meadow from left to right
        var time = (float)App.Time.Seconds;
        var gust = 0.55f + 0.45f * MathF.Sin(time * 0.5f - Position.X * 0.25f);
        var lean = MathF.Sin(time * 1.9f - Position.X * 0.7f + Position.Y) * gust;
        // The gust stays between 0.1 and 1, so the lean stays within -1 to 1 and the index within
        // 0 to 4: a lean of 0.5 gives 3.
        painter.DrawInWorld(pictures[(int)MathF.Round((lean + 1) / 2 * (Leanings - 1))], Position, plant.Scale, plant.Mirrored);
    }

    private static Picture[] Lean(Picture upright) => [.. Enumerable.Range(0, Leanings).Select(i =>
    {
        // Slants run from -0.1 to 0.1; index 2 is upright, and points at height 0 stay put.
        var slant = Matrix3x2.CreateSkew((i - Leanings / 2) * 0.05f, 0);
        return Picture.Record(upright.Bounds.Grow(6), painter =>
        {
            painter.Push(slant);
            painter.Draw(upright, Vector2.Zero);
            painter.Pop();
        });
    })];
}
