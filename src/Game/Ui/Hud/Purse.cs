namespace CoreGame;

/// <summary>How much the player has of something. A change runs through the numbers, so that it is noticed.</summary>
public sealed class Purse : Widget
{
    private const float Height = 62, Speed = 9;
    private static readonly TextStyle style = Style.Name.Right with { Size = 36 };
    private readonly Image icon;
    private readonly Label label;
    // A float cannot hold all digits of a large sum
    private double shown = -1;

    public Purse(string icon)
    {
        Name = icon;
        label = Add(new Label("", style));
        this.icon = Add(new Image(Icons.Get(icon)) { Size = new(74) });
    }

    public int Value { get; set; }

    protected override void Update()
    {
        if (shown == Value) return;
        var next = shown < 0 || Math.Abs(Value - shown) < 1 ? Value : shown + (Value - shown) * Math.Min(1, App.Time.Delta * Speed);
        shown = next;
        label.Text = Written.Number((int)next);
        // The width grows in steps, so that the pill does not tremble with every digit
        Size = new(MathF.Ceiling((label.Layout.Size.X + 100) / 16) * 16, Height);
        label.Position = new(Size.X / 2 - 26, 2);
        icon.Position = new(15 - Size.X / 2, 2);
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Pill(Size), Vector2.Zero);
}
