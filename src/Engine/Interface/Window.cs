using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A part of the interface that has the keyboard for itself: Tab and arrows move the focus,
/// Enter confirms, Escape goes back.</summary>
public class Window : Widget
{
    private readonly CancellationTokenSource closed = new();
    private Widget? focusBefore;

    public event Action? Back;
    /// <summary>Called when Enter is pressed and no widget uses it. Without a handler, Enter sets the focus on the first choice.</summary>
    public event Action? Confirmed;

    /// <summary>Cancelled when the window closes.</summary>
    public CancellationToken Alive => closed.Token;

    /// <summary>Starts work that ends with this window.</summary>
    public void Run(Func<CancellationToken, Task> work) => Wait.Run(async () =>
    {
        try
        {
            await work(Alive);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Fault.Close(this, e);
        }
    });

    /// <summary>Runs some work of this window. When it fails, the window closes.</summary>
    public void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            Fault.Close(this, e);
        }
    }

    protected internal override void Added() => Change();

    /// <summary>The short animation with which a window opens.</summary>
    protected virtual void Appear()
    {
        const float seconds = 0.18f;
        App.Tweens.Run(this, 0, 1, seconds, share => Opacity = share);
        App.Tweens.Run(this, 0.9f, 1, seconds, share => Scale = share, Ease.OutBack);
    }

    protected override void Removed()
    {
        closed.Cancel();
        Change();
        if (focusBefore is { VisibleInTree: true } && App.Scenes.Current is { Interface: { Focus: not { IsAlive: true } } all })
            all.Focus = focusBefore;
    }

    /// <summary>Moves the keyboard focus into this window. It goes back to its old place when the window closes.</summary>
    public void TakeFocus(Widget? first = null)
    {
        if (App.Scenes.Current is not { Interface: var all }) return;
        App.Input.Second.Change();
        focusBefore ??= all.Focus;
        all.Focus = first ?? (Interface.ShowsFocus ? First(Places()) : null);
    }

    /// <summary>Closes the window after an error in it. `CanGiveUp` is false for windows that the player cannot do without.</summary>
    protected internal virtual void GiveUp() => Remove();
    protected internal virtual bool CanGiveUp => true;

    /// <summary>True when the world behind never gets a key, not even one that this window does not use.</summary>
    protected internal virtual bool HoldsKeys => true;

    /// <summary>True when a press here only reads on, so that no press can come too early.</summary>
    protected internal virtual bool IsReadOn => false;

    /// <summary>True when a talk has come to its question. A hand that hurries through the talk rests before it means an answer.</summary>
    protected internal virtual bool AwaitsAnswer => false;

    /// <summary>To be called when the window's content changes.
    /// The player has not seen it yet, so a hasty second press is ignored.</summary>
    protected void Change()
    {
        if (HoldsKeys) App.Input.Second.Change();
    }

    protected internal override bool Key(Key key)
    {
        if (key == Engine.Key.Escape && Back != null) Back();
        else if (key == Engine.Key.Enter && Confirmed != null) Confirmed();
        else if (key == Engine.Key.Enter && HoldsKeys && App.Scenes.Current?.Interface.Focus is not { VisibleInTree: true }) Step(1);
        else if (Direction(key) is { } direction) Move(direction);
        else if (key == Engine.Key.Tab) Step(App.Input.Held(Engine.Key.Shift) ? -1 : 1);
        return HoldsKeys;
    }

    private static Vector2? Direction(Key key) => key switch
    {
        Engine.Key.Up => new(0, 1),
        Engine.Key.Down => new(0, -1),
        Engine.Key.Left => new(-1, 0),
        Engine.Key.Right => new(1, 0),
        _ => null,
    };

    /// <summary>Sets the focus on the first choice. Returns false when there is nothing to choose.</summary>
    protected bool ShowFirst()
    {
        if (!Places().Exists(place => !place.FocusLast)) return false;
        Step(1);
        return true;
    }

    /// <summary>Lets Enter press this button.
    /// While the button cannot be pressed, Enter sets the focus on the first choice instead.</summary>
    protected void Confirm(Widget? button)
    {
        if (button is { CanClick: true }) button.Press();
        else ShowFirst();
    }

    private void Step(int by)
    {
        var places = Places();
        if (places.Count == 0 || App.Scenes.Current is not { } scene) return;
        var now = scene.Interface.Focus is { } focus ? places.IndexOf(focus) : -1;
        scene.Interface.FocusByKey(now >= 0 ? places[(now + by + places.Count) % places.Count] : by < 0 ? places[^1] : First(places)!);
    }

    private static Widget? First(List<Widget> places) => places.Where(place => place is { Emphasis: > 0, FocusLast: false })
        .GroupBy(place => place.Emphasis).OrderByDescending(group => group.Key).FirstOrDefault(group => group.Count() == 1)?.First()
        ?? places.FirstOrDefault();

    /// <summary>Moves the focus to the nearest widget in a direction, measured from edge to edge. Distance to the side counts more than
    /// distance ahead, and widgets too far to the side are left out.</summary>
    private void Move(Vector2 direction)
    {
        if (App.Scenes.Current is not { } scene) return;
        var places = Places().FindAll(static place => !place.IsPassedBy);
        if (scene.Interface.Focus is not { VisibleInTree: true } focus)
        {
            // Whoever reads on does not mean the button beside the words
            if (First(places) is not { } first || (IsReadOn && first.FocusLast)) return;
            scene.Interface.FocusByKey(first);
            // A yellow button looks chosen already, so that the arrow leads on from it
            if (first.Emphasis == 0 || places.Count(place => place.Emphasis == first.Emphasis) > 1) return;
            focus = first;
        }
        var from = focus.OnCanvas;
        var next = places.Select(widget => (Widget: widget, Box: widget.OnCanvas))
            .Where(place => IsAhead(from, place.Box, direction))
            .OrderBy(place => Distance(from, place.Box, direction)).FirstOrDefault().Widget;
        if (next != null) scene.Interface.FocusByKey(next);
    }

    private static bool IsAhead(Rect from, Rect to, Vector2 direction)
    {
        var ahead = Vector2.Dot(to.Center - from.Center, direction);
        return ahead > 1 && Vector2.Dot(Gap(from, to), Vector2.One - Vector2.Abs(direction)) <= ahead * 2;
    }

    private static Vector2 Gap(Rect from, Rect to) =>
        Vector2.Max(Vector2.Zero, Vector2.Abs(to.Center - from.Center) - (from.Size + to.Size) / 2);

    private static float Distance(Rect from, Rect to, Vector2 direction)
    {
        var (way, gap) = (Vector2.Abs(to.Center - from.Center), Gap(from, to));
        var (ahead, aside) = (Vector2.Abs(direction), Vector2.One - Vector2.Abs(direction));
        // Of several equally near widgets, the one straight ahead comes first
        return Vector2.Dot(gap, ahead) + Vector2.Dot(gap, aside) * 2.5f + Vector2.Dot(way, ahead) * 0.1f + Vector2.Dot(way, aside) * 0.2f;
    }
}
