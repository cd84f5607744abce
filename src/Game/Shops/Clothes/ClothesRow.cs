namespace CoreGame;

/// <summary>A row in a list of clothes: a figure that wears them, and buttons to try them on, buy them or wear them.</summary>
public abstract class ClothesRow : CardButton
{
    private const float Height = 188, FigureScale = 0.88f, TextWidth = 430;
    protected readonly FigureView figure;
    private readonly Label title;

    protected ClothesRow(float width, string look, string[] name) : base(new(width, Height))
    {
        Name = TextLibrary.showText(name);
        figure = Add(new FigureView(look, FigureScale, "walk") { Size = new(150, Height - 24), Position = new(100 - width / 2, 2) });
        title = Add(new Label(Name, Style.Name with { LineHeight = 1.1f }) { Size = new(TextWidth, 96), Position = new(410 - width / 2, 2) });
    }

    protected void Show(Price price) => AddBelowName(new PriceTag(price) { ColumnWidth = TextWidth });

    protected void Note(string text) => AddBelowName(new Label(text, Style.Note with { Size = 30 }) { Size = new(TextWidth, 44) });

    private void AddBelowName(Widget line) =>
        (title.Position, Add(line).Position) = (title.Position with { Y = 30 }, title.Position with { Y = -34 });

    /// <summary>Adds a button. The one to try the clothes on is on the left.</summary>
    protected void Offer(UITextDisplay label, Action pressed)
    {
        var (text, isTrying) = (TextDisplayHelper.DisplayUIText(label), label == UITextDisplay.TRY);
        Add(new PushButton(text, pressed, isTrying ? ButtonKind.Other : ButtonKind.Main)
        {
            Name = $"{text} {Name}", Size = new(184, 84), Position = new(Size.X / 2 - (isTrying ? 322 : 122), 2),
        });
    }
}
