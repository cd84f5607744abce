/*
 * Colours a canvas that is already scaled to world units, in two separate passes. Dapple scatters
 * patches of sun and shade over a jittered grid; Shine multiplies by the sky colour, softened near
 * lamps, and then adds moonlight, halos and bulbs. Both clip to the lit area if there is one, and
 * put the canvas state back before they end. World heights grow upwards and canvas heights
 * downwards, hence the negated y.
 */
using System.Numerics;
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>Lays the light of the hour over a painted part of the world.</summary>
internal static class TileLight
{
    /// <summary>Large soft patches of sun and shade, so that wide ground is not one even colour.</summary>
    public static void Dapple(SKCanvas canvas, SceneLight light, Rect? litArea, Rect box)
    {
        const float mesh = 6.5f, radius = 5;
        // A transparent Sun leaves out the patches of Shade too.
        if (light.Sun.A == 0) return;
        canvas.Save();
        if (litArea is { } area) canvas.ClipRect(area.ToSkia());
        for (var i = (int)MathF.Floor(box.Left / mesh) - 2; i <= box.Right / mesh + 1; i++)
        for (var k = (int)MathF.Floor(box.Bottom / mesh) - 2; k <= box.Top / mesh + 1; k++)
        {
            // The number depends on the cell alone, so two neighbouring boxes paint a patch on
            // their border alike. As a uint it gives no negative remainders, even for cells below
            // zero.
            var dice = (uint)(i * 73856093 ^ k * 19349663);
            var at = new Vector2(i + dice % 97 / 97f, k + dice / 97 % 89 / 89f) * mesh;
            if (!Rect.Around(at, new(radius * 2, radius * 1.2f)).Overlaps(box)) continue;
            var color = dice % 5 < 3 ? light.Sun : light.Shade;
            using var paint = new SKPaint { IsDither = true };
            paint.Shader = SKShader.CreateRadialGradient(
                new(0, 0), radius, [color.ToSkia(), color.Fade(0).ToSkia()], SKShaderTileMode.Clamp);
            canvas.Save();
            canvas.Translate(at.X, -at.Y);
            canvas.Scale(1, 0.6f);
            canvas.DrawCircle(0, 0, radius, paint);
            canvas.Restore();
        }
        canvas.Restore();
    }

    /// <summary>The light's colour lies over everything; lamps take it away around themselves and on the ground below.</summary>
    public static void Shine(SKCanvas canvas, Still[] order, SceneLight light, Rect? litArea, Rect box)
    {
        if (light.Sky == Color.White) return;
        canvas.Save();
        if (litArea is { } area) canvas.ClipRect(area.ToSkia());
        using var multiply = new SKPaint { BlendMode = SKBlendMode.Modulate };
        // This layer collects factors, not colours to be seen: on Restore it is multiplied with
        // the picture below. A sky channel of 0.3 screened with lamplight of 0.5 becomes 1 - 0.7 *
        // 0.5 = 0.65, so the ground there stays brighter.
        canvas.SaveLayer(multiply);
        canvas.DrawColor(light.Sky.ToSkia());
        if (light.LampsOn)
            foreach (var (at, radius, foot, _) in Lamps(order, box))
            {
                Spot(canvas, at, radius * 1.15f, 1, light.Lamp.Fade(0.95f));
                // Here foot is the lamp's height above the ground. With 2.5 a flat pool of light
                // lands 2.9 below the lamp; from 3.2 on there is none.
                if (foot < 3.2f) Spot(canvas, at - new Vector2(0, foot + 0.4f), radius * 1.6f, 0.45f, light.Lamp.Fade(0.75f));
            }
        canvas.Restore();
        if (light.Moon.A > 0) canvas.DrawColor(light.Moon.ToSkia(), SKBlendMode.Screen);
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
        // LitBounds and not Bounds, because a lamp outside the box can still throw light into it.
        foreach (var still in order)
            if (still.Lamps.Length > 0 && still.LitBounds.Overlaps(box))
                foreach (var lamp in still.Lamps)
                    yield return (still.Position + lamp.Offset, lamp.Radius, lamp.Offset.Y + lamp.Foot, lamp.Bulb);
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
