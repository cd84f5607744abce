using System.Runtime.CompilerServices;

namespace CoreGame;

/// <summary>A moving part drawn beforehand in every pose that it takes: to copy a picture costs far less than to turn it.</summary>
internal sealed class Poses
{
    // An odd number, so that the middle pose is the drawing as it is
    private const int Count = 11;
    private static readonly ConditionalWeakTable<Picture, Poses> known = [];
    private readonly Picture[] pictures;

    private Poses(Picture part, Motion motion) => pictures = [.. Enumerable.Range(0, Count).Select(i =>
    {
        var (hub, lean) = (motion.At * Painter.DrawingUnits, i * 2f / (Count - 1) - 1);
        var pose = motion.How switch
        {
            MotionKind.flicker => Matrix3x2.CreateScale(1 + lean * motion.Reach, hub),
            MotionKind.spin => Turned(-360f / motion.Alike * i / Count, hub),
            _ => Turned(-lean * motion.Reach, hub),
        };
        return Picture.Record(motion.Sweep(part.Inked).Grow(2), painter =>
        {
            painter.Push(pose);
            painter.Draw(part, Vector2.Zero);
            painter.Pop();
        });
    })];

    /// <summary>The poses of a part; null for a part that turns all the way round and never looks the same.</summary>
    public static Poses? Of(Picture part, Motion motion) =>
        motion.How is MotionKind.swing or MotionKind.flicker || motion is { How: MotionKind.spin, Alike: > 1 }
            ? known.GetValue(part, _ => new(part, motion)) : null;

    /// <summary>The pose at `share`, from 0 for the first to 1 for the last.</summary>
    public Picture At(float share) => pictures[Math.Clamp((int)(share * Count), 0, Count - 1)];

    private static Matrix3x2 Turned(float degrees, Vector2 hub) => Matrix3x2.CreateRotation(degrees * MathF.PI / 180, hub);
}
