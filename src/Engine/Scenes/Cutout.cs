/*
 * Builds a picture of one piece from scenery already painted, keeping only what the piece's own
 * drawing covers, and answers whether a box meets its solid parts. Paint is the only way to create
 * one: it makes the image and derives a coarse map of opaque squares from it. Touches then reads
 * just that map, while Draw puts the image on the canvas, clipped to a box. The place is kept in
 * pixels with y downwards, at the density given to Paint, so Touches needs that same density.
 */
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>One piece cut out of the painted scenery along its silhouette, to be drawn over figures that stand behind it.</summary>
internal sealed class Cutout : IDisposable
{
    // Shadows and glass are too thin to hide anybody
    private static readonly byte[] solid = [.. Enumerable.Range(0, 256).Select(a => (byte)Math.Clamp((a - 110) * 255 / 130, 0, 255))];
    private static readonly byte[] same = [.. Enumerable.Range(0, 256).Select(a => (byte)a)];
    private const int Grain = 8;
    private readonly SKImage image;
    private readonly int left, top;
    private readonly bool[] filled;

    private Cutout(SKImage image, int left, int top, bool[] filled) =>
        (this.image, this.left, this.top, this.filled) = (image, left, top, filled);

    /// <summary>Cuts out a piece. `scenery` paints the world around it, with the piece's first pixel at 0, 0.</summary>
    public static Cutout Paint(Still still, SKRectI pixels, float density, Action<SKCanvas> scenery)
    {
        var info = new SKImageInfo(pixels.Width, pixels.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        var canvas = surface.Canvas;
        scenery(canvas);
        // DstIn keeps the scenery only where the layer above it has alpha. The table first turns
        // alpha up to 110 into 0 and from 240 into 255, with a ramp between, so 175 becomes 127.
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstIn, ColorFilter = SKColorFilter.CreateTable(solid, same, same, same) };
        canvas.SaveLayer(cut);
        canvas.Translate(-pixels.Left, -pixels.Top);
        canvas.Scale(density);
        TilePainter.Draw(canvas, still, 0, dark: false, density);
        // Restoring merges the layer, and only then is the scenery cut to the silhouette.
        canvas.Restore();
        int left = pixels.Left, top = pixels.Top;
        var image = Margins.Cut(surface, ref left, ref top);
        return new(image, left, top, Coarse(image));
    }

    /// <summary>Which squares of a few pixels hold anything solid.</summary>
    private static bool[] Coarse(SKImage image)
    {
        using var painted = image.PeekPixels();
        // The extra column takes the rest of a width that 8 does not divide: 20 pixels give 3
        // columns. Touches must count columns the same way.
        var columns = image.Width / Grain + 1;
        var filled = new bool[columns * (image.Height / Grain + 1)];
        for (var y = 0; y < image.Height; y++)
        {
            var row = painted.GetPixelSpan().Slice(y * painted.RowBytes, image.Width * 4);
            for (var x = 0; x < image.Width; x++)
                if (row[x * 4 + 3] > 128) filled[y / Grain * columns + x / Grain] = true;
        }
        return filled;
    }

    public void Draw(Painter painter, Rect box, SKPaint paint)
    {
        var canvas = painter.Canvas;
        var place = canvas.TotalMatrix;
        canvas.Save();
        // The box is in world units, so the clip has to be set before the matrix is reset.
        canvas.ClipRect(box.ToSkia());
        if (Math.Abs(place.ScaleX - painter.Density) < 0.001f)
        {
            // At the painter's own density image pixels match canvas pixels, so the image is drawn
            // unscaled at a rounded place and stays sharp.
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

    /// <summary>True when anything solid lies in the box, which is measured in world units.</summary>
    public bool Touches(Rect box, float density)
    {
        // Clamping keeps a box that reaches past the image inside the map: with a width of 20, an
        // offset of 30 becomes 19 and gives cell 2.
        int Cell(float pixels, int start, int end) => (int)Math.Clamp(pixels - start, 0, end - 1) / Grain;
        var columns = image.Width / Grain + 1;
        // Boxes wholly outside must be turned away here, as clamping would move them onto the edge
        // cells.
        if (box.Right * density < left || box.Left * density > left + image.Width) return false;
        if (-box.Bottom * density < top || -box.Top * density > top + image.Height) return false;
        // Both ends are included, so a box without size still tests one cell.
        var (from, to) = (Cell(box.Left * density, left, image.Width), Cell(box.Right * density, left, image.Width));
        for (var y = Cell(-box.Top * density, top, image.Height); y <= Cell(-box.Bottom * density, top, image.Height); y++)
            if (filled.AsSpan(y * columns + from, to - from + 1).Contains(true)) return true;
        return false;
    }

    public void Dispose() => image.Dispose();
}
