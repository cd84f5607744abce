namespace Tirovan.Engine;

/// <summary>Handles errors in the interface: an error in a window closes only that window.</summary>
internal static class Fault
{
    /// <summary>For errors in a click or a key press.
    /// Outside of a window the error is only logged, since the next press may succeed.</summary>
    public static void Close(Widget widget, Exception e)
    {
        if (WindowOf(widget) is not { } window)
        {
            Log.Error($"{widget.GetType().Name} does nothing", e);
            return;
        }
        Log.Error($"{window.GetType().Name} has to close", e);
        try
        {
            window.GiveUp();
        }
        catch (Exception more)
        {
            Log.Error($"{window.GetType().Name} does not close as it should", more);
            window.Remove();
        }
    }

    /// <summary>For errors that would come again in every frame: the widget is hidden, too.</summary>
    public static void Hide(Widget widget, Exception e)
    {
        widget.Visible = false;
        Close(widget, e);
    }

    private static Window? WindowOf(Widget? widget)
    {
        while (widget is not (null or Window { CanGiveUp: true })) widget = widget.Parent;
        return widget as Window;
    }
}
