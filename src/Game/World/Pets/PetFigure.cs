/*
 * Plays an animal's tricks by posing, lifting, tilting and turning its drawings over time. Do
 * stores a trick with its start and end. Frame drops it when the pet walks or the time is up, then
 * Act turns the elapsed time into pose, height and tilt, which Draw uses. PetLife chooses tricks
 * and sets Load.
 */
namespace CoreGame;

public enum Trick { None, Sit, Sleep, Graze, Watch, Wag, Hop, Jump, Beg, Spin, Dig, ShowOff }

/// <summary>An animal that does tricks. The tricks are made of its few drawings, which are lifted and tilted.</summary>
public sealed class PetFigure(string look, Direction facing) : PersonFigure(look, facing)
{
    private const float JumpHeight = 0.85f, SnoreSeconds = 2.4f;
    private static readonly Direction[] round = [Direction.left, Direction.front, Direction.right, Direction.back];
    private static readonly Picture snore = Picture.Load("art/life/snore.svg");
    private double began, ends;
    private float height, tilt;
    /// <summary>
    /// The last view to the left or right. Tricks start from it and return to it, because spinning
    /// can leave Facing at the front or back.
    /// </summary>
    private Direction side = facing == Direction.right ? facing : Direction.left;

    public Trick Doing { get; private set; }
    /// <summary>The picture of what the pet carries at its side, 100 x 100; null when it carries nothing.</summary>
    public Picture? Load { get; set; }
    /// <summary>The height from the ground to the top of the pet's head, in world units.</summary>
    public float Height => Standing.Top / Painter.DrawingUnits * Scale;
    public Vector2 Snout => Position + new Vector2(Ahead * -Standing.Left / Painter.DrawingUnits * Scale * 0.8f, 0);
    /// <summary>1 when the pet looks to the right, -1 to the left.</summary>
    public float Ahead => side == Direction.right ? 1 : -1;

    /// <summary>
    /// Top rises with height, so that the bounds follow a pet in the middle of a jump.
    /// </summary>
    public override Rect Bounds => base.Bounds.Grow(0.4f) with { Top = base.Bounds.Top + 0.5f + height };

    /// <summary>
    /// Measured on the left standing drawing whatever the pet is doing, so Height and Snout do not
    /// change with the pose.
    /// </summary>
    private Rect Standing => FigureArt.Clip(Look, "stand", Direction.left)[0].Inked;
    private float Seconds => (float)(App.Time.Seconds - began);

    /// <summary>Starts a trick. Without a time it lasts as long as this trick usually does.</summary>
    public void Do(Trick trick, float seconds = 0)
    {
        (Doing, began) = (trick, App.Time.Seconds);
        ends = began + (seconds > 0 ? seconds : trick switch
        {
            Trick.Sleep => 16,
            Trick.Sit or Trick.Graze => 5,
            Trick.Watch or Trick.ShowOff => 3,
            Trick.Jump => 0.6f,
            _ => 1.4f,
        });
        if (trick != Trick.None) Facing = side;
        if (trick == Trick.Dig) Sprinkle.Earth(Scene, Snout, -Ahead, (float)(ends - began));
    }

    /// <summary>
    /// Sets side as well, or the next trick would turn the pet back.
    /// </summary>
    public void TurnTo(Vector2 place) => Facing = side = place.X > Position.X ? Direction.right : Direction.left;

    public override void Frame()
    {
        // Walking ends every trick
        if (Entity.Get<Walker>() is { } walker && (IsWalking = walker.IsWalking))
            (Doing, Facing, side) = (Trick.None, Feet.Of(walker.Heading), walker.Heading.X > 0 ? Direction.right : Direction.left);
        if (Doing != Trick.None && App.Time.Seconds >= ends) (Doing, Facing) = (Trick.None, side);
        // Runs without a trick too, which brings height and tilt back to 0. It comes after the
        // check above, so that a finished trick is not posed once more.
        Act(Seconds, (float)(ends - began));
        base.Frame();
    }

    public override void Draw(Painter painter)
    {
        // The shadow stays on the ground at Position. A hop peaks at 0.2 and casts none.
        if (height > 0.2f) painter.Fill(Rect.Around(Position, new(Height * 0.7f, 0.12f)), Style.Shadow.Fade(0.2f), 0.06f);
        // The pet turns on its hind legs to rear and on its front legs to dig
        var feet = Position + new Vector2(tilt == 0 ? 0 : Math.Sign(tilt) * -Ahead * Standing.Right / Painter.DrawingUnits * Scale / 2, 0);
        // Moving to the feet, turning and moving back makes the tilt pivot at the feet.
        painter.Push(feet + new Vector2(0, height));
        if (tilt != 0) painter.Turn(tilt * Ahead);
        painter.Push(-feet);
        base.Draw(painter);
        if (Load != null && Facing is Direction.left or Direction.right && Pose is not ("sit" or "sleep")) DrawLoad(painter, Load);
        painter.Pop();
        painter.Pop();
        if (Doing == Trick.Sleep) DrawSnores(painter);
    }

    private void Act(float time, float length)
    {
        // Grows from 0 to 1 in the first sixth of a second and shrinks likewise at the end, so
        // that the tilts using it do not snap. In a jump of 0.6 seconds it is 0.9 after 0.15
        // seconds, which gives a tilt of 0.25 * 50 * 0.9 = 11.25.
        var swell = Math.Min(1, Math.Min(time, length - time) * 6);
        (Pose, height, tilt) = Doing switch
        {
            Trick.Sit => ("sit", 0, 0),
            Trick.Sleep => ("sleep", 0, 0),
            Trick.Graze => ("eat", 0, 0),
            Trick.Watch => ("wary", 0, 0),
            Trick.Wag => ("happy", 0, MathF.Sin(time * 18) * 4),
            Trick.Hop => ("happy", MathF.Abs(MathF.Sin(time / length * MathF.PI * 4)) * 0.2f, 0),
            Trick.Jump => ("happy", MathF.Sin(time / length * MathF.PI) * JumpHeight * Scale, (0.5f - time / length) * 50 * swell),
            Trick.Beg => ("happy", 0, (30 + MathF.Sin(time * 14) * 5) * swell),
            Trick.Dig => ("dig", 0, (-13 + MathF.Sin(time * 36) * 3) * swell),
            Trick.Spin or Trick.ShowOff => ("happy", 0, 0),
            _ => ("", 0f, 0f),
        };
        // Nine views a second make about three full turns in 1.4 seconds. ShowOff holds each of
        // the first three views for a second and leaves out the back.
        if (Doing == Trick.Spin) Facing = round[(int)(time * 9) % round.Length];
        else if (Doing == Trick.ShowOff) Facing = round[(int)time % 3];
    }

    private void DrawLoad(Painter painter, Picture load)
    {
        var size = Math.Min(0.5f, Height * 0.4f);
        painter.DrawInWorld(load, Position + new Vector2(-Ahead * size * 0.2f - size / 2, Height * 0.36f + size / 2), size);
    }

    private void DrawSnores(Painter painter)
    {
        for (var i = 0; i < 2; i++)
        {
            // The two snores are half a cycle, 1.2 seconds, apart. Opacity is 0 at both ends of a
            // cycle, which hides the leap back to the start.
            var age = (Seconds / SnoreSeconds + i / 2f) % 1;
            var at = Snout + new Vector2(MathF.Sin(age * 6) * 0.06f, Height * 0.55f + age * 0.5f);
            painter.DrawInWorld(snore, at, 0.8f + i * 0.3f, opacity: MathF.Sin(age * MathF.PI));
        }
    }
}
