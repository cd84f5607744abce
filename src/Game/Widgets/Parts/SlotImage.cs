/*
 * Lays a picture, at 82 percent of the square's width, over a background from Shapes.Slot.
 */
namespace CoreGame;

/// <summary>A drawing on the square that items lie on.</summary>
public class SlotImage : Widget
{
    private readonly Image image;

    public SlotImage(Picture? picture, float width = 92)
    {
        Size = new(width);
        image = Add(new Image(picture) { Size = new(width * 0.82f) });
    }

    public Picture? Picture { get => image.Picture; set => image.Picture = value; }
    public bool Chosen { get; set; }

    /// <summary>
    /// `empty` is worked out at each paint, so a picture set later also changes the square.
    /// </summary>
    protected override void Paint(Painter painter) => painter.Draw(Shapes.Slot(Size, Chosen, empty: image.Picture == null), Vector2.Zero);
}
