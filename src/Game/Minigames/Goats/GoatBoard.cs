/*
 * Keeps one pair of signs for each goat and places them over its head on each update, while Paint
 * draws the meters straight from the goats' state. Nothing here changes a goat.
 */
namespace CoreGame;

/// <summary>Shows over each goat how near it is to giving in. While a goat rears, it also shows the key that holds it, or the mouse
/// when the player uses that.</summary>
public sealed class GoatBoard : Widget
{
    private static readonly Vector2 overHead = new(0, 1.7f), meterSize = new(110, 22);
    private readonly RunawayGoat[] goats;
    private readonly PointerSteering steering;
    private readonly (Widget Key, Widget Mouse)[] signs;

    public GoatBoard(RunawayGoat[] goats, PointerSteering steering)
    {
        (this.goats, this.steering) = (goats, steering);
        // Must keep the order of goats, because Update pairs the two arrays by position.
        signs = [.. goats.Select(_ => ((Widget)Add(new KeyCap("Space")), (Widget)Add(new KeyPicture(KeyPicture.Mouse, 0, 1))))];
    }

    protected override void Update()
    {
        var pulse = MathF.Sin((float)App.Time.Seconds * 20);
        foreach (var (goat, (key, mouse)) in goats.Zip(signs))
        {
            (key.Visible, mouse.Visible) = (goat.IsRearing && !steering.IsInHand, goat.IsRearing && steering.IsInHand);
            (key.Position, key.Scale) = (PlaceOver(goat) + new Vector2(0, 44), 1.5f + 0.25f * pulse);
            (mouse.Position, mouse.Scale) = (PlaceOver(goat) + new Vector2(0, 74), 1 + 0.15f * pulse);
        }
    }

    protected override void Paint(Painter painter)
    {
        foreach (var goat in goats)
        {
            // GoHome sets the meter of a caught goat to 0, so its bar disappears too.
            if (goat.kambingGetMeter == 0) continue;
            var box = Rect.Around(PlaceOver(goat), meterSize);
            painter.Fill(box.Grow(4), Style.Ink, 15);
            // Without the cast, whole-number division would show an empty bar for every value
            // below 100.
            Shapes.Bar(painter, box, (float)goat.kambingGetMeter / RunawayGoat.MaxKambingGetMeter, goat.IsRearing ? "rose" : "leaf");
        }
    }

    /// <summary>
    /// The offset is added in world units before the conversion; callers add theirs in canvas units
    /// afterwards.
    /// </summary>
    private static Vector2 PlaceOver(RunawayGoat goat) => goat.Scene.Camera.ToCanvas(goat.Position + overHead);
}
