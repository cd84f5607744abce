namespace CoreGame;

/// <summary>A bar below a message, where other phones have the field for an answer: a line of text, and a button for the next
/// step.</summary>
public class ReplyBar : Widget
{
    public const float Height = 98;
    private const float Width = 1180, ButtonWidth = 320, TextWidth = 700;

    public ReplyBar(string icon, string text, string note, string label, Action? pressed)
    {
        Size = new(Width, Height);
        Add(new Image(Icons.Get(icon)) { Size = new(60), Position = new(56 - Width / 2, 2) });
        var middle = 104 + TextWidth / 2 - Width / 2;
        Add(new Label(text, Style.Name with { Size = 34, SmallestSize = 24, MaxLines = 1 })
        {
            Size = new(TextWidth, 44), Position = new(middle, note.Length > 0 ? 20 : 2),
        });
        Add(new Label(note, Style.Note with { MaxLines = 1 }) { Size = new(TextWidth, 36), Position = new(middle, -18) });
        Button = Add(new PushButton(label, pressed)
        {
            Name = "guide", Size = new(ButtonWidth, 78), Position = new(Width / 2 - ButtonWidth / 2 - 12, 2),
        });
    }

    public PushButton Button { get; }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Card(Size), Vector2.Zero);
}
