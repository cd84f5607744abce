using System.Collections.Concurrent;

namespace Tirovan.Engine;

/// <summary>Brings music and effects together for the output. It runs on the output's thread and allocates nothing.</summary>
internal sealed class Mixer
{
    private const int Most = 24;  // nobody hears more at once

    private readonly ConcurrentQueue<Playing> started = new();
    private readonly Playing[] playing = new Playing[Most];
    private readonly Limiter limiter = new(0.98f);

    public MusicChannel Music { get; } = new();

    /// <summary>Plays a finished sound once over everything else.</summary>
    public void Start(float[] samples, float volume) => started.Enqueue(new(samples, volume, 0));

    /// <summary>For any number of whole blocks, left and right samples by turns.</summary>
    public void Fill(Span<float> samples)
    {
        while (started.TryDequeue(out var next))
            if (Array.FindIndex(playing, static effect => effect.Samples == null) is >= 0 and var free) playing[free] = next;

        samples.Clear();
        for (var i = 0; i < samples.Length; i += Limiter.Block * 2) Music.Mix(samples.Slice(i, Limiter.Block * 2));
        foreach (ref var effect in playing.AsSpan())
            if (effect.Samples != null) effect.Mix(samples);
        limiter.Process(samples);
    }

    private record struct Playing(float[]? Samples, float Volume, int At)
    {
        public void Mix(Span<float> target)
        {
            var rest = Samples.AsSpan(At, Math.Min(target.Length, Samples!.Length - At));
            for (var i = 0; i < rest.Length; i++) target[i] += rest[i] * Volume;
            At += rest.Length;
            if (At == Samples.Length) Samples = null;
        }
    }
}
