using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>A picture painted at one size. The least used ones are dropped when all together take too much memory.</summary>
internal sealed class Raster
{
    /// <summary>The limit for all painted pixels together, counted in pictures as large as the window.
    /// One place needs less than one of them.</summary>
    private const long MostWindows = 12;
    /// <summary>Milliseconds after its last use in which a picture may still be on the screen, and so is kept.</summary>
    internal const int InUse = 200;
    private static List<Raster> all = [];
    private static readonly Lock gate = new();
    private static long total;
    private readonly Picture owner;
    private readonly long size;
    private long used;

    private Raster(Picture owner, SKImage image, int left, int top, float density, Color light)
    {
        (this.owner, Image, Left, Top, Density, Light) = (owner, image, left, top, density, light);
        size = image.Info.BytesSize64;
        // The collector does not see how large images are, and would leave dropped ones lying for minutes
        GC.AddMemoryPressure(size);
    }

    ~Raster() => GC.RemoveMemoryPressure(size);

    public SKImage Image { get; }
    /// <summary>Where the image starts, in pixels from the picture's origin, y downwards.</summary>
    public int Left { get; }
    public int Top { get; }
    public float Density { get; }
    public Color Light { get; }

    public Raster Touch()
    {
        used = Environment.TickCount64;
        return this;
    }

    public static Raster Paint(Picture picture, float density, Color light)
    {
        var b = picture.Bounds;
        int left = (int)MathF.Floor(b.Left * density) - 1, top = (int)MathF.Floor(-b.Top * density) - 1;
        int width = (int)MathF.Ceiling(b.Right * density) + 1 - left, height = (int)MathF.Ceiling(-b.Bottom * density) + 1 - top;
        var info = new SKImageInfo(
            Math.Clamp(width, 1, 8192), Math.Clamp(height, 1, 8192), SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        var canvas = surface.Canvas;
        canvas.Translate(-left, -top);
        canvas.Scale(density);
        if (light == Color.White)
            canvas.DrawPicture(picture.Recording);
        else
        {
            using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(light.ToSkia(), SKBlendMode.Modulate) };
            canvas.DrawPicture(picture.Recording, paint);
        }
        var image = Margins.Cut(surface, ref left, ref top);
        var raster = new Raster(picture, image, left, top, density, light).Touch();
        Keep(raster);
        return raster;
    }

    public void Drop()
    {
        lock (gate)
            if (all.Remove(this)) total -= size;
    }

    private static void Keep(Raster raster)
    {
        lock (gate)
        {
            all.Add(raster);
            total += raster.size;
            var budget = MostWindows * App.Screen.Width * App.Screen.Height * sizeof(uint);
            if (total > budget) Shrink(budget / 2);
        }
    }

    public static void DropUnused()
    {
        lock (gate) Shrink(0);
    }

    private static void Shrink(long budget)
    {
        // The order is taken from a copy of the times, since other threads go on drawing
        all = [.. all.OrderByDescending(static raster => raster.used)];
        while (total > budget && all[^1].used < Environment.TickCount64 - InUse)
        {
            var last = all[^1];
            all.RemoveAt(all.Count - 1);
            total -= last.size;
            // The image itself is freed by the collector, since a painter may still hold it
            last.owner.LetGo(last);
        }
    }
}
