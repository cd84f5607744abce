using System.Numerics;
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>Runs the program without a window. Time is simulated: a day of the game plays in seconds and always the same way.</summary>
public sealed class HeadlessHost : IDisposable
{
    private readonly SKSurface surface;
    private Painter? painter;

    public HeadlessHost(AppOptions options, int width = 1920, int height = 1080)
    {
        App.Begin(options);
        Background.LoopWaits = true;
        App.Screen.Resize(width, height);
        surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
    }

    public void Run(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * App.StepsPerSecond); frames > 0; frames--)
            Frame();
    }

    /// <summary>Runs one step and one frame without drawing.</summary>
    public void Frame() => App.Advance(1f / App.StepsPerSecond);

    public void Draw()
    {
        surface.Canvas.ResetMatrix();
        FrameStart.Prepare(surface.Canvas, painter ??= new(surface.Canvas, App.Screen.Scale));
        App.Draw(painter);
        surface.Canvas.Restore();
    }

    /// <summary>An action that draws the current picture again as one plain copy. Its time is the least that any frame can cost.</summary>
    public Action Copy()
    {
        var picture = surface.Snapshot();
        return () => surface.Canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default);
    }

    /// <summary>The colour that was last drawn at a point of the world.</summary>
    public Color ColorAt(Vector2 point)
    {
        var at = App.Scenes.Current!.Camera.ToCanvas(point) * App.Screen.Scale;
        using var pixels = surface.PeekPixels();
        var color = pixels.GetPixelColor((int)(App.Screen.Width / 2f + at.X), (int)(App.Screen.Height / 2f - at.Y));
        return new(color.Red, color.Green, color.Blue, color.Alpha);
    }

    public void Shot(string file)
    {
        Draw();
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        App.End();
        surface.Dispose();
    }
}

internal static class FrameStart
{
    /// <summary>Puts 0, 0 into the middle of the window and makes a unit as large as the canvas asks for.</summary>
    public static void Prepare(SKCanvas canvas, Painter painter)
    {
        var screen = App.Screen;
        canvas.Save();
        canvas.Translate(MathF.Round(screen.Width / 2f), MathF.Round(screen.Height / 2f));
        canvas.Scale(screen.Scale);
        painter.Begin(canvas, screen.Scale);
    }
}
