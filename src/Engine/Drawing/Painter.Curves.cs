using System.Numerics;
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>What ground is made of: one colour, or a drawing that repeats.</summary>
public readonly record struct Ink(Color Color, Picture? Tile = null, Vector2 Start = default, float Scale = 1)
{
    public static implicit operator Ink(Color color) => new(color);
}

public sealed partial class Painter
{
    public void Fill(Rect box, Ink ink)
    {
        using var paint = Paint(ink);
        Canvas.DrawRect(box.ToSkia(), paint);
    }

    public void Fill(Curve curve, Ink ink)
    {
        using var paint = Paint(ink);
        Canvas.DrawPath(curve.Path, paint);
    }

    /// <summary>Draws a line. With a gap the line is broken:
    /// `dash` is the length of a piece, and `gap` that of the space after it.</summary>
    public void Stroke(Curve curve, Ink ink, float width, float dash = 0, float gap = 0, bool round = true)
    {
        using var paint = Paint(ink);
        (paint.IsStroke, paint.StrokeWidth) = (true, width);
        (paint.StrokeCap, paint.StrokeJoin) = (round ? SKStrokeCap.Round : SKStrokeCap.Butt, SKStrokeJoin.Round);
        if (gap > 0) paint.PathEffect = SKPathEffect.CreateDash([Math.Max(dash, 0.01f), gap], 0);
        Canvas.DrawPath(curve.Path, paint);
    }

    /// <summary>A row of round dots; those that cannot be seen cost nothing.</summary>
    public void Beads(Vector2[] beads, Ink ink, float size, float up = 0)
    {
        using var paint = Paint(ink);
        var seen = Canvas.LocalClipBounds;
        seen.Inflate(size, size);
        foreach (var bead in beads)
            if (seen.Contains(bead.X, -bead.Y - up)) Canvas.DrawCircle(bead.X, -bead.Y - up, size / 2, paint);
    }

    public void Clip(Curve curve) => Canvas.ClipPath(curve.Path, SKClipOperation.Intersect, antialias: true);

    /// <summary>The area that can be painted at the moment. Whatever lies outside of it can be left out.</summary>
    public Rect ClipBox
    {
        get
        {
            var b = Canvas.LocalClipBounds;
            return new(b.Left, -b.Bottom, b.Right, -b.Top);
        }
    }

    private SKPaint Paint(Ink ink)
    {
        var paint = new SKPaint { IsAntialias = true, Color = ink.Color.ToSkia() };
        if (ink.Tile is { } tile) paint.Shader = Pattern.Shader(tile, ink.Start, ink.Scale / DrawingUnits, density);
        return paint;
    }
}
