using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Who presses twice out of habit or impatience means what he saw, not what has come up or been uncovered since. So a press is
/// held back when it repeats the last one, by key or by place, and nobody can have seen yet what it would hit.</summary>
internal sealed class SecondPress
{
    /// <summary>Seconds for which something new is safe. One key answers a list and all its questions, so who buys several things presses it
    /// quickly. Whoever reads a talk to its end goes on pressing for a moment, and must not begin it anew; nor does he mean to leave the
    /// game.</summary>
    public const double Expected = 0, AheadOfKeys = 0.25, Ahead = 0.35, Behind = 0.6, Leaving = 1.5;
    private const double Series = 1, AtOnce = 0.2;
    private const float SamePlace = 30;
    private (Key Key, Vector2 Place, bool Hits, double Time, bool ReadsOn)? last;
    /// <summary>When something came up or went away after the last press.</summary>
    private double? changed;
    private double surprised = double.NegativeInfinity;

    public void Change() => changed = App.Time.Waking;

    /// <summary>Something comes up by itself. What follows at once from the last press is no surprise.</summary>
    public void Surprise()
    {
        if (last is not { } press || App.Time.Waking - press.Time > AtOnce) surprised = App.Time.Waking;
    }

    /// <summary>The pointer presses with no key, and hits something or the world behind it all.</summary>
    public bool IsMeant(Key key, Vector2 place, double pause, bool hits = false)
    {
        var now = App.Time.Waking;
        if (now - surprised < AheadOfKeys) return false;
        if (last is { } before && now - before.Time < Math.Max(Series, pause)
            && key == before.Key && Vector2.Distance(place, before.Place) < SamePlace)
        {
            // What he has clicked on has moved from under his pointer
            if (before.Hits && !hits) changed ??= before.Time;
            if (changed is { } moment && now - moment < pause)
            {
                // A key that hurries through a talk has to rest before it can mean the bed behind it. A click says itself what it means
                if (before.ReadsOn && key != Key.None && pause == Behind) (last, changed) = (before with { Time = now }, now);
                return false;
            }
        }
        (last, changed) = ((key, place, hits, now, pause == Expected), null);
        return true;
    }
}
