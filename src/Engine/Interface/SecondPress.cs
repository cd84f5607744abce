using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Ignores hasty second presses. A press does not count when it repeats the last one, with the same key or at the same place,
/// and would hit something that has only just appeared.</summary>
internal sealed class SecondPress
{
    /// <summary>The seconds for which something new ignores a second press. Players buy several things by pressing Enter quickly,
    /// so Enter waits less than the pointer. The longest times are for the world and the question behind a talk that was just read to its
    /// end, and for leaving the game.</summary>
    public const double Expected = 0, AheadOfKeys = 0.25, Ahead = 0.35, Behind = 0.6, Leaving = 1.5;
    private const double Series = 1, AtOnce = 0.2;
    private const float SamePlace = 30;
    private (Key Key, Vector2 Place, bool Hits, double Time, bool ReadsOn)? last;
    /// <summary>When something appeared or went away after the last press; null when nothing did.</summary>
    private double? changed;
    private double surprised = double.NegativeInfinity;

    public void Change() => changed = App.Time.Waking;

    /// <summary>To be called when something opens by itself, and not as the result of the last press.</summary>
    public void Surprise()
    {
        if (last is not { } press || App.Time.Waking - press.Time > AtOnce) surprised = App.Time.Waking;
    }

    /// <summary>True when a press counts. For the pointer, `key` is none, and `hits` says whether there is a widget at the place.</summary>
    public bool IsMeant(Key key, Vector2 place, double pause, bool hits = false)
    {
        var now = App.Time.Waking;
        if (now - surprised < AheadOfKeys) return false;
        if (last is { } before && now - before.Time < Math.Max(Series, pause)
            && key == before.Key && Vector2.Distance(place, before.Place) < SamePlace)
        {
            // The widget that was clicked is no longer under the pointer
            if (before.Hits && !hits) changed ??= before.Time;
            if (changed is { } moment && now - moment < pause)
            {
                // The player is hurrying through a talk with one key. Each press starts the pause again, so that he does not use a thing
                // that stands behind the talk
                if (before.ReadsOn && key != Key.None && pause == Behind) (last, changed) = (before with { Time = now }, now);
                return false;
            }
        }
        (last, changed) = ((key, place, hits, now, pause == Expected), null);
        return true;
    }
}
