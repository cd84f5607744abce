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

    /// <summary>Loads the game once.
    /// That adds what the weeks that a courtship skips would have brought: for example, the letters count as delivered.</summary>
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
