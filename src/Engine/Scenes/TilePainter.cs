using System.Numerics;
using SkiaSharp;

namespace Tirovan.Engine;

/// Paints a part of the still world with its light. It runs on any thread, so it only reads.
internal static class TilePainter
{
    /// As many frames as the pieces in this part ask for.
    public static SKImage[] Paint(Still[] order, SceneLight light, float density, Rect? litArea, SKRectI pixels, Func<Still, int> framesOf)
    {
        var box = new Rect(pixels.Left / density, -pixels.Bottom / density, pixels.Right / density, -pixels.Top / density);
        var count = 1;
        foreach (var still in order)
            if (still.Bounds.Overlaps(box)) count = Math.Max(count, framesOf(still));
        var frames = new SKImage[count];
        for (var i = 0; i < count; i++)
        {
            using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
            var canvas = surface.Canvas;
            canvas.Clear(SKColors.Black);
            canvas.Translate(-pixels.Left, -pixels.Top);
            canvas.Scale(density);
            var above = Math.Max(0, Array.FindIndex(order, static still => still.Layer != Layer.Floor));
            foreach (var still in order.AsSpan(0, above)) Draw(canvas, still, i, light.LampsOn, density, box);
            Dapple(canvas, light, litArea, box);
            foreach (var still in order.AsSpan(above)) Draw(canvas, still, i, light.LampsOn, density, box);
            Shine(canvas, order, light, litArea, box);
            frames[i] = surface.Snapshot();
        }
        return frames;
    }

    public static void Draw(SKCanvas canvas, Still still, int frame, bool dark, float density)
    {
        if (still.Paint != null)
        {
            still.Paint(new Painter(canvas, density), frame % still.FrameCount, dark);
            return;
        }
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

    /// Large soft patches of sun and shade, so that wide ground is not one even colour.
    private static void Dapple(SKCanvas canvas, SceneLight light, Rect? litArea, Rect box)
    {
        const float mesh = 6.5f, radius = 5;
        if (light.Sun.A == 0) return;
        canvas.Save();
        if (litArea is { } area) canvas.ClipRect(area.ToSkia());
        for (var i = (int)MathF.Floor(box.Left / mesh) - 2; i <= box.Right / mesh + 1; i++)
        for (var k = (int)MathF.Floor(box.Bottom / mesh) - 2; k <= box.Top / mesh + 1; k++)
        {
            var dice = (uint)(i * 73856093 ^ k * 19349663);
            var at = new Vector2(i + dice % 97 / 97f, k + dice / 97 % 89 / 89f) * mesh;
            if (!Rect.Around(at, new(radius * 2, radius * 1.2f)).Overlaps(box)) continue;
            var color = dice % 5 < 3 ? light.Sun : light.Shade;
            using var paint = new SKPaint { IsDither = true };
            paint.Shader = SKShader.CreateRadialGradient(new(0, 0), radius, [color.ToSkia(), color.Fade(0).ToSkia()], SKShaderTileMode.Clamp);
            canvas.Save();
            canvas.Translate(at.X, -at.Y);
            canvas.Scale(1, 0.6f);
            canvas.DrawCircle(0, 0, radius, paint);
            canvas.Restore();
        }
        canvas.Restore();
    }

    /// The light's colour lies over everything; lamps take it away around themselves and on the ground below.
    private static void Shine(SKCanvas canvas, Still[] order, SceneLight light, Rect? litArea, Rect box)
    {
        if (light.Sky == Color.White) return;
        canvas.Save();
        if (litArea is { } area) canvas.ClipRect(area.ToSkia());
        using var multiply = new SKPaint { BlendMode = SKBlendMode.Multiply };
        canvas.SaveLayer(multiply);
        canvas.DrawColor(light.Sky.ToSkia());
        if (light.LampsOn)
            foreach (var (at, radius, foot, _) in Lamps(order, box))
            {
                Spot(canvas, at, radius * 1.15f, 1, light.Lamp.Fade(0.95f));
                if (foot < 3.2f) Spot(canvas, at - new Vector2(0, foot + 0.4f), radius * 1.3f, 0.4f, light.Lamp.Fade(0.6f));
            }
        canvas.Restore();
        if (light.LampsOn && light.Halo.A > 0)
            foreach (var (at, radius, _, bulb) in Lamps(order, box))
            {
                Spot(canvas, at, radius * (bulb > 0 ? 0.8f : 0.55f), 1, bulb > 0 ? light.Halo.Fade(1.7f) : light.Halo);
                if (bulb > 0) Spot(canvas, at, bulb, 1, light.Bulb);
            }
        canvas.Restore();
    }

    private static IEnumerable<(Vector2 At, float Radius, float Foot, float Bulb)> Lamps(Still[] order, Rect box)
    {
        foreach (var still in order)
            foreach (var lamp in still.Lamps)
            {
                var at = still.Position + lamp.Offset;
                if (Rect.Around(at, new(lamp.Radius * 2.8f, lamp.Radius * 2.8f + 8)).Overlaps(box))
                    yield return (at, lamp.Radius, lamp.Offset.Y + lamp.Foot, lamp.Bulb);
            }
    }

    private static void Spot(SKCanvas canvas, Vector2 at, float radius, float flat, Color color)
    {
        SKColor[] fade = [color.ToSkia(), color.Fade(0.7f).ToSkia(), color.Fade(0.27f).ToSkia(), color.Fade(0).ToSkia()];
        using var paint = new SKPaint { BlendMode = SKBlendMode.Screen, IsDither = true };
        paint.Shader = SKShader.CreateRadialGradient(new(0, 0), radius, fade, [0, 0.3f, 0.65f, 1], SKShaderTileMode.Clamp);
        canvas.Save();
        canvas.Translate(at.X, -at.Y);
        canvas.Scale(1, flat);
        canvas.DrawCircle(0, 0, radius, paint);
        canvas.Restore();
    }
}
