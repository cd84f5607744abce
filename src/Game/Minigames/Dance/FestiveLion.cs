namespace CoreGame;

/// <summary>Two neighbours under a lion of cloth, and one of them is the player.
/// It sways to the drums and does what the arrows say.</summary>
public sealed class FestiveLion() : Sprite(PieceLibrary.Picture("feast/lion-dance"))
{
    private const float SwingSeconds = 0.7f, StepSeconds = 0.5f, StepHeight = 0.09f;
    /// <summary>By direction: how far the head goes up, and how high the feet; the last is for a missed arrow.</summary>
    private static readonly (float Head, float Feet)[] poses = [(4, 0.5f), (-7, 0), (10, 0.9f), (4, 0.5f), (-4, 0)];
    private float head, feet;

    public override Rect Bounds => base.Bounds.Grow(1);

    public void Strike(int direction)
    {
        // The drawing looks to the right
        Mirrored = direction == 0 || (direction != 3 && Mirrored);
        var pose = poses[direction];
        App.Tweens.Cancel(this);
        App.Tweens.Run(this, 0, 1, SwingSeconds, share =>
        {
            var swing = MathF.Sin(share * MathF.PI);
            (head, feet) = (pose.Head * swing, pose.Feet * swing);
        }, Ease.Linear);
    }

    public override void LateFrame() =>
        Offset = new(0, feet + MathF.Abs(MathF.Sin((float)App.Time.Seconds / StepSeconds * MathF.PI)) * StepHeight);

    public override void Draw(Painter painter)
    {
        painter.Push(Position);
        painter.Turn(Mirrored ? -head : head);
        painter.Push(-Position);
        base.Draw(painter);
        painter.Pop();
        painter.Pop();
    }
}
