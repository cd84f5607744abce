using System.Numerics;
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>Draws everything that can be seen.
/// Units are canvas units in the interface and world units in the world, with y upwards.</summary>
public sealed partial class Painter
{
    /// <summary>Units of a drawing in one world unit.</summary>
    public const float DrawingUnits = 100;

    private static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.None);
    private readonly bool vector;
    private readonly Stack<(float Density, float Alpha, bool Moving)> states = new();
    private readonly SKPaint fill = new() { IsAntialias = true };
    private readonly SKPaint stroke = new()
    {
        IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
    };
    private readonly SKPaint image = new();
    private float density;
    private float alpha = 1;
    // While a widget grows or shrinks its pictures are stretched instead of painted anew for every size
    private bool moving;

    internal Painter(SKCanvas canvas, float density, bool vector = false) =>
        (Canvas, this.density, this.vector) = (canvas, density, vector);

    internal SKCanvas Canvas { get; private set; }
    /// <summary>True when drawings are being turned or resized, so that ready-made pixels cannot be copied.</summary>
    internal bool IsStretched => moving || vector || Canvas.TotalMatrix.SkewX != 0;
    /// <summary>Pixels per unit.</summary>
    public float Density => density;
    /// <summary>The colour of the light in which pictures of the world are seen.</summary>
    public Color Light { get; set; } = Color.White;
    /// <summary>Two more lights and their strength from 0 to 1: that of the coming part of the day, and that of the lamps nearby.</summary>
    public (Color Color, float Share) NextLight { get; set; }
    public (Color Color, float Share) LampLight { get; set; }

    /// <summary>Gives the same painter the next frame's surface.</summary>
    internal void Begin(SKCanvas canvas, float newDensity)
    {
        Canvas = canvas;
        (density, alpha, moving) = (newDensity, 1, false);
        LightUp();
        states.Clear();
    }

    /// <summary>Sets the light back to plain day.</summary>
    internal void LightUp() => (Light, NextLight, LampLight) = (Color.White, default, default);

    public void Push() => Push(Vector2.Zero);

    /// <summary>Everything until Pop is moved, scaled and made transparent.
    /// A scale that changes from frame to frame is `animated`.</summary>
    public void Push(Vector2 move, float scale = 1, float opacity = 1, bool animated = false)
    {
        states.Push((density, alpha, moving));
        Canvas.Save();
        Canvas.Translate(move.X, -move.Y);
        if (scale != 1)
        {
            Canvas.Scale(scale);
            if (animated) moving = true;
            else density *= scale;
        }
        alpha *= opacity;
    }

    /// <summary>Everything until Pop is moved, turned and stretched. Only in recordings do pictures stay fully sharp then.</summary>
    public void Push(Matrix3x2 place)
    {
        states.Push((density, alpha, moving));
        Canvas.Save();
        Canvas.Concat(new SKMatrix(place.M11, -place.M21, place.M31, -place.M12, place.M22, -place.M32, 0, 0, 1));
        moving = true;
    }

    /// <summary>Everything until Pop is transparent as a whole: what lies below does not shine through what lies above it.</summary>
    public void PushWhole(Rect box)
    {
        states.Push((density, alpha, moving));
        image.Color = SKColors.White.WithAlpha((byte)Math.Min(255, alpha * 255));
        Canvas.SaveLayer(box.ToSkia(), image);
        alpha = 1;
    }

    public void Turn(float degrees)
    {
        if (degrees == 0) return;
        Canvas.RotateDegrees(-degrees);
        moving = true;
    }

    public void Mirror() => Canvas.Scale(-1, 1);

    public void Clip(Rect box, float radius = 0)
    {
        if (radius > 0) Canvas.ClipRoundRect(new SKRoundRect(box.ToSkia(), radius), antialias: true);
        else Canvas.ClipRect(box.ToSkia());
    }

    public void Pop()
    {
        Canvas.Restore();
        (density, alpha, moving) = states.Pop();
    }

    /// <summary>The state to go back to when drawing fails between Push and Pop.</summary>
    internal (int States, int Canvas) Mark => (states.Count, Canvas.SaveCount);

    internal void BackTo((int States, int Canvas) mark)
    {
        while (states.Count > mark.States) (density, alpha, moving) = states.Pop();
        Canvas.RestoreToCount(mark.Canvas);
    }

    public void Fill(Rect box, Color color, float radius = 0)
    {
        var paint = Filled(color);
        if (radius > 0) Canvas.DrawRoundRect(box.ToSkia(), radius, radius, paint);
        else Canvas.DrawRect(box.ToSkia(), paint);
    }

    public void Outline(Rect box, Color color, float width, float radius = 0) =>
        Canvas.DrawRoundRect(box.ToSkia(), radius, radius, Stroked(color, width));

    /// <summary>Fills the corners between a box and the same box with round corners.</summary>
    public void Corners(Rect box, float radius, Color color)
    {
        using SKRoundRect whole = new(box.ToSkia()), round = new(box.ToSkia(), radius);
        Canvas.DrawRoundRectDifference(whole, round, Filled(color));
    }

    public void Circle(Vector2 center, float radius, Color color) => Canvas.DrawCircle(center.X, -center.Y, radius, Filled(color));

    public void Ring(Vector2 center, float radius, Color color, float width) =>
        Canvas.DrawCircle(center.X, -center.Y, radius, Stroked(color, width));

    public void Line(Vector2 from, Vector2 to, Color color, float width) =>
        Canvas.DrawLine(from.X, -from.Y, to.X, -to.Y, Stroked(color, width));

    /// <summary>Round dots along a line, as in batik; the gap is adjusted so that the row closes.</summary>
    public void Dots(Vector2 from, Vector2 to, Color color, float size, float gap)
    {
        var paint = Filled(color);
        var count = Math.Max(1, (int)MathF.Round(Vector2.Distance(from, to) / gap));
        for (var i = 0; i <= count; i++)
        {
            var at = Vector2.Lerp(from, to, i / (float)count);
            Canvas.DrawCircle(at.X, -at.Y, size / 2, paint);
        }
    }

    /// <summary>A closed row of dots around a box.</summary>
    public void DottedOutline(Rect box, Color color, float size, float gap, float radius)
    {
        var length = 2 * (box.Width + box.Height) - 8 * radius + MathF.Tau * radius;
        using var dots = SKPathEffect.CreateDash([0.01f, length / MathF.Round(length / gap) - 0.01f], 0);
        var paint = Stroked(color, size);
        paint.PathEffect = dots;
        Canvas.DrawRoundRect(box.ToSkia(), radius, radius, paint);
        paint.PathEffect = null;
    }

    /// <summary>A curve in SVG notation, in units with y DOWNWARDS as in the drawings.</summary>
    public void Path(string svgPath, Color color, float strokeWidth = 0)
    {
        using var path = SKPath.ParseSvgPathData(svgPath);
        Canvas.DrawPath(path, strokeWidth > 0 ? Stroked(color, strokeWidth) : Filled(color));
    }

    /// <summary>A picture with its origin at a place; scale 1 makes one of its units one unit here.</summary>
    public void Draw(Picture picture, Vector2 at, float scale = 1, bool mirrored = false, float opacity = 1, Color? tint = null) =>
        DrawLit(picture, at, scale, mirrored, opacity, tint ?? Color.White);

    /// <summary>A picture of the world, where 100 of its units are one unit here, in the light of the place.</summary>
    public void DrawInWorld(Picture picture, Vector2 at, float scale = 1, bool mirrored = false, float opacity = 1)
    {
        DrawLit(picture, at, scale / DrawingUnits, mirrored, opacity, Light);
        // Pictures in two colours laid over each other give every shade between them
        if (NextLight.Share > 0.02f) DrawLit(picture, at, scale / DrawingUnits, mirrored, opacity * NextLight.Share, NextLight.Color);
        if (LampLight.Share > 0.02f) DrawLit(picture, at, scale / DrawingUnits, mirrored, opacity * LampLight.Share, LampLight.Color);
    }

    private void DrawLit(Picture picture, Vector2 at, float scale, bool mirrored, float opacity, Color light)
    {
        opacity *= alpha;
        if (opacity <= 0.004f || scale == 0) return;
        if (vector)
        {
            DrawVector(picture, at, scale, mirrored, opacity, light);
            return;
        }
        var raster = picture.At(density * scale, light);
        image.Color = SKColors.White.WithAlpha((byte)Math.Min(255, opacity * 255));
        var matrix = Canvas.TotalMatrix;
        if (moving || mirrored || matrix.SkewX != 0)
        {
            Canvas.Save();
            Canvas.Translate(at.X, -at.Y);
            if (mirrored) Canvas.Scale(-1, 1);
            Canvas.Scale(1 / density);
            var sampling = moving || matrix.SkewX != 0 ? smooth : SKSamplingOptions.Default;
            Canvas.DrawImage(raster.Image, raster.Left, raster.Top, sampling, image);
            Canvas.Restore();
            return;
        }
        Copy(raster.Image, matrix.ScaleX * at.X + matrix.TransX, matrix.ScaleY * -at.Y + matrix.TransY, raster.Left, raster.Top);
    }

    /// <summary>Draws pixels without scaling. Left and top say where they begin, in pixels from 0, 0.</summary>
    internal void Copy(SKImage pixels, int left, int top)
    {
        var matrix = Canvas.TotalMatrix;
        image.Color = SKColors.White.WithAlpha((byte)Math.Min(255, alpha * 255));
        Copy(pixels, matrix.TransX, matrix.TransY, left, top);
    }

    /// <summary>Copies onto whole pixels, so that the picture stays sharp.</summary>
    private void Copy(SKImage pixels, float x, float y, int left, int top)
    {
        Canvas.Save();
        Canvas.ResetMatrix();
        Canvas.DrawImage(pixels, MathF.Round(x) + left, MathF.Round(y) + top, SKSamplingOptions.Default, image);
        Canvas.Restore();
    }

    private void DrawVector(Picture picture, Vector2 at, float scale, bool mirrored, float opacity, Color light)
    {
        Canvas.Save();
        Canvas.Translate(at.X, -at.Y);
        Canvas.Scale(mirrored ? -scale : scale, scale);
        if (opacity >= 0.996f && light == Color.White)
            Canvas.DrawPicture(picture.Recording);
        else
        {
            using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(opacity * 255)) };
            if (light != Color.White) paint.ColorFilter = SKColorFilter.CreateBlendMode(light.ToSkia(), SKBlendMode.Modulate);
            Canvas.DrawPicture(picture.Recording, paint);
        }
        Canvas.Restore();
    }

    private SKPaint Filled(Color color)
    {
        fill.Color = color.Fade(alpha).ToSkia();
        return fill;
    }

    private SKPaint Stroked(Color color, float width)
    {
        (stroke.Color, stroke.StrokeWidth) = (color.Fade(alpha).ToSkia(), width);
        return stroke;
    }
}

internal static class SkiaTypes
{
    public static SKColor ToSkia(this Color c) => new(c.R, c.G, c.B, c.A);
    public static SKRect ToSkia(this Rect r) => new(r.Left, -r.Top, r.Right, -r.Bottom);
}
