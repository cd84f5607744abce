using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>Keeps the pixels of something that is slow to paint and seldom changes. They are copied until the state changes.</summary>
public sealed class Imprint<T>(Action<Painter, T> paint) : IDisposable where T : struct, IEquatable<T>
{
    private SKSurface? surface;
    private SKImage? image;
    private Painter? painter;
    private SKRectI pixels;
    private (T State, float Density) shown;

    /// <summary>Draws the state. Nothing of it may lie outside of the area.</summary>
    public void Draw(Painter onto, Rect area, T state)
    {
        if (onto.IsStretched)
        {
            paint(onto, state);
            return;
        }
        var (density, box) = (onto.Density, Pixels(area, onto.Density));
        if (image == null || box != pixels || !shown.Equals((state, density)))
        {
            Open(box);
            Paint(surface!.Canvas, state, density);
        }
        onto.Copy(image!, pixels.Left, pixels.Top);
    }

    private static SKRectI Pixels(Rect area, float density) =>
        SKRectI.Ceiling(new(area.Left * density, -area.Top * density, area.Right * density, -area.Bottom * density), outwards: true);

    private void Open(SKRectI box)
    {
        // While the old image exists, painting on the surface would first copy it
        image?.Dispose();
        if (surface == null || box.Size != pixels.Size)
        {
            surface?.Dispose();
            surface = SKSurface.Create(new SKImageInfo(box.Width, box.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        }
        pixels = box;
    }

    private void Paint(SKCanvas canvas, T state, float density)
    {
        canvas.Clear();
        canvas.Save();
        canvas.Translate(-pixels.Left, -pixels.Top);
        canvas.Scale(density);
        painter ??= new(canvas, density);
        painter.Begin(canvas, density);
        paint(painter, state);
        canvas.Restore();
        (image, shown) = (surface!.Snapshot(), (state, density));
    }

    public void Dispose()
    {
        image?.Dispose();
        surface?.Dispose();
        (image, surface) = (null, null);
    }
}
