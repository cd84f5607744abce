namespace CoreGame;

/// Tells about one thing: its picture and name, how long it keeps, what it is good for.
public sealed class ItemCard : Widget
{
    private const float Edge = 30, Picture = 150;
    private readonly SlotImage image;
    private readonly Label name, note, text;
    private readonly Row amounts;

    public ItemCard(Vector2 size)
    {
        Size = size;
        var (left, top, room) = (Edge - size.X / 2, size.Y / 2 - Edge, size.X - Edge * 3 - Picture);
        image = Add(new SlotImage(null, Picture) { Position = new(left + Picture / 2, top - Picture / 2) });
        name = Add(new Label("", Style.Name with { LineHeight = 1.1f }) { Size = new(room, 100), AtTop = true });
        note = Add(new Label("", Style.Note with { MaxLines = 1 }) { Size = new(room, 40) });
        name.Position = new(size.X / 2 - Edge - room / 2, top - 58);
        text = Add(new Label("", Style.Text with { LineHeight = 1.2f }) { AtTop = true });
        amounts = Add(new Row(34));
    }

    public void Show(InventoryItemBase item, string daysLeft)
    {
        Show(Icons.Item(item), TextLibrary.showText(item.itemName), daysLeft, TextLibrary.showText(item.descriptionArray));
        if (item.energyGain > 0) amounts.Add(new Amount("energy", item.energyGain, signed: true) { Color = Style.Gain });
        if (trashButton.IsOrdinary(item)) amounts.Add(new Amount("coin", item.GetSellPrice()));
    }

    public void Show(Picture? picture, string title, string subtitle, string description)
    {
        (image.Picture, name.Text, note.Text, text.Text) = (picture, title, subtitle.Trim(), description);
        amounts.Clear();
        note.Position = name.Position + new Vector2(0, 26 - name.Layout.Size.Y);
        image.Visible = picture != null;
        // Without a picture the text has the card for itself
        var top = picture == null ? 0 : Picture + 20;
        text.Style = picture == null ? Style.Text.Centered with { LineHeight = 1.3f } : Style.Text with { LineHeight = 1.2f };
        text.AtTop = picture != null;
        text.Size = new(Size.X - Edge * 2, Size.Y - Edge * 2 - top - (picture == null ? 0 : 56));
        text.Position = new(0, Size.Y / 2 - Edge - top - text.Size.Y / 2);
    }

    protected override void Update()
    {
        amounts.Arrange();
        amounts.Position = new(Edge - Size.X / 2 + amounts.Size.X / 2, Edge + 20 - Size.Y / 2);
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Card(Size), Vector2.Zero);
}
