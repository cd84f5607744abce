namespace Tirovan.Engine;

/// <summary>Turns peaks down softly. It passes the sound on with a short delay, so that it knows each peak before it comes.</summary>
internal sealed class Limiter(float ceiling)
{
    /// <summary>Everything goes through in blocks of so many frames, one millisecond each.</summary>
    public const int Block = 48;
    private const int Ahead = 5;
    /// <summary>How many frames later the sound comes out.</summary>
    public const int Delay = Ahead * Block;
    private const float Recovery = 0.01f;

    private readonly float[] held = new float[Delay * 2];
    // The factor at the beginning of each held block, of the one that comes in, and at its end
    private readonly float[] gains = [.. Enumerable.Repeat(1f, Ahead + 2)];
    private int place;

    /// <summary>Changes the samples in place. There may be any number of whole blocks.</summary>
    public void Process(Span<float> samples)
    {
        for (var i = 0; i < samples.Length; i += Block * 2) ProcessBlock(samples.Slice(i, Block * 2));
    }

    private void ProcessBlock(Span<float> block)
    {
        var peak = 0f;
        foreach (var sample in block) peak = MathF.Max(peak, MathF.Abs(sample));
        if (peak > ceiling)
        {
            var needed = ceiling / peak;
            gains[^1] = MathF.Min(gains[^1], needed);
            for (var i = 0; i <= Ahead; i++)
                gains[i] = MathF.Min(gains[i], needed + (1 - needed) * (Ahead - i) / Ahead);
        }

        var oldest = held.AsSpan(place, Block * 2);
        var (gain, step) = (gains[0], (gains[1] - gains[0]) / Block);
        for (var i = 0; i < block.Length; i += 2, gain += step)
        {
            (block[i], oldest[i]) = (oldest[i] * gain, block[i]);
            (block[i + 1], oldest[i + 1]) = (oldest[i + 1] * gain, block[i + 1]);
        }
        place = (place + Block * 2) % held.Length;
        gains.AsSpan(1).CopyTo(gains);
        gains[^1] = MathF.Min(1, gains[^2] + Recovery);
    }
}
