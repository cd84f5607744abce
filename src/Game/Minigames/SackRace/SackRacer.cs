namespace CoreGame;

/// <summary>Somebody who hops along in a sack. He jumps when told, but only from the ground.</summary>
public sealed class SackRacer(string look) : PersonFigure(look, Direction.right)
{
    private const float jumpForce = 14, Gravity = 9.81f, fallMultiplier = 3.5f;
    private const float HopSeconds = 0.42f, HopHeight = 0.24f, Remembered = 0.12f, Lean = 9, BlinkSeconds = 0.15f;
    private const int Blinks = 3;
    public static readonly Picture Shadow = Picture.Record(new(-40, -12, 40, 12), static painter =>
        painter.Path("M-34 0A34 9 0 0 1 34 0A34 9 0 0 1 -34 0Z", Style.Shadow.Fade(0.24f)));
    private static readonly Vector2 body = new(0.5f, 1.35f);
    private readonly float beat = App.Random.NextSingle();
    private float height, velocity;
    private double asked = -1;

    public bool isGrounded => height <= 0;
    /// <summary>True during the race. Before and after it the racer stands still.</summary>
    public bool Hops { get; set; }
    public Rect Body => new Rect(-body.X / 2, 0, body.X / 2, body.Y).Move(Position + new Vector2(0, height));
    public Vector2 Head => Position + new Vector2(0, height + 2.2f);

    public override Rect Bounds => base.Bounds.Grow(0.4f).Union(base.Bounds.Move(new(0, height + HopHeight)));

    public override void Created()
    {
        base.Created();
        Pose = "sack";
    }

    /// <summary>Jumps, if the racer is on the ground. In the air the wish is remembered for a moment, in case he is just about to
    /// land.</summary>
    public void JumpAction()
    {
        asked = App.Time.Seconds;
        if (!isGrounded) return;
        (velocity, asked) = (jumpForce, -1);
        soundLibrary.playSound(soundEnum.sackHop);
    }

    public void Step()
    {
        const float seconds = 1f / App.StepsPerSecond;
        if (isGrounded && velocity <= 0)
        {
            if (App.Time.Seconds - asked < Remembered) JumpAction();
            return;
        }
        height += velocity * seconds;
        velocity -= Gravity * fallMultiplier * seconds;
        if (height > 0) return;
        (height, velocity) = (0, 0);
        Scatter.From(Scene, Position, "dirt1", "dirt3");
    }

    public void OnHit()
    {
        var blinking = App.Tweens.Run(this, 1, 0, BlinkSeconds, alpha => Alpha = alpha, Ease.Linear);
        (blinking.PingPong, blinking.Repeat) = (true, Blinks * 2 - 1);
    }

    public override void Draw(Painter painter)
    {
        var hop = Hops && isGrounded ? MathF.Abs(MathF.Sin(((float)App.Time.Seconds / HopSeconds + beat) * MathF.PI)) : 0;
        var up = Math.Max(0, height + velocity / App.StepsPerSecond * App.Time.BetweenSteps) + hop * HopHeight;
        painter.Push(Position, Math.Max(0.5f, 1 - up * 0.18f), animated: true);
        painter.DrawInWorld(Shadow, Vector2.Zero, Scale);
        painter.Pop();
        painter.Push(Position + new Vector2(0, up));
        // It takes several times longer to paint a turned picture, so the racer is turned only in the air
        if (!isGrounded) painter.Turn(Math.Clamp(velocity / jumpForce, -1, 1) * Lean);
        painter.Push(-Position);
        base.Draw(painter);
        painter.Pop();
        painter.Pop();
    }
}
