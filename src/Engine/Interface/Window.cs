using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A part of the interface that has the keyboard for itself: Tab and arrows move the focus,
/// Enter and the space bar confirm, Escape goes back.</summary>
public class Window : Widget
{
    private readonly CancellationTokenSource closed = new();
    private Widget? focusBefore;

    public event Action? Back;
    /// <summary>Enter or the space bar, while the focus is nowhere. Where nothing is to be confirmed, it shows the first choice.</summary>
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

    /// <summary>Does something in this window's name: when it fails, the window closes.</summary>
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

    protected override void Removed()
    {
        closed.Cancel();
        if (focusBefore is { VisibleInTree: true } && App.Scenes.Current is { Interface: { Focus: not { IsAlive: true } } all })
            all.Focus = focusBefore;
    }

    /// <summary>Takes the keyboard from whatever lies behind; it has it again when this window closes.</summary>
    public void TakeFocus(Widget? first = null)
    {
        if (App.Scenes.Current is not { Interface: var all }) return;
        focusBefore ??= all.Focus;
        all.Focus = first ?? (Interface.ShowsFocus ? Places().FirstOrDefault() : null);
    }

    /// <summary>Something in the window has failed, and it closes. What the player could not do without stays.</summary>
    protected internal virtual void GiveUp() => Remove();
    protected internal virtual bool CanGiveUp => true;

    /// <summary>Whether keys that mean nothing here stay hidden from the world behind.</summary>
    protected internal virtual bool HoldsKeys => true;

    protected internal override bool Key(Key key)
    {
        if (key == Engine.Key.Escape && Back != null) Back();
        else if (key is Engine.Key.Enter or Engine.Key.Space && Confirmed != null) Confirmed();
        else if (key is Engine.Key.Enter or Engine.Key.Space && HoldsKeys && App.Scenes.Current?.Interface.Focus is not { VisibleInTree: true }) Step(1);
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

    private void Step(int by)
    {
        var places = Places();
        if (places.Count == 0 || App.Scenes.Current is not { } scene) return;
        var now = scene.Interface.Focus is { } focus ? places.IndexOf(focus) : -1;
        scene.Interface.FocusByKey(places[now < 0 ? by > 0 ? 0 : ^1 : (now + by + places.Count) % places.Count]);
    }

    /// <summary>Goes to the widget that lies nearest in a direction; what lies aside counts as farther away.</summary>
    private void Move(Vector2 direction)
    {
        if (App.Scenes.Current is not { } scene) return;
        if (scene.Interface.Focus is not { VisibleInTree: true } focus)
        {
            Step(1);
            return;
        }
        var from = focus.ToCanvas(Vector2.Zero);
        var next = Places().Where(widget => widget != focus)
            .Select(widget => (Widget: widget, Way: widget.ToCanvas(Vector2.Zero) - from))
            .Select(place => (place.Widget, Ahead: Vector2.Dot(place.Way, direction),
                Aside: Math.Abs(place.Way.X * direction.Y) + Math.Abs(place.Way.Y * direction.X)))
            .Where(place => place.Ahead > 1)
            .OrderBy(place => place.Ahead + place.Aside * 2.5f)
            .FirstOrDefault();
        if (next.Widget != null) scene.Interface.FocusByKey(next.Widget);
    }
}
