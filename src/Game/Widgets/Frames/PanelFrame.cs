namespace CoreGame;

/// <summary>A panel with its title on a ribbon. Closing is a coral cross in the corner.</summary>
public class PanelFrame : Widget
{
    private const float RibbonHeight = 92;
    private readonly Image ribbon;
    private readonly Label title;

    public PanelFrame(string title, Vector2 size)
    {
        (Size, Blocks) = (size, true);
        ribbon = Add(new Image(null) { Name = "title" });
        this.title = ribbon.Add(new Label(title, Style.Title) { Position = new(0, 3) });
        CloseButton = Add(new PushButton("", null, ButtonKind.Leave)
        {
            Name = "close", Icon = Icons.Get("close"), Size = new(76, 76), IsPassedBy = true, Visible = false,
        });
        Tabs = Add(new Row(14) { Name = "tabs" });
    }

    public string Title { get => title.Text; set => title.Text = value; }
    /// <summary>The cross that closes the panel; hidden until the owner of the panel shows it.</summary>
    public PushButton CloseButton { get; }
    protected Row Tabs { get; }
    protected bool HasTabs => Tabs.Children.Count > 1;

    /// <summary>Adds a tab on the upper edge. The first one is open. A single tab is not shown.</summary>
    public TabButton Tab(string text, Action chosen)
    {
        TabButton tab = null!;
        return tab = Tabs.Add(new TabButton(text, () =>
        {
            Open(tab);
            chosen();
        }, TabButton.WidthFor(text, Title.Length > 0 ? 240 : 280)) { Open = Tabs.Children.Count == 0 });
    }

    public void Open(TabButton chosen)
    {
        foreach (var tab in Tabs.Children.Cast<TabButton>()) tab.Open = tab == chosen;
    }

    protected override void Update()
    {
        ribbon.Visible = title.Text.Length > 0;
        CloseButton.Position = Size / 2 - new Vector2(24, 16);
        Tabs.Arrange();
        Tabs.Visible = HasTabs;
        Tabs.Position = new(Size.X / 2 - (CloseButton.Visible ? 110 : 50) - Tabs.Size.X / 2, Size.Y / 2 + 34);
        if (!ribbon.Visible) return;
        title.Size = Vector2.Zero;
        // The ribbon is as long as the title needs, as far as the panel has room
        var width = Math.Clamp(TextLayout.Of(title.Text, Style.Title).Size.X + 120, 300, Size.X - 160);
        width = MathF.Ceiling(width / 20) * 20;
        title.Size = new(width - 116, RibbonHeight - 20);
        ribbon.Picture = Shapes.Ribbon(new(width, RibbonHeight));
        ribbon.Size = ribbon.Picture.Bounds.Size;
        ribbon.Position = new(width / 2 - Size.X / 2 - 30, Size.Y / 2 + 8);
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Panel(Size), Vector2.Zero);
}
