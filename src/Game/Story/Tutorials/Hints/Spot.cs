namespace CoreGame;

/// <summary>Something that a hint points at, in the world or in the interface. It may move, and it need not be there yet.</summary>
public sealed class Spot
{
    private Func<Widget, bool>? fits;
    private Vector2 offset;
    private Widget? widget;

    public Entity? Thing { get; private init; }

    /// <summary>The widget that the hint points at. It is searched for again when the popup has changed.</summary>
    public Widget? Widget => fits == null || (widget is { VisibleInTree: true } && fits(widget)) ? widget
        : widget = Search(gameBase.instance?.PopUpObject);

    /// <summary>The point on the canvas; null while something hides it.</summary>
    public Vector2? Place =>
        gameBase.instance is not { } scene ? null
        : Thing != null ? scene.CanUseThings && Thing.ActiveInScene ? scene.Scene.Camera.ToCanvas(Thing.WorldPosition + offset) : null
        : Widget is { IsOnScreen: true } part && (scene.CanUseThings || IsInPopup) && !IsCovered(part) ? part.ToCanvas(offset) : null;

    public bool IsInPopup
    {
        get
        {
            var part = widget;
            while (part is not (null or menuBase)) part = part.Parent;
            return part is menuBase { IsQuickBelt: false };
        }
    }

    public static Spot Of(Entity thing, Vector2 offset = default) => new() { Thing = thing, offset = offset };
    public static Spot Of(Widget widget, Vector2 offset = default) => new() { widget = widget, offset = offset };

    /// <summary>The first widget of a kind in the popup that is open.</summary>
    public static Spot InPopup<T>(Func<T, bool>? fits = null, Vector2 offset = default) where T : Widget =>
        new() { fits = widget => widget is T part && (fits?.Invoke(part) ?? true), offset = offset };

    public static Spot InPopup(string name) => InPopup<Widget>(widget => widget.Name == name);

    /// <summary>On the belt, or in the bag of the open popup.</summary>
    public static Spot OfItem(ItemEnum item) => InPopup<ItemSlot>(slot => slot.Item?.libraryIndex == (int)item);

    /// <summary>True when something else, such as a question, has opened in front of the widget.</summary>
    private bool IsCovered(Widget part)
    {
        if (!part.CanClick) return false;
        var front = App.Scenes.Current!.Interface.At(part.ToCanvas(offset));
        while (front != null && front != part) front = front.Parent;
        return front == null;
    }

    private Widget? Search(Widget? within)
    {
        if (within is not { Visible: true }) return null;
        if (fits!(within)) return within;
        for (var i = 0; i < within.Children.Count; i++)
            if (Search(within.Children[i]) is { } found) return found;
        return null;
    }
}
