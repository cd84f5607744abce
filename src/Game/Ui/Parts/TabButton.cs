namespace CoreGame;

/// One of the signs above a panel; the open one joins the panel's paper.
public sealed class TabButton : Button
{
    private readonly Label label;

    public TabButton(string text, Action pressed)
    {
        (Name, Size, Sink) = (text, new(190, 68), 0);
        label = Add(new Label(text, Style.Button) { Size = new(162, 60), Position = new(0, -4) });
        Clicked += pressed;
    }

    public bool Open { get; set; }

    protected override void Paint(Painter painter)
    {
        label.Color = Palette.Get(Open ? "rose3" : "indigo4");
        painter.Draw(Shapes.Tab(Size, Open), Vector2.Zero);
    }
}
