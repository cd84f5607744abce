using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A part of the interface.
/// `Position` is the place of its middle, measured from the middle of the parent, with y upwards.</summary>
public class Widget : ILiving
{
    private readonly List<Widget> children = [];

    public string Name { get; set; } = "";
    public Widget? Parent { get; private set; }
    public IReadOnlyList<Widget> Children => children;
    public Vector2 Position { get; set; }
    public Vector2 Size { get; set; }
    public float Scale { get; set; } = 1;
    public float Opacity { get; set; } = 1;
    public bool Visible { get; set; } = true;
    public bool Enabled { get; set; } = true;
    public bool IsAlive { get; private set; } = true;

    /// <summary>True when presses on this widget never reach what lies behind it, even if nothing happens here.</summary>
    public bool Blocks { get; set; }
    /// <summary>True when neither this widget nor its children take the keyboard from the world, not even after a click.</summary>
    public bool LeavesKeys { get; set; }
    /// <summary>True when the Tab key reaches this widget after all others, like the cross that closes a window.</summary>
    public virtual bool FocusLast { get; set; }
    /// <summary>True when the arrow keys pass this widget by, like that cross: Escape does the same.</summary>
    public bool IsPassedBy { get; set; }
    /// <summary>The keyboard focus starts at the widget with the highest value.
    /// A value that several widgets share does not count.</summary>
    protected internal virtual int Emphasis => 0;
    /// <summary>Can be picked up and dropped on widgets that accept it.</summary>
    public bool Draggable { get; set; }
    /// <summary>Returns true for a dragged widget that can be dropped here; null when none can.</summary>
    public Func<Widget, bool>? Accepts { get; set; }

    public event Action? Clicked;
    public event Action? DragStarted;
    /// <summary>Called with the widget that was dropped on this one.</summary>
    public event Action<Widget>? Received;
    /// <summary>Called at the end of a drag with the widget on which this one was dropped; null when no widget accepted it.</summary>
    public event Action<Widget?>? DragEnded;

    public bool IsPressed { get; internal set; }
    public bool IsHovered { get; internal set; }
    public bool IsFocused { get; internal set; }
    /// <summary>True when the player looks at this widget:
    /// it has the focus while he uses the keyboard, or else the pointer is over it.</summary>
    public bool IsPointedAt => Interface.ShowsFocus ? IsFocused : IsHovered;
    public bool CanClick => Enabled && Clicked != null;
    protected internal virtual bool TakesFocus => CanClick;

    /// <summary>The text that a player can read on this widget; null when there is none.</summary>
    public virtual string? VisibleText => null;
    protected internal virtual bool TakesPointer => Blocks || Clicked != null || Draggable || Accepts != null;

    internal bool MayFocus => TakesFocus && !LeavesKeys && Parent?.LeavesKeysInTree != true;
    private bool LeavesKeysInTree => LeavesKeys || Parent?.LeavesKeysInTree == true;

    public Rect Box => Rect.Around(Vector2.Zero, Size);
    public bool VisibleInTree => Visible && IsAlive && (Parent?.VisibleInTree ?? true);

    public T Add<T>(T child) where T : Widget
    {
        child.Parent?.children.Remove(child);
        child.Parent = this;
        children.Add(child);
        child.Added();
        return child;
    }

    public void BringToFront()
    {
        if (Parent is not { } parent) return;
        parent.children.Remove(this);
        parent.children.Add(this);
    }

    public void Clear()
    {
        foreach (var child in children.ToArray())
            child.Remove();
    }

    /// <summary>True when the player sees the widget: nothing hides it and no list has scrolled it away.</summary>
    public bool IsOnScreen
    {
        get
        {
            if (!VisibleInTree) return false;
            var middle = ToCanvas(Vector2.Zero);
            for (var widget = this; widget != null; widget = widget.Parent)
                if (widget.Opacity <= 0 || (widget.ClipsChildren && !widget.Box.Contains(widget.FromCanvas(middle)))) return false;
            return true;
        }
    }

    /// <summary>Takes the widget out of the interface for good.</summary>
    public void Remove()
    {
        if (!IsAlive) return;
        IsAlive = false;
        foreach (var child in children.ToArray())
            child.Remove();
        App.Tweens.Cancel(this);
        // The children of a removed widget stay in it, so that it can still be drawn while it fades
        if (Parent is { IsAlive: true }) Parent.children.Remove(this);
        Removed();
    }

    /// <summary>Removes the widget at once; only its picture stays for a moment.</summary>
    public void FadeAway()
    {
        if (IsAlive) App.Scenes.Current?.Interface.SeeOff(this);
        Remove();
    }

    /// <summary>From this widget's coordinates to those of the canvas.</summary>
    public Vector2 ToCanvas(Vector2 point)
    {
        for (var widget = this; widget != null; widget = widget.Parent)
            point = point * widget.Scale + widget.Position + (widget.Parent?.ContentOffset ?? Vector2.Zero);
        return point;
    }

    internal Rect OnCanvas => Rect.Around(ToCanvas(Vector2.Zero), ToCanvas(Size) - ToCanvas(Vector2.Zero));

    public Vector2 FromCanvas(Vector2 point)
    {
        var outer = Parent == null ? point : Parent.FromCanvas(point) - Parent.ContentOffset;
        return Scale == 0 ? new(float.MaxValue) : (outer - Position) / Scale;
    }

    public IEnumerable<Widget> Tree()
    {
        yield return this;
        foreach (var child in children)
        foreach (var widget in child.Tree())
            yield return widget;
    }

    /// <summary>Draws the widget itself around 0, 0; the children follow.</summary>
    protected virtual void Paint(Painter painter) { }
    protected virtual void PaintOver(Painter painter) { }
    protected virtual void Update() { }
    protected internal virtual void Added() { }
    protected virtual void Removed() { }
    /// <summary>How far the children are moved, as in a scrolled list.</summary>
    protected internal virtual Vector2 ContentOffset => Vector2.Zero;
    /// <summary>True when the children are drawn and can be touched only inside this widget's box.</summary>
    protected virtual bool ClipsChildren => false;
    protected internal virtual bool Key(Key key) => false;
    protected internal virtual void Typed(string text) { }
    protected internal virtual bool Wheel(float by) => false;
    /// <summary>Called when the pointer moves while it is held down on this widget.
    /// Returns true when the widget uses the movement, which then is neither a drag nor a click.</summary>
    protected internal virtual bool Pulled(Vector2 from, Vector2 to) => false;
    protected internal virtual void PressedAt(Vector2 at) { }
    protected internal virtual void Released() { }
    /// <summary>Makes a widget inside this one visible: a list scrolls to it.</summary>
    protected virtual void Reveal(Widget inside) { }
    protected virtual void PaintFocus(Painter painter) => PaintFocus(painter, Box.Grow(7), 26);

    /// <summary>Draws a light line on a dark one, so that the focus can be seen on every background.</summary>
    protected static void PaintFocus(Painter painter, Rect box, float radius)
    {
        painter.Outline(box, KitColors.Current.FocusEdge, 9, radius);
        painter.Outline(box, KitColors.Current.Focus, 5, radius);
    }

    public virtual void Click() => Clicked?.Invoke();
    /// <summary>Does what a click does, for the keyboard.</summary>
    public void Press()
    {
        if (CanClick && VisibleInTree) Click();
    }
    /// <summary>Sets what a click does, and removes all earlier actions.</summary>
    public void OnClick(Action? action) => Clicked = action;
    internal void StartDrag() => DragStarted?.Invoke();
    internal void Receive(Widget dragged) => Received?.Invoke(dragged);
    internal void EndDrag(Widget? target) => DragEnded?.Invoke(target);

    internal void Draw(Painter painter)
    {
        if (!Visible || Opacity <= 0 || Scale == 0) return;
        var mark = painter.Mark;
        try
        {
            DrawAll(painter);
        }
        catch (Exception e)
        {
            painter.BackTo(mark);
            Fault.Hide(this, e);
        }
    }

    private void DrawAll(Painter painter)
    {
        painter.Push(Position, Scale, Opacity, animated: true);
        Paint(painter);
        if (ClipsChildren || ContentOffset != Vector2.Zero)
        {
            painter.Push(Vector2.Zero);
            if (ClipsChildren) painter.Clip(Box);
            painter.Push(ContentOffset);
            DrawChildren(painter);
            painter.Pop();
            painter.Pop();
        }
        else DrawChildren(painter);
        PaintOver(painter);
        if (IsFocused && Interface.ShowsFocus) PaintFocus(painter);
        painter.Pop();
    }

    private void DrawChildren(Painter painter)
    {
        for (var i = 0; i < children.Count; i++)
            if (!ClipsChildren || IsNear(children[i])) children[i].Draw(painter);
    }

    /// <summary>True when a part of the child may lie inside this widget's box, and so be visible.</summary>
    private bool IsNear(Widget child) =>
        Rect.Around(child.Position + ContentOffset, child.Size * child.Scale).Grow(60).Overlaps(Box);

    /// <summary>The widgets in here that can take the keyboard focus, in the order of the Tab key.</summary>
    internal List<Widget> Places() =>
        [.. Tree().Where(widget => widget != this && widget is { TakesFocus: true, VisibleInTree: true })
            .OrderBy(widget => widget.FocusLast)];

    internal void ShowInLists()
    {
        for (var widget = Parent; widget != null; widget = widget.Parent)
            widget.Reveal(this);
    }

    internal void Frame()
    {
        if (!Visible) return;
        try
        {
            Update();
        }
        catch (Exception e)
        {
            Fault.Hide(this, e);
        }
        for (var i = 0; i < children.Count; i++)
            children[i].Frame();
    }

    /// <summary>The foremost widget for which the test holds, or null. The point is measured in the parent's coordinates.</summary>
    internal Widget? Hit(Vector2 point, Func<Widget, bool> test)
    {
        if (!Visible || Scale == 0) return null;
        var local = (point - Position) / Scale;
        var inside = Box.Contains(local);
        if (inside || !ClipsChildren)
            for (var i = children.Count - 1; i >= 0; i--)
                if (children[i].Hit(local - ContentOffset, test) is { } found) return found;
        return inside && test(this) ? this : null;
    }
}
