namespace CoreGame;

/// A store above, the bag below; items go both ways.
public class StorageFrame : PanelFrame
{
    private static readonly Vector2 size = new(1700, 950);
    private readonly PushButton previous, next;
    private readonly Row bag;

    public StorageFrame(string title, Row bag) : base(title, size)
    {
        Position = new(0, -24);
        Shelf = Add(new Widget { Name = "shelf", Size = new(1330, 530), Position = new(0, 118) });
        Grid = Shelf.Add(new PageGrid(10, 4, new(StoredItem.Width), 12) { Name = "grid" });
        previous = Arrow("previous page", "back", -1);
        next = Arrow("next page", "arrow", 1);
        Add(new Label(TextDisplayHelper.DisplayUIText(UITextDisplay.BAG), Style.Name.Centered) { Size = new(600, 50), Position = new(0, -256) });
        this.bag = Add(bag);
        bag.Position = new(0, -348);
    }

    /// What is dropped here goes into the store.
    public Widget Shelf { get; }
    public PageGrid Grid { get; }

    protected override void Update()
    {
        base.Update();
        previous.Visible = next.Visible = Grid.PageCount > 1;
        (previous.Enabled, next.Enabled) = (Grid.Page > 0, Grid.Page < Grid.PageCount - 1);
    }

    protected override void Paint(Painter painter)
    {
        base.Paint(painter);
        painter.Draw(Shapes.Card(Shelf.Size), Shelf.Position);
        painter.Draw(Shapes.Card(bag.Size + new Vector2(28, 28)), bag.Position);
    }

    private PushButton Arrow(string name, string icon, int by) => Add(new PushButton("", () => Grid.Turn(by), ButtonKind.Other)
    {
        Name = name, Icon = Icons.Get(icon), Size = new(72, 110), Position = new(by * 732, Shelf.Position.Y),
    });
}
