/*
 * Draws a customer's order as a row of icons over a bar for his patience, and follows him across
 * the canvas. It reads Received and Patience from the Visitor in each frame and changes neither.
 * Only Tick and Shake are called from outside, by the shift, after the visitor has accepted or
 * refused a thing.
 */
namespace CoreGame;

/// <summary>A bubble over the customer at the counter: what he needs, from left to right, and how long he still waits for it.</summary>
public sealed class OrderBubble : Widget
{
    private const float IconSize = 84, Gap = 10, ShakeSeconds = 0.3f, Nervous = 0.35f;
    private static readonly Vector2 overHead = new(0, 2.1f);
    private readonly Visitor visitor;
    private readonly Image[] icons;
    private float shake;

    public OrderBubble(Visitor visitor)
    {
        this.visitor = visitor;
        var wants = visitor.Who.Wants;
        Size = new(wants.Count * (IconSize + Gap) + 40, IconSize + 62);
        // The icons are centred on the bubble: three of them stand at -94, 0 and 94. Their order
        // is that of Wants, so Received is also the index of the icon that is due next.
        icons =
        [
            .. wants.Select((tool, i) => Add(new Image(tool.Sign)
            {
                Size = new(IconSize), Position = new((i - (wants.Count - 1) / 2f) * (IconSize + Gap), 16),
            })),
        ];
        soundLibrary.playSound(soundEnum.popUp);
        App.Tweens.Run(this, 0.3f, 1, 0.25f, scale => Scale = scale, Ease.OutBack);
    }

    /// <summary>Ticks off the thing that the customer has just taken.</summary>
    public void Tick()
    {
        // Visitor.Take must have raised Received before this: after the first thing it is 1, and
        // icon 0 gets the tick.
        var icon = icons[visitor.Received - 1];
        icon.Opacity = 0.35f;
        var tick = icon.Add(new Image(Icons.Get("tick")) { Size = new(IconSize * 0.8f) });
        App.Tweens.Run(tick, 0, 1, 0.3f, scale => tick.Scale = scale, Ease.OutBack);
    }

    public void Shake() => App.Tweens.Run(this, 1, 0, ShakeSeconds, share => shake = share);

    protected override void Update()
    {
        var time = (float)App.Time.Seconds;
        // A wrong thing adds a tremble of 16 that dies away in 0.3 seconds; low patience adds a
        // steady 3.
        var tremble = shake * 16 + (visitor.Patience < Nervous ? 3 : 0);
        Position = visitor.Scene.Camera.ToCanvas(visitor.Position + overHead) + new Vector2(MathF.Sin(time * 50) * tremble, Size.Y / 2);
        // Once all is received, Received equals the number of icons and would lie outside the
        // array.
        if (visitor.IsServed) return;
        // The icon that is due pulses between 1 and 1.12 times its size.
        icons[visitor.Received].Scale = 1.06f + 0.06f * MathF.Sin(time * 7);
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Bubble(Size), Vector2.Zero);
        var bar = new Rect(20 - Size.X / 2, 14 - Size.Y / 2, Size.X / 2 - 20, 38 - Size.Y / 2);
        Shapes.Bar(painter, bar, visitor.Patience, visitor.Patience < Nervous ? "rose" : visitor.Patience < 0.65f ? "sun" : "leaf");
    }
}
