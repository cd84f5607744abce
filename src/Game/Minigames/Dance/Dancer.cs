namespace CoreGame;

/// <summary>Somebody who sways to the music, strikes the pose of an arrow and holds it for a moment.</summary>
public sealed class Dancer(string look) : PersonFigure(look)
{
    /// <summary>Stands in place of a direction when an arrow was missed.</summary>
    public const int Failed = 4;
    private const float HeldSeconds = 1.05f, SwingSeconds = 0.5f;
    private static readonly (string Pose, Direction Facing, float Lean, float Leap)[] poses =
    [
        ("dance-side", Direction.left, 13, 0.12f), ("dance-down", Direction.front, 0, 0), ("dance-up", Direction.front, 0, 0.5f),
        ("dance-side", Direction.right, -13, 0.12f), ("dance-fail", Direction.front, 0, 0.1f),
    ];
    private double rests;
    private float lean, leap;

    public override Rect Bounds => base.Bounds.Grow(0.6f);

    public void Strike(int direction)
    {
        var step = poses[direction];
        (Pose, Facing, rests) = (step.Pose, step.Facing, App.Time.Seconds + HeldSeconds);
        App.Tweens.Cancel(this);
        App.Tweens.Run(this, 0, 1, SwingSeconds, share =>
            (lean, leap) = (step.Lean * Ease.OutElastic(share), step.Leap * MathF.Sin(share * MathF.PI)), Ease.Linear);
    }

    /// <summary>Takes the pose a moment later, as dancers do who follow the one in front.</summary>
    public void StrikeAfter(float seconds, int direction) => Run(async cancel =>
    {
        await Wait.Seconds(seconds, cancel);
        Strike(direction);
    });

    public override void Frame()
    {
        if (App.Time.Seconds >= rests) (Pose, Facing, lean) = ("groove", Direction.front, 0);
        base.Frame();
    }

    public override void Draw(Painter painter)
    {
        painter.Push(Position + new Vector2(0, leap * Scale));
        if (lean != 0) painter.Turn(lean);
        painter.Push(-Position);
        base.Draw(painter);
        painter.Pop();
        painter.Pop();
    }
}
