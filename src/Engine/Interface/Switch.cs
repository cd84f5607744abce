/*
 * Flips On when clicked and tells Changed, while Update slides the knob over; Set without tell
 * moves it at once.
 */
namespace Tirovan.Engine;

public class Switch : Button
{
    private float knob;

    public Switch()
    {
        (Size, Sink) = (new(104, 56), 0);
        // OnClick would remove this handler, and with it the flipping.
        Clicked += () => Set(!On, tell: true);
    }

    public bool On { get; private set; }
    public event Action<bool>? Changed;

    public void Set(bool on, bool tell = false)
    {
        if (on == On) return;
        On = on;
        if (tell) Changed?.Invoke(on);
        else knob = on ? 1 : 0;
    }

    /// <summary>
    /// The limit of 1 keeps a long frame from overshooting; a Delta of 0.02 covers 0.36 of the
    /// remaining way.
    /// </summary>
    protected override void Update() => knob += ((On ? 1 : 0) - knob) * Math.Min(1, App.Time.Delta * 18);

    protected override void Paint(Painter painter)
    {
        var colors = KitColors.Current;
        var reach = Size.X - Size.Y;
        painter.Fill(Box, colors.Track.Mix(colors.On, knob), Size.Y / 2);
        painter.Circle(new((knob - 0.5f) * reach, 0), Size.Y / 2 - 6, colors.Knob);
    }
}
