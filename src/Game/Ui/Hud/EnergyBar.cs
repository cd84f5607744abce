namespace CoreGame;

/// <summary>The energy that the player has left today.</summary>
public sealed class EnergyBar : Widget
{
    /// <summary>Room for the number beside the bar; on the bar it could not be read.</summary>
    private const float Number = 88;
    private static readonly Picture bolt = Icons.Get("energy");
    private readonly Label powerText;
    private float shown = -1;

    public EnergyBar()
    {
        (Name, Size) = ("energy", new(332, 38));
        powerText =
            Add(new Label("", Style.Button with { Size = 28, Color = Style.White }) { Position = new(Size.X / 2 - Number / 2 - 6, 1) });
    }

    private static float Share => GameData.energy / (float)GameData.maxEnergy;

    protected override void Update()
    {
        if (Share == shown) return;
        shown = Share;
        powerText.Text = $"{MathF.Round(Share * 100)}%";
    }

    protected override void Paint(Painter painter)
    {
        painter.Fill(Box, Palette.Get("indigo", 4), Size.Y / 2);
        Shapes.Bar(painter, Box with { Right = Box.Right - Number }, Share, Share < 0.2f ? "rose" : Share < 0.4f ? "sun" : "leaf");
        painter.Draw(bolt, new Vector2(-Size.X / 2 - 6, 0) - bolt.Bounds.Center * 0.58f, 0.58f);
    }
}
