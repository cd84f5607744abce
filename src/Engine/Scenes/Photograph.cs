using SkiaSharp;

namespace Tirovan.Engine;

/// Soft pictures of places, to stand behind other things.
public static class Photograph
{
    /// Soft pictures need few pixels.
    private const float Density = 0.5f;

    /// What the camera of a scene sees that was only made for this; it is gone afterwards.
    public static Picture Take(Scene scene, float blur = 4)
    {
        var area = App.Screen.Visible;
        var info = new SKImageInfo(
            (int)(area.Width * Density), (int)(area.Height * Density), SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var sharp = SKSurface.Create(info);
        sharp.Canvas.Translate(info.Width / 2f, info.Height / 2f);
        sharp.Canvas.Scale(Density);
        scene.View.Draw(new Painter(sharp.Canvas, Density), scene.Camera);
        scene.Close();
        using var world = sharp.Snapshot();
        using var soft = SKSurface.Create(info);
        using var filter = SKImageFilter.CreateBlur(blur * Density, blur * Density, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = filter };
        soft.Canvas.DrawImage(world, 0, 0, SKSamplingOptions.Default, paint);
        return Picture.FromImage(soft.Snapshot(), area);
    }
}
