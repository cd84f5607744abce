using static SDL.SDL3;

namespace Tirovan.Engine;

/// <summary>The system's copy buffer and browser. Without a window the text is only remembered.</summary>
public static class Clipboard
{
    private static string? remembered;

    public static string Text
    {
        get => remembered ?? SDL_GetClipboardText() ?? "";
        set
        {
            if (!SDL_SetClipboardText(value)) remembered = value;
        }
    }

    /// <summary>Opens an address in the player's browser; anything but https is refused.</summary>
    public static bool OpenAddress(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeHttps && SDL_OpenURL(uri.AbsoluteUri);
}
