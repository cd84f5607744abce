using System.Numerics;

namespace Tirovan.Engine;

/// Something to press. What lies on it sinks with it.
public class Button : Widget
{
    public float Sink { get; set; } = 8;

    protected internal override Vector2 ContentOffset => IsPressed ? new(0, -Sink) : Vector2.Zero;

    protected internal override bool Key(Key key)
    {
        if (!IsFocused || !CanClick || key is not (Engine.Key.Enter or Engine.Key.Space)) return false;
        Click();
        return true;
    }
}
