/*
 * Moves the climber up at a fixed speed, or down during a slip, and sets him at once on the lane
 * he swings to. Position is what touches are tested against, while the drawing trails behind it:
 * swing holds the sideways distance still to cover, and Height fills in the climb between fixed
 * steps. The game calls Step on each of its steps and Slip on touching mud or grass; Frame picks
 * the pose from the result.
 */
namespace CoreGame;

/// <summary>Climbs by himself, on the pole or on one of the ropes beside it, and slips down when he grasps mud or grass.</summary>
public sealed class panjatPinangPlayer(string look, float leftPosition, float rightPosition) : PersonFigure(look, Direction.back)
{
    private const float ClimbSpeed = 1.1f, SlipShare = 0.6f, SlipSeconds = 3, SwingSeconds = 0.14f, MudSeconds = 0.3f;
    private static readonly Rect hold = new(-0.35f, 0, 0.35f, 1.5f);
    private float swing, velocity, untilMud;

    public panjatPinangDirection Lane { get; private set; }
    /// <summary>Seconds of sliding left.</summary>
    public float downTime { get; private set; }
    public bool isDown => downTime > 0;
    public bool Climbs { get; set; }
    public Rect Body => hold.Move(Position);
    /// <summary>The height at which the player is drawn, also between the fixed steps.</summary>
    public float Height => Position.Y + (Climbs ? velocity / App.StepsPerSecond * App.Time.BetweenSteps : 0);

    public override Rect Bounds => base.Bounds.Grow(2);

    public override void Created()
    {
        base.Created();
        (Pose, Lift, NeverHidden) = ("climb", 130, true);
    }

    /// <summary>
    /// From the right he goes to the centre first; from the centre or the left he goes left, and
    /// Swing ignores the lane he is already in.
    /// </summary>
    public void MoveLeft() => Swing(Lane == panjatPinangDirection.Right ? panjatPinangDirection.Center : panjatPinangDirection.Left);
    public void MoveRight() => Swing(Lane == panjatPinangDirection.Left ? panjatPinangDirection.Center : panjatPinangDirection.Right);

    public void Slip()
    {
        (downTime, untilMud) = (SlipSeconds, 0);
        soundLibrary.playSound(soundEnum.zonk);
    }

    public void Step()
    {
        const float seconds = 1f / App.StepsPerSecond;
        // A slip costs about 2 units: 0.66 a second for 3 seconds.
        velocity = isDown ? -SlipShare * ClimbSpeed : ClimbSpeed;
        Position += new Vector2(0, velocity * seconds);
        downTime = Math.Max(0, downTime - seconds);
        // Slip sets untilMud to 0, so mud flies on the first sliding step and then about every 0.3
        // seconds.
        if (!isDown || (untilMud -= seconds) > 0) return;
        untilMud = MudSeconds;
        Scatter.From(Scene, Position + new Vector2(0, 0.6f), "wood2", "wood3", "dirt3");
    }

    /// <summary>
    /// Facing front also stops Frame from choosing a climbing pose over this one.
    /// </summary>
    public void Rejoice() => (Pose, Facing) = ("celebrate", Direction.front);

    public override void Frame()
    {
        if (Facing == Direction.back) Pose = isDown ? "slip" : Climbs ? "climb" : "applaud";
        base.Frame();
    }

    public override void Draw(Painter painter)
    {
        painter.Push(new Vector2(swing, Height - Position.Y));
        base.Draw(painter);
        painter.Pop();
    }

    private void Swing(panjatPinangDirection lane)
    {
        if (lane == Lane) return;
        var x = lane switch
        {
            panjatPinangDirection.Left => leftPosition,
            panjatPinangDirection.Right => rightPosition,
            _ => (leftPosition + rightPosition) / 2,
        };
        App.Tweens.Cancel(this);
        // Starts from where he is drawn, so that a swing broken off midway does not jump. From the
        // centre at x 0 to -1.5, swing runs from 1.5 to 0.
        App.Tweens.Run(this, Position.X + swing - x, 0, SwingSeconds, left => swing = left);
        (Lane, Position) = (lane, Position with { X = x });
        soundLibrary.playSound(soundEnum.sackHop);
    }
}

public enum panjatPinangDirection { Center, Right, Left }
