namespace CoreGame;

/// Many equal things on pages, with arrows at the sides.
public class GridFrame : PanelFrame
{
    private readonly PushButton previous, next;

    public GridFrame(string title, int columns, int rows, Vector2 cell, float gap = 16) : base(title, Vector2.One)
    {
        Grid = Add(new PageGrid(columns, rows, cell, gap) { Name = "grid" });
        Grid.Arrange();
        Size = Grid.Size + new Vector2(300, 220);
        previous = Arrow("previous page", "back", -1);
        next = Arrow("next page", "arrow", 1);
    }

    public PageGrid Grid { get; }

    protected override void Update()
    {
        base.Update();
        previous.Visible = next.Visible = Grid.PageCount > 1;
        (previous.Enabled, next.Enabled) = (Grid.CanSwipe && Grid.Page > 0, Grid.CanSwipe && Grid.Page < Grid.PageCount - 1);
    }

    protected override void Paint(Painter painter)
    {
        base.Paint(painter);
        painter.Draw(Shapes.Card(Grid.Size + new Vector2(44, 44)), Vector2.Zero);
    }

    private PushButton Arrow(string name, string icon, int by) => Add(new PushButton("", () => Grid.Turn(by), ButtonKind.Other)
    {
        Name = name, Icon = Icons.Get(icon), Size = new(72, 110), Position = new(by * (Grid.Size.X / 2 + 76), 0),
    });
}
