namespace CoreGame;

/// <summary>A round button with a drawing, as on the screen's edge.</summary>
public class IconButton : Button
{
    private readonly Image icon;

    public IconButton(string icon, Action? pressed = null, float width = 98)
    {
        (Name, Size, Sink) = (icon, new(width), 5);
        this.icon = Add(new Image(icon.Length == 0 ? null : Icons.Get(icon)) { Size = new(width * 0.6f) });
        if (pressed != null) Clicked += pressed;
    }

    protected Image Drawing => icon;
    public Picture? Icon { get => icon.Picture; set => icon.Picture = value; }
    /// <summary>True while the thing is in use, such as the vehicle that the player rides.</summary>
    public bool Chosen { get; set; }

    protected override void Paint(Painter painter)
    {
        icon.Opacity = Enabled ? 1 : 0.3f;
        painter.Draw(Shapes.Disc(Size.X, Chosen || (IsHovered && Enabled)), IsPressed ? new(0, -Sink) : Vector2.Zero);
    }

    protected override void PaintFocus(Painter painter) => PaintFocus(painter, Box.Grow(6), Size.X / 2 + 6);
}
