/*
 * Frame eases the tilt towards the slope of Heading, and Draw paints puffs and picture with it.
 * Owners steer it only through Heading, IsRunning and Scale. The tilt is kept as if the car always
 * drove right, and Draw flips its sign and the picture for the other way.
 */
namespace CoreGame;

/// <summary>The player's car on the map. With the engine running it shakes and leaves puffs behind.</summary>
public sealed class MapCar : Visual
{
    private const float Length = 1.9f, PuffSeconds = 0.7f;
    private const int Puffs = 4;
    private readonly Picture picture;
    private readonly float shake;
    private float tilt;

    public MapCar(Car car) => (picture, shake, NeverHidden) = (car.Picture, car.Profile == carProfileEnum.junkcar ? 0.035f : 0.015f, true);

    /// <summary>The direction in which the road leads from here.</summary>
    public Vector2 Heading { get; set; } = Vector2.UnitX;
    public bool IsRunning { get; set; }
    public float Scale { get; set; } = 1;
    public override Rect Bounds => Rect.Around(Position + new Vector2(0, 0.3f), new Vector2(4.4f, 2.8f) * Scale);

    public override void Frame()
    {
        // The absolute X makes a climb positive in both directions: a heading of (-1, 1) gives 45
        // degrees, held to 32, and Draw turns it by -32.
        var slope = float.RadiansToDegrees(MathF.Atan2(Heading.Y, Math.Abs(Heading.X)));
        tilt += (Math.Clamp(slope, -32, 32) - tilt) * Math.Min(1, App.Time.Delta * 8);
    }

    public override void Draw(Painter painter)
    {
        // The time wraps at 70 seconds to keep the float fine enough. That is 100 whole puff
        // cycles of 0.7 seconds, so the puffs do not jump.
        var (now, side) = ((float)(App.Time.Seconds % 70), Heading.X < 0 ? -1 : 1);
        painter.Push(Position, Scale, animated: true);
        painter.Turn(tilt * side);
        for (var puff = 0; IsRunning && puff < Puffs; puff++)
        {
            // The four puffs are a quarter of a cycle apart. Each drifts from the rear as it ages
            // from 0 to 1, growing and fading out.
            var age = (now / PuffSeconds + puff / (float)Puffs) % 1;
            painter.Circle(new(-side * (Length / 2 + age * 0.8f), age * 0.3f), 0.07f + age * 0.15f, Style.White.Fade(0.8f * (1 - age)));
        }
        var bump = IsRunning ? MathF.Sin(now * 38) * shake : 0;
        painter.DrawInWorld(picture, new(0, bump - 0.14f), Length * Painter.DrawingUnits / picture.Bounds.Width, mirrored: side < 0);
        painter.Pop();
    }
}
