namespace CoreGame;

/// <summary>A large row for a shop with few goods: picture, name, description, and the price or a note that the player owns it.</summary>
public sealed class UpgradeRow : CardButton
{
    private const float PictureWidth = 290, StateWidth = 230;
    private readonly Row state;

    /// <summary>In a list with one or two rows, the rows are higher.</summary>
    public UpgradeRow(ScrollList list, int rows, Picture picture, string name, string description, Action? pressed)
        : base(new(list.RowWidth, rows > 2 ? 198 : 302), pressed)
    {
        Name = name;
        var room = Size.X - PictureWidth - StateWidth - 60;
        var middle = PictureWidth + 50 + (room - Size.X) / 2;
        Add(new Image(picture) { Size = new(PictureWidth - 20, Size.Y - 44), Position = new(24 + (PictureWidth - Size.X) / 2, 2) });
        Add(new Label(name, Style.Name with { MaxLines = 1 }) { Size = new(room, 52), Position = new(middle, 48) });
        Add(new Label(description, Style.Note) { Size = new(room, 104), Position = new(middle, -32), AtTop = true });
        state = Add(new Row(8) { Position = new((Size.X - StateWidth) / 2 - 10, 2) });
    }

    public void Show(Price price) => state.Add(new PriceTag(price));

    public void Show(string words, Color color) =>
        state.Add(new Label(words, Style.Name.Centered with { Color = color, LineHeight = 1.05f }) { Size = new(StateWidth - 20, 100) });
}
