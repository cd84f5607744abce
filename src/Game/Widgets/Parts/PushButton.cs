namespace CoreGame;

/// <summary>Main is yellow and has the focus first; Other is teal; Leave, which also throws things away, is coral and comes last.</summary>
public enum ButtonKind { Main, Other, Leave }

/// <summary>The game's ordinary button: a text, an icon or both on a coloured face.</summary>
public class PushButton : Button
{
    private readonly Label label;
    private readonly Image icon;

    public PushButton(string text, Action? pressed = null, ButtonKind kind = ButtonKind.Main)
    {
        (Kind, Size, Name) = (kind, new(250, 84), text);
        icon = Add(new Image(null));
        label = Add(new Label(text, Style.Button));
        if (pressed != null) Clicked += pressed;
    }

    public ButtonKind Kind { get; set; }
    public override bool FocusLast { get => base.FocusLast || Kind == ButtonKind.Leave; set => base.FocusLast = value; }
    protected override int Emphasis => Kind == ButtonKind.Main ? 2 : 0;
    public string Text { get => label.Text; set => label.Text = value; }
    public Picture? Icon { get => icon.Picture; set => icon.Picture = value; }

    protected override void Update()
    {
        var height = Size.Y - 8;
        var side = icon.Picture == null ? 0 : Math.Min(height * 0.62f, 52);
        var room = Size.X - 36 - (side > 0 && label.Text.Length > 0 ? side + 10 : 0);
        // Two lines keep clear of the edges, as far as there is room
        label.Size = new(room, Math.Max(height - 14, 56));
        icon.Size = new(side);
        var text = label.Text.Length == 0 ? 0 : label.Layout.Size.X;
        var gap = side > 0 && text > 0 ? 10 : 0;
        var left = -(side + gap + text) / 2;
        icon.Position = new(left + side / 2, 4);
        label.Position = new(left + side + gap + text / 2, 4);
    }

    protected override void Paint(Painter painter)
    {
        var family = Kind switch { ButtonKind.Main => "sun", ButtonKind.Other => "teal", _ => "rose" };
        label.Color = !Enabled ? Style.Faint : Kind == ButtonKind.Main ? Style.Ink : Style.White;
        icon.Tint = Enabled ? Color.White : Color.White.Fade(0.5f);
        var face = !Enabled ? Shapes.ButtonOff(Size) : IsPressed ? Shapes.ButtonDown(Size, family) : Shapes.Button(Size, family);
        painter.Draw(face, Vector2.Zero);
        if (IsHovered && Enabled && !IsPressed) painter.Fill(Box with { Bottom = Box.Bottom + 8 }, Style.White.Fade(0.16f), 20);
    }
}
