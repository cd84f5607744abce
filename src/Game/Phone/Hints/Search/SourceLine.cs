/*
 * Lays out one source as a card, with the picture on the left and the text above its optional
 * note.
 */
namespace CoreGame;

/// <summary>One way to get a thing, with what it takes below.</summary>
public sealed class SourceLine : CardButton
{
    private const float Start = 122;

    public SourceLine(float width, ItemSource source) : base(default)
    {
        var room = width - Start - 24;
        var words = Add(new Column(2) { Position = new(Start + room / 2 - width / 2, 2) });
        words.Add(new Label(source.Text, Style.Text) { Size = new(room, 0) });
        if (source.Note.Length > 0) words.Add(new Label(source.Note, Style.Note) { Size = new(room, 0) });
        words.Arrange();
        // Needs Arrange first, which settles the height of the words. A height of 100 is rounded
        // up to 108 and gives 132; up to 84 the minimum of 108 holds.
        Size = new(width, Math.Max(108, MathF.Ceiling(words.Size.Y / 12) * 12 + 24));
        Add(new SlotImage(source.Picture, 84) { Position = new(58 - width / 2, 2) });
    }
}
