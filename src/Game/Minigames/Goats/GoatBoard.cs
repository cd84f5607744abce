namespace CoreGame;

/// Over each goat, how near it is to giving in; and while one rears, the key that holds it.
public sealed class GoatBoard : Widget
{
    private static readonly Vector2 overHead = new(0, 1.7f), meterSize = new(110, 22);
    private readonly RunawayGoat[] goats;
    private readonly KeyCap[] keys;

    public GoatBoard(RunawayGoat[] goats)
    {
        this.goats = goats;
        keys = [.. goats.Select(_ => Add(new KeyCap("Space") { Visible = false }))];
    }

    protected override void Update()
    {
        for (var i = 0; i < keys.Length; i++)
        {
            keys[i].Visible = goats[i].IsRearing;
            keys[i].Position = PlaceOver(goats[i]) + new Vector2(0, 44);
            keys[i].Scale = 1.5f + 0.25f * MathF.Sin((float)App.Time.Seconds * 20);
        }
    }

    protected override void Paint(Painter painter)
    {
        foreach (var goat in goats)
        {
            if (goat.kambingGetMeter == 0) continue;
            var box = Rect.Around(PlaceOver(goat), meterSize);
            painter.Fill(box.Grow(4), Style.Ink, 15);
            Shapes.Bar(painter, box, (float)goat.kambingGetMeter / RunawayGoat.MaxKambingGetMeter, goat.IsRearing ? "rose" : "leaf");
        }
    }

    private static Vector2 PlaceOver(RunawayGoat goat) => goat.Scene.Camera.ToCanvas(goat.Position + overHead);
}
