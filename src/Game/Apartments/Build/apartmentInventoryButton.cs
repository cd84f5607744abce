namespace CoreGame;

/// <summary>Something from the player's store of furniture; it is clicked or dragged into the room.</summary>
public sealed class apartmentInventoryButton : Button
{
    public const float Width = 132;
    private readonly Bubble name;

    public apartmentInventoryButton(ApartmentInventoryBase item)
    {
        (Item, Name, Size, Sink, Draggable) = (item, TextLibrary.showText(item.itemName), new(Width), 3, true);
        Add(new Image(Picture.Load(item.icon)) { Size = new(Width * 0.74f) });
        if (!FurnitureStore.IsEndless(item)) Add(new CountTag($"{FurnitureStore.CountOf(item)}", new(Width / 2, -Width / 2)));
        var width = MathF.Ceiling((TextLayout.Of(Name, Style.Text).Size.X + 60) / 20) * 20;
        name = Add(new Bubble(new(width, 62), Name) { Position = new(0, Width / 2 + 50), Visible = false });
    }

    public ApartmentInventoryBase Item { get; }
    /// <summary>True while the player holds this piece.</summary>
    public bool Chosen { get; set; }

    protected override void Update() => name.Visible = IsPointedAt;

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Slot(Size, IsHovered, chosen: Chosen), Vector2.Zero);
}
