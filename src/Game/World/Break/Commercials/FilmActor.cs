/*
 * Animates one member of a shot's cast, either a portrait as a child widget or a drawing that
 * Paint puts on the canvas. Update counts the actor's own age and derives position, scale and lean
 * from it. The lean acts in Paint only, so it turns drawings and not portraits.
 */
using CoreGame;

namespace breakScene;

/// <summary>A person or a thing in a shot of a film, with its one movement.</summary>
internal sealed class FilmActor : Widget
{
    private const float EnterSeconds = 0.45f;
    private readonly Actor actor;
    private readonly Picture? thing;
    /// <summary>
    /// The age starts at minus After, so the actor stays unseen until it reaches 0.
    /// </summary>
    private float age, lean;

    /// <summary>`shop` is the name on the board, when the actor is a building.</summary>
    public FilmActor(Actor actor, string shop)
    {
        (this.actor, age, Size, Opacity) = (actor, -actor.After, new(actor.Size), 0);
        if (actor.Who.Length == 0) thing = Picture.Load($"art/{actor.Thing}.svg");
        else Add(new PortraitView(actor.Who, actor.Mood) { Size = new(actor.Size * 0.8f, actor.Size) });
        if (thing?.Marks.GetValueOrDefault("sign") is not { } board) return;
        var ink = board.Fill.G > 150 ? Style.Ink : Style.White;
        Add(new Label(shop, Style.Title with { Color = ink, SmallestSize = 12 })
        {
            Size = board.Bounds.Size * Fit * 0.9f, Position = (board.Bounds.Center - thing.Bounds.Center) * Fit,
        });
    }

    /// <summary>
    /// Makes the longer side equal to Size: a drawing of 200 by 100 with Size 300 gets 1.5. Needs a
    /// drawing, so callers check thing first.
    /// </summary>
    private float Fit => actor.Size / Math.Max(thing!.Bounds.Height, thing.Bounds.Width);

    protected override void Update()
    {
        if ((age += App.Time.Delta) < 0) return;
        // Opacity is 0 only before the first visible step, so the sound plays once.
        if (Opacity == 0) soundLibrary.playSound(actor.Sound);
        var share = Math.Min(1, age / EnterSeconds);
        var beat = MathF.Sin(age * 7);
        (Opacity, Scale, lean) = (1, actor.Moves is Motion.Pop or Motion.Hop ? Ease.OutBack(share) : 1, 0);
        // Y grows upwards. Slide starts 900 further out on the actor's own side, so at X = 0 it
        // does not move. Fly is back at its starting height after 700 / 330, about 2.1 seconds.
        Position = new Vector2(actor.X, actor.Y) + actor.Moves switch
        {
            Motion.Rise => new(0, -actor.Size * (1 - Ease.OutCubic(share))),
            Motion.Slide => new(Math.Sign(actor.X) * 900 * (1 - Ease.OutBack(share)), 0),
            Motion.Drop => new(0, 900 * (1 - Ease.OutBounce(Math.Min(1, age / 0.9f)))),
            Motion.Hop => new(0, Math.Abs(beat) * 36),
            Motion.Tremble => new(MathF.Sin(age * 50) * 5, 0),
            Motion.Fly => new(age * 900, age * (700 - age * 330)),
            _ => Vector2.Zero,
        };
        if (actor.Moves == Motion.Hop) lean = beat * 8;
        else if (actor.Moves == Motion.Fly) lean = age * -400;
    }

    protected override void Paint(Painter painter)
    {
        if (thing == null) return;
        painter.Push();
        if (lean != 0) painter.Turn(lean);
        painter.Draw(thing, -thing.Bounds.Center * Fit, Fit);
        painter.Pop();
    }
}
