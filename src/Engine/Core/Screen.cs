using System.Numerics;

namespace Tirovan.Engine;

/// <summary>The canvas of 1920 x 1080 in the middle of the window, and how large its units are in pixels.</summary>
public sealed class Screen
{
    public const float CanvasWidth = 1920, CanvasHeight = 1080;

    public int Width { get; private set; } = 1920;
    public int Height { get; private set; } = 1080;
    /// <summary>Pixels per canvas unit.</summary>
    public float Scale { get; private set; } = 1;
    /// <summary>All that can be seen, in canvas units; a wide or tall window shows more than the canvas.</summary>
    public Rect Visible { get; private set; } = Rect.Around(Vector2.Zero, new(CanvasWidth, CanvasHeight));

    /// <summary>True when the game fills the whole display, false when it has a window.</summary>
    public bool IsFull
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            FullChanged?.Invoke();
        }
    }

    public event Action? FullChanged;

    public void Resize(int width, int height)
    {
        if (width <= 0 || height <= 0 || (width == Width && height == Height)) return;
        (Width, Height) = (width, height);
        Scale = Math.Min(width / CanvasWidth, height / CanvasHeight);
        Visible = Rect.Around(Vector2.Zero, new(width / Scale, height / Scale));
    }

    public Vector2 FromPixels(float x, float y) => new((x - Width / 2f) / Scale, (Height / 2f - y) / Scale);
}
