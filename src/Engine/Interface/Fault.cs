namespace Tirovan.Engine;

/// <summary>What goes wrong in a window closes that window and nothing else,
/// as a thing in the world only loses its own behaviour.</summary>
internal static class Fault
{
    /// <summary>In a click or with a key. Outside of a window it may well succeed the next time.</summary>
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

    /// <summary>For what would fail again in every frame.</summary>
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
