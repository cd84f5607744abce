/*
 * Has two faces that share the same space, an item with its details and a sign with a hint; Show
 * and Explain each turn one on and the other off. The constructor places what depends only on the
 * card's size, Show moves the note to fit the name, and Update keeps the row of amounts at the
 * left edge.
 */
namespace CoreGame;

/// <summary>Tells about one thing: its picture and name, how long it keeps, what it is good for.</summary>
public sealed class ItemCard : Widget
{
    private const float Edge = 30, Picture = 150, Sign = 110;
    private readonly Widget thing;
    private readonly Column explanation;
    private readonly SlotImage image;
    private readonly Image sign;
    private readonly Label name, note, text, hint;
    private readonly Row amounts;

    public ItemCard(Vector2 size)
    {
        Size = size;
        var (left, top, width) = (Edge - size.X / 2, size.Y / 2 - Edge, size.X - Edge * 2);
        // On a card of 600 by 500, width is 540, room 360 and below 214. The 76 is the gap of 20
        // above the description plus 56 kept free under it for the amounts.
        var (room, below) = (width - Edge - Picture, size.Y - Edge * 2 - Picture - 76);
        thing = Add(new Widget());
        image = thing.Add(new SlotImage(null, Picture) { Position = new(left + Picture / 2, top - Picture / 2) });
        name = thing.Add(new Label("", Style.Name with { LineHeight = 1.1f }) { Size = new(room, 100), AtTop = true });
        note = thing.Add(new Label("", Style.Note with { MaxLines = 1 }) { Size = new(room, 40) });
        name.Position = new(size.X / 2 - Edge - room / 2, top - 58);
        text = thing.Add(new Label("", Style.Text with { LineHeight = 1.2f }) { Size = new(width, below), AtTop = true });
        text.Position = new(0, top - Picture - 20 - below / 2);
        amounts = thing.Add(new Row(34));

        explanation = Add(new Column(20));
        sign = explanation.Add(new Image(null) { Size = new(Sign) });
        hint = explanation.Add(new Label("", Style.Text.Centered) { Size = new(width, 0) });
    }

    public void Show(InventoryItemBase item, int? daysLeft)
    {
        var keeps = daysLeft is { } days ? Freshness.Line(item, days) : "";
        Show(Icons.Item(item), TextLibrary.showText(item.itemName), keeps, TextLibrary.showText(item.descriptionArray));
        // Added only after the other Show has run, since that one clears the row.
        if (item.energyGain > 0) amounts.Add(new Amount("energy", item.energyGain, signed: true) { Color = Style.Gain });
        if (trashButton.IsOrdinary(item)) amounts.Add(new Amount("coin", item.GetSellPrice()));
    }

    public void Show(Picture? picture, string title, string subtitle, string description)
    {
        (thing.Visible, explanation.Visible) = (true, false);
        (image.Picture, name.Text, note.Text, text.Text) = (picture, title, subtitle, description);
        amounts.Clear();
        // Needs the new name to be set already, because its height decides the place. The name's
        // box is 100 high and the note's 40, so a name 40 high ends 10 above its position and the
        // note begins 4 below that.
        note.Position = name.Position + new Vector2(0, 26 - name.Layout.Size.Y);
    }

    /// <summary>Shows what the player can do, in place of an item.</summary>
    public void Explain(Picture? picture, string words)
    {
        (thing.Visible, explanation.Visible) = (false, true);
        (sign.Picture, hint.Text) = (picture, words);
    }

    protected override void Update()
    {
        amounts.Arrange();
        // Positions are centres, so half the row's width is added to keep its left end at the
        // margin; Arrange comes first to bring that width up to date.
        amounts.Position = new(Edge - Size.X / 2 + amounts.Size.X / 2, Edge + 20 - Size.Y / 2);
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Card(Size), Vector2.Zero);
}
