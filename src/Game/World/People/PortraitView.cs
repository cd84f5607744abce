namespace CoreGame;

/// Somebody who talks, as large as the widget is high. Breathes, blinks and changes expression softly.
public class PortraitView : Widget
{
    private const float FadeSeconds = 0.4f, BlinkSeconds = 0.13f, BreathSeconds = 3.4f;
    private (string Look, expressionOption Expression) shown = ("", expressionOption.Normal), before = ("", expressionOption.Normal);
    private float fade = 1;
    private string look = "";
    private double nextBlink = App.Time.Seconds + 1 + App.Random.NextSingle() * 3;

    public PortraitView(string look = "", expressionOption expression = expressionOption.Normal)
    {
        (Look, Expression) = (look, expression);
        Size = new(PortraitArt.Width * 1.55f, PortraitArt.Height * 1.55f);
    }

    /// A name from looks.json, with the outfit behind a slash. Nobody is shown for an empty name or a stranger's.
    public string Look
    {
        get => look;
        set => look = Looks.Knows(value) ? value : "";
    }

    public expressionOption Expression { get; set; }
    public Color Light { get; set; } = Color.White;
    public bool Asleep { get; set; }
    /// What is on somebody's arm.
    public Picture? Held { get; set; }
    /// Degrees by which somebody bends towards another, to the right when above 0.
    public float Lean { get; set; }

    protected override void Update()
    {
        var now = App.Time.Seconds;
        if (now > nextBlink + BlinkSeconds) nextBlink = now + 1.5 + App.Random.NextSingle() * 4.5;
        if ((Look, Expression) != shown)
        {
            // Who appears for the first time does not fade in
            fade = shown.Look.Length == 0 ? 1 : 0;
            (before, shown) = (shown, (Look, Expression));
        }
        fade = Math.Min(1, fade + App.Time.Delta / FadeSeconds);
    }

    protected override void Paint(Painter painter)
    {
        painter.Push(Matrix3x2.CreateRotation(-float.DegreesToRadians(Lean), new(0, Box.Bottom)));
        PaintPeople(painter);
        if (Held != null) painter.Draw(Held, new(0, Box.Bottom), Size.Y / PortraitArt.Height, tint: Light);
        painter.Pop();
    }

    private void PaintPeople(Painter painter)
    {
        var breath = (1 - MathF.Cos((float)(App.Time.Seconds % BreathSeconds) / BreathSeconds * MathF.Tau)) / 2;
        // Whoever changes expression blinks, so that there are never two pairs of eyes
        var blink = Asleep || App.Time.Seconds > nextBlink || fade < 0.6f;
        var sameBody = before.Look == shown.Look;
        if (fade < 1 && !sameBody) Paint(painter, before, breath, blink, 1 - fade);
        if (shown.Look.Length == 0) return;
        if (fade < 1 && sameBody)
        {
            // The new face comes through the old one, so that nothing behind them shines through
            Paint(painter, before, breath, blink, 1);
            PaintHead(painter, shown, breath, blink, fade);
        }
        else Paint(painter, shown, breath, blink, fade);
    }

    private void Paint(Painter painter, (string Look, expressionOption Expression) who, float breath, bool blink, float opacity)
    {
        if (who.Look.Length == 0) return;
        var scale = Size.Y / PortraitArt.Height;
        painter.Push(Matrix3x2.CreateScale(1, 1 + 0.009f * breath) * Matrix3x2.CreateTranslation(0, Box.Bottom));
        painter.Draw(PortraitArt.Bust(who.Look), Vector2.Zero, scale, opacity: opacity, tint: Light);
        painter.Pop();
        PaintHead(painter, who, breath, blink, opacity);
    }

    private void PaintHead(Painter painter, (string Look, expressionOption Expression) who, float breath, bool blink, float opacity)
    {
        var scale = Size.Y / PortraitArt.Height;
        painter.Push(Matrix3x2.CreateTranslation(0, Box.Bottom + 2.2f * breath * scale));
        painter.Draw(PortraitArt.Head(who.Look, who.Expression, blink), Vector2.Zero, scale, opacity: opacity, tint: Light);
        painter.Pop();
    }
}
