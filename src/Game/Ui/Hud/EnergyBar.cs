namespace CoreGame;

/// How much strength the player has left today.
public sealed class EnergyBar : Widget
{
    private static readonly Picture bolt = Icons.Get("energy");
    private readonly Label powerText;
    private int shown = -1;

    public EnergyBar()
    {
        (Name, Size) = ("energy", new(250, 34));
        powerText = Add(new Label("", Style.Note with { Size = 26, Color = Style.White, Align = TextAlign.Right }));
    }

    private static float Share => GameData.energy / (float)GameData.maxEnergy;

    protected override void Update()
    {
        powerText.Position = new(Size.X / 2 - 15, 1);
        if (GameData.energy == shown) return;
        shown = GameData.energy;
        powerText.Text = $"{GameData.energy * 100 / GameData.maxEnergy}%";
    }

    protected override void Paint(Painter painter)
    {
        Shapes.Bar(painter, Box, Share, Share < 0.2f ? "rose" : Share < 0.4f ? "sun" : "leaf");
        painter.Draw(bolt, new Vector2(-Size.X / 2 - 6, 0) - bolt.Bounds.Center * 0.58f, 0.58f);
    }
}
