namespace Tirovan.Engine;

/// <summary>The one music channel. A new theme starts when the old one has nearly faded out.
/// The game asks, the output's thread mixes.</summary>
internal sealed class MusicChannel
{
    // How far a level moves in a block
    private const float Leaving = Limiter.Block / (0.9f * Stage.Rate), Turning = Limiter.Block / (0.2f * Stage.Rate);
    /// <summary>The old theme is as soft as this when the new one begins.</summary>
    private const float Nearly = 0.3f;

    private Deck playing = new(), left = new();
    private volatile MusicStream? asked;
    private volatile float volume;

    /// <summary>The theme to change to as soon as its first notes are ready; null for silence.</summary>
    public MusicStream? Asked { set => asked = value; }

    /// <summary>At 0 the music pauses, and it goes on from the same place later.</summary>
    public float Volume { set => volume = value; }

    /// <summary>Adds one block.</summary>
    public void Mix(Span<float> target)
    {
        var next = asked;
        if (next != playing.Music && left.Level == 0 && next is null or { IsReady: true })
        {
            (playing, left) = (left, playing);
            (playing.Music, playing.Level) = (next, volume);
        }
        left.Mix(target, 0, Leaving);
        // While the next theme is not ready, the old one does not get louder, so that a paused theme stays silent
        var goal = next == playing.Music ? volume : MathF.Min(volume, playing.Level);
        if (left.Level < Nearly) playing.Mix(target, goal, Turning);
    }

    private sealed class Deck
    {
        private readonly float[] block = new float[Limiter.Block * 2];

        public MusicStream? Music { get; set; }
        public float Level { get; set; }

        public void Mix(Span<float> target, float goal, float step)
        {
            var before = Level;
            Level = goal > before ? MathF.Min(goal, before + step) : MathF.Max(goal, before - step);
            if (Music == null || before + Level == 0) return;
            Music.Read(block);
            for (var i = 0; i < block.Length; i++) target[i] += block[i] * (before + (Level - before) * i / block.Length);
        }
    }
}
