using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>Pictures of places, to be used as backgrounds.</summary>
public static class Photograph
{
    /// <summary>A picture of what the scene's camera sees. The scene is closed afterwards, so it must be made only for this.</summary>
    public static Picture Take(Scene scene, float blur)
    {
        // Soft pictures need few pixels
        var (area, density) = (App.Screen.Visible, blur > 0 ? 0.5f : App.Screen.Scale);
        var info = new SKImageInfo(
            (int)(area.Width * density), (int)(area.Height * density), SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var sharp = SKSurface.Create(info);
        sharp.Canvas.Translate(info.Width / 2f, info.Height / 2f);
        sharp.Canvas.Scale(density);
        scene.View.Draw(new Painter(sharp.Canvas, density), scene.Camera);
        scene.Close();
        if (blur == 0) return Picture.FromImage(sharp.Snapshot(), area);
        using var world = sharp.Snapshot();
        using var soft = SKSurface.Create(info);
        using var filter = SKImageFilter.CreateBlur(blur * density, blur * density, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = filter };
        soft.Canvas.DrawImage(world, 0, 0, SKSamplingOptions.Default, paint);
        return Picture.FromImage(soft.Snapshot(), area);
    }
}
