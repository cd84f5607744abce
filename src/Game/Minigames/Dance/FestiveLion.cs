namespace CoreGame;

/// Two neighbours under a lion of cloth. It sways to the drums, and leaps whenever the player is in time.
public sealed class FestiveLion(string? colours) : Sprite(PieceLibrary.Picture("feast/lion-dance", colours))
{
    private const float LeapSeconds = 0.5f, LeapHeight = 0.9f, StepSeconds = 0.5f, StepHeight = 0.09f;
    private float leap;

    public void Leap() =>
        App.Tweens.Run(this, 0, 1, LeapSeconds, share => leap = MathF.Sin(share * MathF.PI) * LeapHeight, Ease.Linear);

    public override void LateFrame()
    {
        var step = MathF.Abs(MathF.Sin((float)App.Time.Seconds / StepSeconds * MathF.PI));
        Offset = new(0, leap + step * StepHeight);
    }
}
