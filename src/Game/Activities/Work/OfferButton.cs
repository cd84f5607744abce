/*
 * Draws one offer as an icon with a title and a note, all changed together through Show when the
 * offer's state changes.
 */
namespace CoreGame;

/// <summary>A button that offers extra pay.</summary>
internal sealed class OfferButton : CardButton
{
    private readonly Label title, note;

    public OfferButton(string icon, Action taken, float width) : base(new(width, 104), taken)
    {
        Add(new Image(Icons.Get(icon)) { Size = new(66), Position = new(54 - width / 2, 2) });
        title = Add(new Label("", Style.Text with { MaxLines = 1 }) { Size = new(width - 130, 46) });
        note = Add(new Label("", Style.Note with { MaxLines = 1 }) { Size = new(width - 130, 36) });
    }

    /// <summary>
    /// An empty second text hides the note and puts the title at 2 instead of 20, near the middle
    /// of the button.
    /// </summary>
    public void Show(string text, string below, bool isOffered)
    {
        (title.Text, note.Text, note.Visible) = (text, below, below.Length > 0);
        (title.Position, note.Position) = (new(42, below.Length > 0 ? 20 : 2), new(42, -22));
        (Enabled, Opacity) = (isOffered, isOffered ? 1 : 0.5f);
    }
}
