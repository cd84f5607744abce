using CoreGame;

namespace Mainmenu;

/// <summary>The sky over the passing town: sun or moon where they stand at this hour, stars, clouds and the volcano.</summary>
public sealed class Sky(Func<double> hour) : Visual
{
    private const float Horizon = -1.2f, FadeSeconds = 1.6f, CloudSpeed = 0.06f;
    private static readonly Vector2 mountain = new(6.5f, -0.5f);
    private static readonly (int Kind, float X, float Y, float Size)[] clouds =
        [(1, 1, 3.9f, 1), (2, 5.5f, 2.5f, 0.9f), (1, 10.5f, 3.2f, 0.75f), (2, 14, 4.4f, 1.1f), (1, 19, 2.2f, 0.6f), (2, 23, 3.7f, 0.9f)];

    private readonly Picture volcano = Load("volcano"), moon = Load("moon");
    private readonly Picture[] cloudPictures = [Load("cloud-1"), Load("cloud-2")];
    private readonly Dictionary<dayPart, Picture> gradients = [];
    private Rect stretchedTo;
    private dayPart part = dayPart.none, before = dayPart.none;
    private double changed;

    public override Rect Bounds => Scene.Camera.View;
    /// <summary>The day part, and how much of its light has replaced the one before, from 0 to 1.</summary>
    public (dayPart Part, float Share) Light =>
        (part, before == dayPart.none ? 1 : (float)Math.Min((App.Time.Seconds - changed) / FadeSeconds, 1));
    private bool IsDark => part is dayPart.night or dayPart.midnight;

    public override void Created()
    {
        (Lift, Shines) = (-400, true);
        var smoke = Scene.Add("smoke", mountain + new Vector2(-0.1f, 2.75f)).Add(new Smoke(0.8f));
        smoke.Lift = -350;
    }

    public void Show(dayPart next) => (before, part, changed) = (part, next, App.Time.Seconds);

    public override void Draw(Painter painter)
    {
        var (view, share) = (Scene.Camera.View, Light.Share);
        if (share < 1) Gradient(painter, view, before, 1);
        Gradient(painter, view, part, share);
        if (IsDark) Stars(painter, view);
        SunOrMoon(painter);
        var tint = sceneAnimator.LightOf(part).Sky;
        Clouds(painter, view, tint.Mix(Color.White, IsDark ? 0.25f : 0.6f));
        painter.Draw(volcano, mountain, 0.82f / Painter.DrawingUnits, tint: IsDark ? tint.Mix(Color.White, 0.2f) : tint);
    }

    private static Picture Load(string name) => Picture.Load($"art/menu/{name}.svg");

    private void Gradient(Painter painter, Rect view, dayPart part, float opacity)
    {
        if (stretchedTo != view) gradients.Clear();
        stretchedTo = view;
        if (!gradients.TryGetValue(part, out var picture)) gradients[part] = picture = Stretch(Load($"sky-{part}"), view);
        painter.Draw(picture, Vector2.Zero, 1 / Painter.DrawingUnits, opacity: opacity);
    }

    /// <summary>Stretches the sky's colours from the horizon to the upper edge of the window. Paints a little beyond the box, because soft
    /// edges would make the picture slow to copy.</summary>
    private static Picture Stretch(Picture colours, Rect view)
    {
        const float units = Painter.DrawingUnits;
        var box = new Rect(view.Left * units, Horizon * units, view.Right * units, view.Top * units);
        return Picture.Record(box, painter =>
        {
            const float more = 1.1f;
            painter.Push(Matrix3x2.CreateScale(box.Width / colours.Bounds.Width * more, box.Height / colours.Bounds.Height * more)
                * Matrix3x2.CreateTranslation(box.Center.X, box.Top + box.Height * (more - 1) / 2));
            painter.Draw(colours, Vector2.Zero);
            painter.Pop();
        });
    }

    private static void Stars(Painter painter, Rect view)
    {
        var color = Palette.Get("paper", 1);
        for (var i = 0; i < 70; i++)
        {
            // The places look random, but are the same in every frame
            var at = new Vector2(view.Left + i * 0.618034f % 1 * view.Width, view.Top - i * 0.7548777f % 1 * (view.Top - 0.2f));
            var twinkle = 0.55f + 0.45f * MathF.Sin((float)App.Time.Seconds * (0.7f + i % 7 * 0.13f) + i);
            painter.Circle(at, 0.018f + i % 4 * 0.008f, color.Fade(twinkle));
        }
    }

    /// <summary>The sun rises at six on the left and sets on the right twelve hours later, and then the moon does the same.</summary>
    private void SunOrMoon(Painter painter)
    {
        var hours = hour() % 24;
        var isDay = hours is >= 6 and < 18;
        var (sin, cos) = MathF.SinCos((float)((hours + 6) % 12 / 12) * MathF.PI);
        var at = new Vector2(-2.4f * cos + 0.2f, 0.15f * sin);
        if (!isDay) painter.Draw(moon, at + new Vector2(0, 0.3f), 0.7f / Painter.DrawingUnits);
        else Sun(painter, at);
    }

    /// <summary>Rows of dots turn around it slowly, as on cloth.</summary>
    private static void Sun(Painter painter, Vector2 at)
    {
        var (time, dots) = ((float)App.Time.Seconds, Palette.Get("sun", 2));
        for (var ring = 0; ring < 3; ring++)
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24 + time * (ring % 2 == 0 ? 0.03f : -0.03f));
            painter.Circle(at + new Vector2(cos, sin) * (1.4f + ring * 0.43f), 0.06f - ring * 0.015f, dots.Fade(1 - ring * 0.25f));
        }
        painter.Circle(at, 1.01f, dots);
        painter.Circle(at, 0.86f, Palette.Get("sun", 1));
    }

    private void Clouds(Painter painter, Rect view, Color tint)
    {
        const float room = 4;
        var width = Math.Max(view.Width + room, 27);
        foreach (var (kind, x, y, size) in clouds)
        {
            var place = (x + (float)(App.Time.Seconds * CloudSpeed * size)) % width;
            var at = new Vector2(view.Left - room / 2 + place, y);
            painter.Draw(cloudPictures[kind - 1], at, size / Painter.DrawingUnits, opacity: 0.9f, tint: tint);
        }
    }
}
