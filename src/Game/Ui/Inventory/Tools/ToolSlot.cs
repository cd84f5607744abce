namespace CoreGame;

/// Something that the player owns or could own: a tool, his vehicle, his key. It can tell about itself.
public sealed class ToolSlot : Button
{
    private readonly Image image;

    public ToolSlot(string name, float width)
    {
        (Name, Size, Sink) = (name, new(width), 3);
        image = Add(new Image(null) { Size = new(width * 0.78f), Position = new(0, 2) });
    }

    public string Title { get; private set; } = "";
    public string Text { get; private set; } = "";
    public Picture? Picture => image.Picture;

    /// What the player does not own is only hinted at.
    public void Show(Picture picture, bool owned, string title, string text, string count = "")
    {
        (image.Picture, image.Opacity, Title, Text) = (picture, owned ? 1 : 0.25f, title, text);
        if (count.Length > 0) Add(new CountTag(count, new(Size.X / 2, -Size.Y / 2)));
    }

    protected override void Paint(Painter painter) =>
        painter.Draw(Shapes.Slot(Size, IsHovered && Enabled, empty: image.Opacity < 1), Vector2.Zero);
}
