using SDL;

namespace Tirovan.Engine;

internal static class SdlKeys
{
    private static readonly Dictionary<SDL_Keycode, Key> special = new()
    {
        [SDL_Keycode.SDLK_UP] = Key.Up, [SDL_Keycode.SDLK_DOWN] = Key.Down, [SDL_Keycode.SDLK_LEFT] = Key.Left,
        [SDL_Keycode.SDLK_RIGHT] = Key.Right, [SDL_Keycode.SDLK_RETURN] = Key.Enter, [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
        [SDL_Keycode.SDLK_ESCAPE] = Key.Escape, [SDL_Keycode.SDLK_AC_BACK] = Key.Escape, [SDL_Keycode.SDLK_SPACE] = Key.Space,
        [SDL_Keycode.SDLK_TAB] = Key.Tab, [SDL_Keycode.SDLK_LSHIFT] = Key.Shift, [SDL_Keycode.SDLK_RSHIFT] = Key.Shift,
        [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace, [SDL_Keycode.SDLK_DELETE] = Key.Delete, [SDL_Keycode.SDLK_HOME] = Key.Home,
        [SDL_Keycode.SDLK_END] = Key.End, [SDL_Keycode.SDLK_PAGEUP] = Key.PageUp, [SDL_Keycode.SDLK_PAGEDOWN] = Key.PageDown,
        [SDL_Keycode.SDLK_F1] = Key.F1, [SDL_Keycode.SDLK_F11] = Key.F11,
    };

    /// <summary>Letters go by their place, so that W, A, S and D lie together on every keyboard.</summary>
    public static Key From(SDL_Scancode place, SDL_Keycode code) => (place, code) switch
    {
        ( >= SDL_Scancode.SDL_SCANCODE_A and <= SDL_Scancode.SDL_SCANCODE_Z, _) => Key.A + (int)(place - SDL_Scancode.SDL_SCANCODE_A),
        (_, >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z) => Key.A + (int)(code - SDL_Keycode.SDLK_A),
        (_, >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9) => Key.D0 + (int)(code - SDL_Keycode.SDLK_0),
        _ => special.GetValueOrDefault(code),
    };

    /// <summary>The letter that this keyboard has in the place of the given one.
    /// Names such as "Esc" are the same on all keyboards.</summary>
    public static string NameOf(string key)
    {
        if (key is not [>= 'A' and <= 'Z' and var letter]) return key;
        var code = SDL3.SDL_GetKeyFromScancode(SDL_Scancode.SDL_SCANCODE_A + (letter - 'A'), SDL_Keymod.SDL_KMOD_NONE, true);
        return code is >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z ? $"{(char)('A' + (code - SDL_Keycode.SDLK_A))}" : key;
    }
}
