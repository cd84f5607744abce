namespace CoreGame;

/// <summary>A bubble over something in the world: its name, and the key that uses it.</summary>
public class Tag : Button
{
    private const float Height = 60, KeySize = 42, Pad = 22;
    private readonly Label label;

    public Tag() => label = Add(new Label("", Style.Button with { Size = 34 }));

    public string Text
    {
        get => label.Text;
        set
        {
            label.Text = value;
            Measure();
        }
    }

    /// <summary>The key that uses the thing; empty when only the pointer can use it.</summary>
    public string KeyCap
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Measure();
        }
    } = "";

    public bool HasTip { get; set; } = true;

    /// <summary>Measures the tag at once, because its size is needed to place it.</summary>
    private void Measure()
    {
        var (text, key) = (label.Layout.Size.X, KeyCap.Length > 0 ? KeySize + 12 : 0);
        Size = new(MathF.Ceiling((text + key + Pad * 2) / 12) * 12, Height);
        label.Position = new(key / 2, 0);
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(HasTip ? Shapes.Bubble(Size) : Shapes.Pill(Size), Vector2.Zero);
        if (KeyCap.Length == 0) return;
        var cap = Rect.Around(new(Pad + KeySize / 2 - Size.X / 2 - 4, 0), new(KeySize));
        painter.Fill(cap, Palette.Get("indigo3"), 11);
        painter.Text(KeyCap, cap.Center, keyStyle);
    }

    private static readonly TextStyle keyStyle = Style.Button with { Size = 30, Color = Style.White };
}
