using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A second press out of habit or impatience is not meant for what has appeared since the first. So a press is ignored when it
/// repeats the last one, by key or by place, and what it would hit is too new to have been seen.</summary>
internal sealed class SecondPress
{
    /// <summary>For how many seconds something new ignores a second press. Keys are pressed quickly when several things are bought, so they
    /// wait less than the pointer. Longest protected are the world behind a talk that was just read to its end, and the way out of the
    /// game.</summary>
    public const double Expected = 0, AheadOfKeys = 0.25, Ahead = 0.35, Behind = 0.6, Leaving = 1.5;
    private const double Series = 1, AtOnce = 0.2;
    private const float SamePlace = 30;
    private (Key Key, Vector2 Place, bool Hits, double Time, bool ReadsOn)? last;
    /// <summary>When something came up or went away after the last press.</summary>
    private double? changed;
    private double surprised = double.NegativeInfinity;

    public void Change() => changed = App.Time.Waking;

    /// <summary>Something opens by itself, and not as the result of the last press.</summary>
    public void Surprise()
    {
        if (last is not { } press || App.Time.Waking - press.Time > AtOnce) surprised = App.Time.Waking;
    }

    /// <summary>For the pointer, `key` is none, and `hits` says whether there is a widget at the place.</summary>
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
                // After a key that has hurried through a talk the time begins anew with each press, so that it does not use what stands
                // behind the talk
                if (before.ReadsOn && key != Key.None && pause == Behind) (last, changed) = (before with { Time = now }, now);
                return false;
            }
        }
        (last, changed) = ((key, place, hits, now, pause == Expected), null);
        return true;
    }
}
