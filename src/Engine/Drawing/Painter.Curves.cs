using System.Numerics;
using SkiaSharp;

namespace Tirovan.Engine;

/// What ground is made of: one colour, or a drawing that repeats.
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

    /// With a dash the line is broken: as long as the dash, then as long a gap as given.
    public void Stroke(Curve curve, Ink ink, float width, float dash = 0, float gap = 0, bool round = true)
    {
        using var paint = Paint(ink);
        (paint.IsStroke, paint.StrokeWidth) = (true, width);
        (paint.StrokeCap, paint.StrokeJoin) = (round ? SKStrokeCap.Round : SKStrokeCap.Butt, SKStrokeJoin.Round);
        if (gap > 0) paint.PathEffect = SKPathEffect.CreateDash([Math.Max(dash, 0.01f), gap], 0);
        Canvas.DrawPath(curve.Path, paint);
    }

    public void Clip(Curve curve) => Canvas.ClipPath(curve.Path, SKClipOperation.Intersect, antialias: true);

    private static SKPaint Paint(Ink ink)
    {
        var paint = new SKPaint { IsAntialias = true, Color = ink.Color.ToSkia() };
        if (ink.Tile is not { } tile) return paint;
        var b = tile.Bounds;
        var size = ink.Scale / DrawingUnits;
        var place = SKMatrix.CreateScale(size, size).PostConcat(
            SKMatrix.CreateTranslation(ink.Start.X - b.Left * size, -ink.Start.Y + b.Top * size));
        paint.Shader = tile.Recording.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKFilterMode.Linear, place,
            new SKRect(b.Left, -b.Top, b.Right, -b.Bottom));
        return paint;
    }
}
