namespace CoreGame;

/// A store above, the bag below; items go both ways.
public class StorageFrame : PanelFrame
{
    public StorageFrame(string title, Row bag) : base(title, new(1700, 950))
    {
        Position = new(0, -24);
        Shelf = Add(new Widget { Name = "shelf", Size = new(1330, 530), Position = new(0, 118) });
        Grid = Shelf.Add(new PageGrid(10, 4, new(StoredItem.Width), 12) { Name = "grid" });
        Shelf.Add(new PageArrows(Grid, 732));
        var bagTitle = TextDisplayHelper.DisplayUIText(UITextDisplay.BAG);
        Heading = Add(new Label(bagTitle, Style.Name.Centered) { Size = new(600, 50), Position = new(0, -256) });
        Below = Add(bag);
        bag.Position = new(0, -348);
    }

    /// What is dropped here goes into the store.
    public Widget Shelf { get; }
    public PageGrid Grid { get; }
    public Label Heading { get; }
    /// What lies on the lower card: the bag, until somebody changes it.
    public Widget Below { get; set; }

    protected override void Paint(Painter painter)
    {
        base.Paint(painter);
        painter.Draw(Shapes.Card(Shelf.Size), Shelf.Position);
        painter.Draw(Shapes.Card(Below.Size + new Vector2(28, 28)), Below.Position);
    }
}
