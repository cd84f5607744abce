/*
 * Keeps the aiming point of the gallery and draws it as an outlined ring with four strokes and a
 * dot. MoveCorsair, called once a frame, picks between keys and pointer, and each move goes
 * through Put, which holds the point within the border. Kick widens the ring for a moment after a
 * shot.
 */
namespace CoreGame;

/// <summary>The crosshair. It lies under the pointer or is moved by the walking keys, whichever was used last.</summary>
public sealed class aimCursorShooting(Vector2 border) : Visual
{
    private const float Radius = 0.42f, SlowSpeed = 4, FastSpeed = 13, Acceleration = 22;
    private static readonly Color ring = Palette.Get("white"), dot = Palette.Get("rose2"), rim = Palette.Get("indigo4");
    private Vector2 touchPosition = App.Input.Pointer;
    private float speed, kick;

    public override Rect Bounds => Rect.Around(Position, new(Radius * 4));

    public override void Created() => (Shines, NeverHidden, Lift) = (true, true, 60);

    /// <summary>Moves the crosshair. With the keys it starts slowly, so that a short press is enough to aim.</summary>
    public void MoveCorsair()
    {
        var keys = App.Input.Direction;
        // Without keys the speed falls back to 4 at once; with them it grows to 13 in about 0.4
        // seconds.
        speed = keys == Vector2.Zero ? SlowSpeed : Math.Min(FastSpeed, speed + Acceleration * App.Time.Delta);
        // The pointer counts only when it has moved, so one at rest does not pull the crosshair
        // back after the keys were used.
        if (keys != Vector2.Zero) Put(Position + keys * speed * App.Time.Delta);
        else if (App.Input.Pointer != touchPosition) Put(Scene.Camera.ToWorld(App.Input.Pointer));
        // Also stored while keys are held, otherwise an old pointer movement would make the
        // crosshair jump on their release.
        touchPosition = App.Input.Pointer;
    }

    public void Put(Vector2 at) => Position = Vector2.Clamp(at, -border, border);

    public void Kick() => App.Tweens.Run(this, 1, 0, 0.22f, share => kick = share);

    public override void Draw(Painter painter)
    {
        var radius = Radius * (1 + kick * 0.5f);
        painter.Ring(Position, radius, rim, 0.15f);
        painter.Ring(Position, radius, ring, 0.08f);
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2);
            var way = new Vector2(cos, sin);
            // The wide dark stroke goes first and the narrow white one over it, which leaves a
            // dark outline.
            painter.Line(Position + way * (radius - 0.1f), Position + way * (radius + 0.2f), rim, 0.13f);
            painter.Line(Position + way * (radius - 0.1f), Position + way * (radius + 0.2f), ring, 0.06f);
        }
        painter.Circle(Position, 0.07f + kick * 0.1f, dot);
    }
}
