using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Plays steps of a life, and after every so many saves, ends the program and loads.
/// Nothing that a slot holds may change by that.</summary>
internal sealed class Saving(Player player, Habits he, int every = 1, int first = 0)
{
    private int played = first;

    public void Play(params Action[] steps)
    {
        foreach (var step in steps)
        {
            step();
            if (played++ % every == 0) SaveAndLoad(step.Method.Name);
        }
    }

    /// <summary>A first load makes up for the weeks that a courtship leaps over: the letters count as delivered, for one.</summary>
    public Saving CatchUp()
    {
        player.SaveAndRestart();
        return this;
    }

    private void SaveAndLoad(string step)
    {
        he.ReadOn();
        var before = new KeptValues();
        player.SaveAndRestart();
        if (before.Changes() is { Length: > 0 } changes) Assert.Fail($"Loading after {step} changes\n{changes}");
    }
}
