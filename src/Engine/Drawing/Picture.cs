using System.Numerics;
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>A drawing that stays sharp at every size. It is painted once for each size in use and kept.</summary>
public sealed class Picture
{
    internal const int MostKept = 1500;
    private static readonly Recent<Source, Picture> loaded = new(MostKept);
    // Replaced as a whole, so that it can be read while another thread adds to it
    private Raster[] rasters = [];
    private Source? source;

    private Picture(Rect bounds, SKPicture recording, Rect? inked = null, IReadOnlyDictionary<string, Mark>? marks = null) =>
        (Bounds, Recording, Inked, Marks) = (bounds, recording, inked ?? bounds, marks ?? new Dictionary<string, Mark>());

    /// <summary>In the drawing's own units around its origin, y upwards.</summary>
    public Rect Bounds { get; }
    /// <summary>The part of the bounds where something is painted.</summary>
    public Rect Inked { get; }
    /// <summary>Parts that the drawing names, such as a blank sign board.</summary>
    public IReadOnlyDictionary<string, Mark> Marks { get; }
    internal SKPicture Recording { get; }

    public sealed record Mark(Rect Bounds, Color Fill);

    private sealed record Source(string File, Recolour? Colours, string? Part = null);

    /// <summary>Loads an SVG file below the assets folder. A missing or damaged file is logged and drawn as a dotted box.</summary>
    public static Picture Load(string file, Recolour? colours = null) => Load(new Source(file, colours));

    /// <summary>One moving part of the drawing, or with "" everything that stands still.
    /// A picture that comes from no file has no parts and returns itself.</summary>
    public Picture Part(string name) => source == null ? this : Load(source with { Part = name });

    private static Picture Load(Source source)
    {
        if (loaded.TryGet(source, out var made)) return made;
        var file = source.File;
        try
        {
            var svg = SvgReader.Read(Assets.ReadText(file), source.Colours, source.Part);
            made = new(svg.Bounds, svg.Recording, svg.Inked, svg.Marks) { source = source };
        }
        catch (Exception e) when (e is IOException or FormatException or System.Xml.XmlException or UnauthorizedAccessException)
        {
            Log.Warn($"{file}: {e.Message}");
            made = Missing();
        }
        return loaded.Keep(source, made);
    }

    public static Picture FromSvg(string text, Recolour? colours = null)
    {
        var svg = SvgReader.Read(text, colours);
        return new(svg.Bounds, svg.Recording, svg.Inked, svg.Marks);
    }

    /// <summary>A photo with its origin in the middle; null when the bytes are not an image.</summary>
    public static Picture? FromPhoto(byte[] bytes)
    {
        using var photo = SKImage.FromEncodedData(bytes);
        return photo == null ? null : FromImage(photo, Rect.Around(Vector2.Zero, new(photo.Width, photo.Height)));
    }

    /// <summary>Pixels, stretched over an area.</summary>
    internal static Picture FromImage(SKImage image, Rect area)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(area.ToSkia());
        canvas.DrawImage(image, area.ToSkia(), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return new(area, recorder.EndRecording());
    }

    /// <summary>Records what the given code paints, so that it can be drawn again and again.</summary>
    public static Picture Record(Rect bounds, Action<Painter> paint)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new SKRect(bounds.Left, -bounds.Top, bounds.Right, -bounds.Bottom));
        paint(new Painter(canvas, 1, vector: true));
        return new(bounds, recorder.EndRecording());
    }

    /// <summary>Only the outline of this picture, as a line with an edge of its own, to point out a thing. Soft shadows are left out.
    /// This takes a while.</summary>
    public Picture Outline(Color color, float width, Color edge, float edgeWidth)
    {
        const int steps = 8;
        var area = Bounds.Grow(width + edgeWidth + 1);
        var size = new SKImageInfo((int)MathF.Ceiling(area.Width), (int)MathF.Ceiling(area.Height));
        area = area with { Right = area.Left + size.Width, Bottom = area.Top - size.Height };
        using var surface = SKSurface.Create(size);
        foreach (var (tone, far) in new[] { (edge, width + edgeWidth), (color, width) })
        {
            using var wide = Silhouette(size, area, tone);
            for (var i = 0; i < steps; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / steps);
                surface.Canvas.DrawImage(wide, cos * far, sin * far, SKSamplingOptions.Default);
            }
        }
        using var shape = Silhouette(size, area, color);
        using var inside = new SKPaint { BlendMode = SKBlendMode.DstOut };
        surface.Canvas.DrawImage(shape, 0, 0, SKSamplingOptions.Default, inside);
        using var line = surface.Snapshot();
        return FromImage(line, area);
    }

    private SKImage Silhouette(SKImageInfo size, Rect area, Color color)
    {
        // Half-transparent pixels count as empty; the steep rise after them keeps the edge smooth
        var solid = new byte[256];
        for (var i = 0; i < 256; i++) solid[i] = (byte)Math.Clamp((i - 160) * 3, 0, 255);
        using var surface = SKSurface.Create(size);
        surface.Canvas.Translate(-area.Left, area.Top);
        using var thick = SKColorFilter.CreateTable(solid);
        using var tint = SKColorFilter.CreateBlendMode(color.ToSkia(), SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateCompose(tint, thick) };
        surface.Canvas.DrawPicture(Recording, paint);
        return surface.Snapshot();
    }

    /// <summary>Forgets a loaded file, so that the next Load reads it again.
    /// Pictures that are still in use can go on being drawn.</summary>
    public static void Forget(string file)
    {
        foreach (var raster in loaded.Remove(new(file, null))?.rasters ?? []) raster.Drop();
    }

    /// <summary>Frees pictures that were not loaded since the last call, and the painted pixels that are not in use.
    /// To be called in a pause.</summary>
    public static void ForgetUnused()
    {
        loaded.ForgetUnused();
        Raster.DropUnused();
    }

    /// <summary>Paints the picture ahead of time, on any thread, for a number of pixels per unit and a colour of the light.</summary>
    public void Prepare(float density, Color light) => At(density, light);

    /// <summary>The picture as pixels for a density, in the given light.</summary>
    internal Raster At(float density, Color light)
    {
        foreach (var raster in rasters)
            if (raster.Density == density && raster.Light == light) return raster.Touch();
        var made = Raster.Paint(this, density, light);
        lock (this) rasters = [.. rasters, made];
        return made;
    }

    internal void LetGo(Raster raster)
    {
        lock (this) rasters = [.. rasters.Where(other => other != raster)];
    }

    private static Picture Missing() => Record(new(-50, 0, 50, 100), p =>
    {
        for (var i = 0; i < 100; i += 20)
        for (var k = i / 20 % 2 * 20; k < 100; k += 40)
            p.Fill(new(i - 50, k, i - 30, k + 20), new Color(0xEC, 0x64, 0x57));
    });
}
