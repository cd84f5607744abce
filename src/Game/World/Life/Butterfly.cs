namespace CoreGame;

/// <summary>A butterfly that flies about its flower. Three random turns at a time change its way, each for a second.</summary>
public sealed class Butterfly(PersonFigure figure, float radius, float moveRandomness = 1) : Critter(figure, radius)
{
    private const float NudgesEvery = 0.1f, WhimsEvery = 1 / 3f;
    private readonly int[] whims = new int[3];
    private int whimCount;
    private double nextNudge, nextWhim;
    private float _angle;

    protected override float moveSpeed => 1;
    protected override float TurnsAt => 0.3f;

    protected override void Steer()
    {
        var now = App.Time.Seconds;
        if (now >= nextWhim) (whims[whimCount++ % whims.Length], nextWhim) = (App.Random.Next(2) * 2 - 1, now + WhimsEvery);
        if (now < nextNudge) return;
        nextNudge = now + NudgesEvery;
        foreach (var whim in whims) _angle += whim * App.Random.NextSingle() * moveRandomness;
        Aim(_angle);
    }
}
