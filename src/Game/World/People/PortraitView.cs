namespace CoreGame;

/// <summary>A talking person, as tall as the widget, who breathes, blinks and changes expression softly.</summary>
public class PortraitView : Widget
{
    private const float FadeSeconds = 0.4f, BlinkSeconds = 0.13f, BreathSeconds = 3.4f, HeadRise = 2.2f;
    /// <summary>The steps of a breath: enough to look smooth, and few enough that most frames can show the same pixels again.</summary>
    private const int Breaths = 12;
    private readonly Imprint<Pose> still;
    private (string Look, expressionOption Expression) shown = ("", expressionOption.Normal), before = ("", expressionOption.Normal);
    private float fade = 1;
    private string look = "";
    private double nextBlink = App.Time.Seconds + 1 + App.Random.NextSingle() * 3;

    public PortraitView(string look = "", expressionOption expression = expressionOption.Normal)
    {
        (Look, Expression, still) = (look, expression, new(Paint));
        Size = new(PortraitArt.Width * 1.55f, PortraitArt.Height * 1.55f);
    }

    /// <summary>A name from looks.json, with the outfit after a slash. An empty or unknown name shows no portrait.</summary>
    public string Look
    {
        get => look;
        set => look = Looks.Knows(value) ? value : "";
    }

    public expressionOption Expression { get; set; }
    public Color Light { get; set; } = Color.White;
    public bool Asleep { get; set; }
    /// <summary>What the person holds on the arm; null when there is nothing.</summary>
    public Picture? Held { get; set; }
    /// <summary>The degrees by which the person leans towards another; above 0 to the right.</summary>
    public float Lean { get; set; }

    protected override void Update()
    {
        var now = App.Time.Seconds;
        if (now > nextBlink + BlinkSeconds) nextBlink = now + 1.5 + App.Random.NextSingle() * 4.5;
        if ((Look, Expression) != shown)
        {
            // There is no fade when nobody was shown before
            fade = shown.Look.Length == 0 ? 1 : 0;
            (before, shown) = (shown, (Look, Expression));
        }
        fade = Math.Min(1, fade + App.Time.Delta / FadeSeconds);
    }

    protected override void Paint(Painter painter)
    {
        var breath = (1 - MathF.Cos((float)(App.Time.Seconds % BreathSeconds) / BreathSeconds * MathF.Tau)) / 2;
        // A person blinks while the expression changes, so that there are never two pairs of eyes
        var blink = Asleep || App.Time.Seconds > nextBlink || fade < 0.6f;
        var pose = new Pose(shown.Look, shown.Expression, blink, MathF.Round(breath * Breaths) / Breaths, Lean, Light, Held);
        if (fade < 1 || !IsAlive) PaintChange(painter, pose);
        else if (pose.Look.Length > 0) still.Draw(painter, Around(pose), pose);
    }

    private void PaintChange(Painter painter, Pose pose)
    {
        var old = pose with { Look = before.Look, Expression = before.Expression };
        if (old.Look != pose.Look)
        {
            Paint(painter, old, 1 - fade);
            Paint(painter, pose, fade);
        }
        else
        {
            // The old face stays opaque under the new one, so that nothing behind them shines through
            Paint(painter, old, 1);
            PaintHead(painter, pose, fade);
        }
        PaintHeld(painter, pose);
    }

    private void Paint(Painter painter, Pose pose)
    {
        Paint(painter, pose, 1);
        PaintHeld(painter, pose);
    }

    private void Paint(Painter painter, Pose pose, float opacity)
    {
        if (pose.Look.Length == 0) return;
        painter.Push(Matrix3x2.CreateScale(1, 1 + 0.009f * pose.Breath) * Matrix3x2.CreateTranslation(0, Box.Bottom));
        painter.Draw(PortraitArt.Bust(pose.Look, pose.Lean), Vector2.Zero, Zoom, opacity: opacity, tint: pose.Light);
        painter.Pop();
        PaintHead(painter, pose, opacity);
    }

    private void PaintHead(Painter painter, Pose pose, float opacity)
    {
        if (pose.Look.Length == 0) return;
        painter.Push(Matrix3x2.CreateTranslation(0, Box.Bottom + HeadRise * pose.Breath * Zoom));
        painter.Draw(HeadOf(pose), Vector2.Zero, Zoom, opacity: opacity, tint: pose.Light);
        painter.Pop();
    }

    private void PaintHeld(Painter painter, Pose pose)
    {
        if (pose.Held != null) painter.Draw(pose.Held, new(0, Box.Bottom), Zoom, tint: pose.Light);
    }

    protected override void Removed() => still.Dispose();

    private float Zoom => Size.Y / PortraitArt.Height;

    private static Picture HeadOf(Pose pose) => PortraitArt.Head(pose.Look, pose.Expression, pose.Blink, pose.Lean);

    private Rect Around(Pose pose)
    {
        var all = PortraitArt.Bust(pose.Look, pose.Lean).Bounds.Union(HeadOf(pose).Bounds).Union(pose.Held?.Bounds ?? Rect.None);
        all = all.Grow(HeadRise * 2);
        return new(all.Left * Zoom, all.Bottom * Zoom + Box.Bottom, all.Right * Zoom, all.Top * Zoom + Box.Bottom);
    }

    private readonly record struct Pose(
        string Look, expressionOption Expression, bool Blink, float Breath, float Lean, Color Light, Picture? Held);
}
