using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Who presses twice out of habit or impatience means what he saw, not what has come up or been uncovered since. So a press is
/// held back when it repeats the last one, by key or by place, and nobody can have seen yet what it would hit.</summary>
internal sealed class SecondPress
{
    /// <summary>Seconds for which something new is safe. One key answers a list and all its questions, so who buys several things presses it
    /// quickly. Whoever reads a talk to its end goes on pressing for a moment, and must not begin it anew.</summary>
    public const double Expected = 0, AheadOfKeys = 0.25, Ahead = 0.35, Behind = 0.6;
    private const double Series = 1;
    private const float SamePlace = 30;
    private (Key Key, Vector2 Place, double Time, bool ReadsOn)? last;
    /// <summary>When something came up or went away after the last press.</summary>
    private double? changed;

    public void Change() => changed = App.Time.Waking;

    /// <summary>The pointer presses with no key.</summary>
    public bool IsMeant(Key key, Vector2 place, double pause)
    {
        var now = App.Time.Waking;
        var repeats = last is { } before && now - before.Time < Series
            && key == before.Key && Vector2.Distance(place, before.Place) < SamePlace;
        if (repeats && changed is { } moment && now - moment < pause)
        {
            // A hand that hurries through a talk has to rest before it can mean the bed behind it
            if (last is { ReadsOn: true } && pause == Behind) (last, changed) = ((key, place, now, true), now);
            return false;
        }
        (last, changed) = ((key, place, now, pause == Expected), null);
        return true;
    }
}
