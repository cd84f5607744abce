namespace CoreGame;

/// <summary>Shown when an app has no content yet. Tells the player how to get some.</summary>
public class EmptyPage : Column
{
    private const float Picture = 168;

    public EmptyPage(string icon, string headingKey, string hintKey, float width = 900) : base(18)
    {
        Add<Widget>(cellphoneMenu.FamilyOf(icon) is { } family ? new Tile(icon, family) : new SlotImage(Icons.Get(icon), Picture));
        Add(new Label(TextLibrary.showText(headingKey), Style.Name.Centered) { Size = new(width, 0) });
        Add(new Label(TextLibrary.showText(hintKey), Style.Note.Centered with { Size = 32 }) { Size = new(width, 0) });
    }

    /// <summary>Much of an app's picture is white and needs the colour behind it.</summary>
    private sealed class Tile : Widget
    {
        private readonly string family;

        public Tile(string icon, string family)
        {
            (this.family, Size) = (family, new(Picture));
            Add(new Image(Icons.Get(icon)) { Size = new(Picture * 0.68f) });
        }

        protected override void Paint(Painter painter) => painter.Draw(Shapes.AppTile(Size, family), Vector2.Zero);
    }
}
