/*
 * Runs a countdown that Show starts and Update turns into opacity, so the name fades without a
 * tween.
 */
namespace CoreGame;

/// <summary>Shows the name of the place for a moment when the player arrives.</summary>
public sealed class PlaceName : Widget
{
    private const float ShownSeconds = 4, FadeSeconds = 0.6f;
    private readonly Label locationText;
    private float left;

    public PlaceName()
    {
        Name = "place";
        locationText = Add(new Label("", Style.Name.Centered with { Size = 36 }));
    }

    public void Show(string place)
    {
        locationText.Text = place.ToUpperInvariant();
        Size = new(MathF.Ceiling((locationText.Layout.Size.X + 90) / 20) * 20, 68);
        // An empty name sets the countdown to zero, which hides the pill at the next update.
        left = place.Length > 0 ? ShownSeconds + FadeSeconds : 0;
    }

    protected override void Update()
    {
        left = Math.Max(0, left - App.Time.Delta);
        // Stays at 1 until 0.6 seconds are left; at 0.3 it is 0.5.
        Opacity = Math.Min(1, left / FadeSeconds);
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Pill(Size), Vector2.Zero);
}
