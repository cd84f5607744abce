namespace Tirovan.Engine;

/// <summary>Finished music on its way from the band to the loudspeaker: one thread writes, another reads, and neither locks.</summary>
internal sealed class MusicStream
{
    private const int Size = 1 << 20;  // samples: eleven seconds
    private const int Start = Stage.Rate;  // half a second

    private readonly float[] samples = new float[Size];
    private long written, read;
    private volatile bool ended;

    /// <summary>True when there is enough music to begin with, or when no more will come.</summary>
    public bool IsReady => ended || Volatile.Read(ref written) >= Start;

    /// <summary>Waits while the stream is full.</summary>
    public void Write(ReadOnlySpan<float> music, CancellationToken cancel)
    {
        while (Size - (written - Volatile.Read(ref read)) < music.Length)
        {
            cancel.ThrowIfCancellationRequested();
            Thread.Sleep(50);
        }
        var place = (int)(written % Size);
        var first = Math.Min(music.Length, Size - place);
        music[..first].CopyTo(samples.AsSpan(place));
        music[first..].CopyTo(samples);
        Volatile.Write(ref written, written + music.Length);
    }

    /// <summary>To be called after the last music was written, also when an error in the score has ended it.</summary>
    public void End() => ended = true;

    /// <summary>Fills the target with the next music, and with silence where the band is late.</summary>
    public void Read(Span<float> target)
    {
        var count = (int)Math.Min(target.Length, Volatile.Read(ref written) - read);
        var place = (int)(read % Size);
        var first = Math.Min(count, Size - place);
        samples.AsSpan(place, first).CopyTo(target);
        samples.AsSpan(0, count - first).CopyTo(target[first..]);
        target[count..].Clear();
        Volatile.Write(ref read, read + count);
    }
}
