/*
 * Gives WindowHost two ways to show a frame behind one interface: Skia drawing through OpenGL, or
 * into memory that is copied to the window. Resize must come before the first use of Canvas and
 * replaces the canvas each time, so callers must not keep an old one. Neither class owns the
 * window; the host destroys it after disposing the surface.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Tirovan.Engine;

/// <summary>Where a window's frames are drawn.</summary>
internal interface IWindowSurface : IDisposable
{
    SKCanvas Canvas { get; }
    /// <summary>True when `Present` does not wait for the display.</summary>
    bool ShowsAtOnce { get; }
    void Resize(int width, int height);
    void Present();
}

internal sealed unsafe class GlSurface : IWindowSurface
{
    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* gl;
    private readonly GRContext context;
    private SKSurface? surface;
    private GRBackendRenderTarget? target;

    private GlSurface(SDL_Window* window, SDL_GLContextState* gl, GRContext context)
    {
        this.window = window;
        this.gl = gl;
        this.context = context;
    }

    public SKCanvas Canvas => surface!.Canvas;
    public bool ShowsAtOnce { get; private init; }

    /// <summary>Null when the machine has no usable OpenGL.</summary>
    public static GlSurface? TryCreate(SDL_Window* window)
    {
        // The variable forces the memory surface even where OpenGL works.
        if (window == null || Environment.GetEnvironmentVariable("TIROVAN_GL") == "off") return null;
        var gl = SDL_GL_CreateContext(window);
        if (gl == null) return null;
        // Skia asks for EGL functions too, and crashes when the GLX driver answers with something
        using var api = GRGlInterface.Create(name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        var context = api == null ? null : GRContext.CreateGl(api);
        if (context == null)
        {
            // The caller destroys this window next, so the context must not be left behind.
            SDL_GL_DestroyContext(gl);
            return null;
        }
        // Works only because SDL_GL_CreateContext has made the new context current.
        var describe = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        Machine.Graphics = $"{PtrToStringUTF8(describe(0x1F00 /* GL_VENDOR */))} {PtrToStringUTF8(describe(0x1F01 /* GL_RENDERER */))}";
        // SDL returns false when it cannot set the wait for the display; the host then paces the
        // frames itself.
        return new(window, gl, context) { ShowsAtOnce = !SDL_GL_SetSwapInterval(1) };
    }

    public void Resize(int width, int height)
    {
        surface?.Dispose();
        target?.Dispose();
        // Wraps framebuffer 0, the window's own, with no multisampling and 8 stencil bits. OpenGL
        // counts rows from the bottom, hence the origin in the next line.
        target = new(width, height, 0, 8, new GRGlFramebufferInfo(0, 0x8058 /* GL_RGBA8 */));
        surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    public void Present()
    {
        // Skia collects its drawing; it must reach OpenGL before the buffers are swapped.
        context.Flush();
        SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        // Skia frees its OpenGL objects here, so the OpenGL context may only go afterwards.
        context.Dispose();
        SDL_GL_DestroyContext(gl);
    }
}

internal sealed unsafe class RasterSurface(SDL_Window* window) : IWindowSurface
{
    private SKSurface? surface;

    public SKCanvas Canvas => surface!.Canvas;
    public bool ShowsAtOnce => true;

    public void Resize(int width, int height)
    {
        surface?.Dispose();
        surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
    }

    public void Present()
    {
        // Fetched for each frame, because SDL drops the old window surface when the size changes.
        var shown = SDL_GetWindowSurface(window);
        if (shown == null) return;
        using var pixels = surface!.PeekPixels();
        // The two sizes can differ for a moment during resizing. With 1280 x 720 drawn and a
        // window of 1000 x 700, only 1000 x 700 is copied, so neither buffer is overrun.
        SDL_ConvertPixels(Math.Min(shown->w, pixels.Width), Math.Min(shown->h, pixels.Height), SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888,
            pixels.GetPixels(), pixels.RowBytes, shown->format, shown->pixels, shown->pitch);
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose() => surface?.Dispose();
}
