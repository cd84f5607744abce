namespace CoreGame;

/// <summary>Tells when the float is under water. Some fish only snap at the bait, others hold on to it for a while.</summary>
public sealed class BiteTimer
{
    private const int minDelay = 120, maxDelay = 240, Snap = 35;
    private int timer, maxTimer = Delay();

    public bool Bites { get; private set; }

    public void Step()
    {
        // A wait counts twice a step; on which of the two counts it ends decides how long the bite lasts
        if (!Bites && ++timer >= maxTimer) (timer, maxTimer, Bites) = (0, Delay(), true);
        if (++timer >= maxTimer) (timer, maxTimer, Bites) = (0, Bites ? Delay() : Snap, !Bites);
    }

    private static int Delay() => Randomizer.GetRandomBetween(minDelay, maxDelay);
}
