using System.Numerics;

namespace Tirovan.Engine;

/// <summary>The interface of a scene in four layers, and how pointer and keys find their widget.</summary>
public sealed class Interface
{
    private const float DragDistance = 12, FadeSeconds = 0.12f;
    private readonly Widget root = new() { Size = new(Screen.CanvasWidth * 4, Screen.CanvasHeight * 4) };
    private Widget? pressed, hovered, fading;
    private Vector2 pressPoint;
    private bool pulled, pointerRests;
    /// <summary>The frame in which E or the space bar has opened a field.</summary>
    private long openedAt = -1;

    public Interface()
    {
        Widget Layer(string name) => root.Add(new Widget { Name = name, Size = new(Screen.CanvasWidth, Screen.CanvasHeight) });
        (Hud, Popups, Notices, Cover) = (Layer("hud"), Layer("popups"), Layer("notices"), Layer("cover"));
    }

    /// <summary>The soft, dark picture of the world behind an open window. The heads-up display fades out behind it, too.</summary>
    public Veil Veil { get; } = new();
    public Widget Hud { get; }
    public Widget Popups { get; }
    public Widget Notices { get; }
    /// <summary>Fades and black screens, in front of everything else.</summary>
    public Widget Cover { get; }

    /// <summary>The widget that gets the keys first.</summary>
    public Widget? Focus
    {
        get;
        set
        {
            if (field == value) return;
            if (field != null) field.IsFocused = false;
            field = value;
            if (field != null) field.IsFocused = true;
        }
    }
    /// <summary>True while the player uses the keyboard. Only then is the focus marked.</summary>
    public static bool ShowsFocus { get; private set; }
    public Widget? Dragged { get; private set; }
    /// <summary>What the pointer holds down. It may become a click or a drag.</summary>
    public Widget? Held => pressed is { IsAlive: true } ? pressed : null;
    public IEnumerable<Widget> All => root.Tree();

    /// <summary>The widget that would be pressed at a point of the canvas, or null.</summary>
    public Widget? At(Vector2 point) => root.Hit(point, static w => w.TakesPointer);

    public bool PointerPress(Vector2 at)
    {
        pointerRests = false;
        // The player is already leaving, so a second press must not do anything else
        if (App.Scenes.IsLoading) return true;
        var hit = root.Hit(at, static w => w.TakesPointer);
        var pause = hit is Window { IsReadOn: true } ? SecondPress.Expected : IsInWindow(hit) ? SecondPress.Ahead : SecondPress.Behind;
        if (!App.Input.Second.IsMeant(Engine.Key.None, at, pause, hit != null)) return true;
        ShowsFocus = false;
        // Whoever writes can go on after a click on something else
        if (!IsWriting || hit is null or TextField) Focus = hit is { MayFocus: true } ? hit : null;
        if (hit == null) return false;
        (pressed, pressPoint, pulled) = (hit, at, false);
        hit.IsPressed = hit.Enabled;
        Try(hit, () => hit.PressedAt(hit.FromCanvas(at)));
        return true;
    }

    public void PointerMove(Vector2 at)
    {
        pointerRests = false;
        if (Dragged == null && pressed is { IsAlive: true } held && (pulled || Vector2.Distance(at, pressPoint) > DragDistance))
            Try(held, () => PullOrDrag(held, at));
        Hover(at);
    }

    private void PullOrDrag(Widget held, Vector2 at)
    {
        Pull(held, at);
        if (pulled || held is not { Draggable: true, Enabled: true }) return;
        Dragged = held;
        held.IsPressed = false;
        held.StartDrag();
    }

    /// <summary>Offers a pull to the held widget and then to its parents, so that a list scrolls when the player pulls at a button in it.
    /// A pull that none of them uses may become a drag.</summary>
    private void Pull(Widget held, Vector2 at)
    {
        for (var widget = held; widget != null; widget = widget.Parent)
        {
            if (!widget.Pulled(widget.FromCanvas(pressPoint), widget.FromCanvas(at))) continue;
            pulled = true;
            held.IsPressed = false;
            return;
        }
    }

    public void PointerRelease(Vector2 at)
    {
        var (held, dragged) = (pressed, Dragged);
        (pressed, Dragged) = (null, null);
        if (held != null) Try(held, () => Release(held, dragged, at));
    }

    private void Release(Widget held, Widget? dragged, Vector2 at)
    {
        held.IsPressed = false;
        held.Released();
        if (dragged is { IsAlive: true })
        {
            var target = root.Hit(at, w => w != dragged && w.Accepts?.Invoke(dragged) == true);
            target?.Receive(dragged);
            dragged.EndDrag(target);
        }
        else if (held is { IsAlive: true, Enabled: true } && !pulled && root.Hit(at, static w => w.TakesPointer) == held)
            held.Click();
    }

    public void Wheel(Vector2 at, float by)
    {
        for (var widget = root.Hit(at, static w => w.TakesPointer); widget != null; widget = widget.Parent)
            if (Try(widget, () => widget.Wheel(by))) return;
    }

    /// <summary>Returns true when a widget uses the key. E and the space bar also write a letter, which does not belong into a field that they
    /// have just opened.</summary>
    public bool Key(Key key)
    {
        var before = Focus;
        var isUsed = Give(key);
        if (key is <= Engine.Key.D9 or Engine.Key.Space && Focus != before && IsWriting) openedAt = App.Time.FrameCount;
        return isUsed;
    }

    /// <summary>Gives a key to the focused widget first, then to the others from front to back.</summary>
    private bool Give(Key key)
    {
        if (App.Scenes.IsLoading) return true;
        pointerRests = true;
        var front = root.Tree().OfType<Window>().LastOrDefault(static w => w is { HoldsKeys: true, VisibleInTree: true });
        // Behind a black screen a window can be neither seen nor clicked
        var cover = Cover.Children.LastOrDefault(static w => w.Visible);
        if (front != null && cover is { Blocks: true } && !cover.Tree().Contains(front)) return true;
        // A widget behind the front window cannot keep the focus
        if (Focus != null && front != null && !front.Tree().Contains(Focus)) Focus = null;
        var meaning = InWindows(key);
        if (!App.Input.Second.IsMeant(key, Vector2.Zero, PauseBefore(meaning, front))) return true;
        if (front != null && !IsWriting) key = meaning;
        if (Focus is { VisibleInTree: true } focus && Try(focus, () => focus.Key(key))) return true;
        return Offer(root, key);
    }

    /// <summary>In windows W, A, S and D work like the arrows, and E and the space bar like Enter.</summary>
    private static Key InWindows(Key key) => key switch
    {
        Engine.Key.W => Engine.Key.Up,
        Engine.Key.A => Engine.Key.Left,
        Engine.Key.S => Engine.Key.Down,
        Engine.Key.D => Engine.Key.Right,
        Engine.Key.E or Engine.Key.Space => Engine.Key.Enter,
        _ => key,
    };

    /// <summary>The seconds for which a second press of a key is ignored after something new has appeared. Only letters, Enter and Escape
    /// can come too early. Repeated Escape closes all open windows, but does not go on to leave the game.</summary>
    private double PauseBefore(Key key, Window? front)
    {
        if (key is >= Engine.Key.A and <= Engine.Key.Z) return SecondPress.Ahead;
        if (key is not (Engine.Key.Enter or Engine.Key.Escape)) return SecondPress.Expected;
        if (front == null) return key == Engine.Key.Escape ? SecondPress.Leaving : SecondPress.Behind;
        if (key == Engine.Key.Escape) return SecondPress.Expected;
        if (front.AwaitsAnswer) return SecondPress.Behind;
        return front.IsReadOn && Focus is not { VisibleInTree: true } ? SecondPress.Expected : SecondPress.AheadOfKeys;
    }

    private bool IsWriting => Focus is TextField { VisibleInTree: true };

    private static bool IsInWindow(Widget? widget)
    {
        while (widget is not (null or Window { HoldsKeys: true })) widget = widget.Parent;
        return widget != null;
    }

    /// <summary>Moves the keyboard focus to a widget and scrolls it into view.</summary>
    public void FocusByKey(Widget widget)
    {
        ShowsFocus = true;
        Hover(null);
        Focus = widget;
        widget.ShowInLists();
    }

    public void Text(string text)
    {
        if (Focus is { VisibleInTree: true } focus && App.Time.FrameCount != openedAt) Try(focus, () => focus.Typed(text));
    }

    private static bool Offer(Widget widget, Key key)
    {
        if (!widget.Visible) return false;
        for (var i = widget.Children.Count - 1; i >= 0; i--)
            if (i < widget.Children.Count && Offer(widget.Children[i], key)) return true;
        return Try(widget, () => widget.Key(key));
    }

    private static void Try(Widget widget, Action turn) => Try(widget, () =>
    {
        turn();
        return true;
    });

    /// <summary>Runs a widget's reaction to the player.
    /// When it fails, only the widget's window closes, and no other widget gets the same key or click.</summary>
    private static bool Try(Widget widget, Func<bool> turn)
    {
        try
        {
            return turn();
        }
        catch (Exception e)
        {
            Fault.Close(widget, e);
            return true;
        }
    }

    private void Hover(Vector2 at) => Hover(root.Hit(at, static w => w.TakesPointer));

    private void Hover(Widget? now)
    {
        if (now == hovered) return;
        if (hovered != null) hovered.IsHovered = false;
        if (now != null) now.IsHovered = true;
        hovered = now;
    }

    internal void Frame()
    {
        root.Frame();
        Veil.Frame();
        // Lists move under a pointer that stands still, so it is checked in every frame, unless the player uses the keyboard
        if (!pointerRests) Hover(App.Input.Pointer);
        else if (hovered is { IsAlive: false }) Hover(null);
        if (Focus is { IsAlive: false } gone)
        {
            Focus = ShowsFocus ? Successor(gone) : null;
            if (Focus != null) App.Input.Second.Change();
        }
        if (fading != null && (fading.Opacity -= App.Time.Delta / FadeSeconds) <= 0) fading = null;
    }

    /// <summary>The widget that takes over the focus when a list is filled anew: the one nearest to the old place, or null.</summary>
    private static Widget? Successor(Widget gone)
    {
        var list = gone;
        for (; list is { IsAlive: false }; list = list.Parent)
            if (list is Window) return null;
        var place = gone.ToCanvas(Vector2.Zero);
        return list?.Places().MinBy(widget => Vector2.DistanceSquared(widget.ToCanvas(Vector2.Zero), place));
    }

    internal void SeeOff(Widget window) => fading = window;

    internal void Draw(Painter painter)
    {
        Veil.Draw(painter.Canvas);
        painter.Push(Vector2.Zero, opacity: 1 - Veil.Strength);
        if (Veil.Strength < 1) Hud.Draw(painter);
        painter.Pop();
        Popups.Draw(painter);
        fading?.Draw(painter);
        Notices.Draw(painter);
        Cover.Draw(painter);
    }

    /// <summary>The pointer is taken away: nothing is clicked, and what was dragged goes back to its place.</summary>
    internal void LetGo()
    {
        var (held, dragged) = (pressed, Dragged);
        (pressed, Dragged) = (null, null);
        held?.IsPressed = false;
        held?.Released();
        if (dragged is { IsAlive: true }) dragged.EndDrag(null);
    }

    internal void Close()
    {
        LetGo();
        Focus = null;
        Veil.Forget();
        root.Remove();
    }
}
