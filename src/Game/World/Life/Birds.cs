/*
 * Moves one leader across the camera view and draws five birds in fixed places around it. Frame
 * switches between waiting and flying; a course of zero means waiting, and Bounds is then empty.
 * No flight starts while the lamps are on, but one under way goes on to its end.
 */
namespace CoreGame;

/// <summary>A few birds that cross the sky from time to time, with their shadows on the ground.</summary>
public sealed class Birds : Visual
{
    private const float Speed = 4.5f;
    private static readonly Vector2[] formation = [new(0, 0), new(-0.7f, -0.5f), new(0.65f, -0.55f), new(-1.3f, -1.15f), new(1.5f, -1.0f)];
    private readonly Picture[] wings = [.. Enumerable.Range(1, 3).Select(i => Picture.Load($"art/life/bird-{i}.svg"))];
    private double nextFlight;
    private Vector2 leader, course;

    public override Rect Bounds => IsFlying ? Scene.Camera.View.Grow(4) : Rect.None;

    private bool IsFlying => course != Vector2.Zero;

    public override void Created() => (Lift, nextFlight) = (100, App.Time.Seconds + 6 + App.Random.NextSingle() * 15);

    public override void Frame()
    {
        if (IsFlying)
        {
            leader += course * App.Time.Delta;
            if (Scene.Camera.View.Grow(7).Contains(leader)) return;
            course = Vector2.Zero;
            nextFlight = App.Time.Seconds + 20 + App.Random.NextSingle() * 40;
        }
        else if (App.Time.Seconds > nextFlight && !Scene.View.Scenery.Light.LampsOn)
        {
            var view = Scene.Camera.View;
            course = new Vector2(App.Random.NextSingle() - 0.5f, 1) * Speed;
            // Starts 2 units below the view and offset against the sideways course, so that 1.5
            // seconds later the leader is within 3 units of the middle of a resting view.
            leader = new(view.Center.X - course.X * 1.5f + (App.Random.NextSingle() - 0.5f) * 6, view.Bottom - 2);
        }
    }

    public override void Draw(Painter painter)
    {
        for (var i = 0; i < formation.Length; i++)
        {
            var at = leader + formation[i] + new Vector2(0, MathF.Sin((float)App.Time.Seconds * 0.8f + i) * 0.15f);
            painter.Circle(at + new Vector2(1.2f, -3.2f), 0.13f, new Color(0x34, 0x24, 0x5A, 40));
            // Some strokes, then a glide
            var beat = (App.Time.Seconds * 1.1 + i * 0.37) % 2;
            // Up to a beat of 1.2 the wings run through 0, 1, 2, 1, so 0.75 gives step 3 and
            // picture 1; after that picture 1 is held.
            painter.DrawInWorld(wings[beat > 1.2 ? 1 : (int)(beat * 10) % 4 is var step && step == 3 ? 1 : step], at, 0.9f);
        }
    }
}
