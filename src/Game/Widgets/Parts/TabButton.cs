namespace CoreGame;

/// <summary>One of the tabs above a panel; the open one joins the panel's paper.</summary>
public sealed class TabButton : Button
{
    private static readonly TextStyle style = Style.Button with { Size = 34, MaxLines = 1 };
    private readonly Label label;

    public TabButton(string text, Action pressed, float width = 190)
    {
        (Name, Size, Sink, FocusLast) = (text, new(width, 68), 0, true);
        label = Add(new Label(text, style) { Size = new(width - 28, 52), Position = new(0, -6) });
        Clicked += pressed;
    }

    public bool Open { get; set; }

    /// <summary>The width that a tab needs for its text, where several tabs share a narrow edge.</summary>
    public static float WidthFor(string text, float widest = 240) =>
        Math.Clamp(MathF.Ceiling((TextLayout.Of(text, style).Size.X + 44) / 10) * 10, 150, widest);

    protected override void Paint(Painter painter)
    {
        label.Color = Palette.Get(Open ? "rose3" : "indigo4");
        painter.Draw(Shapes.Tab(Size, Open), Vector2.Zero);
    }
}
