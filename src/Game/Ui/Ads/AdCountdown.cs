/*
 * Counts down by frame time and then swaps the number for the close button. The visibility of that
 * button is also the state: IsOver reads it, and both Update and Paint stop once it is visible, so
 * showing it early would end the countdown.
 */
namespace CoreGame;

/// <summary>Counts the seconds down in a ring of dots, then gives way to the cross that ends an advertisement.</summary>
public sealed class AdCountdown : Widget
{
    private const int Dots = 20;
    private static readonly Color spent = Palette.Get("indigo3"), lit = Palette.Get("sun2"), ground = Palette.Get("indigo4");
    private readonly Label loadingclose;
    private readonly float seconds;
    private float left;
    /// <summary>
    /// Starts at a value the countdown does not begin with, so the first update writes the text.
    /// </summary>
    private int shown = -1;

    public AdCountdown(float seconds, Action close)
    {
        this.seconds = left = seconds;
        loadingclose = Add(new Label("", Style.Title) { Name = "countdown" });
        CloseButton = Add(new PushButton("", close, ButtonKind.Leave)
        {
            Name = "close", Icon = Icons.Get("close"), Size = new(104), Visible = false,
        });
    }

    public PushButton CloseButton { get; }
    public bool IsOver => CloseButton.Visible;

    protected override void Update()
    {
        if (IsOver) return;
        left -= App.Time.Delta;
        // The cast drops the fraction, so "0" stands during the last second. The text is set only
        // when the whole number changes.
        if ((int)left != shown) loadingclose.Text = $"{shown = (int)left}";
        if (left >= 0) return;
        (loadingclose.Visible, CloseButton.Visible) = (false, true);
        soundLibrary.playSound(soundEnum.popUp);
        App.Tweens.Run(CloseButton, 0.4f, 1, 0.3f, share => CloseButton.Scale = share, Ease.OutBack);
    }

    protected override void Paint(Painter painter)
    {
        if (IsOver) return;
        painter.Circle(Vector2.Zero, 58, ground);
        for (var i = 0; i < Dots; i++)
        {
            // Sine serves as x and cosine as y, so the first dot is at the top and the rest follow
            // clockwise.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Dots);
            // Halfway through, the limit is 20 * 0.5 = 10: dots 0 to 9 are spent and 10 to 19
            // still lit.
            painter.Circle(new Vector2(sin, cos) * 45, 4.5f, i >= Dots * (1 - left / seconds) ? lit : spent);
        }
    }
}
