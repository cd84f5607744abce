using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>Drawings that repeat over the ground. Each is painted once for a size and then only copied, pixel by pixel.</summary>
internal static class Pattern
{
    private static readonly ConditionalWeakTable<Picture, ConcurrentDictionary<float, Lazy<SKImage>>> images = [];

    /// <summary>`size` is the size of one of the tile's units, and `start` the place of a tile's upper left corner.</summary>
    public static SKShader Shader(Picture tile, Vector2 start, float size, float density)
    {
        var image = images.GetOrCreateValue(tile).GetOrAdd(size * density, painted => new(() => Paint(tile, painted))).Value;
        // Tiles lie on whole pixels, whatever the scale of the canvas is
        var place = SKMatrix.CreateTranslation(MathF.Round(start.X * density), MathF.Round(-start.Y * density))
            .PostConcat(SKMatrix.CreateScale(1 / density, 1 / density));
        return image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKSamplingOptions.Default, place);
    }

    private static SKImage Paint(Picture tile, float size)
    {
        var b = tile.Bounds;
        int width = Math.Max(1, (int)MathF.Round(b.Width * size)), height = Math.Max(1, (int)MathF.Round(b.Height * size));
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        surface.Canvas.Scale(width / b.Width, height / b.Height);
        surface.Canvas.Translate(-b.Left, b.Top);
        surface.Canvas.DrawPicture(tile.Recording);
        return surface.Snapshot();
    }
}
