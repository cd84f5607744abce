/*
 * Connects SDL to the engine: the constructor starts App, opens a window with an OpenGL or a plain
 * memory surface, and Run then repeats one turn until App.QuitRequested. A turn passes the waiting
 * events through Handle to App.Input and App.Screen, advances the game by the time that has gone
 * by, and draws and presents a frame if the window can be seen. Window size and full screen are
 * kept in App.Preferences. Dispose must come after Run, since it saves the size and then takes
 * everything down.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tirovan.Engine;

/// <summary>The real window: SDL's events go in, frames come out as fast as the display shows them.</summary>
public sealed unsafe class WindowHost : IDisposable
{
    /// <summary>
    /// Keys in the preferences; renaming one loses the player's stored choice.
    /// </summary>
    private const string FullScreen = "FULL_SCREEN", LastWidth = "WINDOW_WIDTH", LastHeight = "WINDOW_HEIGHT";
    /// <summary>In a smaller window the words could not be read.</summary>
    private const int SmallestWidth = 640, SmallestHeight = SmallestWidth * 9 / 16;
    /// <summary>Milliseconds between two turns of the loop while the window cannot be seen.</summary>
    private const int UnseenTurn = 30;
    /// <summary>
    /// One of these flags is enough to stop both drawing and game time.
    /// </summary>
    private const SDL_WindowFlags Unseen =
        SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;
    /// <summary>
    /// Set by OpenWindow, and replaced in the constructor when CreateRaster has to open another
    /// window.
    /// </summary>
    private readonly SDL_Window* window;
    private readonly IWindowSurface surface;
    private readonly Painter painter;

    public WindowHost(string title, AppOptions options)
    {
        // Comes first because OpenWindow already reads App.Preferences.
        App.Begin(options);
        App.Input.NameOf = SdlKeys.NameOf;
        Background.LoopWaits = false;
        // Otherwise closing the window looks the same as the system ending all programs
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException($"No display: {SDL_GetError()}");
        window = OpenWindow(title, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        // A failed OpenWindow needs no check here: TryCreate returns null for a null window, and
        // CreateRaster then tries again without OpenGL.
        surface = (IWindowSurface?)GlSurface.TryCreate(window) ?? CreateRaster(title, ref window);
        SDL_SetWindowMinimumSize(window, SmallestWidth, SmallestHeight);
        // The surface has no canvas before its first Resize, so this must run before the painter
        // is made.
        Resize();
        painter = new(surface.Canvas, App.Screen.Scale);
        SDL_StartTextInput(window);
        // Attached before the stored state is set, so that a change raised by the next line
        // already reaches FillDisplay.
        App.Screen.FullChanged += FillDisplay;
        App.Screen.IsFull = App.Preferences.Get(FullScreen, 0) == 1;
        App.Sound.Open(new SdlOutput());
    }

    /// <summary>Shows a message in a system window, for when the game's own window cannot show it.</summary>
    public static void Tell(string title, string message)
    {
        // Zero-width spaces tell the game where it may break Thai lines; some systems change the order of the words at them
        message = message.Replace("\u200B", "");
        Console.Error.WriteLine(message);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, title, message, null);
    }

    public void Run()
    {
        // Sent when the computer shuts down: the window's size is saved then, too
        using var ending = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal =>
        {
            // Cancels the system's default handling, which would end the process at once. The loop
            // sees the request to quit and returns, so the owner can still call Dispose.
            signal.Cancel = true;
            App.Quit();
        });
        var last = Stopwatch.GetTimestamp();
        while (!App.QuitRequested)
        {
            SDL_Event e;
            while (SDL_PollEvent(&e)) Handle(e);
            var now = Stopwatch.GetTimestamp();
            // Time stands still while the window cannot be seen
            App.Advance(IsSeen ? (float)Stopwatch.GetElapsedTime(last, now).TotalSeconds : 0);
            last = now;
            // The start of the turn goes along so that Show can count events and game step into
            // the frame's time.
            if (IsSeen) Show(now);
            else Thread.Sleep(UnseenTurn);
        }
    }

    private bool IsSeen => (SDL_GetWindowFlags(window) & Unseen) == 0;

    private void Show(long turnBegan)
    {
        // Prepare saves the canvas state and moves the origin; the Restore below undoes that, or
        // the shifts would add up from frame to frame. The canvas is fetched anew because Resize
        // replaces it.
        FrameStart.Prepare(surface.Canvas, painter);
        App.Draw(painter);
        surface.Canvas.Restore();
        surface.Present();
        // Without a wait for the display the loop would use a whole processor core, so the turn is
        // filled up to about 16 ms. After 6.4 ms of work it sleeps 9 ms; from 15 ms on it does not
        // sleep.
        if (surface.ShowsAtOnce && Stopwatch.GetElapsedTime(turnBegan) is { TotalMilliseconds: < 15 } spent)
            Thread.Sleep((int)(16 - spent.TotalMilliseconds));
    }

    private static SDL_Window* OpenWindow(string title, SDL_WindowFlags how)
    {
        // Stays zero when SDL cannot tell the bounds; the width is then 1280.
        SDL_Rect room = default;
        SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room);
        // The largest 16:9 window that leaves some room, but not larger than the drawings are meant for
        var width = room.w > 0 ? Math.Clamp(Math.Min(room.w * 9 / 10, room.h * 16 / 10), SmallestWidth, 1920) : 1280;
        // Zero stands for no stored size and fails the test against the smallest size below. With
        // unknown bounds a stored size is refused too.
        var (lastWidth, lastHeight) = (App.Preferences.Get(LastWidth, 0), App.Preferences.Get(LastHeight, 0));
        // A usable area of 1920 x 1040 gives the smaller of 1728 and 1664 as width, and so 1664 x
        // 936.
        var height = width * 9 / 16;
        // On a smaller display the last window would not fit
        if (lastWidth >= SmallestWidth && lastHeight >= SmallestHeight && lastWidth <= room.w && lastHeight <= room.h)
            (width, height) = (lastWidth, lastHeight);
        how |= SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        return SDL_CreateWindow(title, width, height, how);
    }

    /// <summary>
    /// Needs a live window and open preferences. The size is in window units, as SDL_CreateWindow
    /// takes it, not in pixels. In full screen nothing is stored, so the size of the normal window
    /// survives.
    /// </summary>
    private void RememberSize()
    {
        int width, height;
        if (App.Screen.IsFull || !SDL_GetWindowSize(window, &width, &height)) return;
        App.Preferences.Set(LastWidth, width);
        App.Preferences.Set(LastHeight, height);
    }

    /// <summary>
    /// Swaps the window for one without the OpenGL flag. It is passed by reference so that the
    /// host's field follows and does not keep the destroyed one.
    /// </summary>
    private static RasterSurface CreateRaster(string title, ref SDL_Window* window)
    {
        Log.Info("Drawing without OpenGL");
        if (window != null) SDL_DestroyWindow(window);
        window = OpenWindow(title, 0);
        if (window == null) throw new InvalidOperationException($"No window: {SDL_GetError()}");
        return new(window);
    }

    private void Handle(SDL_Event e)
    {
        switch (e.Type)
        {
            // With the hint set in the constructor, closing the window does not lead here by
            // itself, so this quits without asking App.MayClose.
            case SDL_EventType.SDL_EVENT_QUIT:
                App.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                if (App.MayClose()) App.Quit();
                else ComeToFront();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Resize();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                // The key-up events of keys still held go to another window, so without this they
                // would stay pressed.
                App.Input.ReleaseAll();
                App.TellFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                App.TellFocus(true);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                KeyDown(e.key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                App.Input.KeyUp(SdlKeys.From(e.key.scancode, e.key.key));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                App.Input.Text(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                App.Input.PointerMove(Point(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.button == 1:
                App.Input.PointerPress(Point(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.button == 1:
                App.Input.PointerRelease(Point(e.button.x, e.button.y));
                break;
            // The right button is treated as a key, so it carries no position of its own.
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.button == 3:
                App.Input.KeyDown(Key.Second);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.button == 3:
                App.Input.KeyUp(Key.Second);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                App.Input.Wheel(e.wheel.y);
                break;
        }
    }

    /// <summary>Shows the window when the game asks a question before it closes, since the window may be minimised.</summary>
    private void ComeToFront()
    {
        // Only a minimised window is restored, since SDL_RestoreWindow would also shrink a
        // maximised one.
        if ((SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0) SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    private void FillDisplay()
    {
        SDL_SetWindowFullscreen(window, App.Screen.IsFull);
        // At start this stores the value just read, which Preferences.Set skips without a write.
        App.Preferences.Set(FullScreen, App.Screen.IsFull ? 1 : 0);
    }

    private void KeyDown(SDL_KeyboardEvent e)
    {
        var key = SdlKeys.From(e.scancode, e.key);
        var control = (e.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        var alt = (e.mod & SDL_Keymod.SDL_KMOD_ALT) != 0;
        // Both ways to switch full screen are used up here and do not reach App.Input. Repeats are
        // ignored, or a held key would flip the window back and forth.
        if (key == Key.F11 || (key == Key.Enter && alt))
        {
            if (!e.repeat) App.Screen.IsFull = !App.Screen.IsFull;
        }
        else if (e.key == SDL_Keycode.SDLK_V && control) App.Input.Text(Clipboard.Text);
        else App.Input.KeyDown(key, e.repeat);
    }

    private System.Numerics.Vector2 Point(float x, float y)
    {
        // SDL reports the pointer in window units, while the screen counts pixels: at density 2, x
        // = 300 becomes 600.
        var density = SDL_GetWindowPixelDensity(window);
        return App.Screen.FromPixels(x * density, y * density);
    }

    private void Resize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        App.Screen.Resize(width, height);
        // Uses the size that App.Screen now holds, so that the two agree.
        surface.Resize(App.Screen.Width, App.Screen.Height);
    }

    /// <summary>
    /// The order matters: the size is read while window and preferences still exist, and the
    /// surface goes before the window it draws to.
    /// </summary>
    public void Dispose()
    {
        RememberSize();
        App.End();
        surface.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }
}
