/*
 * Renders one rectangle of pixels into a set of images, one for each frame of its animation. Paint
 * finds out how many frames are needed, then builds each one on a fresh surface, with the light
 * from TileLight laid on last. The list must come sorted with the floors first, since it is split
 * at the first other piece. The images belong to the caller.
 */
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>Paints a part of the still world with its light. It runs on any thread, so it only reads.</summary>
internal static class TilePainter
{
    /// <summary>As many frames as the pieces in this part ask for.</summary>
    public static SKImage[] Paint(Still[] order, SceneLight light, float density, Rect? litArea, bool seeThrough, SKRectI pixels,
        Func<Still, int> framesOf)
    {
        // Pixel rows count downwards and world heights upwards, so top and bottom change sign: at
        // density 10, rows 0 to 256 are heights 0 down to -25.6.
        var box = new Rect(pixels.Left / density, -pixels.Bottom / density, pixels.Right / density, -pixels.Top / density);
        var count = 1;
        foreach (var still in order)
            if (still.Bounds.Overlaps(box)) count = Math.Max(count, framesOf(still));
        var frames = new SKImage[count];
        for (var i = 0; i < count; i++)
        {
            var alpha = seeThrough ? SKAlphaType.Premul : SKAlphaType.Opaque;
            using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKImageInfo.PlatformColorType, alpha));
            var canvas = surface.Canvas;
            canvas.Clear(seeThrough ? SKColors.Transparent : SKColors.Black);
            // Moved before it is scaled, so the shift is in pixels.
            canvas.Translate(-pixels.Left, -pixels.Top);
            canvas.Scale(density);
            var above = Math.Max(0, Array.FindIndex(order, static still => still.Layer != Layer.Floor));
            foreach (var still in order.AsSpan(0, above)) Draw(canvas, still, i, light.LampsOn, density, box);
            TileLight.Dapple(canvas, light, litArea, box);
            foreach (var still in order.AsSpan(above)) Draw(canvas, still, i, light.LampsOn, density, box);
            TileLight.Shine(canvas, order, light, litArea, box);
            frames[i] = surface.Snapshot();
        }
        return frames;
    }

    public static void Draw(SKCanvas canvas, Still still, int frame, bool dark, float density)
    {
        if (still.Paint != null)
        {
            // Pieces with fewer frames start over: in a set of four, a floor with two shows 0, 1,
            // 0, 1.
            still.Paint(new Painter(canvas, density), frame % still.FrameCount, dark);
            return;
        }
        // After dark a piece without its own night picture keeps the daylight one; a mere light
        // has neither and draws nothing.
        if ((dark ? still.AfterDark : null) is not { } picture && (picture = still.Picture) == null) return;
        var size = still.Scale / Painter.DrawingUnits;
        canvas.Save();
        canvas.Translate(still.Position.X, -still.Position.Y);
        canvas.Scale(still.Mirrored ? -size : size, size);
        canvas.DrawPicture(picture.Recording);
        canvas.Restore();
    }

    private static void Draw(SKCanvas canvas, Still still, int frame, bool dark, float density, Rect box)
    {
        if (still.Bounds.Overlaps(box)) Draw(canvas, still, frame, dark, density);
    }
}
