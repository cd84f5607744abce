using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Keys and the pointer, as the hosts report them. Pointer positions are canvas units, centred, y upwards.</summary>
public sealed class Input
{
    private readonly HashSet<Key> held = [];
    private readonly HashSet<Key> pressed = [];

    internal SecondPress Second { get; } = new();
    public Vector2 Pointer { get; private set; }
    public bool PointerDown { get; private set; }

    /// <summary>Gives the letter that is printed on a key.
    /// Letter keys are known by their place, and keyboards have different letters there.</summary>
    public Func<string, string> NameOf { get; internal set; } = key => key;

    public bool Held(Key key) => held.Contains(key);
    /// <summary>True when the key went down in this frame and nothing has used it yet.</summary>
    public bool Pressed(Key key) => pressed.Contains(key);
    /// <summary>Uses up a key press, so that nothing else reacts to it. Returns false when there was none.</summary>
    public bool Use(Key key) => pressed.Remove(key);

    /// <summary>Where the walking keys point: W, A, S, D or the arrows.</summary>
    public Vector2 Direction
    {
        get
        {
            float Axis(Key minus, Key minus2, Key plus, Key plus2) =>
                (Held(plus) || Held(plus2) ? 1 : 0) - (Held(minus) || Held(minus2) ? 1 : 0);
            var direction = new Vector2(Axis(Key.A, Key.Left, Key.D, Key.Right), Axis(Key.S, Key.Down, Key.W, Key.Up));
            return direction == Vector2.Zero ? direction : Vector2.Normalize(direction);
        }
    }

    /// <summary>To be called when a window opens by itself:
    /// a press in the next moment is ignored, since the player cannot have seen the window yet.</summary>
    public void Surprise() => Second.Surprise();

    public void KeyDown(Key key, bool repeats = false)
    {
        // A key that was already down when a window opened does nothing in it
        if (held.Contains(key) || (repeats && !GoesOn(key))) return;
        // Shift only changes what other keys mean, and F1 is the whole program's, so no window may keep them
        if (key is not (Key.Shift or Key.F1) && App.Scenes.Current is { } scene && scene.Interface.Key(key)) return;
        if (held.Add(key)) pressed.Add(key);
    }

    /// <summary>A key that is held down goes on moving and deleting, but it confirms and opens only once.</summary>
    private static bool GoesOn(Key key) => key is Key.W or Key.A or Key.S or Key.D or (>= Key.Up and <= Key.Right)
        or Key.Tab or Key.Backspace or Key.Delete or Key.PageUp or Key.PageDown;

    public void KeyUp(Key key) => held.Remove(key);
    public void Text(string text) => App.Scenes.Current?.Interface.Text(text);

    public void PointerMove(Vector2 to)
    {
        Pointer = to;
        App.Scenes.Current?.Interface.PointerMove(to);
    }

    public void PointerPress(Vector2 at)
    {
        (Pointer, PointerDown) = (at, true);
        App.Scenes.Current?.PointerPress(at);
    }

    public void PointerRelease(Vector2 at)
    {
        (Pointer, PointerDown) = (at, false);
        App.Scenes.Current?.Interface.PointerRelease(at);
    }

    public void Wheel(float by) => App.Scenes.Current?.Interface.Wheel(Pointer, by);

    /// <summary>Lost focus: nothing stays pressed.</summary>
    public void ReleaseAll()
    {
        held.Clear();
        pressed.Clear();
        App.Scenes.Current?.Interface.LetGo();
        PointerDown = false;
    }

    internal void EndFrame() => pressed.Clear();
}

public enum Key
{
    None, A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9,
    Up, Down, Left, Right, Enter, Escape, Space, Tab, Shift, Backspace, Delete, Home, End, PageUp, PageDown, F1, F11, Paste,
    /// <summary>The pointer's second button.</summary>
    Second,
}
