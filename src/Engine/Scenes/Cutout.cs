using System.Numerics;
using SkiaSharp;

namespace Tirovan.Engine;

/// One piece cut out of the painted scenery along its silhouette, to be laid over those who stand behind it.
internal sealed class Cutout : IDisposable
{
    // Shadows and glass are too thin to hide anybody
    private static readonly byte[] solid = [.. Enumerable.Range(0, 256).Select(a => (byte)Math.Clamp((a - 110) * 255 / 130, 0, 255))];
    private static readonly byte[] same = [.. Enumerable.Range(0, 256).Select(a => (byte)a)];
    private const int Grain = 8;
    private readonly SKImage image;
    private readonly int left, top;

    private readonly bool[] hides;

    private Cutout(SKImage image, int left, int top, bool[] hides) =>
        (this.image, this.left, this.top, this.hides) = (image, left, top, hides);

    /// The scenery is what is painted around the piece, starting at its first pixel.
    public static Cutout Paint(Still still, SKRectI pixels, float density, Action<SKCanvas> scenery)
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        var canvas = surface.Canvas;
        scenery(canvas);
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstIn, ColorFilter = SKColorFilter.CreateTable(solid, same, same, same) };
        canvas.SaveLayer(cut);
        canvas.Translate(-pixels.Left, -pixels.Top);
        canvas.Scale(density);
        TilePainter.Draw(canvas, still, 0, dark: false, density);
        canvas.Restore();
        return new(surface.Snapshot(), pixels.Left, pixels.Top, Coarse(surface, pixels));
    }

    private static bool[] Coarse(SKSurface surface, SKRectI pixels)
    {
        using var painted = surface.PeekPixels();
        var hides = new bool[(pixels.Width / Grain + 1) * (pixels.Height / Grain + 1)];
        for (var y = 0; y < pixels.Height; y += Grain)
        for (var x = 0; x < pixels.Width; x += Grain)
            hides[y / Grain * (pixels.Width / Grain + 1) + x / Grain] = painted.GetPixelColor(x, y).Alpha > 128;
        return hides;
    }

    public void Draw(Painter painter, Rect box, SKPaint paint)
    {
        var canvas = painter.Canvas;
        var place = canvas.TotalMatrix;
        canvas.Save();
        canvas.ClipRect(box.ToSkia());
        if (Math.Abs(place.ScaleX - painter.Density) < 0.001f)
        {
            canvas.ResetMatrix();
            canvas.DrawImage(image, MathF.Round(place.TransX) + left, MathF.Round(place.TransY) + top, SKSamplingOptions.Default, paint);
        }
        else
        {
            canvas.Scale(1 / painter.Density);
            canvas.DrawImage(image, left, top, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }
        canvas.Restore();
    }

    public bool Hides(Vector2 point, float density)
    {
        int x = (int)(point.X * density) - left, y = (int)(-point.Y * density) - top;
        return x >= 0 && y >= 0 && x < image.Width && y < image.Height && hides[y / Grain * (image.Width / Grain + 1) + x / Grain];
    }

    public void Dispose() => image.Dispose();
}
