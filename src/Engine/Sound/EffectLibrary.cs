using System.Collections.Concurrent;

namespace Tirovan.Engine;

/// <summary>The effects by name, ready to play. Each is rendered once, on the thread that asks for it first.</summary>
internal sealed class EffectLibrary
{
    private readonly ConcurrentDictionary<string, Lazy<float[][]>> effects = new();
    private readonly Func<string, Lazy<float[][]>> load;
    private readonly Lock studio = new();
    private readonly Voice voice = new(Effect.Longest);
    private readonly Stage stage = new() { Distance = 0.3f };

    public EffectLibrary() => load = name => new(() => Render(name));

    /// <summary>All takes of an effect; none when its score is missing or damaged.</summary>
    public Lazy<float[][]> this[string name] => effects.GetOrAdd(name, load);

    public void Prepare(CancellationToken cancel)
    {
        foreach (var file in Assets.List("sounds", "*.json").TakeWhile(_ => !cancel.IsCancellationRequested))
            _ = this[Path.GetFileNameWithoutExtension(file)].Value;
    }

    private float[][] Render(string name)
    {
        float[][] takes = [];
        lock (studio) ScoreFile.Use<Score>($"sounds/{name}.json", score => takes = Effect.Render(score, voice, stage));
        return takes;
    }
}
