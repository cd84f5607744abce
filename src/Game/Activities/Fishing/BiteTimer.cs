namespace CoreGame;

/// <summary>Tells when the float is under water. Some fish only snap at the bait, others hold on to it for a while.</summary>
public sealed class BiteTimer
{
    private const int minDelay = 120, maxDelay = 240, Snap = 35;
    private int timer, maxTimer = Delay();

    public bool Bites { get; private set; }

    public void Step()
    {
        // While it waits, the timer counts twice a step. If the wait ends on the first count the bite is long, otherwise short
        if (!Bites && ++timer >= maxTimer) (timer, maxTimer, Bites) = (0, Delay(), true);
        if (++timer >= maxTimer) (timer, maxTimer, Bites) = (0, Bites ? Delay() : Snap, !Bites);
    }

    private static int Delay() => Randomizer.GetRandomBetween(minDelay, maxDelay);
}
