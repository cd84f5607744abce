namespace CoreGame;

/// <summary>A drawing with a number beside it: money, coupons, energy. As wide as both need.</summary>
public class Amount : Row
{
    private const float IconWidth = 46;
    private readonly Label label;
    private readonly Widget room;
    private int shown = int.MinValue;

    public Amount(string icon, int value = 0, bool signed = false) : this(Icons.Get(icon), value, signed) => Name = icon;

    public Amount(Picture icon, int value = 0, bool signed = false) : base(8)
    {
        Signed = signed;
        Add(new Image(icon) { Size = new(IconWidth) });
        label = Add(new Label("", Style.Name));
        room = Add(new Widget());
        Value = value;
    }

    public bool Signed { get; init; }
    /// <summary>The width of the amount in a column, so that amounts below each other are in line; 0 for as wide as needed.</summary>
    public float ColumnWidth { get; init; }
    public Color? Color { get => label.Color; set => label.Color = value; }

    public int Value
    {
        get => shown;
        set
        {
            if (value == shown) return;
            shown = value;
            label.Text = (Signed && value > 0 ? "+" : "") + Written.Number(value);
        }
    }

    protected override void Update()
    {
        room.Visible = ColumnWidth > 0;
        room.Size = new(Math.Max(0, ColumnWidth - IconWidth - label.Layout.Size.X - 2 * Gap), 0);
        base.Update();
    }
}
