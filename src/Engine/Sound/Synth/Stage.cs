using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tirovan.Engine;

/// <summary>Where the notes come together: each sounds from its player's seat, and the room answers.</summary>
internal sealed class Stage
{
    /// <summary>Frames a second; a frame is one sample for the left ear and one for the right.</summary>
    public const int Rate = 48000;

    /// <summary>The distance from the listener: 1 is the band's place, and a nearer sound has less echo.</summary>
    public float Distance { get; init; } = 1;

    private float[] left = [], right = [], dry = [];
    private Room room = new();

    /// <summary>An empty stage for sound of so many frames.</summary>
    public void Clear(int frames)
    {
        if (frames > left.Length) (left, right, dry) = (new float[frames], new float[frames], new float[frames]);
        else foreach (var side in new[] { left, right, dry }) Array.Clear(side);
        room = new();
    }

    public void Add(ReadOnlySpan<float> note, double time, float gain, float place, float echo)
    {
        var start = Math.Clamp((int)(time * Rate), 0, left.Length);
        note = note[..Math.Min(left.Length - start, note.Length)];
        var (sin, cos) = MathF.SinCos((place + 1) * MathF.PI / 4);
        Add(note, left.AsSpan(start), gain * cos);
        Add(note, right.AsSpan(start), gain * sin);
        Add(note, dry.AsSpan(start), gain * echo * Distance);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Add(ReadOnlySpan<float> note, Span<float> side, float gain)
    {
        var source = MemoryMarshal.Cast<float, Vector<float>>(note);
        var target = MemoryMarshal.Cast<float, Vector<float>>(side);
        for (var i = 0; i < source.Length; i++) target[i] += source[i] * gain;
    }

    /// <summary>Lets the room answer what was played in these frames; to be called for one stretch after the other.</summary>
    public void Echo(int start, int frames) =>
        room.Answer(dry.AsSpan(start, frames), left.AsSpan(start, frames), right.AsSpan(start, frames));

    /// <summary>In dB: 0 is as loud as a sample can be.</summary>
    public double Loudness(int start, int frames)
    {
        var sum = 0.0;
        for (var i = start; i < start + frames; i++) sum += left[i] * left[i] + right[i] * right[i];
        return 10 * Math.Log10(sum / frames / 2 + 1e-12);
    }

    /// <summary>Finished sound, left and right by turns, with a loudness that moves evenly from one factor to the other.</summary>
    public void Take(int start, Span<float> samples, float from, float to)
    {
        var frames = samples.Length / 2;
        for (var i = 0; i < frames; i++)
        {
            var factor = from + (to - from) * i / frames;
            samples[i * 2] = left[start + i] * factor;
            samples[i * 2 + 1] = right[start + i] * factor;
        }
    }

    /// <summary>Drops the first frames; what still rings after them moves to the front.</summary>
    public void MoveOn(int frames)
    {
        foreach (var side in new[] { left, right, dry })
        {
            side.AsSpan(frames).CopyTo(side);
            side.AsSpan(side.Length - frames).Clear();
        }
    }
}
