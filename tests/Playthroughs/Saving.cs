using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// Plays steps of a life, and after every so many saves, ends the program and loads. Nothing that a slot holds may change by that.
internal sealed class Saving(Player player, Habits he, int every = 1, int first = 0)
{
    /// What tells of the saving itself, the minute that may pass meanwhile, and advice, which falls due whenever a scene begins.
    private static readonly string[] mayChange =
        ["SAVE_TITLE", "SaveTime", "CHANGINGDAY", "PLAYER_LOGS_LIST", "DeviceID", "CURRENTTIME", "QUEST_GUIDANCE"];
    private int played = first;

    public void Play(params Action[] steps)
    {
        foreach (var step in steps)
        {
            step();
            if (played++ % every == 0) SaveAndLoad(step.Method.Name);
        }
    }

    /// A first load makes up for the weeks that a courtship leaps over: the letters count as delivered, for one.
    public Saving CatchUp()
    {
        player.SaveAndRestart();
        return this;
    }

    private void SaveAndLoad(string step)
    {
        he.ReadOn();
        var before = Slot();
        player.SaveAndRestart();
        string[] changes = [.. Slot().Where(now => now.Value != before[now.Key]).Select(now => Tell(now.Key, before[now.Key], now.Value))];
        if (changes.Length > 0) Assert.Fail($"Loading after {step} changes\n{string.Join('\n', changes)}");
    }

    private static string Tell(string key, string before, string after)
    {
        var from = Math.Max(0, before.AsSpan().CommonPrefixLength(after) - 30);
        return $"{key} at {from}: {string.Concat(before.Skip(from).Take(60))} to {string.Concat(after.Skip(from).Take(60))}";
    }

    private static Dictionary<string, string> Slot() =>
        saveHelper.Kept.Where(value => !mayChange.Contains(value.Key)).ToDictionary(value => value.Key, value => value.ToText());
}
