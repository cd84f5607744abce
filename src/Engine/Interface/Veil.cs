using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>A soft, darker picture of the world behind an open window. It is taken once, so a hidden world costs nothing.</summary>
public sealed class Veil
{
    private const int Shrink = 4;
    private const float Seconds = 0.16f;
    private readonly SKPaint paint = new();
    private SKImage? picture;
    private (int Width, int Height, float Darkness) taken;
    private float darkness;
    private bool shown;

    /// <summary>How much the picture covers the world, from 0 to 1.</summary>
    public float Strength { get; private set; }
    public Color Shade { get; set; } = new(0x34, 0x24, 0x5A);

    public void Show(float dark = 0.42f) => (shown, darkness) = (true, dark);
    public void Hide() => shown = false;

    internal void Frame()
    {
        var step = App.Time.Speed > 0 ? App.Time.Delta / Seconds : 1;
        Strength = Math.Clamp(Strength + (shown ? step : -step), 0, 1);
        if (Strength <= 0) Forget();
    }

    internal bool HidesWorld => Strength >= 1 && picture != null && taken == Wanted;

    private (int, int, float) Wanted => (App.Screen.Width, App.Screen.Height, darkness);

    /// <summary>Called when the world has been drawn, or in its place.</summary>
    internal void Draw(SKCanvas canvas)
    {
        if (Strength <= 0) return;
        if (picture == null || taken != Wanted) Take(canvas);
        if (picture == null) return;
        paint.Color = SKColors.White.WithAlpha((byte)(Strength * 255));
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default, paint);
        canvas.Restore();
    }

    internal void Forget()
    {
        picture?.Dispose();
        picture = null;
    }

    private void Take(SKCanvas canvas)
    {
        Forget();
        if (canvas.Surface is not { } surface) return;
        taken = Wanted;
        using var shot = surface.Snapshot();
        using var world = shot.ToRasterImage(ensurePixelData: true);
        var info = new SKImageInfo(taken.Width, taken.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var small = SKSurface.Create(info.WithSize(Math.Max(1, info.Width / Shrink), Math.Max(1, info.Height / Shrink)));
        using var blur = SKImageFilter.CreateBlur(1.6f, 1.6f, SKShaderTileMode.Clamp);
        using var soft = new SKPaint { ImageFilter = blur };
        var linear = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        small.Canvas.DrawImage(world, SKRect.Create(small.Canvas.DeviceClipBounds.Size), linear, soft);
        small.Canvas.DrawColor(Shade.Fade(darkness).ToSkia(), SKBlendMode.SrcOver);
        using var half = small.Snapshot();
        // An opaque picture can be copied in every frame, which is quicker than mixing it with the world
        using var full = SKSurface.Create(info.WithAlphaType(SKAlphaType.Opaque));
        full.Canvas.DrawImage(half, SKRect.Create(info.Width, info.Height), new SKSamplingOptions(SKCubicResampler.Mitchell));
        picture = full.Snapshot();
    }
}
