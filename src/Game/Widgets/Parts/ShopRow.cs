namespace CoreGame;

/// <summary>Something that can be bought, unlocked or chosen: a drawing, a name, a line about it and what it costs.</summary>
public class ShopRow : CardButton
{
    private const float Height = 116;
    private readonly Row amounts;
    private readonly Label name, note;

    public ShopRow(float width, Picture? picture, string name, string note, Action? pressed = null) : base(new(width, Height), pressed)
    {
        Name = name;
        Add(new SlotImage(picture) { Position = new(58 - width / 2, 2) });
        this.name = Add(new Label(name, Style.Name with { MaxLines = 1 }));
        this.note = Add(new Label(note, Style.Note with { MaxLines = 1, SmallestSize = 22 }));
        amounts = Add(new Row(30));
    }

    /// <summary>Adds an amount at the right end. Several amounts go from left to right.</summary>
    public T Show<T>(T amount) where T : Widget => amounts.Add(amount);

    protected override void Update()
    {
        amounts.Arrange();
        amounts.Position = new(Size.X / 2 - 34 - amounts.Size.X / 2, 2);
        var room = Size.X - 126 - 60 - amounts.Size.X;
        var middle = 126 + room / 2 - Size.X / 2;
        var alone = note.Text.Length == 0;
        (name.Size, name.Position) = (new(room, 48), new(middle, alone ? 2 : 20));
        (note.Size, note.Position, note.Visible) = (new(room, 36), new(middle, -22), !alone);
        name.Color = Enabled ? null : Style.Faint;
    }
}
