using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>Cuts off the empty margins around a painted picture, so that there is less to keep and to copy.</summary>
internal static class Margins
{
    /// <summary>Moves left and top to where the picture now begins.</summary>
    public static SKImage Cut(SKSurface surface, ref int left, ref int top)
    {
        using var pixels = surface.PeekPixels();
        var colours = MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan());
        var width = pixels.RowBytes / 4;
        var first = colours.IndexOfAnyExcept(0u);
        if (first < 0) return surface.Snapshot(SKRectI.Create(1, 1));
        int from = first / width, to = colours.LastIndexOfAnyExcept(0u) / width, start = width, end = 0;
        for (var y = from; y <= to; y++)
        {
            var row = colours.Slice(y * width, width);
            if (row.IndexOfAnyExcept(0u) is >= 0 and var begin) start = Math.Min(start, begin);
            end = Math.Max(end, row.LastIndexOfAnyExcept(0u));
        }
        left += start;
        top += from;
        var rest = new SKRectI(start, from, end + 1, to + 1);
        return IsSolid(colours, width, rest) ? Solid(pixels, rest) : surface.Snapshot(rest);
    }

    /// <summary>True when nothing shines through the picture. It can then be copied, which is much quicker than mixing.</summary>
    private static bool IsSolid(ReadOnlySpan<uint> colours, int width, SKRectI area)
    {
        for (var y = area.Top; y < area.Bottom; y++)
            foreach (var colour in colours.Slice(y * width + area.Left, area.Width))
                if (colour < 0xFF000000) return false;
        return true;
    }

    private static SKImage Solid(SKPixmap pixels, SKRectI area)
    {
        using var part = pixels.ExtractSubset(area)!;
        using var solid = part.WithAlphaType(SKAlphaType.Opaque);
        return SKImage.FromPixelCopy(solid);
    }
}
