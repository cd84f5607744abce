namespace CoreGame;

/// Says that an app has nothing to show yet, and how that will change.
public class EmptyPage : Column
{
    public EmptyPage(string icon, string headingKey, string hintKey, float width = 900) : base(18)
    {
        Add(new SlotImage(Icons.Get(icon), 168));
        Add(new Label(TextLibrary.showText(headingKey), Style.Name.Centered) { Size = new(width, 0) });
        Add(new Label(TextLibrary.showText(hintKey), Style.Note.Centered with { Size = 32 }) { Size = new(width, 0) });
    }
}
