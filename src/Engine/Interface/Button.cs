using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A button. Its children sink with it when it is pressed.</summary>
public class Button : Widget
{
    /// <summary>Plays the usual sound after a click that has started no sound of its own.</summary>
    public static Action? UsualSound { get; set; }

    public float Sink { get; set; } = 8;

    protected internal override Vector2 ContentOffset => IsPressed ? new(0, -Sink) : Vector2.Zero;

    public override void Click()
    {
        var (isHeard, before) = (CanClick, App.Sound.EffectCount);
        base.Click();
        if (isHeard && App.Sound.EffectCount == before) UsualSound?.Invoke();
    }

    protected internal override bool Key(Key key)
    {
        if (!IsFocused || !CanClick || key != Engine.Key.Enter) return false;
        Click();
        return true;
    }
}
