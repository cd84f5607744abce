/*
 * Shows one net as a button with a moving fish, a lock or just water, chosen once in the
 * constructor. Update then moves the fish and colours the name, while Paint puts the shared water
 * picture behind them. A change of stock is not noticed here, so it needs a new FarmNet.
 */
namespace CoreGame;

/// <summary>One net of the fish farm: a square of water in a frame of floats, with what swims in it.</summary>
public sealed class FarmNet : Button
{
    private const float Width = 220;
    /// <summary>
    /// Recorded once for all nets, so nothing that differs from net to net may be painted into it.
    /// </summary>
    private static readonly Picture water = Picture.Record(Rect.Around(Vector2.Zero, new(Width)), PaintWater);
    private readonly Image fish;
    private readonly Label name;
    private readonly bool isLocked;

    public FarmNet(InventoryItemBase? stock, bool isLocked, Action emptied)
    {
        (Size, Sink, this.isLocked) = (new(Width), 3, isLocked);
        // The lock goes before any stock; an open net without stock has no drawing.
        var drawing = isLocked ? Icons.Get("lock") : stock == null ? null : FishFigure.Swimming(stock);
        fish = Add(new Image(drawing) { Size = new(isLocked ? 80 : 124) });
        var kind = stock == null ? "" : TextLibrary.showText(stock.itemName);
        name = Add(new Label(kind, Style.Button with { Size = 28, Color = Style.White }));
        (name.Size, name.Position) = (new(Width - 44, 60), new(0, -62));
        if (isLocked) Opacity = 0.3f;
        if (stock != null) Clicked += emptied;
    }

    protected override void Update()
    {
        if (isLocked) return;
        // Adding the position keeps nets in different places from swaying in step.
        var time = (float)App.Time.Seconds + Position.X + Position.Y;
        fish.Position = new(MathF.Sin(time * 0.9f) * 18, 26 + MathF.Sin(time * 2.1f) * 4);
        // The cosine is the direction of the sway above: positive while the fish moves right, so
        // it turns at the ends.
        fish.Mirrored = MathF.Cos(time * 0.9f) > 0;
        name.Color = IsHovered ? Palette.Get("sun1") : null;
    }

    protected override void Paint(Painter painter) => painter.Draw(water, Vector2.Zero);

    private static void PaintWater(Painter painter)
    {
        var box = Rect.Around(Vector2.Zero, new(Width));
        painter.Fill(box, Palette.Get("wood2"), 30);
        painter.DottedOutline(box.Grow(-8), Palette.Get("sun1"), 7, 17, 23);
        box = box.Grow(-16);
        painter.Push();
        painter.Clip(box, 16);
        painter.Fill(box, Palette.Get("water3"));
        painter.Path("M-110 24q27-16 55 0t55 0t55 0t55 0V110H-110Z", Palette.Get("water4"));
        painter.Path("M-110-66q27-16 55 0t55 0t55 0t55 0V-110H-110Z", Palette.Get("water2"));
        // Draws the mesh as 11 slanted lines each way, from -220 to 220. They start beyond the box
        // so that its corners are covered, and the clip cuts off the rest.
        for (var x = -Width; x <= Width; x += 44)
        {
            painter.Line(new(x - 110, -110), new(x + 110, 110), Style.White.Fade(0.1f), 2);
            painter.Line(new(x + 110, -110), new(x - 110, 110), Style.White.Fade(0.1f), 2);
        }
        painter.Pop();
    }
}
