namespace CoreGame;

/// <summary>Black over everything; what lies below cannot be pressed meanwhile.</summary>
public sealed class BlackOverlay : Widget
{
    public BlackOverlay() => (Size, Blocks) = (App.Screen.Visible.Size * 2, true);

    public float Darkness
    {
        get;
        set => (field, Visible) = (Math.Clamp(value, 0, 1), value > 0);
    }

    protected override void Paint(Painter painter) => painter.Fill(App.Screen.Visible, Color.Black.Fade(Darkness));
}
