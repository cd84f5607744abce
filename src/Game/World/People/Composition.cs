/*
 * Records the added pictures as one, whose bounds join the transformed boxes of its parts; those
 * added later are painted over earlier ones.
 */
namespace CoreGame;

/// <summary>Drawings laid over each other that become one picture, no larger than what they paint.</summary>
internal sealed class Composition
{
    private readonly List<(Picture Picture, Matrix3x2 Place)> parts = [];

    public void Add(Picture picture, Matrix3x2 place) => parts.Add((picture, place));

    public Picture Finish()
    {
        // With no parts, `Aggregate` would throw if `DefaultIfEmpty` did not supply a default box.
        var bounds = parts.Select(static part => Around(part.Picture.Inked, part.Place))
            .DefaultIfEmpty().Aggregate(static (a, b) => a.Union(b));
        return Picture.Record(bounds, painter =>
        {
            foreach (var (picture, place) in parts)
            {
                painter.Push(place);
                painter.Draw(picture, Vector2.Zero);
                painter.Pop();
            }
        });
    }

    /// <summary>
    /// Turning or mirroring moves the extremes to other corners, so all four are compared: a box
    /// from 0, 0 to 2, 1 turned by 90 degrees spans -1, 0 to 0, 2.
    /// </summary>
    private static Rect Around(Rect box, Matrix3x2 place)
    {
        Vector2 a = new(box.Left, box.Bottom), b = new(box.Right, box.Bottom), c = new(box.Right, box.Top), d = new(box.Left, box.Top);
        (a, b, c, d) = (Vector2.Transform(a, place), Vector2.Transform(b, place), Vector2.Transform(c, place), Vector2.Transform(d, place));
        var (low, high) = (Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        return new(low.X, low.Y, high.X, high.Y);
    }
}
