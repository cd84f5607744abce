namespace Tirovan.Engine;

/// <summary>The game's own time. `Speed` slows or stops steps, tweens and waits alike.</summary>
public sealed class GameTime
{
    private const float StepSeconds = 1f / App.StepsPerSecond;
    private const float LongestFrame = 0.25f;
    private double owed;

    public float Speed { get; set; } = 1;
    public float Delta { get; private set; }
    public double Seconds { get; private set; }
    /// <summary>Seconds that also pass while the game rests, since the player can still press keys then.</summary>
    public double Waking { get; private set; }
    public long FrameCount { get; private set; }
    public long StepCount { get; internal set; }

    /// <summary>How far the moment shown lies between the last step and the next, from 0 to 1.</summary>
    public float BetweenSteps => (float)(owed / StepSeconds);

    internal void Pass(float seconds, bool rests, out int steps)
    {
        // A long stall counts as a short frame, so that the game does not jump past what the player has not seen
        seconds = Math.Min(seconds, LongestFrame);
        Waking += seconds;
        Delta = rests ? 0 : seconds * Speed;
        Seconds += Delta;
        FrameCount++;
        owed += Delta;
        steps = (int)((owed + 1e-6) / StepSeconds);
        owed = Math.Max(0, owed - steps * (double)StepSeconds);
    }
}
